/** @jest-environment node */
import { minute, second } from '../core/times';
import type { Client } from '../testing/client';
import { openSocket } from '../testing/openSocket';
import { quizPlayer, setClock } from '../testing/quizPlayer';
import { aarav, diya, service } from '../testing/twoPlayers';

/** Both players have the app open and want to be asked. */
const comeOnline = async () => {
  // The listeners come back in the order aarav, diya, which the tests rely on when they take them
  // apart. An open socket and the online mark are both needed, because isAvailable checks the two
  // together.
  const sockets = await Promise.all(
    [aarav, diya].map((one) => openSocket(service, one, '/connect')),
  );
  await Promise.all([aarav, diya].map((one) => one.put('/v1/api/user/mcq/duel/online/mark')));
  return sockets.map(({ hear }) => hear);
};

const duel = '/v1/api/user/mcq/duel';
const wish = { questionCategory: 'sports', level: 'beginner' };
const search = (client: Client, questionCategory = 'sports') =>
  client.post(`${duel}/opponent/search`, { questionCategory, requestedBy: client.by });
/**
 * The requester sent along is Aarav whoever answers, so this helper fits only requests that Aarav
 * made.
 */
const answer = (client: Client, word: 'accept' | 'reject', requestId: string) =>
  client.put(`${duel}/opponent/request/${word}`, { requestId, requester: aarav.by });
const ongoing = async (client: Client) => (await client.get(`${duel}/ongoing/all/get`)).data.duels;
const asked = async (client: Client) =>
  (await client.get(`${duel}/challenge/requests/active/get`)).data.requests;

test('two who look for the same category meet, play, and both ratings move once', async () => {
  const [aaravHears, diyaHears] = await comeOnline();
  await search(aarav);
  // This search meets the open request of the first one, so Aarav is the requester and Diya the
  // opponent in the record below.
  await search(diya);
  const [{ data: record }, { data: same }] = [
    await aaravHears('duel_mcq_created'),
    await diyaHears('duel_mcq_created'),
  ];
  // This is the record as Aarav gets it: `vnr` is the rating of the other side, here 900, while
  // `duelInfo` names both ratings regardless of who is looking.
  expect(record).toMatchObject({
    _id: same._id,
    mcqType: 'duel',
    questionCategory: 'sports',
    createdBy: aarav.by,
    opponentUser: diya.by,
    duelInfo: { requesterVnr: 1150, opponentVnr: 900 },
    vnr: 900,
  });
  // A duel counts as running from the moment it is made until its end, so a new search is refused
  // even before the first question.
  expect(await search(aarav)).toMatchObject({
    status: 'duel_participation_not_allowed',
    message: expect.any(String),
  });

  const startsAt = Date.parse(record.startDate);
  for (let index = 0; index < 5; index += 1) {
    // Questions follow each other every 24 seconds. Index 2, for example, is answered at 2 * 24 +
    // 4 = 52 seconds, four seconds into the third question.
    setClock(service, startsAt + (index * 24 + 4) * second);
    for (const client of [aarav, diya]) {
      const player = quizPlayer(service, client, record._id);
      const { ongoingQuestion } = (await player.ask()).data;
      await player.answer(ongoingQuestion, { pick: client === diya ? 'right' : 'wrong' });
    }
  }
  // Five questions of 24 seconds end at 120, and endDuel is planned for one second after the end.
  setClock(service, startsAt + 121 * second);
  // Both new ratings are worked out from the old pair, so the 26 points that Diya gains are the 26
  // that Aarav loses.
  expect(await diyaHears('duel_vnr_updated')).toEqual({
    isUserWinner: true,
    oldVnr: 900,
    newVnr: 926,
    opponentOldVnr: 1150,
    opponentNewVnr: 1124,
    opponentUserName: 'Aarav',
    questionCategory: 'sports',
  });
  expect(await aaravHears('duel_vnr_updated')).toMatchObject({ isUserWinner: false, newVnr: 1124 });
  // More time passes to show that the result stays as it was settled: the history still has 900
  // and 926.
  service.shiftClock(10 * minute);
  const played = await diya.get('/v1/api/user/mcq/response/all/get?mtyp=duel&page=1&limit=10');
  expect(played.data[0]).toMatchObject({
    status: 'completed',
    userMcqResponse: { vnr: 900, newVnr: 926 },
  });
  expect(await ongoing(diya)).toEqual([]);
});

