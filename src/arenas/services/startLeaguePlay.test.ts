/*
 * Tests how a league play is opened: tries repeated under one key, the wait for its start, and
 * what happens when the player moves to another screen or leaves. A fake fetch hands out queued
 * answers and records the idempotency key of each request, while fake timers stand in for the
 * clock. The real navigation is used, so each test reads the outcome from the route on top.
 */
import { act, renderHook } from '@testing-library/react-native';
import { routes } from '@/core/config/routes';
import { uncheckedNavigation as navigation } from '@/core/navigation/navigation';
import { appState } from '@/core/services/appState';
import { isNoAnswer } from '@/core/services/http';
import { measureServerClock } from '@/core/services/measureServerClock';
import type { League } from '@/core/services/records/mcq';
import { leaguePlays, useOpenCategories, usePlaysLeft } from '@/quiz/services/leaguePlays';
import { startLeaguePlay } from './startLeaguePlay';

const league = { _id: 'league', level: 'beginner', participationToken: 'token' } as League;
const keys: unknown[] = [];
/**
 * Taken in order, one for each request. An undefined entry, like an empty queue, makes fetch throw
 * as a dead line would.
 */
const answers: (object | undefined)[] = [];

/** What the service says of the time; nothing for ever, where it is silent. */
let timeSaid: () => object | undefined;
const sayTime = async () => {
  const said = timeSaid();
  return said ? new Response(JSON.stringify(said)) : new Promise(() => undefined);
};

global.fetch = jest.fn(async (url: string, { headers }: { headers: Record<string, string> }) => {
  // Questions about the time are answered apart: they use up no queued answer and leave no key
  // behind.
  if (url.includes('currentdate')) return sayTime();
  keys.push(headers['Idempotency-Key']);
  const answer = answers.shift();
  if (!answer) throw new Error('the line is dead');
  return new Response(JSON.stringify({ code: 200, status: 'success', ...answer }));
}) as never;

beforeEach(() => {
  jest.useFakeTimers();
  keys.length = 0;
  answers.length = 0;
  // Read at the moment of asking, so the service agrees with the phone even after a test has moved
  // the system time.
  timeSaid = () => ({
    ...{ code: 200, status: 'success' },
    data: { currentDate: new Date(Date.now()).toISOString() },
  });
  appState.set({ userInfo: { userId: 'u', token: 't', name: 'Asha' } });
  // The category screen lies on top of the league's detail, so one pop means that the player has
  // left.
  navigation.reset([{ name: routes.leagueDetail }, { name: routes.leaguesCategorySelection }]);
});
afterEach(() => jest.useRealTimers());

/**
 * Counted from the moment the answer is queued, not from when it is fetched; a negative number
 * gives a play that has already begun.
 */
const playIn = (seconds: number) => {
  const startDate = new Date(Date.now() + seconds * 1000).toISOString();
  return { data: { dailySeriesMcq: { _id: 'play', mcqId: 'league', startDate } } };
};

/**
 * Takes the key of the route on top at the time of the call, so the category screen must be there
 * when a test starts a play.
 */
const start = (category: string) =>
  startLeaguePlay(league, category, navigation.getCurrentRoute().key);
const pass = (ms: number) => jest.advanceTimersByTimeAsync(ms);
const top = () => navigation.getCurrentRoute().name;

test('an answer that gets lost costs no second category, and the play begins at its time', async () => {
  answers.push(undefined, playIn(4));
  const starting = start('sports');
  await pass(3_900);
  // Comparing the second entry with keys[0] proves that the retry went out under the same key. At
  // 3.9 s the play, due at 4 s, must not have begun.
  expect(keys).toEqual([expect.any(String), keys[0]]);
  expect(top()).toBe(routes.leaguesCategorySelection);
  await pass(200);
  expect(await starting).toBeUndefined();
  expect(navigation.getCurrentRoute()).toMatchObject({
    name: routes.prizedQuizParticipation,
    params: { data: { dailySeriesMcqId: 'play', questionCategory: 'sports' } },
  });
});

test('it begins at its time also for a player who has just woken the phone', async () => {
  await measureServerClock();
  // Moves the clock three hours on without firing timers, as a phone asleep would. The play is due
  // 4 s after that.
  jest.setSystemTime(Date.now() + 3 * 3_600_000);
  answers.push(playIn(4));
  void start('sports');
  await pass(4_100);
  expect(top()).toBe(routes.prizedQuizParticipation);
});

