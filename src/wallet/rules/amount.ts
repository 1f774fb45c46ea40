import { textKeys, type TextKey } from '@/texts/textKeys';

export type Limits = {
  min: number;
  max: number;
  /** Rupees may have paise; Zelks are whole. */
  hasPaise?: boolean;
};

export type AmountFault = { text: TextKey; limit?: number };

/** The number that is written, all of it; NaN for every other text. An empty field counts as 0. */
export function readAmount(text: string, { hasPaise = false }: Pick<Limits, 'hasPaise'>): number {
  const written = hasPaise ? /^\d*(\.\d{1,2})?$/ : /^\d*$/;
  return written.test(text.trim()) ? Number(text) : NaN;
}

/** What keeps an amount from being sent, if anything does. */
export function findAmountFault(
  amount: number,
  { min, max, hasPaise }: Limits,
): AmountFault | undefined {
  if (Number.isNaN(amount)) {
    return { text: hasPaise ? textKeys.enterAmountLike : textKeys.arenaAmountError };
  }
  if (amount < min) return { text: textKeys.minimumAmountShouldBe, limit: min };
  if (amount > max) return { text: textKeys.maximumAmountShouldBe, limit: max };
  return undefined;
}
