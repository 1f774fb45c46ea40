import { ScrollView, View } from 'react-native';
import { ArenaCardComponent } from '@/arenas/parts/ArenaCardComponent';
import type { LoadedPhase } from '@/core/kit/createPages';
import type { Arena, Mcq } from '@/core/services/records/mcq';
import { useCustomTranslation } from '@/core/services/translation';
import { useColors } from '@/core/theme/useColors';
import { PassBanner } from '@/pass/parts/PassBanner';
import { useInsets } from '@/platform/Insets';
import { QuizButtonSheets } from '@/quiz/parts/button/QuizButtonSheets';
import type { QuizSheets } from '@/quiz/parts/button/useQuizButton';
import { textKeys } from '@/texts/textKeys';
import { AbsentState } from '@/widgets/AbsentState';
import { TopBar } from '@/widgets/TopBar';
import { DetailFooter, type FooterAction } from './DetailFooter';
import { prizedQuizDetailUIStyles } from './prizedQuizDetailUIStyles';
import { Prizes } from './Prizes';
import { QuizFacts } from './QuizFacts';
import { QuizHead } from './QuizHead';
import { QuizTexts } from './QuizTexts';

type Props = {
  mcqInfo?: Mcq;
  phase: LoadedPhase;
  onRetry: () => void;
  onBackPress: () => void;
  onShare: () => void;
  onQuizActionButtonPress: (action: FooterAction) => void;
  sheets: QuizSheets;
};

export function PrizedQuizDetailUI(props: Props) {
  const { mcqInfo, phase, onBackPress, onShare } = props;
  const styles = prizedQuizDetailUIStyles(useColors());
  const { translationFn } = useCustomTranslation();
  const isAnArena = mcqInfo !== undefined && isArena(mcqInfo);
  return (
    <View testID="quizDetail" style={styles.screen}>
      <TopBar
        title={isAnArena ? translationFn(textKeys.arena) : mcqInfo?.title}
        hasShareButton={mcqInfo !== undefined && !isAnArena}
        onBackPress={onBackPress}
        onSharePress={onShare}
      />
      {mcqInfo ? (
        <Body {...props} mcqInfo={mcqInfo} />
      ) : (
        <AbsentState phase={phase} onRetry={props.onRetry} style={{ flex: 1 }} />
      )}
      {mcqInfo && !isAnArena ? (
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

const isArena = (quiz: Mcq): quiz is Arena => quiz.mcqType === 'arena';

function Body({ mcqInfo, phase, onRetry }: Props & { mcqInfo: Mcq }) {
  const styles = prizedQuizDetailUIStyles(useColors());
  const { top } = useInsets();
  return (
    <ScrollView
      testID="quizDetail.body"
      showsVerticalScrollIndicator={false}
      contentContainerStyle={[styles.body, { paddingTop: 72 + top }]}
    >
      {isArena(mcqInfo) ? (
        <ArenaCardComponent arena={mcqInfo} arenaCode={mcqInfo.lobbyJoiningCode} />
      ) : (
        <>
          <QuizHead quiz={mcqInfo} />
          <QuizFacts quiz={mcqInfo} />
          <PassBanner flow="pass_detail" />
          <QuizTexts quiz={mcqInfo} />
          <Prizes quiz={mcqInfo} phase={phase} onRetry={onRetry} />
        </>
      )}
    </ScrollView>
  );
}
