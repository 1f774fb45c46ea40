import { useState } from 'react';
import { getLoadedPhase, type LoadedPhase } from '@/core/kit/createPages';
import { serverClock } from '@/core/kit/serverClock';
import { usePages } from '@/core/kit/usePages';
import type { ApiResponse } from '@/core/services/http';
import type { Mcq } from '@/core/services/records/mcq';
import { useCustomTranslation } from '@/core/services/translation';
import { useQuizList } from '@/core/store/useQuizList';
import { useQuizMoments } from '@/quiz/parts/useQuizMoments';
import { textKeys } from '@/texts/textKeys';
import type { ChosenFilter, Filter } from '@/widgets/FilterMenu';
import {
  findNextToChange,
  getDayFilters,
  prepareQuizList,
  type QuizGroup,
} from '../../rules/prepareQuizList';
import { quizathonService } from '../../services/quizathonService';

/** The quizzes of an event as the player has chosen to see them. */
export type ShownQuizzes = {
  /** Nobody knows yet which quizzes the event has. */
  isComing: boolean;
  phase: LoadedPhase;
  groups: readonly QuizGroup[];
  filtersList: readonly Filter[];
  selectedFilter: ChosenFilter;
  onFilterChanged: (filter: ChosenFilter) => void;
  onRetry: () => void;
};

const none: ApiResponse<Mcq[]> = { code: 200, status: 'success', data: [] };

/** All quizzes of an event, and those of the day that the player has chosen. */
export function useEventQuizzes(quizathonId: string) {
  const { translationFn } = useCustomTranslation();
  const [selectedFilter, setSelectedFilter] = useState<ChosenFilter>({});
  const day = selectedFilter.value ?? '';
  const all = useQuizList('quizathonQuizzes', {
    key: quizathonId,
    load: () => quizathonService.getQuizathonQuizzes(quizathonId),
  });
  const ofDay = usePages({
    key: `${quizathonId} ${day}`,
    load: async () => (day ? quizathonService.getQuizathonQuizzes(quizathonId, day) : none),
  });
  const { items: quizzes } = all;
  const now = serverClock.now();
  useQuizMoments(findNextToChange(quizzes, now));

  // A quiz that the player registers for changes in the store, not in the list of the chosen day.
  const current = (quiz: Mcq) => quizzes.find(({ _id }) => _id === quiz._id) ?? quiz;
  const list = day ? ofDay : all;
  const shown: ShownQuizzes = {
    isComing: getLoadedPhase(all) === 'loading',
    phase: getLoadedPhase(list),
    groups: prepareQuizList(day ? ofDay.items.map(current) : quizzes, now),
    filtersList: getDayFilters(quizzes, translationFn(textKeys.all)),
    selectedFilter,
    onFilterChanged: setSelectedFilter,
    onRetry: list.reload,
  };
  return { quizzes, shown, reload: all.reload };
}
