import { act, renderHook, waitFor } from '@testing-library/react-native';
import { createElement, type ReactNode } from 'react';
import { routes } from '@/core/config/routes';
import { navigation } from '@/core/navigation/navigation';
import { RouteContext } from '@/core/navigation/useRoute';
import { appState } from '@/core/services/appState';
import { doGet, findIn, withData, yesWithData, type ApiResponse } from '@/core/services/http';
import { connection } from '@/platform/connection';
import { useLoaded } from './useLoaded';
import { usePages } from './usePages';

type Reply = ApiResponse<string[]>;
type Asked = { key: string; page: number; answer: (reply: Reply) => Promise<void> };

const pageOf = (data: string[], total?: number): Reply => ({
  code: 200,
  status: 'success',
  data,
  total,
});
const broken: Reply = { code: 500, status: 'failure' };
const refused: Reply = { code: 404, status: 'not_found' };

const listeners = new Set<Parameters<typeof connection.onReturn>[0]>();
const comeBack = () => listeners.forEach((listener) => listener('short'));
jest.spyOn(connection, 'onReturn').mockImplementation((listener) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
});

function listPages(firstKey = 'all') {
  const asked: Asked[] = [];
  const shelf = { items: [] as string[] };
  const value = navigation.getCurrentRoute();
  const hook = renderHook(
    ({ key }: { key: string }) =>
      usePages<string>({
        key,
        load: (page) =>
          new Promise((resolve) => {
            asked.push({ key, page, answer: (reply) => act(async () => resolve(reply)) });
          }),
        shelf: {
          add: (items) => void (shelf.items = [...shelf.items, ...items]),
          clear: () => void (shelf.items = []),
        },
      }),
    {
      initialProps: { key: firstKey },
      wrapper: ({ children }: { children: ReactNode }) =>
        createElement(RouteContext, { value }, children),
    },
  );
  const loadMore = () => act(async () => void hook.result.current.loadMore());
  return { ...hook, asked, shelf, loadMore };
}

test('pages follow each other until the total is reached', async () => {
  const { result, asked, shelf, loadMore } = listPages();
  expect(result.current).toMatchObject({ phase: 'starting', items: [] });
  await asked[0].answer(pageOf(['a', 'b'], 3));
  await act(async () => {
    void result.current.loadMore();
    void result.current.loadMore();
  });
  expect(asked.map(({ page }) => page)).toEqual([1, 2]);
  await asked[1].answer(pageOf(['c'], 3));
  expect(result.current).toMatchObject({ phase: 'complete', items: ['a', 'b', 'c'] });
  expect(shelf.items).toEqual(['a', 'b', 'c']);
  await loadMore();
  expect(asked).toHaveLength(2);
});

test.each([
  ['an empty page', pageOf([]), 'complete'],
  ['a refusal', refused, 'complete'],
  ['a refusal by a broken service', { code: 500, status: 'not_registered' }, 'complete'],
  ['a broken service', broken, 'failed'],
  ['a service that has no time', { code: 429, status: 'too_many_requests' }, 'failed'],
  ['a lapsed sign-in', { code: 401, status: 'unauthorized' }, 'failed'],
])('after %s the list is %j', async (_, reply: Reply, phase) => {
  const { result, asked } = listPages();
  await asked[0].answer(reply);
  expect(result.current).toMatchObject({ phase, items: [] });
});

test('a page that did not come is asked for again, by the player or when the network is back', async () => {
  const { result, asked, loadMore } = listPages();
  await asked[0].answer(pageOf(['a']));
  await loadMore();
  global.fetch = jest.fn().mockRejectedValue(new TypeError('Network request failed'));
  await asked[1].answer(await doGet<string[]>('https://quiz/list'));
  expect(result.current).toMatchObject({ phase: 'failed', items: ['a'] });
  await loadMore();
  await asked[2].answer(broken);
  await act(async () => comeBack());
  expect(asked[3].page).toBe(2);
  await asked[3].answer(pageOf(['b']));
  expect(result.current).toMatchObject({ phase: 'ready', items: ['a', 'b'] });
  await act(async () => comeBack());
  expect(asked).toHaveLength(4);
});

test('a new key starts anew, and the answer to the old one changes nothing', async () => {
  const { result, asked, shelf, rerender, unmount } = listPages();
  rerender({ key: 'mine' });
  await waitFor(() => expect(asked).toHaveLength(2));
  await asked[1].answer(pageOf(['mine']));
  await asked[0].answer(pageOf(['old']));
  expect(result.current.items).toEqual(['mine']);
  expect(shelf.items).toEqual(['mine']);
  unmount();
  expect(shelf.items).toEqual([]);
});

test('another player and another language get a list of their own', async () => {
  const { result, asked } = listPages();
  await asked[0].answer(pageOf(['a']));
  await act(async () => appState.set({ language: 'hi' }));
  expect(result.current.phase).toBe('starting');
  await asked[1].answer(pageOf(['अ']));
  await act(async () => appState.set({ userInfo: { userId: 'u', token: 't', name: 'Asha' } }));
  expect(result.current).toMatchObject({ phase: 'starting', items: [] });
  // Nothing that the list hangs on.
  await act(async () => appState.set({ darkMode: true }));
  expect(asked).toHaveLength(3);
});

test('while it reloads the old list stays', async () => {
  const { result, asked, shelf } = listPages();
  await asked[0].answer(pageOf(['a', 'b']));
  await act(async () => void result.current.reload());
  expect(result.current).toMatchObject({ phase: 'reloading', items: ['a', 'b'] });
  await asked[1].answer(pageOf(['c']));
  expect(result.current.items).toEqual(['c']);
  expect(shelf.items).toEqual(['c']);
});

