/*
 * Gathers the handlers for the presses on an event's page: each reports to analytics, and some
 * then share, change the screen or present a sheet. All reports go through `track`, which adds the
 * event's own details. The event may still be undefined, and then no handler shares or opens a
 * screen. The handlers are made anew in each render and see the event and quizzes of that render.
 */
import { mixpanelEvents } from '@/core/config/mixpanelEvents';
import { routes, type RouteName } from '@/core/config/routes';
import { serverClock } from '@/core/kit/serverClock';
import type { InputArgument } from '@/core/navigation/screens';
import { analytics } from '@/core/services/analytics';
import { navigateToComponent } from '@/core/services/navigateToComponent';
import { navigateWithLoginCheckService } from '@/core/services/navigateWithLoginCheck';
import type { Mcq } from '@/core/services/records/mcq';
import type { Organiser, Quizathon, Sponsor } from '@/core/services/records/quizathon';
import { passManager } from '@/pass/services/passManager';
import type { QuizSheets } from '@/quiz/parts/button/useQuizButton';
import { mixPanelHelper } from '@/quiz/services/mixPanelHelper';
import { shareService } from '@/widgets/shareService';
import type { LeaderboardType } from '../../rules/leaderboards';
import { getUpcomingQuizzes } from '../../rules/prepareQuizList';

const events = mixpanelEvents.quizathon;

/** What the buttons and links of an event's page do; its quizzes' own buttons are not among them. */
export function useDetailPresses(
  quizathon: Quizathon | undefined,
  quizzes: readonly Mcq[],
  { passPausedBottomSheetRef }: QuizSheets,
) {
  // Ties the data to the screen's name, so the compiler rejects a screen opened with another
  // screen's arguments.
  const open = <Name extends RouteName>(screen: Name, ...data: InputArgument<Name>) =>
    navigateToComponent(screen, ...data);
  // `more` is spread last, so its entries win over details of the event with the same key.
  const track = (event: string, more: object = {}) =>
    analytics.trackEvent(event, {
      ...mixPanelHelper.getQuizathonInfo(routes.quizathonDetail, quizathon),
      ...more,
    });

  return {
    track,

    onQuizathonShare() {
      // Without an event even the report is left out, unlike in the handlers below, which report
      // first.
      if (!quizathon) return;
      track(events.QUIZATHON_SHARE_CLICKED);
      const message = shareService.getQuizathonShareMessage(quizathon);
      void shareService.shareToApps({ message, url: quizathon.feedShareUrl });
    },

    onViewPrizePress: () => track(events.QUIZATHON_VIEW_PRIZE_CLICKED),

    // Only reports the press; showing the supporter is left to the caller. As in the row of logos,
    // the `video` key marks a sponsor.
    onSupporterPress(otherInfo: Organiser | Sponsor) {
      const isSponsor = 'video' in otherInfo;
      track(isSponsor ? events.QUIZATHON_SPONSOR_CLICKED : events.QUIZATHON_ORGANISER_CLICKED, {
        otherInfo,
      });
    },

    onViewAllSponsorPress() {
      track(events.QUIZATHON_VIEW_ALL_SPONSOR_CLICKED);
      if (quizathon) open(routes.quizathonSponsorsList, quizathon);
    },

    onViewAllOrganiserPress() {
      track(events.QUIZATHON_VIEW_ALL_ORGANISER_CLICKED);
      if (quizathon) open(routes.quizathonOrganisersList, quizathon);
    },

    onViewAllLeaderboardPress(leaderboardType: LeaderboardType) {
      track(events.QUIZATHON_LEADERBOARD_CLICKED, { leaderboardType });
      if (!quizathon) return;
      // The players' leaderboard has a screen of its own that takes the whole event. The other
      // types share one screen, which needs the type to know what to show.
      if (leaderboardType === 'user') return open(routes.quizathonLeaderboard, quizathon);
      const quizathonId = quizathon._id;
      open(routes.quizathonOrganiserLeaderboard, { quizathonId, leaderboardType });
    },

    /** Members cannot enter quizzes that start in their pause, so they cannot register for all. */
    onQuizathonRegisterPress() {
      track(events.QUIZATHON_REGISTER_CLICKED);
      // The time is read at the press, not at the last render, so a page left open for long still
      // judges by the current time.
      const wanted = getUpcomingQuizzes(quizzes, serverClock.now());
      // One quiz in the pause is enough: if one of three starts in it, the sheet is presented and
      // registration does not open. With no upcoming quizzes nothing is paused and the way is
      // free.
      const isPaused = wanted.some(({ startDate }) => passManager.isPassPausedOn(startDate));
      if (isPaused) return passPausedBottomSheetRef.present();
      const { navigateWithLoginCheck } = navigateWithLoginCheckService;
      if (quizathon) navigateWithLoginCheck(routes.quizathonsRegister, { quizathon });
    },
  };
}
