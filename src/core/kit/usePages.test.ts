import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { Page } from './createPages';
import { usePages } from './usePages';

type Answer = (page: Page<string> | undefined) => Promise<void>;

function listPages(firstKey = 'all') {
  const asked: { key: string; page: number; answer: Answer }[] = [];
  const shelf = { items: [] as string[] };
  const hook = renderHook(
    ({ key }: { key: string }) =>
      usePages<string>({
        key,
        load: (page) =>
          new Promise((resolve) => {
            const answer: Answer = (reply) => act(async () => resolve(reply));
            asked.push({ key, page, answer });
          }),
        shelf: {
          add: (items) => void (shelf.items = [...shelf.items, ...items]),
          clear: () => void (shelf.items = []),
        },
      }),
    { initialProps: { key: firstKey } },
  );
  const loadMore = () => act(async () => void hook.result.current.loadMore());
  return { ...hook, asked, shelf, loadMore };
}

test('pages follow each other until the total is reached', async () => {
  const { result, asked, shelf, loadMore } = listPages();
  expect(result.current).toMatchObject({ phase: 'starting', items: [] });
  await asked[0].answer({ items: ['a', 'b'], total: 3 });
  await act(async () => {
    void result.current.loadMore();
    void result.current.loadMore();
  });
  expect(asked.map(({ page }) => page)).toEqual([1, 2]);
  await asked[1].answer({ items: ['c'], total: 3 });
  expect(result.current).toMatchObject({ phase: 'complete', items: ['a', 'b', 'c'] });
  expect(shelf.items).toEqual(['a', 'b', 'c']);
  await loadMore();
  expect(asked).toHaveLength(2);
});

test('an empty page ends a list without a total', async () => {
  const { result, asked } = listPages();
  await asked[0].answer({ items: [] });
  expect(result.current.phase).toBe('complete');
});

test('a page that did not come is asked for again', async () => {
  const { result, asked, loadMore } = listPages();
  await asked[0].answer({ items: ['a'] });
  await loadMore();
  await asked[1].answer(undefined);
  expect(result.current).toMatchObject({ phase: 'failed', items: ['a'] });
  await loadMore();
  expect(asked[2].page).toBe(2);
  await asked[2].answer({ items: ['b'] });
  expect(result.current).toMatchObject({ phase: 'ready', items: ['a', 'b'] });
});

test('a new key starts anew, and the answer to the old one changes nothing', async () => {
  const { result, asked, shelf, rerender, unmount } = listPages();
  rerender({ key: 'mine' });
  await waitFor(() => expect(asked).toHaveLength(2));
  await asked[1].answer({ items: ['mine'] });
  await asked[0].answer({ items: ['old'] });
  expect(result.current).toMatchObject({ key: 'mine', items: ['mine'] });
  expect(shelf.items).toEqual(['mine']);
  unmount();
  expect(shelf.items).toEqual([]);
});

test('while it reloads the old list stays', async () => {
  const { result, asked, shelf } = listPages();
  await asked[0].answer({ items: ['a', 'b'] });
  await act(async () => void result.current.reload());
  expect(result.current).toMatchObject({ phase: 'reloading', items: ['a', 'b'] });
  await asked[1].answer({ items: ['c'] });
  expect(result.current.items).toEqual(['c']);
  expect(shelf.items).toEqual(['c']);
});