test.each([
  ['fails', () => ({ code: 500, status: 'failure' })],
  ['is silent', () => undefined],
])('it begins within seconds by a clock that is slow, though the time %s', async (_, say) => {
  await measureServerClock();
  jest.setSystemTime(Date.now() + 10 * 60_000);
  // Set only now, so that the measuring above still got its answer.
  timeSaid = say;
  // A rest of 600,000 ms is cut to the 10,000 of LONGEST_WAIT, so 15 s are enough for the play to
  // begin.
  answers.push(playIn(10 * 60));
  void start('sports');
  await pass(15_000);
  expect(top()).toBe(routes.prizedQuizParticipation);
});

test('it waits for a player whom a duel has led elsewhere, and begins for nobody who has left', async () => {
  answers.push(playIn(1));
  void start('sports');
  // Lets the answer arrive while the category screen is still on top; once another screen covers
  // it, no further try is wanted.
  await pass(0);
  navigation.push(routes.challengeMatchedController);
  await pass(60_000);
  expect(top()).toBe(routes.challengeMatchedController);
  navigation.pop();
  await pass(0);
  expect(top()).toBe(routes.prizedQuizParticipation);

  // Closes the play that has begun, which brings the category screen back for the second half.
  navigation.pop();
  answers.push(playIn(1));
  void start('tech');
  await pass(10);
  navigation.pop();
  await pass(60_000);
  expect(top()).toBe(routes.leagueDetail);
});

test('no try is used up by a player who leaves before the service has heard of it', async () => {
  answers.push(undefined, playIn(1));
  const starting = start('sports');
  await pass(500);
  navigation.pop();
  await pass(10_000);
  // The first try failed and the player left at 500 ms, so the second queued answer is never
  // fetched.
  expect(keys).toHaveLength(1);
  expect(await starting).toBeUndefined();
  expect(top()).toBe(routes.leagueDetail);
});

test('a play is still to be had until it is over, also after a restart, for its player only', async () => {
  // With nothing queued every try fails, until the time for asking is up and the reply is one
  // without an answer.
  const starting = start('sports');
  await pass(10_000);
  expect(isNoAnswer((await starting) ?? {})).toBe(true);

  // Meanwhile the service counts it.
  const counted = {
    ...league,
    allowedCategories: ['food', 'sports', 'tech'],
    participatedCategories: ['food', 'sports'],
    mcqParticipatedCount: 2,
    maxParticipationPerUserCount: 2,
  };
  const shown = renderHook(() => usePlaysLeft(counted)).result;
  const open = renderHook(() => useOpenCategories(counted)).result;
  leaguePlays.follow();
  const signIn = (userId: string) =>
    act(async () => appState.set({ userInfo: { userId, token: 't', name: 'Asha' } }));
  await signIn('another');
  // For another player the record comes back as the very same object, with both plays used and no
  // category open.
  expect(shown.current).toBe(counted);
  expect(open.current).toEqual([]);
  await signIn('u');
  const left = { participatedCategories: ['food'], mcqParticipatedCount: 1 };
  expect(shown.current).toMatchObject(left);
  // The service would open no other one.
  expect(open.current).toEqual(['sports']);

  // Already begun a minute ago, so the rest is negative and is raised to 0. The single key shows
  // that this continues the play that was lost, not a new one.
  answers.push(playIn(-60));
  await act(async () => void start('sports'));
  await act(() => pass(0));
  expect(new Set(keys).size).toBe(1);
  expect(top()).toBe(routes.prizedQuizParticipation);
  expect(shown.current).toMatchObject(left);
  // Beginning a play does not settle it; only this call ends the claim, and then the service's own
  // count is shown again.
  await act(() => leaguePlays.settle('league', 'sports'));
  expect(shown.current).toBe(counted);
});

test('a refusal opens nothing, and the next try is a new one', async () => {
  answers.push({ status: 'category_already_played', data: {} }, playIn(-1));
  expect(await start('tech')).toMatchObject({ status: 'category_already_played' });
  expect(top()).toBe(routes.leaguesCategorySelection);
  const second = start('tech');
  // Even a wait of 0 ms is a timer, which fires only when the fake clock moves. The refusal above
  // returned before that wait, so it could be awaited directly.
  await pass(10);
  await second;
  expect(keys[1]).not.toBe(keys[0]);
  expect(top()).toBe(routes.prizedQuizParticipation);
});
