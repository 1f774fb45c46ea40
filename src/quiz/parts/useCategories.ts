/*
 * Loads the service's category list and, apart from that, hands out a function that names a
 * category in the player's language. The two hooks do not need each other: a name can be had
 * before the list has come.
 */
import { useLoaded } from '@/core/kit/useLoaded';
import { withData } from '@/core/services/http';
import { useCustomTranslation } from '@/core/services/translation';
import { getCategoryName } from '../rules/categoryOptions';
import { quizLeaguesService } from '../services/quizLeaguesService';

/** The categories that the service has, as `getCategoryOptions` takes them. */
export function useCategories() {
  const categories = useLoaded({
    key: 'categories',
    load: async () =>
      withData(
        await quizLeaguesService.getAllCategoryListing(),
        (data) => data.categoryDetailsWithImages,
      ),
  });
  return categories;
}

export function useCategoryName(): (category: string) => string {
  const { translationFn } = useCustomTranslation();
  return (category) => getCategoryName(category, translationFn);
}
