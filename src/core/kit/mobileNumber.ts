import { readDigits } from './digits';

/** More than any number has. */
const LONGEST = 15;

/**
 * The ten digits of an Indian mobile number, however a contact or the phone's own filling-in writes it. What
 * is none stays as long as it is: cut to ten digits it would be the number of a stranger.
 */
export function readMobileNumber(text: string): string {
  const digits = readDigits(text).replace(/\D/g, '');
  const isForeign = /^\s*\+/.test(text) && !/^(91|9?$)/.test(digits);
  const [, own] = digits.match(/^(?:0*91)?0?([6-9]\d{9})$/) ?? [];
  return isForeign ? `+${digits.slice(0, LONGEST)}` : (own ?? digits.slice(0, LONGEST));
}
