import { useMemo, useState } from 'react';
import { mixpanelEvents } from '@/core/config/mixpanelEvents';
import { statusString } from '@/core/config/statusString';
import { normalizeArrayData } from '@/core/kit/lists';
import { useNewest } from '@/core/kit/useNewest';
import { usePages } from '@/core/kit/usePages';
import { navigation } from '@/core/navigation/navigation';
import { analytics } from '@/core/services/analytics';
import type { Mcq } from '@/core/services/records/mcq';
import { useCustomTranslation } from '@/core/services/translation';
import { useUser } from '@/core/services/useUser';
import { quizzesOf, quizzesSlice } from '@/core/store/quizzes';
import { useSlice } from '@/core/store/useSlice';
import { useListChoice } from '@/quiz/parts/useListChoice';
import { prizedQuizService } from '@/quiz/services/prizedQuizService';
import { useVNRManager } from '@/quiz/services/vnrManager';
import { useBottomSheetRef } from '@/widgets/useBottomSheetRef';
import { getStatusFilters, getTypeFilters } from './filters';
import { PrizedQuizzesListUI } from './PrizedQuizzesListUI';
import { usePrizedQuizPresses } from './usePrizedQuizPresses';

const { getAllParticipatedQuizzes, getAllPrizedQuizzes, getAllRegisteredQuizzes } =
  prizedQuizService;

async function loadPage(status: string, mcqType: string, page: number) {
  const reply = await (status === 'register'
    ? getAllRegisteredQuizzes({ page, mcqType })
    : status === 'participation'
      ? getAllParticipatedQuizzes({ page, mcqType })
      : getAllPrizedQuizzes({ page, mcqType, status }));
  if (reply.status !== statusString.success || !reply.data) return undefined;
  return { items: reply.data, total: reply.total };
}

/** In the store, so that a quiz that changes elsewhere changes here. */
const shelf = {
  add: (quizzes: Mcq[]) => quizzesSlice.setPrizedQuizzesList(normalizeArrayData(quizzes)),
  clear: quizzesSlice.clearPrizedQuizzesList,
};

/** All quizzes with prizes, by their kind and by how far they are. */
export function PrizedQuizzesListController() {
  const { translationFn } = useCustomTranslation();
  const isPlayer = useUser() !== undefined;
  const filtersList = useMemo(
    () => getStatusFilters(isPlayer, translationFn),
    [isPlayer, translationFn],
  );
  const mcqTypeList = useMemo(() => getTypeFilters(translationFn), [translationFn]);
  const [choice, choose] = useListChoice();
  // A visitor who comes for their own quizzes gets all.
  const selectedFilter = filtersList.find(({ value }) => value === choice.flow) ?? filtersList[0];
  const selectedMcqType = mcqTypeList.find(({ value }) => value === choice.type) ?? mcqTypeList[0];
  const status = selectedFilter.value;
  const mcqType = selectedMcqType.value;
  const pages = usePages<Mcq>({
    key: `${mcqType} ${status}`,
    load: (page) => loadPage(status, mcqType, page),
    shelf,
  });
  const stored = useSlice(quizzesSlice, quizzesOf('prizedQuizzesList'));
  const feedbackSheet = useBottomSheetRef();
  const [mcqInfo, setMcqInfo] = useState<Mcq>();
  return (
    <PrizedQuizzesListUI
      filtersList={filtersList}
      selectedFilter={selectedFilter}
      onFilterChanged={(filter) => {
        analytics.trackEvent(mixpanelEvents.prized.MCQ_LIST_FILTER_CHANGED, { filter });
        choose({ flow: filter.value });
      }}
      mcqTypeList={mcqTypeList}
      selectedMcqType={selectedMcqType}
      onMcqTypeChanged={({ value }) => choose({ type: value })}
      pages={pages}
      // On the first drawing of another list the store still holds the one before.
      quizzes={pages.items.length > 0 ? stored : []}
      rating={useVNRManager().vnrRating}
      onBackPress={() => navigation.pop()}
      mcqInfo={mcqInfo}
      bottomSheetModalRef={feedbackSheet}
      openFeedback={useNewest((quiz: Mcq) => {
        setMcqInfo(quiz);
        feedbackSheet.present();
      })}
      {...usePrizedQuizPresses()}
    />
  );
}
