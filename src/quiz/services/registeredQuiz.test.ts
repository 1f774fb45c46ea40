/*
 * Checks how long a place just paid for is shown although the service still denies it. Before each
 * test the player registers through `setRegistered`; then a mocked `fetch` gives old or new data,
 * and the test compares what the services hand on. The correction ends when the player leaves the
 * places, when somebody else signs in, after half a minute, or once a list has shown the
 * registration.
 */
import { appState } from '@/core/services/appState';
import { leavePlaces } from '@/core/services/ownPlaces';
import type { Mcq } from '@/core/services/records/mcq';
import { prizedQuizService } from './prizedQuizService';
import { quizLeaguesService } from './quizLeaguesService';
import { setRegistered } from './registeredQuiz';

const { getAllPrizedQuizzes, getAllSuggestedQuizzes, getQuizDetail, getQuizMinimalDetail } =
  prizedQuizService;
const signIn = (userId: string) => appState.set({ userInfo: { userId, token: 't', name: 'Asha' } });
const isIn: Partial<Mcq> = { _id: 'q', hasUserRegistered: true, registrationCount: 6 };
/**
 * What a lagging service says. Corrected, it must equal `isIn`: the flag is turned and the count
 * goes from 5 to 6.
 */
const isOut: Partial<Mcq> = { _id: 'q', hasUserRegistered: false, registrationCount: 5 };

const answer = (data: unknown) => {
  global.fetch = jest.fn(
    async () => new Response(JSON.stringify({ code: 200, status: 'success', data })),
  ) as never;
};
const readList = async (...quizzes: Partial<Mcq>[]) => {
  answer(quizzes);
  return (await getAllPrizedQuizzes()).data;
};
const readDetail = async (quiz: Partial<Mcq>) => {
  answer(quiz);
  return (await getQuizDetail('q')).data;
};

beforeEach(() => {
  jest.useFakeTimers();
  signIn('u');
  // Places are cleared before the new ones are taken, and these only after signing in, since they
  // hold for that player alone.
  leavePlaces();
  setRegistered([{ _id: 'q' }, { _id: 'full' }], 1);
});

test.each<[string, () => Promise<{ data?: unknown }>, unknown, unknown]>([
  ['a list', getAllPrizedQuizzes, [isOut], [isIn]],
  ['the suggestions', getAllSuggestedQuizzes, { mcqs: [isOut] }, { mcqs: [isIn] }],
  [
    'the leagues',
    quizLeaguesService.getLeagues,
    { dailSeriesMcqs: [isOut] },
    { dailSeriesMcqs: [isIn] },
  ],
  ['its page', () => getQuizDetail('q'), isOut, isIn],
  ['its play', () => getQuizMinimalDetail('q'), isOut, isIn],
])('whoever has just paid for a place has it, though %s lags behind', async (_, read, old, now) => {
  answer(old);
  expect((await read()).data).toEqual(now);
  // The second reading shows that a correction is not used up by the first.
  expect((await read()).data).toEqual(now);
});

test.each([
  ['the player has paused the pass', () => leavePlaces()],
  ['another player has signed in', () => signIn('v')],
  ['the lists have had half a minute', () => jest.advanceTimersByTime(30_000)],
])('a place is gone when a list says so after %s', async (_, happen) => {
  happen();
  // With the place gone, the same old data comes through untouched, count 5 included.
  expect(await readList(isOut)).toEqual([isOut]);
});

test('a list that has shown a registration is believed when it takes a place back, also on other pages', async () => {
  const isCalledOff = { ...isOut, status: 'cancelled' } as const;
  // A single quiz that denies the place does not end the correction, but its other fields, here
  // `status`, must come through.
  expect(await readDetail(isCalledOff)).toMatchObject({ status: 'cancelled' });
  // One quiz of an event was full.
  const full = { ...isOut, _id: 'full' };
  // The list shows `q` as registered, so it has caught up and is believed as a whole: `full` stays
  // without a place in the same reply.
  expect(await readList(full, isIn)).toEqual([full, isIn]);
  // From now on a denial counts, in lists and on the page of the quiz alike.
  expect(await readList(isOut)).toEqual([isOut]);
  expect(await readDetail(isOut)).toEqual(isOut);
});
