/*
 * Runs a practice quiz against the real answer queue, shelf, store and clock, while the requests,
 * the music and the fetching of pictures are replaced. A post stays unanswered until the test
 * calls reply, so a test decides what happens while a request is on its way. Fake timers move the
 * clock, and signing in as somebody else shows whose answers may be sent. The queue outlives a
 * single run, which is why each test works with a quiz id of its own.
 */
import { createLifetime } from '@/core/kit/createLifetime';
import { serverClock } from '@/core/kit/serverClock';
import { appState } from '@/core/services/appState';
import type { ApiResponse } from '@/core/services/http';
import type { PracticeQuestion, PracticeQuiz } from '@/core/services/records/practiceQuiz';
import { playerShelf } from '@/core/services/playerShelf';
import { quizOf, quizzesSlice } from '@/core/store/quizzes';
import { practiceAnswers } from './practiceAnswers';
import { practiceQuizService, type PracticeParticipation } from './practiceQuizService';
import { createPracticeRun } from './practiceRun';

jest.mock('./practiceQuizService', () => ({
  practiceQuizService: {
    addPartialQuizParticipation: jest.fn(),
    updateTotalTimeQuizParticipation: jest.fn(),
  },
}));
jest.mock('./practiceMusic', () => ({
  createPracticeMusic: () => ({ start: jest.fn(), stop: jest.fn(), follow: jest.fn() }),
}));

/**
 * Jest lifts jest.mock above the other statements and lets its factory use outer variables only if
 * their names begin with mock.
 */
const mockFetched: string[] = [];
jest.mock('@/platform/fetchPicture', () => ({
  fetchPicture: (address: string) => mockFetched.push(address),
}));

const post = jest.mocked(practiceQuizService.addPartialQuizParticipation);
const tellTime = jest.mocked(practiceQuizService.updateTotalTimeQuizParticipation);

const success: ApiResponse = { code: 200, status: 'success' };
/**
 * Option a is the right one in each question, and its id is made from the question's, such as 2a.
 */
const questions = ['1', '2', '3'].map((questionId): PracticeQuestion => ({
  questionId,
  questionString: questionId,
  options: ['a', 'b'].map((id) => ({ optionId: questionId + id, optionString: id })),
  correctOptions: [{ optionId: `${questionId}a` }],
  overallOptionTypes: ['text'],
  isAudioMediaOptions: false,
  supportingMedias: [{ cfUrl: `picture ${questionId}` }],
}));
/** Each test has one of its own. */
let quiz: PracticeQuiz;

/** Each post waits for its reply. */
let replies: ((reply: ApiResponse) => void)[];
/**
 * Answers the oldest waiting post, or none if none waits. Advancing by 0 ms lets the promises that
 * hang on the reply run before the test goes on.
 */
const reply = async (with_: ApiResponse = success) => {
  replies.shift()?.(with_);
  await jest.advanceTimersByTimeAsync(0);
};
const sent = (at: number): PracticeParticipation => post.mock.calls[at][0];

function open(opened = quiz) {
  const lifetime = createLifetime();
  const run = createPracticeRun({ quiz: opened, questions }, 'player', lifetime);
  run.start();
  // Reads the current question from the run, because the order of the questions is not taken for
  // granted.
  const answer = (letter: string) => {
    const { questions: all, index } = run.play.get();
    run.selectOption(all[index].question.questionId + letter);
  };
  return { run, answer, leave: lifetime.end };
}

const signIn = (userId: string) => appState.set({ userInfo: { userId, token: 't', name: userId } });

// Once for all tests, as each call would add another subscription to appState. From then on each
// signIn makes the queue take up what lies on the phone.
beforeAll(() => practiceAnswers.follow());
beforeEach(() => {
  jest.useFakeTimers();
  signIn('player');
  replies = [];
  // The reset clears the counted calls and also the implementation, so the latter has to be set
  // anew.
  post.mockReset().mockImplementation(() => new Promise((resolve) => replies.push(resolve)));
  tellTime.mockReset();
  // The queue keeps its posts by player and quiz for as long as the module lives. With the test's
  // name as id, letters left by one test cannot hold up the next.
  const _id = expect.getState().currentTestName ?? '';
  quiz = { _id, allottedTimeInSeconds: 120, participantCount: 4 } as PracticeQuiz;
  quizzesSlice.setPracticeQuizDetail({ itemById: { [_id]: quiz }, itemIds: [_id] });
});
afterEach(() => jest.useRealTimers());

