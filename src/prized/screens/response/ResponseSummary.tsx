/*
 * Sums up a finished quiz for the player: prize, score, rank and the counts of right, wrong and
 * lifelines. Someone who did not take part gets one sentence instead, and none of the figures are
 * worked out. The numbers arrive ready in the quiz record except for the wrong count, which is
 * derived here, and each is formatted to a string before a tile draws it.
 */
import { View } from 'react-native';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { PrizeAmount } from '@/quiz/parts/card/PrizeAmount';
import { textKeys, type TextKey } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import type { ResponseQuiz } from '../../rules/responseQuiz';
import { responseViewUIStyles } from './responseViewUIStyles';

/** What came of the quiz for the player. */
export function ResponseSummary({ quiz }: { quiz: ResponseQuiz }) {
  const colors = useColors();
  const styles = responseViewUIStyles(colors);
  const text = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  // This return stands after the hooks because React needs them called in the same order in every
  // render.
  if (!quiz.hasUserResponded) {
    return (
      <View testID="response.notParticipated" style={styles.summary}>
        <AppText style={[text.subHeadlineSemiBold, styles.centred]}>
          {translationFn(textKeys.youHaveNotParticipated)}
        </AppText>
      </View>
    );
  }
  // The inner quiz record is optional, so a missing question count reads as 0 instead of breaking
  // the sums.
  const questionCount = quiz.quiz?.questionCount || 0;
  // Counts whatever was not correct, questions without an answer included: of 10 questions with 6
  // correct, 4 show as wrong.
  const wrongCount = questionCount - quiz.correctAnswerCount;
  // Scores use Indian digit grouping, so 100000 reads 1,00,000. Rank and counts are printed
  // without grouping.
  return (
    <View testID="response.summary" style={styles.summary}>
      <PrizeWon quiz={quiz} />
      <View style={styles.row}>
        <Figure
          value={`${quiz.marksScored.toLocaleString('en-IN')}/${quiz.fullMarks.toLocaleString('en-IN')}`}
          name={textKeys.yourScore}
        />
        <Figure value={`${quiz.rank}/${quiz.playerCount}`} name={textKeys.yourRank} />
      </View>
      <View style={styles.row}>
        <Figure
          value={`${quiz.correctAnswerCount}/${questionCount}`}
          name={textKeys.correct}
          fill={colors.shadesMediumSpringGreen}
        />
        <Figure
          value={`${wrongCount}/${questionCount}`}
          name={textKeys.wrong}
          fill={colors.shadesSalmonRed}
        />
        <Figure
          value={String(quiz.usedLifelineCount)}
          name={textKeys.lifelinesUsed}
          fill={colors.shadesGoldYellow}
        />
      </View>
    </View>
  );
}

function PrizeWon({ quiz }: { quiz: ResponseQuiz }) {
  const colors = useColors();
  const styles = responseViewUIStyles(colors);
  const { headlineBold } = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  const { prizeAmountInWallet: cash, prizeAmountInZelks: zelks } = quiz;
  // The row disappears when nothing was won. Either kind of prize is enough to keep it: cash 0
  // with zelks 50 still shows.
  if (cash + zelks === 0) return null;
  return (
    <View testID="response.prize" style={styles.prize}>
      <AppText style={headlineBold}>{`${translationFn(textKeys.prizeWon)}: `}</AppText>
      <PrizeAmount cash={cash} zelks={zelks} isCashShown style={headlineBold} />
    </View>
  );
}

/**
 * `name` is a text key, not finished text; the tile translates it. `fill` is a background colour.
 */
type FigureProps = { value: string; name: TextKey; fill?: string };

function Figure({ value, name, fill }: FigureProps) {
  const colors = useColors();
  const styles = responseViewUIStyles(colors);
  const text = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  // A filled tile needs its own text colour. Without a fill this stays undefined and the text
  // styles keep theirs; `ink` comes last in the style arrays below because later entries win.
  const ink = fill ? { color: colors.nonAdaptableDarkText } : undefined;
  return (
    <View style={[styles.figure, fill ? { backgroundColor: fill } : undefined]}>
      <AppText style={[text.headlineExtraBold, ink]}>{value}</AppText>
      <AppText style={[text.captionSemiBold, styles.centred, ink]}>{translationFn(name)}</AppText>
    </View>
  );
}
