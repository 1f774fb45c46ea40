/*
 * Draws the frame of the event screen: the bar, the foot, the body or a notice in its place, and
 * the sheets that open over it. It keeps only what concerns the view, namely whether the banner is
 * out of sight and which supporter was pressed. Presses that open a sheet are wrapped here: the
 * handler from the controller runs first, then the sheet is presented.
 */
import { useState } from 'react';
import type { LoadedPhase } from '@/core/kit/createPages';
import type { Organiser, Quizathon, Sponsor } from '@/core/services/records/quizathon';
import { useCustomTranslation } from '@/core/services/translation';
import { QuizButtonSheets } from '@/quiz/parts/button/QuizButtonSheets';
import type { QuizSheets } from '@/quiz/parts/button/useQuizButton';
import type { PrizedQuizPress } from '@/quiz/parts/card/PrizedQuizCard';
import { textKeys } from '@/texts/textKeys';
import { AbsentState } from '@/widgets/AbsentState';
import { Page } from '@/widgets/page/Page';
import { PageFoot } from '@/widgets/page/PageFoot';
import { PrimaryButton } from '@/widgets/PrimaryButton';
import { useBottomSheetRef } from '@/widgets/useBottomSheetRef';
import type { CertificateInfo } from '../../rules/getPrizeBottomSheetInfo';
import type { LeaderboardType } from '../../rules/leaderboards';
import { CertificateSheets } from './CertificateSheets';
import { DetailBody } from './DetailBody';
import { SupporterSheet } from './SupporterSheet';
import type { Certificate } from './useCertificate';
import type { ShownQuizzes } from './useEventQuizzes';
import type { Standings } from './useStandings';

/**
 * Shared with `DetailBody`, which gets the whole set by a spread and picks what it needs.
 */
export type DetailProps = {
  /**
   * Missing until the event has loaded, and also if loading fails. `phase` matters to the page
   * only in that case.
   */
  quizathon?: Quizathon;
  phase: LoadedPhase;
  onRetry: () => void;
  onBackPress: () => void;
  quizzes: ShownQuizzes;
  standings: Standings;
  certificates: readonly CertificateInfo[];
  certificate: Certificate;
  /** Whether the button that registers for all quizzes shows. */
  isQuizathonRegistrationEnabled: boolean;
  onQuizathonRegisterPress: () => void;
  onQuizathonShare: () => void;
  onViewPrizePress: () => void;
  onSupporterPress: (supporter: Organiser | Sponsor) => void;
  onViewAllSponsorPress: () => void;
  onViewAllOrganiserPress: () => void;
  onViewAllLeaderboardPress: (type: LeaderboardType) => void;
  onQuizzesItemOrButtonPress: (press: PrizedQuizPress) => void;
  sheets: QuizSheets;
};

/**
 * The event itself, and not `phase`, decides between body and notice, so an event already there
 * stays on screen during a reload. Without it there is no share button, no foot and no certificate
 * sheets, while the way back remains.
 */
export function QuizathonDetailUI(props: DetailProps) {
  const { quizathon, phase, onViewPrizePress, onSupporterPress } = props;
  // Set by `DetailBody` as the player scrolls. The title and background of the bar stay hidden
  // until the banner has nearly gone.
  const [isScrolled, setIsScrolled] = useState(false);
  // Nothing clears it when the sheet closes, so the last supporter stays until another is pressed.
  const [supporter, setSupporter] = useState<Organiser | Sponsor>();
  const supporterSheet = useBottomSheetRef();
  const prizeSheet = useBottomSheetRef();
  // In `DetailBody` the spread has to come first: the props after it replace the handlers of the
  // same name with the wrapped ones. The supporter sheet is mounted even without a supporter, so
  // its ref is ready before the first press.
  return (
    <Page
      testID="quizathonDetail"
      startsBesideBar
      bar={{
        title: quizathon?.title,
        hideTextAndBG: !isScrolled,
        hasShareButton: quizathon !== undefined,
        onSharePress: props.onQuizathonShare,
        onBackPress: props.onBackPress,
      }}
      foot={
        quizathon && props.isQuizathonRegistrationEnabled ? (
          <RegisterFoot onPress={props.onQuizathonRegisterPress} />
        ) : null
      }
    >
      {quizathon ? (
        <DetailBody
          {...props}
          quizathon={quizathon}
          onScrolled={setIsScrolled}
          onViewPrizePress={() => {
            // This is the handler from the props and not the wrapper around it, so the call
            // doesn't loop.
            onViewPrizePress();
            prizeSheet.present();
          }}
          onSupporterPress={(next) => {
            onSupporterPress(next);
            // The supporter is set before the sheet is presented, so both belong to the same press
            // and the sheet gets the one just chosen.
            setSupporter(next);
            supporterSheet.present();
          }}
        />
      ) : (
        <AbsentState phase={phase} onRetry={props.onRetry} style={{ flex: 1 }} />
      )}
      <SupporterSheet supporter={supporter} bottomSheetRef={supporterSheet} />
      {quizathon ? (
        <CertificateSheets
          quizathon={quizathon}
          certificates={props.certificates}
          certificate={props.certificate}
          prizeSheet={prizeSheet}
        />
      ) : null}
      <QuizButtonSheets {...props.sheets} />
    </Page>
  );
}

/**
 * Shown only when there is an event and the controller allows registering for all quizzes; the
 * foot has no disabled state.
 */
function RegisterFoot({ onPress }: { onPress: () => void }) {
  const { translationFn } = useCustomTranslation();
  return (
    <PageFoot>
      <PrimaryButton
        testID="quizathonDetail.registerAll"
        title={translationFn(textKeys.registerInAllQuizzes)}
        onPress={onPress}
      />
    </PageFoot>
  );
}
