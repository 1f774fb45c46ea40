/** @jest-environment node */
import { nobodyOutside } from '../../core/outside';
import { clientOf } from '../../testing/client';
import { momentIn } from '../../testing/momentIn';
import { openSocket } from '../../testing/openSocket';
import { quizPlayer } from '../../testing/quizPlayer';
import { aarav, diya, service } from '../../testing/twoPlayers';
import { callPlayer } from './callPlayer';

/**
 * Both players are registered in each quiz, and the wish is spread last, so a test can override
 * the start or the players.
 */
const begin = (wish = {}) => {
  const players = [aarav, diya].map(({ by }) => by.userId);
  const { mcqId } = service.makeQuiz({ startsInSeconds: 200, players, ...wish });
  return [aarav, diya].map((client) => quizPlayer(service, client, mcqId));
};

test('the lobby counts who comes and who goes, and passes stickers on', async () => {
  const [one, other] = begin();
  const { socket, hear } = await one.connect();
  expect(await hear('mcq_lobby_new_member_added')).toMatchObject({ totalUserCount: 1 });
  const second = await other.connect();
  expect(await hear('mcq_lobby_new_member_added')).toMatchObject({
    totalUserCount: 2,
    profiles: [{ name: 'Aarav' }, { name: 'Diya' }],
  });

  const flow = 'waiting_lobby';
  const stickerUrl = `${service.url}/media/vornelle/stickers/lobby_3.png`;
  // The foreign address goes first. As the other player's first sticker is the service's own, the
  // foreign one was not passed on.
  socket.emit('send_new_sticker', { flow, stickerUrl: 'http://elsewhere/x.png' });
  socket.emit('send_new_sticker', { flow, stickerUrl });
  expect(await second.hear('new_sticker_received')).toEqual({ stickerUrl });
  // Each sticker of a player flies once.
  const next = stickerUrl.replace('lobby_3', 'lobby_4');
  // The repeats go out before the new sticker, so hearing lobby_4 next shows that they were
  // dropped, without waiting for silence.
  for (const url of [stickerUrl, stickerUrl, next])
    socket.emit('send_new_sticker', { flow, stickerUrl: url });
  expect(await second.hear('new_sticker_received')).toEqual({ stickerUrl: next });

  other.leave();
  expect(await hear('mcq_lobby_member_left')).toEqual({
    userInfo: { userId: diya.by.userId },
    totalUserCount: 1,
  });
});

test('a second device asks which one plays on, and the other one ends', async () => {
  const [player] = begin();
  const phone = await player.connect();
  const tablet = await player.connect({ deviceId: 'tablet' });
  const { activeSocketId } = await tablet.hear('vornelle_another_session_active');
  expect(activeSocketId).toBe(phone.socket.id);
  tablet.socket.emit('vornelle_end_active_session', { socketId: activeSocketId });
  expect(await phone.hear('vornelle_end_active_session')).toEqual({ reason: 'another_device' });
  // The phone has to be gone before the tablet connects anew, or the next step would not be about
  // the tablet alone.
  await phone.hear('disconnect');
  // The same device connecting anew is no second session.
  const again = await player.connect({ deviceId: 'tablet' });
  await tablet.hear('disconnect');
  expect(again.socket.connected).toBe(true);
});

test('rivals come to the lobby, and answers are counted while a question runs', async () => {
  const [player] = begin({ startsInSeconds: 280, allottedTimeInSeconds: 10, bots: 40 });
  const { hear } = await player.connect();
  const first = await hear('mcq_lobby_new_member_added');
  // The clock is set as a distance from real time, not added up: 279 seconds is one second before
  // the start, and 280.6 is just inside the first question of ten seconds.
  service.shiftClock(279_000);
  const later = await hear('mcq_lobby_new_member_added');
  expect(later.totalUserCount).toBeGreaterThan(first.totalUserCount);
  service.shiftClock(280_600);
  const { questionId, answeredCount } = await hear(
    'ongoing_mcq_question_participation_metrics_updated',
  );
  expect(answeredCount).toBeGreaterThan(0);
  expect((await player.ask()).data.ongoingQuestion.questionId).toBe(questionId);
});

test('who has registered and is not there is called in time, in the own language', async () => {
  const token = aarav.token;
  const inHindi = clientOf(
    service,
    { ...aarav.by, name: aarav.by.userName, token },
    { language: 'hi' },
  );
  // The call reads the language from what the world holds about the player, so a request in Hindi
  // comes first.
  await inHindi.get('/v1/api/user/zelk/balance/get');
  // This is not a connection to the quiz. A player connected to the quiz itself counts as present
  // and is not called.
  const { hear } = await openSocket(service, aarav, '/connect');
  const hearCall = () => hear('registered_prized_mcq_is_live');
  const players = [aarav.by.userId];
  const { mcqId } = service.makeQuiz({ startsInSeconds: 3600, title: 'Evening quiz', players });
  // A quiz to order gets the same title in both languages, so a different Hindi one is set here to
  // tell them apart.
  Object.assign(service.world.quizzes.byId.get(mcqId) ?? {}, {
    title: { en: 'Evening quiz', hi: 'शाम का क्विज़' },
  });
  // This is 29 seconds before the start at 3600. Moving the quiz to 600 seconds from here makes it
  // start at about 4171, so 4151 is again shortly before it.
  service.shiftClock(3571_000);
  expect(await hearCall()).toMatchObject({
    mcqTitle: 'शाम का क्विज़',
    mcqOverallPrizePoolInInr: 100,
  });
  // Postponed, it calls again.
  service.changeQuiz({ mcqId, startsInSeconds: 600 });
  service.shiftClock(4151_000);
  expect(await hearCall()).toMatchObject({ mcqId });
});

// The number is the last moment, in milliseconds after the start, at which a call still makes
// sense: three questions of 30 seconds give 90000, while a knockout closes with its first
// question.
test.each([
  ['general', 90_000],
  // Whoever misses a question is out.
  ['knockout', 30_000],
])('open apps get a push message too, but none for a lost %s', (mcqType, joinable) => {
  const { userId } = aarav.by;
  const wish = { questionCount: 3, allottedTimeInSeconds: 30 };
  const { mcqId } = service.makeQuiz({
    ...wish,
    mcqType,
    startsInSeconds: 100,
    players: [userId],
  });
  const player = service.world.accounts.players.get(userId);
  if (player) player.pushTokens = [{ token: 'phone', source: 'vornelle_android' }];
  const heard: string[] = [];
  // Socket events and push flows land in one list, so a single comparison checks both and their
  // order. One open connection stands for an app in use.
  const outside = {
    ...nobodyOutside,
    connectionCount: () => 1,
    toUser: (_: string, event: string) => void heard.push(event),
    push: (_: string, { flow }: { flow: string }) => void heard.push(flow),
  };
  const { startsAt = 0 } = service.world.quizzes.byId.get(mcqId) ?? {};
  // The moment stays 30 seconds before the start, as if the job were running late, and only the
  // present time varies. That is the time the call compares with the last entry.
  const callAt = (present: number) =>
    callPlayer(
      momentIn(service.world, startsAt - 30_000, { outside, present: () => present }),
      `${mcqId} ${userId}`,
    );
  callAt(startsAt + joinable);
  expect(heard).toEqual(['registered_prized_mcq_is_live', 'mcq_live']);
  // The limit itself still counts as in time, so one millisecond later is the first call that must
  // add nothing.
  callAt(startsAt + joinable + 1);
  expect(heard).toHaveLength(2);
});
