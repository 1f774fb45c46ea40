import { useLoaded, type Loaded, type LoadedOptions } from '@/core/kit/useLoaded';
import { quizOf, quizzesSlice, type QuizLists } from './quizzes';
import { quizShelf, type ShelfName } from './quizShelf';
import { useSlice } from './useSlice';

/**
 * One quiz that lives in the store, by its id: at first as other screens have left it there, then as
 * it has come for this one.
 */
export function useQuiz<Name extends ShelfName>(
  name: Name,
  id: string,
  load: LoadedOptions<QuizLists[Name]>['load'],
): Loaded<QuizLists[Name]> {
  const loaded = useLoaded<QuizLists[Name]>({ key: id, load, shelf: quizShelf(name) });
  const value = useSlice(quizzesSlice, quizOf<QuizLists[Name]>(id));
  return { ...loaded, value };
}
