/*
 * Builds the options for the filter menus in the bar and the header, pairing a translated title
 * with the value that is stored as the filter.
 */
import { sentenceCase } from '@/core/kit/text';
import { useCustomTranslation } from '@/core/services/translation';
import { useCategoryName } from '@/quiz/parts/useCategories';
import { textKeys, type TextKey } from '@/texts/textKeys';
import type { Filter } from '@/widgets/FilterMenu';

/** The options of the list's three filters. */
export function useArenaFilters(categories: readonly string[]) {
  const { translationFn } = useCustomTranslation();
  const nameOf = useCategoryName();
  const filter = (text: TextKey, value: string): Filter => ({
    title: sentenceCase(translationFn(text)),
    value,
  });
  // Shared by the three lists. Its empty value equals the initial filters, so "all" is found as
  // the choice from the start.
  const all = filter(textKeys.all, '');
  return {
    arenasFiltersList: [all, filter(textKeys.my, 'my'), filter(textKeys.registered, 'register')],
    entryFeeFiltersList: [all, filter(textKeys.zelks, 'zelk'), filter(textKeys.cash, 'cash')],
    filtersList: [all, ...categories.map((value) => ({ title: nameOf(value), value }))],
  };
}
