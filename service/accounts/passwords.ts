/*
 * Hashes passwords with scrypt and checks guesses at them. A stored hash is `salt:key` in hex with
 * a new random salt each time, so checking has to derive the key again from the stored salt.
 * guessPassword puts the turn-taking of nextGuess in front of that check.
 */
import { randomBytes, scrypt, scryptSync, timingSafeEqual } from 'node:crypto';
import { setTimeout as sleep } from 'node:timers/promises';
import { tooManyRequests } from '../core/answers';
import type { Moment } from '../core/area';
import { second } from '../core/times';
import { nextGuess } from './rules/guesses';
import type { Player } from './state';

const keyLength = 32;

const written = (salt: Buffer, key: Buffer) => `${salt.toString('hex')}:${key.toString('hex')}`;

const derive = (password: string, salt: Buffer) =>
  new Promise<Buffer>((resolve, reject) => {
    scrypt(password, salt, keyLength, (error, key) => (error ? reject(error) : resolve(key)));
  });

export const hashPassword = async (password: string) => {
  const salt = randomBytes(16);
  return written(salt, await derive(password, salt));
};

/** Holds everything up while it works: for seeds only. */
export const hashPasswordNow = (password: string) => {
  const salt = randomBytes(16);
  return written(salt, scryptSync(password, salt, keyLength));
};

const isPassword = async (password: string, hash: string | undefined) => {
  const [salt, key] = (hash ?? '').split(':');
  if (!salt || !key) return false;
  // timingSafeEqual throws on buffers of different lengths, so after a change of keyLength, checks
  // against hashes stored earlier would throw.
  return timingSafeEqual(await derive(password, Buffer.from(salt, 'hex')), Buffer.from(key, 'hex'));
};

const longestWait = 10 * second;

/** Whether this is the player's password. After some wrong ones in a row, each has to wait its turn. */
export const guessPassword = async ({ world, now }: Moment, player: Player, password: string) => {
  const all = world.accounts.guesses;
  const { wait, guesses } = nextGuess(all.get(player._id), now);
  if (wait > longestWait) throw tooManyRequests('guesses at one password');
  // Stored before the first await, so that guesses sent at once queue up one behind another. A
  // refused guess is not counted.
  all.set(player._id, guesses);
  if (wait > 0) await sleep(wait, undefined, { ref: false });
  const isRight = await isPassword(password, player.passwordHash);
  if (isRight) all.delete(player._id);
  return isRight;
};