test('one post at a time, the newest state next, and the leaderboard once all is told', async () => {
  const { run, answer } = open();
  answer('a');
  await jest.advanceTimersByTimeAsync(1000);
  run.getNextQuestion();
  answer('b');
  await jest.advanceTimersByTimeAsync(1000);
  run.getNextQuestion();
  answer('a');
  // Three answers, but the second and third only replaced the newest letter while the first post
  // was silent. Two posts are therefore enough, and the second carries all three answers.
  expect(post).toHaveBeenCalledTimes(1);
  expect(run.closing.get()).toBe('sending');
  await reply();
  expect(post).toHaveBeenCalledTimes(2);
  expect(sent(1)).toMatchObject({ marksScored: 2, fullMarks: 3, hasTimeExceeded: false });
  expect(sent(1).userResponses).toHaveLength(3);
  await reply();
  expect(run.closing.get()).toBe('final');
  // The count goes from 4 to 5 because this reply is the first final one; replies to unfinished
  // states leave it alone.
  expect(quizOf<PracticeQuiz>(quiz._id)(quizzesSlice.get())).toMatchObject({
    hasUserResponded: true,
    participantCount: 5,
    userMcqResponse: { isEditable: false, marksScored: 2 },
  });
});

test('silence is asked again, also when the player has gone; a refusal can be pressed again', async () => {
  const { run, answer, leave } = open();
  answer('a');
  // A 500 does not count as an answer, so the run hears nothing and the queue tries again by
  // itself, even after leave.
  await reply({ code: 500, status: 'failure' });
  expect(run.closing.get()).toBe('open');
  leave();
  await jest.advanceTimersByTimeAsync(1000);
  expect(post).toHaveBeenCalledTimes(2);
  await reply();

  const other = open();
  await jest.advanceTimersByTimeAsync(1000);
  other.run.endQuiz();
  // Code 200 with a failure is an answer: it ends the delivery and leaves the next try to the
  // player.
  await reply({ code: 200, status: 'failure', message: 'It has been taken down' });
  expect(other.run.closing.get()).toBe('refused');
  other.run.endQuiz();
  // The first press sends again and sets the state back to sending, so the second finds a quiz
  // that is already over. That makes four posts: two before, the refused one and this one.
  other.run.endQuiz();
  expect(post).toHaveBeenCalledTimes(4);
  // The service already holds a final response, which closes the quiz just as success does.
  await reply({ code: 200, status: 'cannot_edit_mcq_response' });
  expect(other.run.closing.get()).toBe('final');
});

test("answers that wait for the line are sent by their own player, and the next one's quiz stays open", async () => {
  const { run, answer, leave } = open();
  answer('a');
  run.endQuiz();
  expect(run.closing.get()).toBe('sending');
  // After 5 seconds without a reply the state changes, while the same request is still on its way.
  await jest.advanceTimersByTimeAsync(5_000);
  expect(run.closing.get()).toBe('unheard');
  leave();
  await reply({ code: 500, status: 'failure' });
  signIn('another');
  // An hour passes with somebody else signed in, and the player's answers are not sent under that
  // name.
  await jest.advanceTimersByTimeAsync(3_600_000);
  expect(post).toHaveBeenCalledTimes(1);
  signIn('player');
  await jest.advanceTimersByTimeAsync(0);
  expect(sent(1)).toMatchObject({ marksScored: 1 });
  signIn('another');
  await reply();
  // The reply comes while another player is signed in, so the store, which now shows that player's
  // quizzes, must stay untouched.
  expect(quizOf<PracticeQuiz>(quiz._id)(quizzesSlice.get())?.hasUserResponded).toBeUndefined();
});

