/** @jest-environment node */
import { demoPlayers } from '../../accounts/demoPlayers';
import { second } from '../../core/times';
import type { Service } from '../../startService';
import { signIn, startTestService, type Client } from '../../testing/client';
import { quizPlayer, setClock } from '../../testing/quizPlayer';
import type { QuizWish } from '../madeQuiz/makeQuiz';

let service: Service;
let aarav: Client;
let diya: Client;
beforeAll(async () => {
  service = await startTestService();
});
beforeEach(async () => {
  service.reset();
  service.shiftClock(0);
  [aarav, diya] = await Promise.all(demoPlayers.map((player) => signIn(service, player)));
});
afterAll(() => service.stop());

const begin = (wish: QuizWish) => {
  const players = [aarav, diya].map(({ by }) => by.userId);
  const { mcqId } = service.makeQuiz({ startsInSeconds: 60, players, ...wish });
  const quiz = service.world.quizzes.byId.get(mcqId);
  if (!quiz) throw new Error('no quiz');
  /** Seconds since the start of the quiz. */
  const goTo = (seconds: number) => setClock(service, quiz.startsAt + seconds * second);
  return { mcqId, quiz, goTo };
};

const marksOf = async (client: Client, mcqId: string) => {
  const { data } = await client.get(`/v2/api/user/mcq/leaderboard/get?mcqid=${mcqId}`);
  return Object.fromEntries(
    data.leaderboard.map((row: { userInfo: { name: string }; marksScored: number }) => [
      row.userInfo.name,
      row.marksScored,
    ]),
  );
};

test('a whole quiz, one player over the socket and one over HTTP', async () => {
  const { mcqId, goTo } = begin({ questionCount: 3 });
  const one = quizPlayer(service, aarav, mcqId);
  const other = quizPlayer(service, diya, mcqId);
  await one.connect();
  goTo(-3);
  expect((await one.ask()).data).toEqual({});
  for (const index of [0, 1, 2]) {
    // The app asks a second before the last question ends.
    goTo(index * 30 - 0.9);
    const { data } = await one.ask();
    expect(data.ongoingQuestion.ongoingQuestionIndex).toBe(index);
    const { data: same } = await other.ask('http');
    expect(same.ongoingQuestion.questionId).toBe(data.ongoingQuestion.questionId);
    goTo(index * 30 + 5);
    const sent = [
      await one.answer(data.ongoingQuestion, { pick: 'right', marks: 700 + index }),
      await other.answer(
        same.ongoingQuestion,
        { pick: index === 1 ? 'wrong' : 'right', marks: 900 },
        { way: 'http' },
      ),
      // Once more, as after a lost acknowledgement, and with another answer.
      await one.answer(data.ongoingQuestion, { pick: 'wrong', marks: 1000 }, { way: 'http' }),
    ];
    expect(sent.map(({ status }) => status)).toEqual(['success', 'success', 'success']);
  }
  goTo(89.5);
  expect((await one.ask()).data).toEqual({});
  expect(await marksOf(aarav, mcqId)).toEqual({ Aarav: 2103, Diya: 1800 });
  one.leave();
});
