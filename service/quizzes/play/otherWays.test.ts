/** @jest-environment node */
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { demoPlayers } from '../../accounts/demoPlayers';
import type { Service } from '../../startService';
import { signIn, startTestService, type Client } from '../../testing/client';
import { quizPlayer, setClock } from '../../testing/quizPlayer';

/**
 * Reassigned by the restarts inside the first test. The helpers there and afterEach read these
 * variables when they run, so they reach the service that was started last.
 */
let folder: string;
let file: string;
let service: Service;
let aarav: Client;
beforeEach(async () => {
  // A new folder for each test keeps its world file apart from the others, while a restart within
  // a test finds the same file again.
  folder = mkdtempSync(join(tmpdir(), 'vornelle-quiz-'));
  file = join(folder, 'world.json');
  service = await startTestService({ file });
  aarav = await signIn(service);
});
afterEach(async () => {
  // The service stops before its folder is deleted, so that it is not running on a file that has
  // gone.
  await service.stop();
  rmSync(folder, { recursive: true });
});

test('a restart in the middle of a quiz goes on with the same rivals, answers and prizes', async () => {
  const players = [aarav.by.userId];
  const { mcqId } = service.makeQuiz({ questionCount: 2, bots: 20, players });
  const { startsAt = 0 } = service.world.quizzes.byId.get(mcqId) ?? {};
  // The quiz player is built anew on each call, because service and aarav are other objects after
  // a restart.
  const answerNow = async () => {
    const player = quizPlayer(service, aarav, mcqId);
    const { ongoingQuestion } = (await player.ask()).data;
    return player.answer(ongoingQuestion, { pick: 'right', marks: 1000 });
  };
  const board = async () => {
    const { data } = await aarav.get(`/v2/api/user/mcq/leaderboard/get?mcqid=${mcqId}&limit=30`);
    return data.leaderboard;
  };
  // With questions of 30 seconds, 25 seconds in is still the first question. The restart then
  // falls between the two answers, since 35 seconds in is the second.
  setClock(service, startsAt + 25_000);
  await answerNow();
  const before = await board();
  expect(before.length).toBeGreaterThan(10);
  await service.stop();

  service = await startTestService({ file });
  aarav = await signIn(service);
  // Rows must come back in the same number and order with the same values. Only userInfo may
  // differ, as long as it is there.
  expect(await board()).toEqual(
    before.map((row: object) => expect.objectContaining({ ...row, userInfo: expect.anything() })),
  );
  setClock(service, startsAt + 35_000);
  await answerNow();
  await service.stop();

  // Away when the quiz ended.
  service = await startTestService({ file });
  // The argument is the offset saved in the world plus an hour, by which time two questions of 30
  // seconds are long over.
  service.shiftClock(service.world.schedule.clock.offset + 3600_000);
  aarav = await signIn(service);
  const { data } = await aarav.get('/v1/api/user/mcq/response/all/get?page=1&limit=1');
  expect(data[0].userMcqResponse).toMatchObject({ position: /^1_/, prizeAmountInInr: 50 });
  const wallet = await aarav.get('/v1/api/wallet/transaction/amount/total');
  // Paying the prize of 50 twice would make this 600.
  expect(wallet.data.walletAmount).toBe(550);
});

test('a league is played by category, at the player’s own pace', async () => {
  // The series began a minute ago and allows three categories but two plays per player, so that
  // the category rule and the play limit can be told apart below.
  const { mcqId } = service.makeQuiz({
    mcqType: 'daily_prized_quiz_series',
    startsInSeconds: -60,
    allowedCategories: ['sports', 'tech', 'travel'],
    maxParticipationPerUserCount: 2,
    players: [aarav.by.userId],
  });
  const start = (questionCategory: string) =>
    aarav.post('/v1/api/user/mcq/daily_series/create', { mcqId, questionCategory });
  const { data } = await start('sports');
  const dailySeriesMcqId = data.dailySeriesMcq._id;
  const player = quizPlayer(service, aarav, mcqId);
  const { socket } = await player.connect({ dailySeriesMcqId });
  const ask = async (questionIndex: number) =>
    (await socket.emitWithAck('get_daily_series_mcq_ongoing_question', { questionIndex })).data;
  const first = await ask(0);
  expect(first).toMatchObject({ questionCount: 5, ongoingQuestion: { ongoingQuestionIndex: 0 } });
  // Five minutes pass between asking and answering, and the answer is still taken: the player's
  // own progress counts here, not a common timetable.
  service.shiftClock(300_000);
  const sent = await player.answer(first.ongoingQuestion, { pick: 'right' });
  expect(sent.status).toBe('success');
  // Indexes run from 0 to 4, so 5 is one past the last question and the reply holds the count
  // alone.
  expect(await ask(5)).toEqual({ questionCount: 5 });

  // The awaits run from left to right, and the order matters. The second try at sports is refused
  // without using up a play, tech is the second play, and travel fails on the limit although
  // nobody has played it.
  const statuses = [await start('sports'), await start('tech'), await start('travel')];
  expect(statuses.map(({ status }) => status)).toEqual([
    'category_already_played',
    'success',
    'max_participation_allowed_reached',
  ]);
  player.leave();
});

test('each side of a duel hears what the other one answers', async () => {
  const diya = await signIn(service, demoPlayers[1]);
  const players = [aarav, diya].map(({ by }) => by.userId);
  const { mcqId } = service.makeQuiz({ mcqType: 'duel', startsInSeconds: 5, players });
  const [one, other] = [aarav, diya].map((client) => quizPlayer(service, client, mcqId));
  // Connected before the other side answers, or the event would have no socket to arrive at.
  const { hear } = await one.connect();
  // The duel starts in 5 seconds, so 8 seconds on it has been running for about 3.
  service.shiftClock(8000);
  const { ongoingQuestion } = (await other.ask()).data;
  await other.answer(ongoingQuestion, { pick: 'right', marks: 640 });
  expect(await hear('duel_opponent_question_answered')).toMatchObject({
    userId: diya.by.userId,
    questionId: ongoingQuestion.questionId,
    score: 640,
  });
  service.shiftClock(36_000);
  // This side has answered nothing, so its own score is 0, while the opponent's 640 is still in a
  // later reply.
  expect((await one.ask()).data).toMatchObject({ userScore: 0, opponentScore: 640 });
  one.leave();
});
