import { formatExactRupees } from '@/core/kit/money';
import { formatString } from '@/core/kit/text';
import { textKeys, type TextKey } from '@/texts/textKeys';
import type { ButtonLabel } from './quizAction';

/** A text, or a full price in rupees that is struck through. */
export type LabelRun = { text: string } | { struck: number };

/** The texts of a label side by side; a reduced price comes after the full one, struck through. */
export function getLabelRuns(
  label: ButtonLabel | undefined,
  translate: (text: TextKey) => string,
): LabelRun[] {
  if (!label) return [];
  if ('text' in label) return [{ text: formatString(translate(label.text), label.values ?? {}) }];
  const { actualPrice, discountedPrice } = label;
  const priceOf = (amount: number) =>
    amount ? formatExactRupees(amount) : translate(textKeys.free).toUpperCase();
  if (discountedPrice < actualPrice) {
    return [
      { text: translate(textKeys.registerFor) },
      { struck: actualPrice },
      { text: priceOf(discountedPrice) },
    ];
  }
  const text = translate(textKeys.registrationAmountPlaceholder);
  return [{ text: formatString(text, { actualPrice: priceOf(actualPrice) }) }];
}
