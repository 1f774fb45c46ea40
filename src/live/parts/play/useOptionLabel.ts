import { useCustomTranslation } from '@/core/services/translation';
import { textKeys } from '@/texts/textKeys';
import type { OptionLook } from '../../rules/optionLook';

/** What a screen reader says of an option: at the end also that it is the right one, or a wrong choice. */
export function useOptionLabel(text: string, look: OptionLook): string {
  const { translationFn } = useCustomTranslation();
  if (look === 'correct') return `${text}, ${translationFn(textKeys.correctAnswer)}`;
  return look === 'wrong' ? `${text}, ${translationFn(textKeys.wrongAnswer)}` : text;
}
