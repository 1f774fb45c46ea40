import { formatExactRupees } from '@/core/kit/money';
import { formatString } from '@/core/kit/text';
import { textKeys, type TextKey } from '@/texts/textKeys';
import type { ButtonLabel } from './quizAction';

export type LabelRun = { text: string; isStruck?: boolean };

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
      { text: formatExactRupees(actualPrice), isStruck: true },
      { text: priceOf(discountedPrice) },
    ];
  }
  const text = translate(textKeys.registrationAmountPlaceholder);
  return [{ text: formatString(text, { actualPrice: priceOf(actualPrice) }) }];
}
