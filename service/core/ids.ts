import { createHash, randomBytes } from 'node:crypto';
import type { Id } from './records';

const piece = (random: () => number, digits: number) =>
  Math.floor(random() * 16 ** digits)
    .toString(16)
    .padStart(digits, '0');

export const newId = (random: () => number): Id =>
  piece(random, 8) + piece(random, 8) + piece(random, 8);

/** For tokens, credentials and keys: nobody may guess these, so they never come from `random`. */
export const newSecret = (bytes = 24) => randomBytes(bytes).toString('hex');

export const fingerprint = (secret: string) => createHash('sha256').update(secret).digest('hex');

/** A repeatable source of chance: the same name always gives the same numbers. */
export const seededRandom = (name: string) => {
  let state = parseInt(fingerprint(name).slice(0, 8), 16);
  return () => {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
  };
};
