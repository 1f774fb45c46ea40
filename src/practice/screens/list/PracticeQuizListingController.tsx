/*
 * Supplies the quizzes of one category to the list view and decides where presses lead. Pages come
 * from the store hook, but loading more passes through a check on the login first. The card's
 * press opens the detail screen, while its buttons go through the shared practice presses. Both
 * ways carry the same three route values.
 */
import { mixpanelEvents } from '@/core/config/mixpanelEvents';
import { routes } from '@/core/config/routes';
import { navigation } from '@/core/navigation/navigation';
import { useScreenData } from '@/core/navigation/useRoute';
import { analytics } from '@/core/services/analytics';
import { isUserLoggedIn } from '@/core/services/http';
import { navigateToComponent } from '@/core/services/navigateToComponent';
import type { PracticeQuiz } from '@/core/services/records/practiceQuiz';
import { useQuizList } from '@/core/store/useQuizList';
import { usePracticePresses } from '../../parts/usePracticePresses';
import { practiceQuizService } from '../../services/practiceQuizService';
import { PracticeQuizListingUI } from './PracticeQuizListingUI';

const { PG_PRACTICE_QUIZ_DETAIL_CLICK, PG_PRACTICE_QUIZ_LIST_CLOSE } = mixpanelEvents.minigames;

/**
 * Picks just what the next screen needs and renames _id to mcqId, the name under which the detail
 * and play screens read it.
 */
const wayTo = ({ _id: mcqId, lobbyJoiningCode, channelId }: PracticeQuiz) => ({
  mcqId,
  lobbyJoiningCode,
  channelId,
});

/** The practice quizzes of one category. */
export function PracticeQuizListingController() {
  const { category = '', heading = '' } = useScreenData(routes.practiceQuizListing);
  const press = usePracticePresses();
  // The category is both the list's key and the filter of each request, so the two must change
  // together.
  const quizzes = useQuizList('practiceQuizzesList', {
    key: category,
    load: (page) => practiceQuizService.getAllVerifiedPracticeQuizzes({ page, ctg: category }),
  });

  /** Visitors see the first page. */
  function loadMore() {
    // A failed load is the exception: a visitor can then try again through this same function.
    // Otherwise a visitor's call ends here, before the event is sent.
    if (!isUserLoggedIn() && quizzes.phase !== 'failed') return;
    analytics.trackEvent(PG_PRACTICE_QUIZ_LIST_CLOSE, { isLoggedIn: isUserLoggedIn() });
    return quizzes.loadMore();
  }

  function openDetail(quiz: PracticeQuiz) {
    analytics.trackEvent(PG_PRACTICE_QUIZ_DETAIL_CLICK, {
      mcqId: quiz._id,
      isLoggedIn: isUserLoggedIn(),
    });
    navigateToComponent(routes.practiceQuizDetail, wayTo(quiz));
  }

  return (
    <PracticeQuizListingUI
      heading={heading}
      quizzes={{ ...quizzes, loadMore }}
      onBackPress={() => navigation.pop()}
      onPracticeQuizCardClick={(quiz, action) => press(action, wayTo(quiz))}
      onPracticeQuizCardImageClick={openDetail}
    />
  );
}
