/*
 * Holds the state of the list of quizzes with prizes and hands it to the UI. Two filters, status
 * and kind, come from the stored choice; together they decide which service call loads the pages
 * and under which key the list is kept. The controller also remembers which quiz the feedback
 * sheet is about.
 */
import { useMemo, useState } from 'react';
import { mixpanelEvents } from '@/core/config/mixpanelEvents';
import { routes } from '@/core/config/routes';
import { useStableCallback } from '@/core/kit/useStableCallback';
import { navigation } from '@/core/navigation/navigation';
import { analytics } from '@/core/services/analytics';
import type { Mcq } from '@/core/services/records/mcq';
import { useCustomTranslation } from '@/core/services/translation';
import { useUser } from '@/core/services/useUser';
import { useQuizList } from '@/core/store/useQuizList';
import { usePrizedQuizPresses } from '@/quiz/parts/card/usePrizedQuizPresses';
import { useListChoice } from '@/quiz/parts/useListChoice';
import { prizedQuizService } from '@/quiz/services/prizedQuizService';
import { useVNRManager } from '@/quiz/services/vnrManager';
import { useBottomSheetRef } from '@/widgets/useBottomSheetRef';
import { getStatusFilters, getTypeFilters } from './filters';
import { PrizedQuizzesListUI } from './PrizedQuizzesListUI';

/**
 * Taken off the service as plain functions, so they are called without it as `this`.
 */
const { getAllParticipatedQuizzes, getAllPrizedQuizzes, getAllRegisteredQuizzes } =
  prizedQuizService;

/**
 * The player's own quizzes have calls of their own, which take no status. Any other value goes to
 * the general call as it is, also the empty one that stands for all.
 */
function loadPage(status: string, mcqType: string, page: number) {
  switch (status) {
    case 'register':
      return getAllRegisteredQuizzes({ page, mcqType });
    case 'participation':
      return getAllParticipatedQuizzes({ page, mcqType });
    default:
      return getAllPrizedQuizzes({ page, mcqType, status });
  }
}

/** All quizzes with prizes, by their kind and by how far they are. */
export function PrizedQuizzesListController() {
  const { translationFn } = useCustomTranslation();
  const isPlayer = useUser() !== undefined;
  const filtersList = useMemo(
    () => getStatusFilters(isPlayer, translationFn),
    [isPlayer, translationFn],
  );
  const mcqTypeList = useMemo(() => getTypeFilters(translationFn), [translationFn]);
  const [choice, choose] = useListChoice(routes.prizedQuizzesList);
  // A visitor who comes for their own quizzes gets all.
  const selectedFilter = filtersList.find(({ value }) => value === choice.flow) ?? filtersList[0];
  // Without a stored type, or with one that is not in the list, the first entry counts, which is
  // 'general'.
  const selectedMcqType = mcqTypeList.find(({ value }) => value === choice.type) ?? mcqTypeList[0];
  const status = selectedFilter.value;
  const mcqType = selectedMcqType.value;
  // The key names both filters, for example 'general active', so each combination is told apart
  // from the others. It has to contain all that `load` depends on, or pages of one filter would
  // pass for those of another.
  const quizzes = useQuizList('prizedQuizzesList', {
    key: `${mcqType} ${status}`,
    load: (page) => loadPage(status, mcqType, page),
  });
  const feedbackSheet = useBottomSheetRef();
  // Undefined until feedback is first asked for; until then the sheet has nothing to draw.
  const [mcqInfo, setMcqInfo] = useState<Mcq>();
  return (
    <PrizedQuizzesListUI
      filtersList={filtersList}
      selectedFilter={selectedFilter}
      onFilterChanged={(filter) => {
        analytics.trackEvent(mixpanelEvents.prized.MCQ_LIST_FILTER_CHANGED, { filter });
        // Only the part that changes is handed over, here the status and below the type.
        choose({ flow: filter.value });
      }}
      mcqTypeList={mcqTypeList}
      selectedMcqType={selectedMcqType}
      onMcqTypeChanged={({ value }) => choose({ type: value })}
      quizzes={quizzes}
      rating={useVNRManager().vnrRating}
      onBackPress={() => navigation.pop()}
      mcqInfo={mcqInfo}
      bottomSheetModalRef={feedbackSheet}
      openFeedback={useStableCallback((quiz: Mcq) => {
        // The quiz is set along with opening the sheet, since the sheet draws its form only when
        // it has one.
        setMcqInfo(quiz);
        feedbackSheet.present();
      })}
      {...usePrizedQuizPresses()}
    />
  );
}
