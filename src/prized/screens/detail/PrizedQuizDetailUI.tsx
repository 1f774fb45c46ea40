/*
 * Lays out the page of one quiz: the bar, the scrolled body, the foot and the sheets of the quiz
 * button. It holds no state of its own; what is drawn follows from the quiz and the phase. Without
 * a quiz, AbsentState fills the page and offers the retry. An arena gets its own card in place of
 * the usual parts, and neither a share button nor a footer.
 */
import { ArenaCardComponent } from '@/arenas/parts/ArenaCardComponent';
import type { LoadedPhase } from '@/core/kit/createPages';
import type { Arena, Mcq } from '@/core/services/records/mcq';
import { useCustomTranslation } from '@/core/services/translation';
import { PassBanner } from '@/pass/parts/PassBanner';
import { QuizButtonSheets } from '@/quiz/parts/button/QuizButtonSheets';
import type { QuizSheets } from '@/quiz/parts/button/useQuizButton';
import { textKeys } from '@/texts/textKeys';
import { AbsentState } from '@/widgets/AbsentState';
import { Page } from '@/widgets/page/Page';
import { PageScroll } from '@/widgets/page/PageScroll';
import { DetailFooter, type FooterAction } from './DetailFooter';
import { KnockoutNote } from './KnockoutNote';
import { Prizes } from './Prizes';
import { QuizFacts } from './QuizFacts';
import { QuizHead } from './QuizHead';
import { QuizTexts } from './QuizTexts';

type Props = {
  /**
   * Can be here while the phase is still 'loading': the page then draws what it has, and the
   * prizes and, as a rule, the footer wait for the details.
   */
  mcqInfo?: Mcq;
  /** With which the player was invited to a private arena. */
  arenaCode?: string;
  phase: LoadedPhase;
  onRetry: () => void;
  onBackPress: () => void;
  onShare: () => void;
  onQuizActionButtonPress: (action: FooterAction) => void;
  sheets: QuizSheets;
};

export function PrizedQuizDetailUI(props: Props) {
  const { mcqInfo, phase, onBackPress, onShare } = props;
  const { translationFn } = useCustomTranslation();
  // False as well while there is no quiz, so the title then comes out undefined and not as that of
  // an arena.
  const isAnArena = mcqInfo !== undefined && isArena(mcqInfo);
  // Until the details are here, nobody knows whether there is still a place.
  const isClear = phase !== 'loading' || mcqInfo?.status === 'completed';
  // A completed quiz has its footer even while loading, and a failed load does not take the footer
  // away if a quiz is there.
  return (
    <Page
      testID="quizDetail"
      bar={{
        title: isAnArena ? translationFn(textKeys.arena) : mcqInfo?.title,
        hasShareButton: mcqInfo !== undefined && !isAnArena,
        onBackPress,
        onSharePress: onShare,
      }}
      foot={
        mcqInfo && !isAnArena && isClear ? (
          <DetailFooter mcqInfo={mcqInfo} onPress={props.onQuizActionButtonPress} />
        ) : null
      }
    >
      {mcqInfo ? (
        <Body {...props} mcqInfo={mcqInfo} />
      ) : (
        <AbsentState phase={phase} onRetry={props.onRetry} style={{ flex: 1 }} />
      )}
      <QuizButtonSheets {...props.sheets} />
    </Page>
  );
}

/**
 * A type guard, so that the arena branch of Body can hand the quiz to the card as an Arena without
 * a cast.
 */
const isArena = (quiz: Mcq): quiz is Arena => quiz.mcqType === 'arena';

/**
 * Here the quiz is required, as the page draws Body only when it has one. For an arena the code in
 * the quiz wins, and the one from the invitation fills in when that is missing or empty; other
 * quizzes make no use of arenaCode.
 */
function Body({ mcqInfo, arenaCode, phase, onRetry }: Props & { mcqInfo: Mcq }) {
  return (
    <PageScroll testID="quizDetail.body" contentContainerStyle={{ gap: 18 }}>
      {isArena(mcqInfo) ? (
        <ArenaCardComponent arena={mcqInfo} arenaCode={mcqInfo.lobbyJoiningCode || arenaCode} />
      ) : (
        <>
          <QuizHead quiz={mcqInfo} />
          <QuizFacts quiz={mcqInfo} />
          {mcqInfo.mcqType === 'knockout' ? <KnockoutNote /> : null}
          <PassBanner flow="pass_detail" />
          <QuizTexts quiz={mcqInfo} />
          <Prizes quiz={mcqInfo} phase={phase} onRetry={onRetry} />
        </>
      )}
    </PageScroll>
  );
}
