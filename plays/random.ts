/**
 * Makes repeatable chance: a name is folded into a 32-bit state, and each call steps that state on
 * and mixes it into a number from 0 up to, but never reaching, 1.
 */
export type Random = () => number;

/** The same name always gives the same numbers. */
export function createRandom(name: string): Random {
  let state = [...name].reduce((sum, letter) => Math.imul(sum ^ letter.charCodeAt(0), 16777619), 1);
  return () => {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
  };
}

/**
 * Needs at least one item; with four, a draw of 0.6 gives index 2.
 */
export const pick = <Item>(random: Random, items: readonly Item[]): Item =>
  items[Math.floor(random() * items.length)];
