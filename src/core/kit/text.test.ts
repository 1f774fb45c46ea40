/*
 * Pins down the small helpers for texts, lists and records by their edge cases: missing values,
 * counts around one, bold marks at the very start, repeated ids and nested secrets. They are plain
 * functions, so each test just compares results.
 */
import { normalizeArrayData, sortObjectArray } from './lists';
import {
  formatSingularPlural,
  formatString,
  parseBoldText,
  sentenceCase,
  sentenceTitleCase,
} from './text';
import { withoutSecrets } from './withoutSecrets';

// The name constructor exists on every plain object by inheritance; it stays a placeholder because
// only own properties count.
test('placeholders take their values, 0 included, and stay without one', () => {
  expect(formatString('{amount} for {title}, {constructor}', { amount: 0, title: null })).toBe(
    '0 for {title}, {constructor}',
  );
});

test('counts and cases', () => {
  expect([0, 1, 2].map((count) => formatSingularPlural(count, 'day', 'days'))).toEqual([
    'day',
    'day',
    'days',
  ]);
  expect(sentenceCase('mOVIES and series')).toBe('MOVIES and series');
  expect(sentenceTitleCase('mOVIES aND')).toBe('Movies And');
  expect(sentenceTitleCase(undefined)).toBe('');
});

test('a text with bold parts becomes runs', () => {
  expect(parseBoldText('Win <b>50</b> now', 'bold')).toEqual([
    { text: 'Win ', style: undefined },
    { text: '50', style: 'bold' },
    { text: ' now', style: undefined },
  ]);
  // Splitting at a mark in first place leaves an empty piece before it, so the first run is empty
  // and plain and the bold one comes second.
  expect(parseBoldText('<b>50</b>', 'bold', 'plain')[0]).toEqual({ text: '', style: 'plain' });
});

test('a repeated record stands twice in the order and once in the map, as it came last', () => {
  const [old, other, latest] = [{ _id: 'a' }, { _id: 'b' }, { _id: 'a', title: 'new' }];
  expect(normalizeArrayData([old, other, latest])).toEqual({
    itemById: { a: latest, b: other },
    itemIds: ['a', 'b', 'a'],
  });
  expect(sortObjectArray([{ rank: 2 }, { rank: 10 }], 'rank')).toEqual([{ rank: 10 }, { rank: 2 }]);
});

test('passwords, codes and tokens are taken out at every depth, and nothing else', () => {
  const error = new Error('kept as it is');
  const record = {
    userInfo: { name: 'Asha', token: 't', password: 'p', firebaseRegistrationToken: 'f' },
    steps: [{ otp: '1234', count: 1 }],
    error,
  };
  expect(withoutSecrets(record)).toEqual({
    userInfo: { name: 'Asha' },
    steps: [{ count: 1 }],
    error,
  });
  // The result is a copy; the record passed in keeps its token.
  expect(record.userInfo.token).toBe('t');
});
