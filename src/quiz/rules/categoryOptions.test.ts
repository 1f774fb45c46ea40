import { getCategoryOptions } from './categoryOptions';

const listed = [
  { name: 'culture', imageUrl: 'culture.webp' },
  { name: 'movies and series' },
  { name: 'sports', imageUrl: 'sports.webp' },
];

test.each([
  ['nobody waits for the pictures', ['sports', 'culture'], undefined, 'sports culture'],
  ['then the service says the order', ['sports', 'culture'], listed, 'culture sports'],
  ['what it does not know is left out', ['chess', 'sports'], listed, 'sports'],
  ['a league without categories has none', undefined, listed, ''],
])('%s', (_, allowed, known, names) => {
  const options = getCategoryOptions(allowed, known);
  expect(options.map(({ value }) => value).join(' ')).toBe(names);
});