test('answers lie on the phone while a request is silent, until the service has them', async () => {
  const kept = async () => {
    const all = await playerShelf<Record<string, PracticeParticipation>>('practiceAnswers').get();
    return all?.[quiz._id]?.userResponses.length;
  };
  const { run, answer, leave } = open();
  answer('a');
  await jest.advanceTimersByTimeAsync(1000);
  run.getNextQuestion();
  answer('b');
  leave();
  // One post is out with the first answer, while the shelf already holds both.
  expect([post.mock.calls.length, await kept()]).toEqual([1, 2]);
  const nextVisit = practiceAnswers.haveArrived(quiz._id);
  await reply();
  // The confirmed letter is no longer the newest, so the shelf keeps its two answers until the
  // second post is confirmed too.
  expect([post.mock.calls.length, await kept()]).toEqual([2, 2]);
  await reply();
  expect([await nextVisit, await kept()]).toEqual([true, undefined]);
});

test('the clock keeps real time behind another app, tells each minute once, and ends the quiz', async () => {
  // Measures the server clock against the fake system time, so that a jump of that time is
  // noticed.
  const tellServiceTime = () => serverClock.measure(async () => Date.now());
  await tellServiceTime();
  const { run, answer } = open();
  await jest.advanceTimersByTimeAsync(59_000);
  expect([run.secondsLeft.get(), tellTime.mock.calls.length]).toEqual([61, 0]);
  await jest.advanceTimersByTimeAsync(2000);
  expect(tellTime).toHaveBeenCalledTimes(1);
  // The time is told when 61 seconds left become 60, hence 60 taken.
  expect(tellTime.mock.calls[0][0]).toMatchObject({ totalTimeTakenInSeconds: 60 });
  // Timers stand still while the time goes on.
  jest.setSystemTime(Date.now() + 200_000);
  await tellServiceTime();
  await jest.advanceTimersByTimeAsync(1000);
  expect(run.secondsLeft.get()).toBe(0);
  expect(tellTime).toHaveBeenCalledTimes(2);
  // Well over 200 seconds have gone by, but the seconds left stop at 0, so the time taken never
  // exceeds the 120 allotted.
  expect(sent(0)).toMatchObject({ hasTimeExceeded: true, totalTimeTakenInSeconds: 120 });
  expect(sent(0).userResponses.every(({ skipped }) => skipped)).toBe(true);
  answer('a');
  await reply();
  expect(post).toHaveBeenCalledTimes(1);
});

test('under a duel the clock stands, and the quiz still closes for everybody', async () => {
  const { run, answer } = open();
  await jest.advanceTimersByTimeAsync(10_000);
  run.follow(false);
  await jest.advanceTimersByTimeAsync(600_000);
  expect(run.play.get().over).toBeUndefined();
  run.follow(true);
  await jest.advanceTimersByTimeAsync(5_000);
  answer('a');
  // 10 seconds before the duel and 5 after it make 15; the 600 in between are counted as covered.
  expect(run.secondsLeft.get()).toBe(105);
  expect(sent(0)).toMatchObject({
    totalTimeTakenInSeconds: 15,
    userResponses: [{ timeTaken: 15 }],
  });

  const endDate = new Date(serverClock.now() + 300_000).toISOString();
  const closing = open({ ...quiz, hasEndDate: true, endDate });
  closing.run.follow(false);
  await jest.advanceTimersByTimeAsync(240_000);
  closing.run.follow(true);
  await jest.advanceTimersByTimeAsync(1000);
  // Only 1 of the 120 seconds was played, but 241 of the 300 until the closing are gone. The
  // smaller rest counts, which is 59.
  expect(closing.run.secondsLeft.get()).toBe(59);
  // Covering the quiz again does not help: the closing time runs on, and the last 59 seconds end
  // the quiz.
  closing.run.follow(false);
  await jest.advanceTimersByTimeAsync(60_000);
  expect(closing.run.play.get().over).toBe('timeExceeded');
});

test('the picture of the next question is read while the player is at the one before', () => {
  // Earlier tests have filled the list. It is emptied in place because the mock pushes into this
  // very array.
  mockFetched.length = 0;
  const { run } = open();
  const inOrder = run.play.get().questions.map(({ question }) => `picture ${question.questionId}`);
  // Only one picture ahead is fetched, and the first question's is not among them.
  expect(mockFetched).toEqual([inOrder[1]]);
  jest.advanceTimersByTime(1000);
  run.getNextQuestion();
  expect(mockFetched).toEqual(inOrder.slice(1));
});
