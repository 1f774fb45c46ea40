/*
 * Drives the paging hook by hand: each page it asks for is put into a list together with a
 * function that answers it, so a test decides when and in which order the answers arrive. The
 * return of the player or the network is played by calling the listeners that the hook has
 * registered. The tests compare three things: the phase and items the hook gives, the pages it
 * asked for, and the shelf to which it hands its rows. The last ones go through the real http
 * functions and also cover the hook for a single thing.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { createElement, type ReactNode } from 'react';
import { routes } from '@/core/config/routes';
import { navigation } from '@/core/navigation/navigation';
import { RouteContext } from '@/core/navigation/useRoute';
import { appState } from '@/core/services/appState';
import {
  doGet,
  doPost,
  findIn,
  withData,
  yesWithData,
  type ApiResponse,
} from '@/core/services/http';
import { noteRegistration } from '@/core/services/upToDate';
import { connection } from '@/platform/connection';
import { useLoaded } from './useLoaded';
import { usePages } from './usePages';

type Reply = ApiResponse<string[]>;
type Asked = { key: string; page: number; answer: (reply: Reply) => Promise<void> };

/**
 * Without a total the hook cannot know the end, so a page with rows leaves the list ready for
 * more.
 */
const pageOf = (data: string[], total?: number): Reply => ({
  code: 200,
  status: 'success',
  data,
  total,
});
/**
 * The two ways to get no rows: broken may be different at the next try, so the list fails and can
 * be asked again, while refused is an answer and completes the list.
 */
const broken: Reply = { code: 500, status: 'failure' };
const refused: Reply = { code: 404, status: 'not_found' };

const listeners = new Set<Parameters<typeof connection.onReturn>[0]>();
const comeBack = () => listeners.forEach((listener) => listener('short'));
// Returns the function that unsubscribes, as the hook calls it at its end. Without it a list that
// is gone would still be told of a return.
jest.spyOn(connection, 'onReturn').mockImplementation((listener) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
});

function listPages(firstKey = 'all', readOnce = false) {
  const asked: Asked[] = [];
  const shelf = { items: [] as string[] };
  // The hook belongs to the screen whose route is in the context. It is taken once, so pushing
  // another route later leaves this list on a screen that nobody looks at.
  const value = navigation.getCurrentRoute();
  const hook = renderHook(
    ({ key }: { key: string }) =>
      usePages<string>({
        key,
        load: (page) =>
          new Promise((resolve) => {
            // The answer is given inside act, so when it has been awaited the hook has already
            // rendered with it and the test can look at the result.
            asked.push({ key, page, answer: (reply) => act(async () => resolve(reply)) });
          }),
        readOnce,
        shelf: {
          // Copied, so that the shelf shows what was handed over at that moment, even if the array
          // were changed afterwards.
          show: (items) => void (shelf.items = [...items]),
          clear: () => void (shelf.items = []),
        },
      }),
    {
      initialProps: { key: firstKey },
      wrapper: ({ children }: { children: ReactNode }) =>
        createElement(RouteContext, { value }, children),
    },
  );
  // The void keeps act from waiting for the page itself, which is answered only later by the test;
  // waiting would never end.
  const loadMore = () => act(async () => void hook.result.current.loadMore());
  const answered = new Set<Asked>();
  /** Answers what has been asked so far, with two rows a page, and then what is asked because of that. */
  async function answerAll(rows: string[], inOrder = (open: Asked[]) => open) {
    // Takes those open now; requests caused by these answers are left to the next round. Rounds go
    // on until one finds nothing open. The given order holds for the first round only.
    const open = asked.filter((one) => !answered.has(one));
    for (const one of inOrder(open)) {
      answered.add(one);
      // Page 2 gets the rows from index 2 up to 4, and a page behind the end gets an empty one.
      // The total always fits the rows passed in, so calling with other rows plays a list that has
      // changed at the service.
      await one.answer(pageOf(rows.slice(2 * one.page - 2, 2 * one.page), rows.length));
    }
    if (open.length > 0) await answerAll(rows);
  }
  return { ...hook, asked, shelf, loadMore, answerAll };
}

