import { second } from '../../core/times';

/** Guesses at one player's password since the last right one. */
export type Guesses = { count: number; nextAt: number };

const free = 5;
const pause = 2 * second;

/** How long a further guess has to wait for its turn, and what is known when it has come. */
export const nextGuess = (
  { count, nextAt }: Guesses = { count: 0, nextAt: 0 },
  now: number,
): { wait: number; guesses: Guesses } => {
  const wait = count < free ? 0 : Math.max(0, nextAt - now);
  return { wait, guesses: { count: count + 1, nextAt: now + wait + pause } };
};
