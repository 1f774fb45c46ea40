import { usePages, type PagesOptions } from '@/core/kit/usePages';
import { quizzesOf, quizzesSlice, type QuizLists } from './quizzes';
import { quizShelves } from './quizShelves';
import { useSlice } from './useSlice';

/** A paged list that lives in the store, so that a quiz that changes elsewhere changes here. */
export function useQuizList<Name extends keyof typeof quizShelves>(
  name: Name,
  options: Omit<PagesOptions<QuizLists[Name]>, 'shelf'>,
) {
  const pages = usePages<QuizLists[Name]>({ ...options, shelf: quizShelves[name] });
  const stored = useSlice(quizzesSlice, quizzesOf(name));
  // While another list is drawn for the first time, the store still holds the one before.
  return { ...pages, items: pages.items.length > 0 ? stored : [] };
}