test('pages follow each other until the total is reached', async () => {
  const { result, asked, shelf, loadMore } = listPages();
  expect(result.current).toMatchObject({ phase: 'starting', items: [] });
  await asked[0].answer(pageOf(['a', 'b'], 3));
  // Two calls within the same moment, as when scrolling reports the end twice, must ask for page 2
  // once.
  await act(async () => {
    void result.current.loadMore();
    void result.current.loadMore();
  });
  expect(asked.map(({ page }) => page)).toEqual([1, 2]);
  await asked[1].answer(pageOf(['c'], 3));
  expect(result.current).toMatchObject({ phase: 'complete', items: ['a', 'b', 'c'] });
  expect(shelf.items).toEqual(['a', 'b', 'c']);
  // Three rows of three are there, so there is nothing more to ask for.
  await loadMore();
  expect(asked).toHaveLength(2);
});

// The code alone does not decide: a 500 with a status of its own, such as not_registered, counts
// as an answer, while the same 500 with a bare failure does not. Too many requests and a lapsed
// sign-in say nothing about the list, so they must not look like an empty one.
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
  // Lets the real doGet make the reply, so that the hook is tested with what a lost network really
  // looks like to it.
  global.fetch = jest.fn().mockRejectedValue(new TypeError('Network request failed'));
  await asked[1].answer(await doGet<string[]>('https://quiz/list'));
  expect(result.current).toMatchObject({ phase: 'failed', items: ['a'] });
  // The first way to ask again, by the player; it fails as well, and then the return of the
  // network asks without a press. Both times it is page 2, as the rows of page 1 are kept.
  await loadMore();
  await asked[2].answer(broken);
  await act(async () => comeBack());
  expect(asked[3].page).toBe(2);
  await asked[3].answer(pageOf(['b']));
  expect(result.current).toMatchObject({ phase: 'ready', items: ['a', 'b'] });
  // Nothing is missing now and the rows have only just come, so a return asks for nothing.
  await act(async () => comeBack());
  expect(asked).toHaveLength(4);
});

test('a new key starts anew, and the answer to the old one changes nothing', async () => {
  const { result, asked, shelf, rerender, unmount } = listPages();
  rerender({ key: 'mine' });
  await waitFor(() => expect(asked).toHaveLength(2));
  // The new list is answered first and the old request afterwards. If late answers were not
  // dropped, the old rows would replace those of the new key.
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
  // The key stays the same here. Language and player are part of what the list hangs on all the
  // same, since the service answers differently for them.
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
  expect(result.current).toMatchObject({ phase: 'ready', items: ['a', 'b'] });
  // The reloaded first page replaces the whole list; its row is not added to the old ones.
  await asked[1].answer(pageOf(['c']));
  expect(result.current.items).toEqual(['c']);
  expect(shelf.items).toEqual(['c']);
});

// Each page once, and what had been read before once more, unless the rows have come behind it.
test.each<[string, string[], number]>([
  ['have arrived at its top', ['new', 'a', 'b', 'c', 'd', 'e'], 8],
  ['have arrived at its end', ['a', 'b', 'c', 'd', 'e', 'new'], 3],
  ['have filled a page', ['new', 'too', 'a', 'b', 'c', 'd', 'e'], 8],
  ['have gone', ['b', 'c', 'd', 'e'], 8],
  ['have changed places', ['a', 'c', 'b', 'd', 'e'], 8],
])('a list of which rows %s between two pages is whole', async (_, after, most) => {
  // Page 1 is answered from these rows and page 2 from the changed ones. With a new row at the
  // top, page 2 holds b and c, so b would stand twice; with a gone, it holds d and e, and c would
  // be missing. The hook has to notice this and read again.
  const before = ['a', 'b', 'c', 'd', 'e'];
  const { result, asked, loadMore, answerAll } = listPages();
  await answerAll(before);
  await loadMore();
  await answerAll(after);
  // At this point the list may be incomplete, but what it shows must be the beginning of the new
  // list, without a gap or a repeated row.
  expect(result.current.items).toEqual(after.slice(0, result.current.items.length));
  while (result.current.phase !== 'complete') {
    await loadMore();
    await answerAll(after);
  }
  expect(result.current.items).toEqual(after);
  // Keeps the repair from costing too much: rows added at the end need no second reading, so three
  // pages for six rows have to do.
  expect(asked.length).toBeLessThanOrEqual(most);
});

