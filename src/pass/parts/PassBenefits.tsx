/*
 * Lays out the advantages of a membership under a title: a row of three boxes with figures, then a
 * list of rows with a title and a description. Both parts read the same `benefits`, and both cope
 * without it, so the layout stands before the figures are known. `atLeast` keeps unknown counts
 * from showing up as "undefined+".
 */
import { StyleSheet, View } from 'react-native';
import { sentenceCase, sentenceTitleCase } from '@/core/kit/text';
import type { PlanBenefits } from '@/core/services/records/pass';
import { useCustomTranslation } from '@/core/services/translation';
import { stylesFor } from '@/core/theme/stylesFor';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { textKeys, type TextKey } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';

type Props = {
  title: string;
  /**
   * Without it the boxes keep their labels, the two counts stay empty, and the pause row is left
   * out.
   */
  benefits?: PlanBenefits;
  /** Adds a line that says for how many days the membership can be paused, if it can. */
  hasPause?: boolean;
  testID?: string;
};

/**
 * The title is finished text, as it may hold a count; the description is still a key and is
 * translated when the row is drawn.
 */
type Row = [title: string, description: TextKey];

/** "50+", or empty while the count is not known. */
const atLeast = (count: number | string | undefined) => (count === undefined ? '' : `${count}+`);

/** What a member gets: three figures, and a line for each advantage. */
export function PassBenefits({ title, benefits = {}, hasPause, testID }: Props) {
  const colors = useColors();
  const styles = passBenefitsStyles(colors);
  const text = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  const { totalPrizedQuizCount, displayTotalPrizedPoolString } = benefits;
  // `as const` keeps each entry a pair, so that figure and label have their own types when they
  // are taken apart below.
  const figures = [
    [atLeast(totalPrizedQuizCount), textKeys.prizedQuizzes],
    [atLeast(displayTotalPrizedPoolString), textKeys.totalCashPrize],
    [translationFn(textKeys.free).toUpperCase(), textKeys.quizEntry],
  ] as const;
  return (
    <View testID={testID} style={styles.benefits}>
      <AppText role="heading" style={text.headlineBold}>
        {title}
      </AppText>
      <View style={styles.figures}>
        {figures.map(([figure, label]) => (
          <View key={label.key} style={styles.figure}>
            <AppText style={styles.count}>{figure}</AppText>
            <AppText style={[text.captionMedium, text.labelsSecondary, styles.label]}>
              {translationFn(label)}
            </AppText>
          </View>
        ))}
      </View>
      <Rows benefits={benefits} hasPause={hasPause} />
    </View>
  );
}

/**
 * Returns a bare list, so its rows become direct children of the benefits view and get the same
 * gap of 16 as the parts above them.
 */
function Rows({ benefits = {}, hasPause }: Pick<Props, 'benefits' | 'hasPause'>) {
  const colors = useColors();
  const styles = passBenefitsStyles(colors);
  const text = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  const { isPausingPassAllowed, maxPausingPeriodInDays = 0 } = benefits;
  const pro = translationFn(textKeys.pro).toUpperCase();
  const proQuizzes = `${pro} ${sentenceCase(translationFn(textKeys.quizzes))}`;
  const pauseDays = sentenceTitleCase(translationFn(textKeys.pauseDays));
  // Built in any case, but it joins the rows only if the caller asks for it and the plan allows
  // pausing.
  const pause: Row = [`${maxPausingPeriodInDays} ${pauseDays}`, textKeys.pauseDaysDescription];
  // With a count of 50 the second title begins "50+ ". With no count it would begin with a blank,
  // which `trim` takes away.
  const rows: Row[] = [
    [translationFn(textKeys.unlimitedEntry), textKeys.unlimitedEntryDescription],
    [
      `${atLeast(benefits.totalExclusivePrizedQuizCount)} ${proQuizzes}`.trim(),
      textKeys.proQuizzesDescription,
    ],
    ...(hasPause && isPausingPassAllowed ? [pause] : []),
    [`${pro} ${sentenceCase(translationFn(textKeys.stickers))}`, textKeys.proStickersDescription],
  ];
  // The description's key serves as React key, because it differs from row to row and stays the
  // same when the language or a count changes.
  return rows.map(([title, description]) => (
    <View key={description.key} style={styles.row}>
      <AppText style={[text.bodyBold, styles.rowTitle]}>{title}</AppText>
      <AppText style={[text.bodyRegular, text.labelsSecondary, styles.rowText]}>
        {translationFn(description)}
      </AppText>
    </View>
  ));
}

/**
 * The fixed share for row titles makes the descriptions begin at the same edge in each row; `flex:
 * 1` gives the three boxes equal widths whatever their text.
 */
const passBenefitsStyles = stylesFor((colors) =>
  StyleSheet.create({
    benefits: { gap: 16 },
    figures: { flexDirection: 'row', gap: 8 },
    figure: {
      flex: 1,
      alignItems: 'center',
      gap: 4,
      paddingHorizontal: 4,
      paddingVertical: 14,
      borderRadius: 15,
      borderWidth: 1,
      borderColor: colors.separatorLessOpaque,
      backgroundColor: colors.backgroundThemeSecondary,
    },
    count: { fontFamily: 'Urbanist-ExtraBold', fontSize: 18, textAlign: 'center' },
    label: { textAlign: 'center' },
    row: { flexDirection: 'row', gap: 12 },
    rowTitle: { width: '32%' },
    rowText: { flex: 1, lineHeight: 20 },
  }),
);
