import { sentenceCase } from '@/core/kit/text';
import { useLoaded } from '@/core/kit/useLoaded';
import { useOnVisit } from '@/core/navigation/useOnVisit';
import { withData } from '@/core/services/http';
import { useAppProvider } from '@/core/services/useAppProvider';
import { findCategoryText } from '../rules/categoryOptions';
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
  useOnVisit(() => {
    if (categories.phase === 'failed') void categories.reload();
  });
  return categories;
}

/** What a category is called. The service names it in English; other languages have texts of their own. */
export function useCategoryName(): (category: string) => string {
  const { language, translationFn } = useAppProvider();
  return (category) => {
    const name = sentenceCase(category.replaceAll('_', ' '));
    return language === 'en' ? name : translationFn(findCategoryText(category)) || name;
  };
}
