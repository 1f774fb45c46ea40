/*
 * Checks the shared slices through their public actions: how usage counts keep or drop quiz
 * records, how a shelf merges news into a stored quiz, when `useSlice` draws a component again,
 * and what sign-out resets. The quiz slice is one module-wide object, so it is emptied before each
 * test.
 */
import { act, renderHook } from '@testing-library/react-native';
import { normalizeArrayData } from '@/core/kit/lists';
import type { League, Mcq } from '@/core/services/records/mcq';
import { generalSlice } from './general';
import { quizOf, quizzesOf, quizzesSlice } from './quizzes';
import { quizShelf } from './quizShelf';
import { useSlice } from './useSlice';

const page = (...ids: string[]) => normalizeArrayData(ids.map((_id) => ({ _id }) as League));
const counts = () => quizzesSlice.get().quizUsageCountById;
const stored = () => Object.keys(quizzesSlice.get().quizById);

// This empties the records but not what `quizShelf` has noted about the fields of each list, which
// lives in its own module.
beforeEach(() => quizzesSlice.clearAllQuizzesData());

describe('quizzes', () => {
  // The setter appends, so the id stands twice. Clearing walks both entries: the first takes the
  // count from 2 to 1, the second deletes count and record.
  test('a page that came twice counts twice and goes in one clearing', () => {
    quizzesSlice.setPrizedQuizzesList(page('a'));
    quizzesSlice.setPrizedQuizzesList(page('a'));
    expect(quizzesSlice.get().quizIds.prizedQuizzesList).toEqual(['a', 'a']);
    expect(counts()).toEqual({ a: 2 });
    expect(quizzesOf('prizedQuizzesList')(quizzesSlice.get())).toEqual([{ _id: 'a' }]);
    quizzesSlice.clearPrizedQuizzesList();
    expect(quizzesSlice.get().quizIds.prizedQuizzesList).toEqual([]);
    expect([counts(), stored()]).toEqual([{}, []]);
  });

  test('a quiz stays as long as another list holds it', () => {
    quizzesSlice.setHomePrized(page('a', 'b'));
    quizzesSlice.setPrizedQuizzesList(page('a', 'c'));
    // Before this a counts 2, b and c 1 each. Clearing takes a down to 1 and removes c, while b is
    // not touched.
    quizzesSlice.clearPrizedQuizzesList();
    expect(counts()).toEqual({ a: 1, b: 1 });
    expect(stored()).toEqual(['a', 'b']);
    // A replaced list leaves its old records, which other screens may show.
    quizzesSlice.setHomePrized(page('d'));
    // Both a and b are still counted though the list now names d alone, so their records remain.
    expect(stored()).toEqual(['a', 'b', 'd']);
  });

  test('a changed quiz replaces the stored one, and is not taken in when none is', () => {
    quizzesSlice.setHomePrized(page('a'));
    quizzesSlice.updateQuizInfo({ _id: 'a', title: 'New' } as Mcq);
    // No list holds z, so the state comes back as it was.
    quizzesSlice.updateQuizInfo({ _id: 'z' });
    expect(quizzesSlice.get().quizById).toEqual({ a: { _id: 'a', title: 'New' } });
  });

  // Plain objects inherit `constructor`, so a bare lookup would find a function instead of
  // nothing, and the count would not start from 0. Looking at own keys avoids both.
  test('a link can name any quiz, also one that every object has', () => {
    const read = () => quizOf('constructor')(quizzesSlice.get());
    expect(read()).toBeUndefined();
    quizzesSlice.setHomePrized(page('constructor'));
    expect([read(), counts().constructor]).toEqual([{ _id: 'constructor' }, 1]);
  });

  // Winners from the list win over those of the detail if there is at least one; an empty or
  // absent list lets the detail's through.
  test.each([
    [[{ prizeAmount: 1 }], [{ prizeAmount: 1 }]],
    [[], [{ prizeAmount: 2 }]],
    [undefined, [{ prizeAmount: 2 }]],
  ])('the detail of a league with winners %j in its list shows %j', (winners, shown) => {
    const league = { _id: 'l', winners } as League;
    quizzesSlice.setLeagueList(normalizeArrayData([league]));
    const detail = { _id: 'l', title: 'Detail', winners: [{ prizeAmount: 2 }] } as League;
    quizzesSlice.setLeagueDetail(normalizeArrayData([detail]));
    expect(quizOf<League>('l')(quizzesSlice.get())).toMatchObject({
      title: 'Detail',
      winners: shown,
    });
  });
});

test('a list brings its news of a quiz, and takes nothing from it that lists never speak of', () => {
  const home = quizShelf('homePrized');
  const card = { _id: 'a', title: 'Card', status: 'active' } as Mcq;
  // The first showing notes which fields this list speaks of, `minAllowedVnr` among them.
  // `questions` comes by another way and is never noted.
  home.show([{ ...card, minAllowedVnr: 1500 }]);
  quizzesSlice.updateQuizInfo({ _id: 'a', questions: 'enciphered' } as Mcq);
  const stored = () => quizOf('a')(quizzesSlice.get());
  expect(stored()).toEqual({ ...card, minAllowedVnr: 1500, questions: 'enciphered' });
  // The card now leaves out `minAllowedVnr`, which becomes undefined, and `toEqual` treats that
  // like a missing key. `questions` stays.
  home.show([{ ...card, status: 'cancelled' }]);
  expect(stored()).toEqual({ ...card, status: 'cancelled', questions: 'enciphered' });
  const before = stored();
  // Equal content in a new object must leave the stored object itself in place, hence `toBe`.
  home.show([{ ...card, status: 'cancelled' }]);
  expect(stored()).toBe(before);
});

test('a component is drawn again only when what it reads has changed', async () => {
  quizzesSlice.setHomePrized(page('a', 'b'));
  const draw = jest.fn(() => useSlice(quizzesSlice, quizzesOf('homePrized')));
  const { result } = renderHook(draw);
  // The state is a new object now, but the records of a and b are the same ones, so the selected
  // list counts as unchanged.
  await act(async () => quizzesSlice.setArenasList(page('c') as never));
  expect(draw).toHaveBeenCalledTimes(1);
  await act(async () => quizzesSlice.updateQuizInfo({ _id: 'b', title: 'New' } as Mcq));
  expect(draw).toHaveBeenCalledTimes(2);
  expect(result.current).toEqual([{ _id: 'a' }, { _id: 'b', title: 'New' }]);
});

test('at sign-out balances and levels of the player are forgotten', () => {
  // Taken before any change, this is the state that signing out has to bring back, including the
  // flags that tell whether an amount is known.
  const first = generalSlice.get();
  generalSlice.updateZelksAmount(50);
  generalSlice.updateKbcInfo({ ...first.kbcInfo, currentQuizLevel: 7 });
  generalSlice.clearGeneralData();
  expect(generalSlice.get()).toEqual(first);
});
