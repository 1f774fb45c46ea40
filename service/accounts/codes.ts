/*
 * Holds at most one code for each purpose and number, so a sign-up code is no use for recovery.
 * sendCode draws a code or takes the fixed one, stores it and books forgetCode for when it runs
 * out; useCode spends it.
 */
import { randomInt } from 'node:crypto';
import type { Moment } from '../core/area';
import { later } from '../core/schedule';
import { codeLife, newCode, tryCode } from './rules/oneTimeCode';

export type Purpose = 'signUp' | 'recovery' | `verification of ${string}`;

const keyOf = (purpose: Purpose, mobileNumber: string) => `${purpose}: ${mobileNumber}`;

/** Nothing here sends messages: the code stands in the log, and with the controls on at `/dev/otp`. */
export const sendCode = (moment: Moment, purpose: Purpose, mobileNumber: string) => {
  const { codes } = moment.world.accounts;
  const { oneTimeCode } = moment.settings;
  const code = oneTimeCode === 'random' ? String(randomInt(10_000)).padStart(4, '0') : oneTimeCode;
  moment.settings.log(`The one-time code for …${mobileNumber.slice(-4)} is ${code}.`);
  const key = keyOf(purpose, mobileNumber);
  // A Map keeps a key's old place when it is set again. Deleting first moves the code to the end,
  // where lastCode looks for the newest.
  codes.delete(key);
  codes.set(key, newCode(code, moment.now));
  later(moment, moment.now + codeLife, 'forgetCode', key);
};

export const useCode = (moment: Moment, purpose: Purpose, mobileNumber: string, given: string) => {
  const { codes } = moment.world.accounts;
  const key = keyOf(purpose, mobileNumber);
  const { isRight, left } = tryCode(codes.get(key), given, moment.now);
  // Nothing is left after a right, a late or the last wrong try, so the key goes.
  if (left) codes.set(key, left);
  else codes.delete(key);
  return isRight;
};

export const forgetCode = ({ world, now }: Moment, key: string) => {
  const held = world.accounts.codes.get(key);
  // A newer code may stand there by now.
  if (held && held.expires <= now) world.accounts.codes.delete(key);
};

export const lastCode = ({ world }: Moment, mobileNumber: string) =>
  [...world.accounts.codes].findLast(([key]) => key.endsWith(`: ${mobileNumber}`))?.[1].code;
