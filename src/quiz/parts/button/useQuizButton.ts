/*
 * Decides what follows a press on a quiz button: a page, the login, or a sheet that explains what
 * stands in the way. pressQuizButton takes the quiz and the action that the button reported,
 * tracks most presses and hands the more involved ones to helpers. The pause sheet and the invite
 * code dialog are owned here and returned for the screen to draw, while the sheet about ratings
 * comes from a context shared with other parts.
 */
import { mixpanelEvents } from '@/core/config/mixpanelEvents';
import { routes, type RouteName } from '@/core/config/routes';
import { serverClock } from '@/core/kit/serverClock';
import { useStableCallback } from '@/core/kit/useStableCallback';
import { analytics } from '@/core/services/analytics';
import { isUserLoggedIn } from '@/core/services/http';
import { navigateWithLoginCheckService } from '@/core/services/navigateWithLoginCheck';
import type { Mcq } from '@/core/services/records/mcq';
import { passManager } from '@/pass/services/passManager';
import { useBottomSheetRef } from '@/widgets/useBottomSheetRef';
import { isLeague } from '../../rules/isLeague';
import { takesPass, type ButtonAction } from '../../rules/quizAction';
import { mixPanelHelper } from '../../services/mixPanelHelper';
import { useVnrBasedLockedQuizContext } from '../rating/useVnrBasedLockedQuizContext';
import { handleClosedPrizedQuizRegister } from './handleClosedPrizedQuizRegister';
import { useInviteCodeDialog } from './inviteCodeDialog';

const { MCQ_JOIN_LOBBY_OR_RESUME_CLICKED, MCQ_REGISTER_CLICKED } = mixpanelEvents.prized;
const { QUIZ_LEAGUES_DETAIL_REGISTRATION_CLICK } = mixpanelEvents.quizLeagues;
const { navigateWithLoginCheck } = navigateWithLoginCheckService;

/**
 * What the button of a quiz does, on every screen that has one; `flow` is that screen. The screen
 * draws `QuizButtonSheets` with the sheets.
 */
export function useQuizButton(flow: RouteName) {
  const passPausedBottomSheetRef = useBottomSheetRef();
  const closeQuizInviteCodeDialogVisible = useInviteCodeDialog();
  const { setVnrBasedLockedQuizBottomSheet, vnrBasedLockedQuizBottomSheetRef } =
    useVnrBasedLockedQuizContext();

  // Fields in `more` are spread last, so they win over those of the same name in the quiz's info.
  const track = (event: string, quiz: Mcq, more: object = {}) =>
    analytics.trackEvent(event, { ...mixPanelHelper.getQuizInfo(flow, quiz), ...more });

  /** Among the leagues, what has nothing to do with the pass is open in its pause too. */
  const isPaused = (quiz: Mcq) =>
    passManager.isPassPausedOn(quiz.startDate) &&
    (flow !== routes.leagueList || takesPass(quiz, serverClock.now()));

  /**
   * A visitor who signs in may have a pass or the right rating, or be given a first pass: the quiz's own page
   * says then what it takes.
   */
  const askWhoItIs = (quiz: Mcq) =>
    navigateWithLoginCheck(isLeague(quiz) ? routes.leagueDetail : routes.prizedQuizDetail, {
      mcqId: quiz._id,
    });

  function register(quiz: Mcq) {
    const isLeagueDetail = flow === routes.leagueDetail;
    // Tracked before any check, so a press that ends at the pause sheet or at the login is counted
    // too.
    track(isLeagueDetail ? QUIZ_LEAGUES_DETAIL_REGISTRATION_CLICK : MCQ_REGISTER_CLICKED, quiz);
    const mcqId = quiz._id;
    // The order matters. A pause stops the player before anything else; then visitors at a quiz
    // with a rating range are sent to sign in, even if it is also closed, since their rating is
    // unknown. Only after that does a closed quiz ask for its code, and everything else goes
    // straight to registration.
    if (isPaused(quiz)) passPausedBottomSheetRef.present();
    else if (!isUserLoggedIn() && quiz.minAllowedVnr && quiz.maxAllowedVnr) askWhoItIs(quiz);
    else if (quiz.mcqType === 'closed')
      handleClosedPrizedQuizRegister({ mcqId, closeQuizInviteCodeDialogVisible });
    else navigateWithLoginCheck(routes.prizedQuizRegistration, { mcqId });
  }

  function explainLock(quiz: Mcq) {
    track(MCQ_REGISTER_CLICKED, quiz, {
      flow: routes.prizedQuizLobby,
      isPassMember: false,
      lockedVnrQuiz: true,
    });
    // The quiz is put into the context before the sheet is presented, so that the sheet has
    // something to explain when it opens.
    setVnrBasedLockedQuizBottomSheet({ mcqInfo: quiz });
    vnrBasedLockedQuizBottomSheetRef.present();
  }

  // Actions without a case here, such as "custom", do nothing.
  const pressQuizButton = useStableCallback((quiz: Mcq, action: ButtonAction) => {
    switch (action) {
      case 'register':
        return register(quiz);
      case 'joinLobby':
      case 'resume':
        track(MCQ_JOIN_LOBBY_OR_RESUME_CLICKED, quiz);
        return navigateWithLoginCheck(routes.prizedQuizLobby, { mcqId: quiz._id });
      case 'pass_exclusive':
        // A signed-in player is shown the pass; a visitor may already own one, so signing in leads
        // back to the quiz instead. No event is sent here: a caller that wants one tracks it
        // before the call, as useLeaguePresses does.
        return isUserLoggedIn() ? navigateWithLoginCheck(routes.passDetail) : askWhoItIs(quiz);
      case 'lockedVnrQuiz':
        return explainLock(quiz);
    }
  });

  return {
    pressQuizButton,
    sheets: { passPausedBottomSheetRef, closeQuizInviteCodeDialogVisible },
  };
}

/**
 * Derived from the hook, so the props of QuizButtonSheets follow whatever is returned above.
 */
export type QuizSheets = ReturnType<typeof useQuizButton>['sheets'];
