/*
 * Runs useQuiz against a loader whose promises the test settles by hand, so each phase can be seen
 * before the next answer comes. The quiz is first put in the store as a list would leave it; then
 * it goes through a failed load, a reload that succeeds and a second one that stays open. The
 * steps build on each other and can't be reordered.
 */
import { act, renderHook } from '@testing-library/react-native';
import { createElement, type ReactNode } from 'react';
import { navigation } from '@/core/navigation/navigation';
import { RouteContext } from '@/core/navigation/useRoute';
import type { ApiResponse } from '@/core/services/http';
import type { Mcq } from '@/core/services/records/mcq';
import { quizOf, quizzesSlice } from './quizzes';
import { quizShelf } from './quizShelf';
import { useQuiz } from './useQuiz';

test('a quiz shows as others have left it, then as it comes, and stays while it is asked for again', async () => {
  // Each request adds its resolver here: index 0 is the first load, 1 and 2 are the two reloads.
  // An index can be called only once its request has been made.
  const answers: ((reply: ApiResponse<Mcq>) => void)[] = [];
  const card = { _id: 'q', title: 'Card' } as Mcq;
  const detail = { ...card, title: 'Detail' };
  quizzesSlice.setHomePrized({ itemById: { q: card }, itemIds: ['q'] });
  const value = navigation.getCurrentRoute();
  const { result, unmount } = renderHook(
    () => useQuiz('prizedQuizDetail', 'q', () => new Promise((resolve) => answers.push(resolve))),
    {
      wrapper: ({ children }: { children: ReactNode }) =>
        createElement(RouteContext, { value }, children),
    },
  );
  expect(result.current).toMatchObject({ phase: 'loading', value: card });
  await act(async () => answers[0]({ code: 503, status: 'failure' }));
  expect(result.current).toMatchObject({ phase: 'failed', value: card });
  await act(async () => void result.current.reload());
  await act(async () => answers[1]({ code: 200, status: 'success', data: detail }));
  expect(result.current).toMatchObject({ phase: 'ready', value: detail });
  // This request stays open until `answers[2]` is called below, so what follows is seen while it
  // is under way.
  await act(async () => void result.current.reload());
  expect(result.current).toMatchObject({ phase: 'ready', value: detail });
  // A list that comes late knows less of it.
  await act(async () => quizShelf('homePrized').show([{ _id: 'q', participantCount: 7 } as Mcq]));
  // The late item has no title, and the loaded one survives: items are merged by field, not
  // replaced.
  expect(result.current.value).toEqual({ ...detail, participantCount: 7 });
  await act(async () => answers[2]({ code: 200, status: 'success', data: detail }));
  unmount();
  // Read from the slice itself, since the hook is gone by now: the quiz outlives the screen that
  // loaded it.
  expect(quizOf('q')(quizzesSlice.get())).toMatchObject(detail);
});
