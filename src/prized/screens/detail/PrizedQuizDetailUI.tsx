import { ScrollView, View } from 'react-native';
import type { Mcq } from '@/core/services/records/mcq';
import { useColors } from '@/core/theme/useColors';
import { PassBanner } from '@/home/parts/PassBanner';
import { QuizButtonSheets } from '@/home/parts/QuizButtonSheets';
import type { QuizSheets } from '@/home/parts/useQuizButton';
import { FailedState } from '@/widgets/FailedState';
import { LoaderScreen } from '@/widgets/LoaderScreen';
import { TopBar } from '@/widgets/TopBar';
import { useInsets } from '@/widgets/useInsets';
import { DetailFooter, type FooterAction } from './DetailFooter';
import { prizedQuizDetailUIStyles } from './prizedQuizDetailUIStyles';
import { PrizeTable } from './PrizeTable';
import { QuizFacts } from './QuizFacts';
import { QuizHead } from './QuizHead';
import { QuizTexts } from './QuizTexts';
import type { DetailPhase } from './useQuizDetail';

type Props = {
  mcqInfo?: Mcq;
  phase: DetailPhase;
  onRetry: () => void;
  onBackPress: () => void;
  onShare: () => void;
  onQuizActionButtonPress: (action: FooterAction) => void;
  sheets: QuizSheets;
};

export function PrizedQuizDetailUI(props: Props) {
  const { mcqInfo, phase, onBackPress, onShare } = props;
  const styles = prizedQuizDetailUIStyles(useColors());
  return (
    <View testID="quizDetail" style={styles.screen}>
      <TopBar
        title={mcqInfo?.title}
        hasShareButton={mcqInfo !== undefined}
        onBackPress={onBackPress}
        onSharePress={onShare}
      />
      {mcqInfo ? <Body {...props} mcqInfo={mcqInfo} /> : <WithoutQuiz {...props} />}
      {mcqInfo ? (
        <DetailFooter
          mcqInfo={mcqInfo}
          isLoading={phase === 'loading'}
          onPress={props.onQuizActionButtonPress}
        />
      ) : null}
      <QuizButtonSheets {...props.sheets} />
    </View>
  );
}

const WithoutQuiz = ({ phase, onRetry }: Props) =>
  phase === 'failed' ? (
    <FailedState onRetry={onRetry} style={{ flex: 1 }} />
  ) : (
    <LoaderScreen isLoading={phase === 'loading'} />
  );

function Body({ mcqInfo, phase, onRetry }: Props & { mcqInfo: Mcq }) {
  const styles = prizedQuizDetailUIStyles(useColors());
  const { top } = useInsets();
  return (
    <ScrollView
      testID="quizDetail.body"
      showsVerticalScrollIndicator={false}
      contentContainerStyle={[styles.body, { paddingTop: 72 + top }]}
    >
      <QuizHead quiz={mcqInfo} />
      <QuizFacts quiz={mcqInfo} />
      <PassBanner flow="pass_detail" />
      <QuizTexts quiz={mcqInfo} />
      <PrizeTable quiz={mcqInfo} phase={phase} onRetry={onRetry} />
    </ScrollView>
  );
}