describe('a player who comes back to a list', () => {
  // Makes the list old enough to be read again at a return; a moment after it came, a return asks
  // for nothing.
  const later = () => act(() => jest.advanceTimersByTimeAsync(3_000));
  const visit = async () => {
    await later();
    await act(async () => comeBack());
  };
  const pagesOf = ({ asked }: ReturnType<typeof listPages>, from: number) =>
    asked.slice(from).map(({ page }) => page);

  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  test('finds it as it was, until the new one is there', async () => {
    const { result, asked, shelf } = listPages();
    await asked[0].answer(pageOf(['a', 'b'], 2));
    // Kept to compare by identity further down: the same array means that React has no reason to
    // draw the rows again.
    const { items } = result.current;
    await visit();
    expect(result.current).toMatchObject({ phase: 'complete', items: ['a', 'b'] });
    await asked[1].answer(pageOf(['a', 'b'], 2));
    // Nothing has changed, so nothing is drawn.
    expect(result.current.items).toBe(items);
    await visit();
    await asked[2].answer(pageOf(['new', 'a', 'b'], 3));
    expect(result.current).toMatchObject({ phase: 'complete', items: ['new', 'a', 'b'] });
    expect(shelf.items).toEqual(['new', 'a', 'b']);
  });

  test('finds what was not there before', async () => {
    const { result, asked } = listPages();
    await asked[0].answer(pageOf([], 0));
    // A complete list without rows is read again like any other, or a first entry would never
    // appear.
    await visit();
    expect(result.current.phase).toBe('complete');
    await asked[1].answer(pageOf(['first'], 1));
    expect(result.current.items).toEqual(['first']);
  });

  test('does not ask for it again a moment after it came, unless they have changed something', async () => {
    const { asked } = listPages();
    await asked[0].answer(pageOf(['a'], 1));
    await act(async () => comeBack());
    expect(asked).toHaveLength(1);
    global.fetch = jest.fn(async () => new Response('{"status":"success"}'));
    // A successful post may have changed what the list shows, so the next return asks although the
    // rows are fresh.
    await act(async () => void (await doPost('https://quiz/register', {})));
    await act(async () => comeBack());
    expect(asked).toHaveLength(2);
  });

  test('gets the pages around their place, and others as they come near', async () => {
    const list = listPages();
    const { result, asked, shelf } = list;
    // The shift is the number of rows that have come at the top since: page 5 holds 8 and 9 at
    // first, 7 and 8 with a shift of 1.
    const rowsOf = (page: number, shift = 0) =>
      ['0', '1'].map((row) => `${2 * (page - 1) + Number(row) - shift}`);
    for (let page = 1; page <= 8; page += 1) {
      await asked[page - 1].answer(pageOf(rowsOf(page), 100));
      if (page < 8) await list.loadMore();
    }
    // Index 10 is the first row of page 6. The return therefore reads pages 5 to 7 around it, and
    // page 1, rather than all eight.
    result.current.see(10);
    await visit();
    expect(pagesOf(list, 8)).toEqual([1, 5, 6, 7]);
    // One row has come at the top: all others have moved on.
    for (const { page, answer } of asked.slice(8)) await answer(pageOf(rowsOf(page, 1), 101));
    // New and old pages stand side by side for now. The old page 4 ends with 7 and the new page 5
    // begins with 7, which is shown once. Page 8 is still the old one and begins with 14, so 13 is
    // missing until it is read.
    expect(result.current.items.slice(7, 14)).toEqual(['7', '8', '9', '10', '11', '12', '14']);
    // Index 13 is that first row of page 8; seeing it is what makes the hook read the page.
    await act(async () => result.current.see(13));
    expect(pagesOf(list, 12)).toEqual([8]);
    await asked[12].answer(pageOf(rowsOf(8, 1), 101));
    expect(result.current.items.slice(-4)).toEqual(['11', '12', '13', '14']);
    expect(shelf.items).toEqual(result.current.items);

    // Somewhat later another has come: what the player sees is read together.
    await later();
    // Index 5 is on page 3, so pages 2 to 4 and page 1 are read as one. Mixed with pages of the
    // earlier reading they would show gaps or repeated rows.
    await act(async () => result.current.see(5));
    expect(pagesOf(list, 13)).toEqual([1, 2, 3, 4]);
    for (const { page, answer } of asked.slice(13)) await answer(pageOf(rowsOf(page, 2), 102));
    expect(result.current.items.slice(0, 8)).toEqual(['-2', '-1', '0', '1', '2', '3', '4', '5']);
  });

  test.each<[string, string[]]>([
    ['more', ['new', 'a', 'b', 'c', 'd', 'e', 'f']],
    ['fewer', ['a', 'c', 'd', 'e', 'f']],
    ['far fewer', ['f']],
  ])('comes to its end while it is read again, and by then has %s rows', async (_, after) => {
    // The answers to the second reading may overtake each other, so the same course is run once in
    // the order asked and once with the last request answered first.
    for (const inOrder of [undefined, (open: Asked[]) => open.toReversed()]) {
      const { result, loadMore, answerAll } = listPages();
      const before = ['a', 'b', 'c', 'd', 'e', 'f'];
      await answerAll(before);
      await loadMore();
      await answerAll(before);
      await visit();
      // Asks for further rows while the second reading is still open, so both kinds of answers
      // meet in one round.
      await loadMore();
      await answerAll(after, inOrder);
      while (result.current.phase !== 'complete') {
        await loadMore();
        await answerAll(after);
      }
      expect(result.current.items).toEqual(after);
    }
  });

  test('does not see what has gone from its end', async () => {
    const list = listPages();
    const { result, asked } = list;
    await asked[0].answer(pageOf(['a', 'b'], 3));
    await list.loadMore();
    await asked[1].answer(pageOf(['c'], 3));
    await visit();
    // With b gone, c has moved up to page 1 and page 2 is empty. The old page 2 must not survive,
    // or c would be shown twice.
    await asked[2].answer(pageOf(['a', 'c'], 2));
    await asked[3].answer(pageOf([], 2));
    expect(result.current).toMatchObject({ phase: 'complete', items: ['a', 'c'] });
  });

  test('gets it as soon as the service answers, while they look at the old one', async () => {
    const { result, asked, unmount } = listPages();
    await asked[0].answer(pageOf(['old'], 1));
    await visit();
    await asked[1].answer(broken);
    // The failed second reading is repeated by itself after a pause, and meanwhile the old rows
    // stay with their phase instead of turning into a failure.
    await later();
    expect(asked).toHaveLength(3);
    expect(result.current).toMatchObject({ phase: 'complete', items: ['old'] });

    // Covers the list with another screen while its third request is open. The answer to it is
    // dropped, and even a minute later there is no further try.
    await act(async () => navigation.push(routes.settings));
    // What nobody looks at any more changes nothing, and is asked for at the next visit.
    await asked[2].answer(pageOf(['late'], 1));
    await act(() => jest.advanceTimersByTimeAsync(60_000));
    expect(asked).toHaveLength(3);
    expect(result.current.items).toEqual(['old']);
    await act(async () => navigation.pop());
    await later();
    await asked[3].answer(pageOf(['new'], 1));
    expect(result.current).toMatchObject({ phase: 'complete', items: ['new'] });

    await visit();
    await asked[4].answer(broken);
    // Ends the component between a failed try and the next one; a timer left behind would show up
    // as a sixth request.
    unmount();
    await act(() => jest.advanceTimersByTimeAsync(60_000));
    expect(asked).toHaveLength(5);
  });

  test('finds a play, an exam or a payment as they have left it', async () => {
    const { result, asked } = listPages('play', true);
    // Reading once means one success: the failed first try does not count, so the return asks
    // again. After the questions have come, no return replaces them.
    await asked[0].answer(broken);
    await visit();
    await asked[1].answer(pageOf(['question'], 1));
    await visit();
    expect(asked).toHaveLength(2);
    expect(result.current.items).toEqual(['question']);
  });
});

