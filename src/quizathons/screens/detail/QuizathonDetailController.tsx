/*
 * Gathers what the event screen needs and passes it to `QuizathonDetailUI`, which does the
 * drawing. The event and its quizzes load separately; certificates, standings and the button for
 * registering are worked out from the two. The hooks feed each other, so their order matters: the
 * certificate hook takes the loaded event, and the standings and presses take what comes out of
 * it.
 */
import { mixpanelEvents } from '@/core/config/mixpanelEvents';
import { routes } from '@/core/config/routes';
import { serverClock } from '@/core/kit/serverClock';
import { useLoaded } from '@/core/kit/useLoaded';
import { navigation } from '@/core/navigation/navigation';
import { useScreenData } from '@/core/navigation/useRoute';
import { withData } from '@/core/services/http';
import { deviceInfo } from '@/platform/deviceInfo';
import { usePrizedQuizPresses } from '@/quiz/parts/card/usePrizedQuizPresses';
import { getPrizeBottomSheetInfo } from '../../rules/getPrizeBottomSheetInfo';
import { countUnregistered } from '../../rules/prepareQuizList';
import { quizathonService } from '../../services/quizathonService';
import { QuizathonDetailUI } from './QuizathonDetailUI';
import { useCertificate } from './useCertificate';
import { useDetailPresses } from './useDetailPresses';
import { useEventQuizzes } from './useEventQuizzes';
import { useStandings } from './useStandings';

/** An event: its prizes, quizzes, supporters and leaderboards, and the way into all of its quizzes. */
export function QuizathonDetailController() {
  const { quizathonId = '' } = useScreenData(routes.quizathonDetail);
  // Another event on this screen starts anew.
  return <Detail key={quizathonId} quizathonId={quizathonId} />;
}

/**
 * Holds all hooks of the screen, so the key set above resets their state as one when the event
 * changes.
 */
function Detail({ quizathonId }: { quizathonId: string }) {
  const loaded = useLoaded({
    key: quizathonId,
    load: async () =>
      withData(
        await quizathonService.getQuizathonDetail(quizathonId),
        (data) => data.quizathonDetail,
      ),
  });
  // Everything below uses the event returned here and not `loaded.value`, so that the certificate
  // hook has the last word on it.
  const { quizathon, certificate } = useCertificate(loaded.value);
  // `quizzes` feeds the certificates and the count of open registrations, while `shown` is what
  // the list displays. Keep them apart, so that a chosen day can't affect the first two.
  const { quizzes, shown, reload } = useEventQuizzes(quizathonId);
  // Both flags can start false and turn true later: the first when the quizzes are no longer
  // coming, the second once an event with organisers is there.
  const standings = useStandings(quizathonId, {
    hasQuizzes: !shown.isComing,
    hasOrganisers: (quizathon?.organisers ?? []).length > 0,
  });
  const { onQuizzesItemOrButtonPress, sheets } = usePrizedQuizPresses(routes.quizathonDetail);
  // `track` is taken out because it is for this component alone; the rest goes to the UI as props.
  const { track, ...presses } = useDetailPresses(quizathon, quizzes, sheets);
  // One reading for both calculations below, so they agree on which quizzes are still ahead. It is
  // taken anew on each render, but nothing here triggers a render as time passes.
  const now = serverClock.now();
  // On iPhones players register for each quiz by itself.
  const mayRegisterForAll = deviceInfo.platformName !== 'ios';
  return (
    <QuizathonDetailUI
      {...presses}
      quizathon={quizathon}
      phase={loaded.phase}
      onRetry={() => {
        // The two loads are independent, so a retry has to start both.
        loaded.reload();
        reload();
      }}
      onBackPress={() => navigation.pop()}
      quizzes={{
        ...shown,
        // Placed after the spread, so it replaces the handler of `shown`, reports the choice and
        // then passes it on.
        onFilterChanged(newFilter) {
          track(mixpanelEvents.quizathon.QUIZATHON_MCQ_LIST_FILTER_CHANGED, { newFilter });
          shown.onFilterChanged(newFilter);
        },
      }}
      standings={standings}
      certificates={quizathon ? getPrizeBottomSheetInfo(quizathon, quizzes, now) : []}
      certificate={certificate}
      isQuizathonRegistrationEnabled={mayRegisterForAll && countUnregistered(quizzes, now) > 0}
      onQuizzesItemOrButtonPress={onQuizzesItemOrButtonPress}
      sheets={sheets}
    />
  );
}
