import { textKeys, type TextKey } from '@/texts/textKeys';

export type Limits = { min: number; max: number };

/** The field as it is after typing: only whole amounts can be sent, so nothing else can be typed. */
export const typeAmount = (earlier: string, typed: string) =>
  /^\d{0,6}$/.test(typed) ? typed : earlier;

/** What keeps an amount from being sent, if anything does. An empty field counts as 0. */
export function findAmountFault(
  amount: number,
  { min, max }: Limits,
): { text: TextKey; limit: number } | undefined {
  if (amount < min) return { text: textKeys.minimumAmountShouldBe, limit: min };
  if (amount > max) return { text: textKeys.maximumAmountShouldBe, limit: max };
  return undefined;
}
