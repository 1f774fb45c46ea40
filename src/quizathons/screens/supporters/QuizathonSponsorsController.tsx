/*
 * Shows an event's sponsors and remembers whose film was asked for. A watch press is tracked, then
 * the sponsor goes into state and the sheet is presented; the UI fills the sheet from that state.
 */
import { useState } from 'react';
import { mixpanelEvents } from '@/core/config/mixpanelEvents';
import { routes } from '@/core/config/routes';
import { navigation } from '@/core/navigation/navigation';
import { useScreenData } from '@/core/navigation/useRoute';
import { analytics } from '@/core/services/analytics';
import type { Sponsor } from '@/core/services/records/quizathon';
import { mixPanelHelper } from '@/quiz/services/mixPanelHelper';
import { useBottomSheetRef } from '@/widgets/useBottomSheetRef';
import { QuizathonSponsorsUI } from './QuizathonSponsorsUI';

const flow = routes.quizathonSponsorsList;

/** Who pays for the event, with their films. */
export function QuizathonSponsorsController() {
  const quizathon = useScreenData(flow);
  // Undefined until the first press. Nothing clears it, so it still holds the last sponsor after
  // the sheet is closed, until another press replaces it.
  const [sponsor, setSponsor] = useState<Sponsor>();
  const bottomSheetRef = useBottomSheetRef();
  return (
    <QuizathonSponsorsUI
      sponsors={quizathon.sponsors ?? []}
      sponsor={sponsor}
      bottomSheetRef={bottomSheetRef}
      onWatchVideoPress={(next) => {
        analytics.trackEvent(
          mixpanelEvents.quizathon.QUIZATHON_WATCH_SPONSOR_VIDEO_CLICKED,
          mixPanelHelper.getQuizathonInfo(flow, quizathon),
        );
        setSponsor(next);
        bottomSheetRef.present();
      }}
      onBackPress={() => navigation.pop()}
    />
  );
}
