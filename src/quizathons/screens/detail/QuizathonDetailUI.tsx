import { useState } from 'react';
import { View } from 'react-native';
import type { LoadedPhase } from '@/core/kit/createPages';
import type { Organiser, Quizathon, Sponsor } from '@/core/services/records/quizathon';
import { useCustomTranslation } from '@/core/services/translation';
import { useColors } from '@/core/theme/useColors';
import { useInsets } from '@/platform/Insets';
import { QuizButtonSheets } from '@/quiz/parts/button/QuizButtonSheets';
import type { QuizSheets } from '@/quiz/parts/button/useQuizButton';
import type { PrizedQuizPress } from '@/quiz/parts/card/PrizedQuizCard';
import { textKeys } from '@/texts/textKeys';
import { AbsentState } from '@/widgets/AbsentState';
import { useFoot } from '@/widgets/layers/useFoot';
import { PrimaryButton } from '@/widgets/PrimaryButton';
import { TopBar } from '@/widgets/TopBar';
import { useBottomSheetRef } from '@/widgets/useBottomSheetRef';
import type { CertificateInfo } from '../../rules/getPrizeBottomSheetInfo';
import type { LeaderboardType } from '../../rules/leaderboards';
import { CertificateSheets } from './CertificateSheets';
import { DetailBody } from './DetailBody';
import { quizathonDetailStyle } from './quizathonDetailStyle';
import { SupporterSheet } from './SupporterSheet';
import type { Certificate } from './useCertificate';
import type { ShownQuizzes } from './useEventQuizzes';
import type { Standings } from './useStandings';

export type DetailProps = {
  quizathon?: Quizathon;
  phase: LoadedPhase;
  onRetry: () => void;
  onBackPress: () => void;
  quizzes: ShownQuizzes;
  standings: Standings;
  certificates: readonly CertificateInfo[];
  certificate: Certificate;
  /** Whether there is anything to register for at once. */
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

export function QuizathonDetailUI(props: DetailProps) {
  const { quizathon, phase, onViewPrizePress, onSupporterPress } = props;
  const styles = quizathonDetailStyle(useColors());
  const [isScrolled, setIsScrolled] = useState(false);
  const [supporter, setSupporter] = useState<Organiser | Sponsor>();
  const supporterSheet = useBottomSheetRef();
  const prizeSheet = useBottomSheetRef();
  return (
    <View testID="quizathonDetail" style={styles.screen}>
      <TopBar
        title={quizathon?.title}
        hideTextAndBG={!isScrolled}
        hasShareButton={quizathon !== undefined}
        onSharePress={props.onQuizathonShare}
        onBackPress={props.onBackPress}
      />
      {quizathon ? (
        <DetailBody
          {...props}
          quizathon={quizathon}
          onScrolled={setIsScrolled}
          onViewPrizePress={() => {
            onViewPrizePress();
            prizeSheet.present();
          }}
          onSupporterPress={(next) => {
            onSupporterPress(next);
            setSupporter(next);
            supporterSheet.present();
          }}
        />
      ) : (
        <AbsentState phase={phase} onRetry={props.onRetry} style={styles.absent} />
      )}
      {quizathon && props.isQuizathonRegistrationEnabled ? (
        <RegisterBar onPress={props.onQuizathonRegisterPress} />
      ) : null}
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
    </View>
  );
}

function RegisterBar({ onPress }: { onPress: () => void }) {
  const styles = quizathonDetailStyle(useColors());
  const { translationFn } = useCustomTranslation();
  const { bottom } = useInsets();
  return (
    <View onLayout={useFoot()} style={[styles.foot, { paddingBottom: Math.max(12, bottom) }]}>
      <PrimaryButton
        testID="quizathonDetail.registerAll"
        title={translationFn(textKeys.registerInAllQuizzes)}
        onPress={onPress}
      />
    </View>
  );
}