test('rows that arrive between two pages push others onto the next one, where nobody sees them again', async () => {
  const { result, asked, loadMore } = listPages();
  await asked[0].answer(pageOf(['c', 'b'], 5));
  await loadMore();
  // Two have arrived, and the whole page is known.
  await asked[1].answer(pageOf(['c', 'b'], 7));
  await asked[2].answer(pageOf(['a', 'z'], 7));
  expect(result.current).toMatchObject({ phase: 'ready', items: ['c', 'b', 'a', 'z'] });
  await loadMore();
  await asked[3].answer(pageOf(['y'], 7));
  expect(result.current).toMatchObject({ phase: 'complete', items: ['c', 'b', 'a', 'z', 'y'] });
});

test('a list that has been read on is as long when it has reloaded', async () => {
  const { result, asked, shelf, loadMore } = listPages();
  await asked[0].answer(pageOf(['a', 'b'], 5));
  await loadMore();
  await asked[1].answer(pageOf(['c', 'd'], 5));
  await act(async () => void result.current.reload());
  await asked[2].answer(pageOf(['new', 'a'], 6));
  expect(result.current).toMatchObject({ phase: 'reloading', items: ['a', 'b', 'c', 'd'] });
  await asked[3].answer(pageOf(['b', 'c'], 6));
  expect(result.current).toMatchObject({ phase: 'ready', items: ['new', 'a', 'b', 'c'] });
  expect(shelf.items).toEqual(['new', 'a', 'b', 'c']);
});

type List = ReturnType<typeof listPages>;
const reload = ({ result }: List) => act(async () => void result.current.reload());

test.each<[string, (list: List) => Promise<void>]>([
  [
    'while it is read anew',
    async (list) => {
      await reload(list);
      await list.loadMore();
      await list.loadMore();
    },
  ],
  [
    'that could not be read anew',
    async (list) => {
      await reload(list);
      await list.asked[1].answer(broken);
      await list.loadMore();
    },
  ],
  [
    'just before it is read anew',
    async (list) => {
      await list.loadMore();
      await reload(list);
    },
  ],
])('who comes to the end of a list %s gets one page more', async (_, comeToEnd) => {
  jest.useFakeTimers();
  const list = listPages();
  await list.asked[0].answer(pageOf(['a', 'b'], 5));
  await comeToEnd(list);
  await list.asked.at(-1)?.answer(pageOf(['new', 'a'], 6));
  await list.asked.at(-1)?.answer(pageOf(['b', 'c'], 6));
  expect(list.result.current).toMatchObject({ phase: 'ready', items: ['new', 'a', 'b', 'c'] });
  jest.useRealTimers();
});

test('what is new comes also when one page more does not', async () => {
  const list = listPages();
  await list.asked[0].answer(pageOf(['a', 'b'], 5));
  await list.loadMore();
  await list.asked[1].answer(broken);
  await reload(list);
  await list.asked[2].answer(pageOf(['new', 'a'], 6));
  expect(list.result.current).toMatchObject({ phase: 'ready', items: ['new', 'a'] });
});

test('new items that did not come are asked for again, while somebody looks at the old ones', async () => {
  jest.useFakeTimers();
  const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
  const { result, asked, unmount } = listPages();
  await asked[0].answer(pageOf(['old'], 1));
  await act(async () => void result.current.reload());
  await asked[1].answer(broken);
  await pass(2_900);
  expect(asked).toHaveLength(2);
  await pass(200);
  expect(asked).toHaveLength(3);
  // Nothing flickers meanwhile.
  expect(result.current).toMatchObject({ phase: 'failed', items: ['old'] });
  await asked[2].answer(broken);

  await act(async () => navigation.push(routes.settings));
  await pass(60_000);
  expect(asked).toHaveLength(3);
  await act(async () => navigation.pop());
  await pass(30_000);
  await asked[3].answer(pageOf(['new'], 1));
  expect(result.current).toMatchObject({ phase: 'complete', items: ['new'] });

  await act(async () => void result.current.reload());
  await asked[4].answer(broken);
  unmount();
  await pass(60_000);
  expect(asked).toHaveLength(5);
  jest.useRealTimers();
});

test.each([
  ['an empty list', { status: 'success', data: [] }],
  ['a record without a member', { status: 'success', data: {} }],
  ['a record with nothing in it', { status: 'success', data: { items: null, other: {} } }],
  ['no data', { status: 'success' }],
  ['an empty record under another word', { status: 'fetched', data: {} }],
  ['that it found nothing', { code: 404, status: 'not_found' }],
])('a service that answers with %s has nothing', async (_, body) => {
  jest.spyOn(global, 'fetch').mockImplementation(async () => new Response(JSON.stringify(body)));
  const ask = () => doGet<string[]>('https://quiz/a');
  const pick = jest.fn(() => 'a part');
  expect(findIn(await ask())).toEqual({ phase: 'gone' });
  expect(findIn(withData(await ask().then(yesWithData), pick))).toEqual({ phase: 'gone' });
  expect(pick).not.toHaveBeenCalled();

  const value = navigation.getCurrentRoute();
  const wrapper = ({ children }: { children: ReactNode }) =>
    createElement(RouteContext, { value }, children);
  const list = renderHook(() => usePages({ key: '', load: ask }), { wrapper });
  const thing = renderHook(() => useLoaded({ key: '', load: ask }), { wrapper });
  await waitFor(() => expect(list.result.current).toMatchObject({ phase: 'complete', items: [] }));
  await waitFor(() => expect(thing.result.current.phase).toBe('gone'));
  expect(thing.result.current.value).toBeUndefined();
});

test('a list that is no list is empty', async () => {
  const { result, asked } = listPages();
  await asked[0].answer(pageOf({ _id: 'a' } as never));
  expect(result.current).toMatchObject({ phase: 'complete', items: [] });
});
