import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

/**
 * Hindi allows two spellings of many words, and one screen must not show both. Ours is the plain one
 * of most phones and newspapers: ज़ and ड़ keep their dot, these letters have none.
 */
const spellings = [
  ['फ़', 'फ'],
  ['ख़', 'ख'],
  ['क़', 'क'],
  ['ग़', 'ग'],
  ['ँ', 'ं'],
];

/** Where the texts of players lie. */
const places = ['src/texts', 'service', 'tools/artwork/recipes'];

const findFaults = (text: string) =>
  text.split('\n').flatMap((line, index) =>
    line
      .normalize('NFD')
      .split(/\s+/)
      .flatMap((word) => {
        const right = spellings.reduce((now, [wrong, ours]) => now.replaceAll(wrong, ours), word);
        return right === word ? [] : `${index + 1}: ${word} is spelt ${right}`;
      }),
  );

test('Hindi is spelt in one way', () => {
  const files = places.flatMap((place) =>
    readdirSync(place, { recursive: true, withFileTypes: true })
      .filter((entry) => entry.isFile())
      .map((entry) => join(entry.parentPath, entry.name))
      .filter((file) => /\.(ts|txt)$/.test(file)),
  );
  const faults = files.flatMap((file) =>
    findFaults(readFileSync(file, 'utf8')).map((fault) => `${file}:${fault}`),
  );
  expect(faults).toEqual([]);
});
