/*
 * Checks that cacheFileName keeps similar addresses apart, including ones that differ only after ?
 * or #, and that the names hold no path characters.
 */
import { cacheFileName } from './cacheFileName';

it('gives every address a plain file name of its own and keeps the ending', () => {
  const folder = 'https://cdn.example/films/';
  const addresses = [
    'a.mp4',
    'b.mp4',
    'a.mp4?v=2',
    'a.mp4#end',
    'x/../a.mp4',
    'a',
    `${'a'.repeat(900)}.mp4`,
  ];
  const names = addresses.map((address) => cacheFileName(folder + address));

  expect(new Set(names).size).toBe(addresses.length);
  // Six of the seven end in .mp4; the address ending in plain 'a' has no ending to keep.
  expect(names.filter((name) => /^[0-9a-f]{16}\.mp4$/.test(name))).toHaveLength(6);
  expect(cacheFileName(`${folder}..`)).toMatch(/^[0-9a-f]{16}$/);
});
