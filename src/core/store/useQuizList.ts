import { usePages, type PagesOptions } from '@/core/kit/usePages';
import { quizzesOf, quizzesSlice, type QuizLists } from './quizzes';
import { quizShelf, type ShelfName } from './quizShelf';
import { useSlice } from './useSlice';

/** A paged list that lives in the store, so that a quiz that changes elsewhere changes here. */
export function useQuizList<Name extends ShelfName>(
  name: Name,
  options: Omit<PagesOptions<QuizLists[Name]>, 'shelf'>,
) {
  const pages = usePages<QuizLists[Name]>({ ...options, shelf: quizShelf(name) });
  const stored = useSlice(quizzesSlice, quizzesOf(name));
  // While another list is drawn for the first time, the store still holds the one before.
  return { ...pages, items: pages.items.length > 0 ? stored : [] };
}
