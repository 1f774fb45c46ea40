/*
 * Checks the order, names and pictures that `getCategoryOptions` gives to a league's categories,
 * before and after the service's list is there.
 */
import { getCategoryOptions } from './categoryOptions';

const listed = [
  { name: 'culture', imageUrl: 'culture.webp' },
  { name: 'movies and series', imageUrl: 'films.webp' },
  { name: 'sports', imageUrl: 'sports.webp' },
];

test.each([
  ['nobody waits for the pictures', ['sports', 'culture'], undefined, 'sports culture'],
  ['then the service says the order', ['sports', 'culture'], listed, 'culture sports'],
  ['what it does not know comes last', ['chess', 'sports'], listed, 'sports chess'],
  ['a league without categories has none', undefined, listed, ''],
])('%s', (_, allowed, known, names) => {
  const options = getCategoryOptions(allowed, known);
  expect(options.map(({ value }) => value).join(' ')).toBe(names);
});

test('a blank and "_" are the same, and what is not listed has no picture', () => {
  // The league's spelling is kept: "movies_and_series" matches the listed "movies and series" and
  // takes its picture, but not its blanks. It also moves ahead of "chess", which is not listed.
  expect(getCategoryOptions(['chess', 'movies_and_series'], listed)).toEqual([
    { value: 'movies_and_series', imageUrl: 'films.webp' },
    { value: 'chess', imageUrl: '' },
  ]);
});