test('a request can be accepted once, and only by whoever got it', async () => {
  const [aaravHears, diyaHears] = await comeOnline();
  await search(aarav);
  const { requestId, ...request } = await diyaHears('duel_opponent_request_received');
  // The sender's rating stands in the record under two names, so both fields must show 1150.
  expect(request).toMatchObject({ requestedBy: aarav.by, userVnr: 1150, vnr: 1150 });
  expect(await asked(diya)).toMatchObject([{ requestId, requesterInfo: { name: 'Aarav' } }]);
  // Aarav sent the request and is not among those asked, so it cannot be accepted from that side.
  expect((await answer(aarav, 'accept', requestId)).status).toBe('not_found');
  expect((await answer(diya, 'accept', requestId)).status).toBe('success');
  // Accepting removes the sender's requests, so the same id leads nowhere the second time.
  expect((await answer(diya, 'accept', requestId)).status).toBe('not_found');
  const { data } = await aaravHears('duel_mcq_created');
  // The duel starts ten seconds after it is made, yet it is already listed as ongoing.
  expect(await ongoing(diya)).toMatchObject([{ _id: data._id, status: 'submitted' }]);
  // The search's own time is up a moment later: the player gets the duel that there is.
  const late = await aarav.post(`${duel}/opponent/bot/assign`, { ...wish, requestedBy: aarav.by });
  expect(late.data._id).toBe(data._id);
});

test('who has closed the app after asking loses no duel, and can play it once they are back', async () => {
  const open = async (client: Client) => (await openSocket(service, client, '/connect')).hear;
  const diyaHears = await open(diya);
  await diya.put(`${duel}/online/mark`);
  await search(aarav);
  const { requestId } = await diyaHears('duel_opponent_request_received');
  // Aarav has no socket open, so canBegin says no. The refusal leaves the request on record, which
  // is why the same id works once Aarav is connected.
  expect((await answer(diya, 'accept', requestId)).status).toBe('not_found');
  await open(aarav);
  expect((await answer(diya, 'accept', requestId)).status).toBe('success');
});

test('a request ends when it is rejected, cancelled or a minute old', async () => {
  const [, diyaHears] = await comeOnline();
  const again = { opponentInfo: diya.by, ...wish, requestedBy: aarav.by };
  const challenge = async () => {
    expect((await aarav.post(`${duel}/opponent/challenge/again`, again)).status).toBe('success');
    return (await diyaHears('duel_opponent_request_received')).requestId;
  };
  // Diya is the only one asked and this is no search, so declineRequest deletes the request
  // altogether.
  await answer(diya, 'reject', await challenge());
  expect(await asked(diya)).toEqual([]);

  const cancelled = await challenge();
  await aarav.post(`${duel}/opponent/search/cancel`, { requester: aarav.by });
  expect((await answer(diya, 'accept', cancelled)).status).toBe('not_found');

  const old = await challenge();
  // A request is open only while its end lies after the present moment, so one second past the
  // minute is enough to close it.
  service.shiftClock(minute + second);
  expect((await answer(diya, 'accept', old)).status).toBe('not_found');

  // Diya's socket is still open. Losing the online mark alone makes a player unavailable for a
  // challenge.
  await diya.put(`${duel}/offline/mark`);
  expect((await aarav.post(`${duel}/opponent/challenge/again`, again)).status).toBe('not_found');
});

