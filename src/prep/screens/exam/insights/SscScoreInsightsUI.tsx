/*
 * Lays out the result of one test: the marks with a link to the review, four tiles of counts, and
 * a ring chart of right, wrong and unanswered questions. The page derives the counts once from the
 * result and feeds them to tiles and chart alike, while the score part reads marks and time from
 * the same result. Nothing is loaded or stored here; back and review are passed up to the caller.
 */
import { StyleSheet, View } from 'react-native';
import { formatDuration } from '@/core/kit/dates';
import { useCustomTranslation } from '@/core/services/translation';
import { stylesFor } from '@/core/theme/stylesFor';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { Page } from '@/widgets/page/Page';
import { PageScroll } from '@/widgets/page/PageScroll';
import { TextLink } from '@/widgets/TextLink';
import type { ExamResult } from '../../../rules/examRecords';
import { useTestTitle } from '../useTestTitle';
import { CircularChartAnalytics } from './CircularChartAnalytics';

type Props = { result: ExamResult; onBackPress: () => void; onReviewPress: () => void };

export function SscScoreInsightsUI({ result, onBackPress, onReviewPress }: Props) {
  const colors = useColors();
  const styles = insightsStyles(colors);
  const { translationFn } = useCustomTranslation();
  const { title } = useTestTitle(result);
  // The defaults stand in for undefined fields alone, so an empty result still draws, with 0/0 on
  // the tiles.
  const { correctAnswerCount = 0, incorrectAnswerCount = 0 } = result;
  const { questionCount = 0, responses = [] } = result;
  // The number of responses is what counts as answered, not the sum of right and wrong. The three
  // parts of the ring therefore add up to questionCount only as long as each response is counted
  // as one or the other.
  const answered = responses.length;
  const left = questionCount - answered;
  // Right and wrong are measured against the answered questions, the other two against the whole
  // test. With 25 questions, 18 responses and 12 of them right, the tiles read 18/25, 12/18, 6/18
  // and 7/25. The const assertion keeps each row a tuple; without it id, name and text would all
  // get one mixed type and the translation call would lose its key type.
  const tiles = [
    ['answered', textKeys.hasAnswered, `${answered}/${questionCount}`],
    ['correct', textKeys.correct, `${correctAnswerCount}/${answered}`],
    ['wrong', textKeys.wrong, `${incorrectAnswerCount}/${answered}`],
    ['notAnswered', textKeys.notAnswered, `${left}/${questionCount}`],
  ] as const;
  return (
    <Page bar={{ title, onBackPress }}>
      <PageScroll>
        <View style={styles.card}>
          <Score result={result} onReviewPress={onReviewPress} />
          <View style={styles.tiles}>
            {tiles.map(([id, name, text]) => (
              <View key={id} testID={`insights.${id}`} style={styles.tile}>
                <AppText style={textStyles(colors).headlineBold}>{text}</AppText>
                <AppText style={[textStyles(colors).captionSemiBold, styles.centred]}>
                  {translationFn(name)}
                </AppText>
              </View>
            ))}
          </View>
          <Heading text={translationFn(textKeys.insights)} />
          <CircularChartAnalytics
            data={[
              {
                value: correctAnswerCount,
                color: colors.shadesGreen,
                label: translationFn(textKeys.correctAnswer),
              },
              {
                value: incorrectAnswerCount,
                color: colors.shadesRed,
                label: translationFn(textKeys.wrongAnswer),
              },
              {
                value: left,
                color: colors.shadesBlue,
                label: translationFn(textKeys.notAnswered),
              },
            ]}
          />
        </View>
      </PageScroll>
    </Page>
  );
}

/**
 * Puts a coloured bar before a title. The note line appears only for a text that is not empty, so
 * the heading of the chart has a single line.
 */
function Heading({ text, note }: { text: string; note?: string }) {
  const colors = useColors();
  const styles = insightsStyles(colors);
  return (
    <View style={styles.heading}>
      <View style={styles.bar} />
      <View style={styles.headingTexts}>
        <AppText role="heading" style={textStyles(colors).headlineBold}>
          {text}
        </AppText>
        {note ? <AppText style={textStyles(colors).bodyMedium}>{note}</AppText> : null}
      </View>
    </View>
  );
}

/**
 * Takes the paper's name from the same hook that gives the page its title, and leaves the review
 * itself to the caller.
 */
function Score({ result, onReviewPress }: Omit<Props, 'onBackPress'>) {
  const colors = useColors();
  const styles = insightsStyles(colors);
  const { translationFn } = useCustomTranslation();
  const { paper } = useTestTitle(result);
  const { totalMarksScored = 0, totalTimeTaken = 0, sscDetail } = result;
  // Stays undefined when the result has no exam detail. The marks then stand alone, without a
  // slash and a maximum; a maximum of 0 is left out in the same way.
  const most = sscDetail?.totalMarks;
  // The stored time is divided by 1000 before formatting, so 90000 is handed on as 90.
  const time = formatDuration(totalTimeTaken / 1000);
  return (
    <View style={styles.score}>
      <Heading text={paper} note={`${translationFn(textKeys.time)}: ${time}`} />
      <View style={styles.marks}>
        <AppText testID="insights.marks" style={styles.number}>
          {totalMarksScored}
          {most ? (
            <AppText style={textStyles(colors).headlineSemiBold}>{`/${most}`}</AppText>
          ) : null}
        </AppText>
        <TextLink
          testID="insights.review"
          isUnderlined
          title={translationFn(textKeys.viewFullTestReview)}
          onPress={onReviewPress}
        />
      </View>
    </View>
  );
}

/**
 * Built from the colours because the big number and the tiles follow the theme; the orange of card
 * and bar is the same in every theme. A basis of 45% lets two tiles share a row but never three,
 * which gives two rows of two, and growing fills the rest of the width.
 */
const insightsStyles = stylesFor((colors) =>
  StyleSheet.create({
    card: {
      gap: 20,
      padding: 16,
      borderRadius: 18,
      borderWidth: 1.5,
      borderColor: '#FF9500',
      backgroundColor: 'rgba(255, 149, 0, 0.08)',
    },
    score: { gap: 12 },
    heading: { flexDirection: 'row', alignItems: 'center', gap: 10 },
    headingTexts: { flex: 1 },
    bar: { width: 5, height: 34, borderRadius: 3, backgroundColor: '#FF9500' },
    marks: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      alignItems: 'center',
      justifyContent: 'space-between',
      columnGap: 12,
    },
    number: { fontFamily: 'Urbanist-ExtraBold', fontSize: 40, color: colors.labelsPrimary },
    tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
    tile: {
      flexGrow: 1,
      flexBasis: '45%',
      minHeight: 64,
      alignItems: 'center',
      justifyContent: 'center',
      padding: 6,
      borderRadius: 12,
      backgroundColor: colors.backgroundThemeSecondary,
    },
    centred: { textAlign: 'center' },
  }),
);
