/*
 * Tests when the Home feed asks the server again and which replies it may show. The real hook runs
 * against a fake fetch that records each address and can hold back replies for one part, while
 * fake timers move the clock. Each test opens Home, lets something happen while a reply is pending
 * or some time later, then counts requests or reads the quizzes store.
 */
import { act, renderHook } from '@testing-library/react-native';
import { createElement, type ReactNode } from 'react';
import { navigation } from '@/core/navigation/navigation';
import { RouteContext } from '@/core/navigation/useRoute';
import { appState, type UserInfo } from '@/core/services/appState';
import { quizzesOf, quizzesSlice } from '@/core/store/quizzes';
import { setRegistered } from '@/quiz/services/registeredQuiz';
import { connection } from '@/platform/connection';
import { useHomeFeed } from './useHomeFeed';

const MINUTE = 60_000;

/**
 * Only the fields given here exist; the cast hides that from the compiler.
 */
const asha = { userId: 'u1', token: 't', name: 'Asha' } as UserInfo;

/** Opens Home. Replies to one of its parts wait until somebody answers. */
function openHome(slowPart: string) {
  const asked: string[] = [];
  // Resolvers of the replies held back, oldest first.
  const waiting: (() => void)[] = [];
  global.fetch = jest.fn(async (url: string) => {
    asked.push(url);
    // Counted before the wait, so a reply keeps the number of its own request however late it
    // arrives. The title of the prized quiz thus tells which request it answers when that part is
    // the slow one.
    const number = asked.filter((one) => one.includes(slowPart)).length;
    if (url.includes(slowPart)) await new Promise<void>((resolve) => waiting.push(resolve));
    const data = url.includes('mcq/prized/all/get') ? [{ _id: 'q', title: `${number}` }] : [];
    return new Response(JSON.stringify({ code: 200, status: 'success', data }));
  }) as never;
  const value = navigation.getCurrentRoute();
  const wrapper = ({ children }: { children: ReactNode }) =>
    createElement(RouteContext, { value }, children);
  renderHook(() => useHomeFeed(), { wrapper });
  const pass = () => act(() => jest.advanceTimersByTimeAsync(100));
  return {
    pass,
    // Releases the oldest held reply, and does nothing if none is waiting.
    answer: () => act(async () => waiting.shift()?.()),
    count: (part: string) => asked.filter((url) => url.includes(part)).length,
  };
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a phone that falls asleep while Home is coming asks for all of it anew when it wakes up', async () => {
  const onReturn = jest.spyOn(connection, 'onReturn');
  const { pass, answer, count } = openHome('quizathon');
  await pass();
  expect(count('mcq/prized/all/get')).toBe(1);

  // Only the clock on the wall has gone on.
  jest.setSystemTime(Date.now() + 30 * MINUTE);
  // Calls the captured listeners by hand, as if the app had come back after a long absence. The
  // reply for quizathons is still held at this moment, so the return falls in the middle of
  // loading.
  await act(async () => onReturn.mock.calls.forEach(([listener]) => listener('long')));
  await answer();
  await pass();
  expect(count('mcq/prized/all/get')).toBe(2);
});

test('who won most, and which events there are, is not asked for at each visit', async () => {
  const onReturn = jest.spyOn(connection, 'onReturn');
  const { pass, count } = openHome('none');
  // Moves the timers on, reports a short absence and returns how often the prized quizzes, the
  // winners and the quizathons have been asked for so far.
  const comeBackAfter = async (ms: number) => {
    await act(() => jest.advanceTimersByTimeAsync(ms));
    await act(async () => onReturn.mock.calls.forEach(([listener]) => listener('short')));
    await pass();
    return ['mcq/prized/all/get', 'winner', 'quizathon'].map(count);
  };
  // After ten seconds only the prized quizzes are asked for again. Three more minutes outlast the
  // freshness of the other two, so each count goes up by one.
  expect(await comeBackAfter(10_000)).toEqual([2, 1, 1]);
  expect(await comeBackAfter(3 * MINUTE)).toEqual([3, 2, 2]);
});

test.each([
  ['somebody has signed in', () => appState.set({ userInfo: asha })],
  ['the player has chosen Hindi', () => appState.set({ language: 'hi' })],
  ['the player has registered for a quiz', () => setRegistered([{ _id: 'q' }], 1)],
])('an answer from before %s is not shown', async (_, happen) => {
  // The store outlives a single test, so quizzes left by an earlier case would spoil the check for
  // an empty list.
  quizzesSlice.clearAllQuizzesData();
  const { pass, answer } = openHome('mcq/prized/all/get');
  await pass();
  await act(async () => happen());
  await answer();
  await pass();
  // Reads the store anew at each call, as the list changes between the two checks.
  const shown = () => quizzesOf('homePrized')(quizzesSlice.get()).map(({ title }) => title);
  expect(shown()).toEqual([]);
  await answer();
  await pass();
  expect(shown()).toEqual(['2']);
});