test('a duel in which nobody scores has no winner, and changes no rating', async () => {
  const [aaravHears, diyaHears] = await comeOnline();
  const players = [aarav, diya].map(({ by }) => by.userId);
  const { mcqId } = service.makeQuiz({ mcqType: 'duel', startsInSeconds: 5, players });
  // The quiz starts after five seconds, so this is three seconds into the first question.
  service.shiftClock(8 * second);
  for (const client of [diya, aarav]) {
    const player = quizPlayer(service, client, mcqId);
    await player.answer((await player.ask()).data.ongoingQuestion, { pick: 'wrong' });
  }
  service.shiftClock(10 * minute);
  // With no marks above zero there is no winner, and resultsOf then leaves out the rating formula
  // and keeps both numbers.
  const unchanged = { isUserWinner: false, oldVnr: 1150, newVnr: 1150, opponentNewVnr: 900 };
  expect(await aaravHears('duel_vnr_updated')).toMatchObject(unchanged);
  expect(await diyaHears('duel_vnr_updated')).toMatchObject({ isUserWinner: false, newVnr: 900 });
  const detail = await diya.get(`/v2/api/user/mcq/minimal/detail/get?mcqid=${mcqId}`);
  // Without a winner both sides get rank 2 of 2, so neither player sees a first place.
  expect(detail.data.userMcqResponse).toMatchObject({ position: '2_2', vnr: 900, newVnr: 900 });
});

test('nobody is taken out of a live quiz by a duel that they asked for before', async () => {
  const [, diyaHears] = await comeOnline();
  await search(aarav);
  const { requestId } = await diyaHears('duel_opponent_request_received');
  const players = [aarav.by.userId];
  // The quiz began five seconds ago, after Aarav had asked for the duel. The connection below is
  // what makes isInQuiz count Aarav as playing.
  const { mcqId } = service.makeQuiz({ startsInSeconds: -5, players });
  const player = quizPlayer(service, aarav, mcqId);
  await player.connect();
  // Whether the sender can play is checked again on acceptance, because being free when asking
  // says nothing about now.
  expect((await answer(diya, 'accept', requestId)).status).toBe('not_found');
  // Nor is the search of another player answered with them.
  await search(diya);
  expect([await ongoing(aarav), await ongoing(diya)]).toEqual([[], []]);
});

test('without anybody to play with, somebody of the world plays, and who stays away loses', async () => {
  await comeOnline();
  await search(aarav, 'tech');
  const { data } = await aarav.post(`${duel}/opponent/bot/assign`, {
    questionCategory: 'tech',
    requestedBy: aarav.by,
  });
  expect(data).toMatchObject({ questionCategory: 'tech', questionCount: 5 });
  expect(data.opponentUser.userId).toMatch(/^[0-9a-f]{24}$/);
  // Diya was online and could have been asked, but once the duel is made Aarav's search is
  // withdrawn and nothing is left to accept.
  expect(await asked(diya)).toEqual([]);
  // Two seconds after the end, the job that settles the duel one second after it is already due.
  setClock(service, Date.parse(data.endDate) + 2 * second);
  const board = await aarav.get(`${duel}/leaderboard/get?mcqid=${data._id}&page=1&limit=4`);
  const [{ marksScored }, ...others] = board.data.leaderboard;
  expect(others).toEqual([]);
  const { vnr } = (await aarav.get('/v1/api/user/profile/vnr/get')).data;
  // Now and then the other one knows no answer either, and nobody wins.
  expect(vnr < 1150).toBe(marksScored > 0);
});

test('each side of a duel hears what the other one answers', async () => {
  const players = [aarav, diya].map(({ by }) => by.userId);
  const { mcqId } = service.makeQuiz({ mcqType: 'duel', startsInSeconds: 5, players });
  const [one, other] = [aarav, diya].map((client) => quizPlayer(service, client, mcqId));
  // Only Aarav connects to the quiz; Diya's answer further down has to reach this socket.
  const { hear } = await one.connect();
  service.shiftClock(8000);
  const { ongoingQuestion } = (await other.ask()).data;
  await other.answer(ongoingQuestion, { pick: 'right', marks: 640 });
  expect(await hear('duel_opponent_question_answered')).toMatchObject({
    userId: diya.by.userId,
    questionId: ongoingQuestion.questionId,
    score: 640,
  });
  // The next question is on by now. Scores in a reply count only answers to earlier questions, so
  // the 640 from the first one shows here.
  service.shiftClock(36_000);
  expect((await one.ask()).data).toMatchObject({ userScore: 0, opponentScore: 640 });
});
