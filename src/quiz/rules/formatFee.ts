import type { TextKey } from '@/texts/textKeys';
import { textKeys } from '@/texts/textKeys';

/** "₹10", or "5 zelks". */
export const formatFee = (
  fee: number | string,
  isInZelks: boolean,
  translationFn: (text: TextKey) => string,
) => (isInZelks ? `${fee} ${translationFn(textKeys.zelks)}` : `₹${fee}`);