test('news that comes with the first page brings another one', async () => {
  const { result, asked } = listPages();
  // The first page is already on its way and may have been put together before the news. No second
  // request runs beside it; one follows as soon as it is answered.
  await act(async () => result.current.reload());
  expect(asked).toHaveLength(1);
  await asked[0].answer(pageOf([], 0));
  await asked[1].answer(pageOf(['request'], 1));
  expect(result.current.items).toEqual(['request']);
  expect(asked).toHaveLength(2);
});

test('an answer from before a registration is asked for once more', async () => {
  const { result, asked, shelf } = listPages();
  // The registration is noted after the request went out, so its answer may show the state before
  // it. Those rows are shown neither in the list nor on the shelf, and the page is asked for
  // again.
  noteRegistration();
  await asked[0].answer(pageOf(['Register'], 1));
  expect([result.current.phase, shelf.items]).toEqual(['starting', []]);
  await asked[1].answer(pageOf(['Registered'], 1));
  expect(shelf.items).toEqual(['Registered']);
});

// Different ways to say nothing, and all must end alike. A record whose members are all null or
// empty counts as nothing too.
test.each([
  ['an empty list', { status: 'success', data: [] }],
  ['a record without a member', { status: 'success', data: {} }],
  ['a record with nothing in it', { status: 'success', data: { items: null, other: {} } }],
  ['no data', { status: 'success' }],
  ['an empty record under another word', { status: 'fetched', data: {} }],
  ['that it found nothing', { code: 404, status: 'not_found' }],
])('a service that answers with %s has nothing', async (_, body) => {
  // Makes a new Response for each call, because a body can be read once and several requests are
  // made here.
  jest.spyOn(global, 'fetch').mockImplementation(async () => new Response(JSON.stringify(body)));
  const ask = () => doGet<string[]>('https://quiz/a');
  const pick = jest.fn(() => 'a part');
  expect(findIn(await ask())).toEqual({ phase: 'gone' });
  expect(findIn(withData(await ask().then(yesWithData), pick))).toEqual({ phase: 'gone' });
  // The picking function would get a value that is not there, so it must not be called at all.
  expect(pick).not.toHaveBeenCalled();

  const value = navigation.getCurrentRoute();
  const wrapper = ({ children }: { children: ReactNode }) =>
    createElement(RouteContext, { value }, children);
  const list = renderHook(() => usePages({ key: '', load: ask }), { wrapper });
  // A single thing is a list of one item underneath. The same empty answer completes the list but
  // means gone for the thing.
  const thing = renderHook(() => useLoaded({ key: '', load: ask }), { wrapper });
  await waitFor(() => expect(list.result.current).toMatchObject({ phase: 'complete', items: [] }));
  await waitFor(() => expect(thing.result.current.phase).toBe('gone'));
  expect(thing.result.current.value).toBeUndefined();
});

test('a list that is no list is empty', async () => {
  const { result, asked } = listPages();
  // The cast gets a record past the types where an array is expected. The hook takes it for an
  // empty list instead of failing on it.
  await asked[0].answer(pageOf({ _id: 'a' } as never));
  expect(result.current).toMatchObject({ phase: 'complete', items: [] });
});
