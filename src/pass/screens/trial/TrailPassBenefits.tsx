/*
 * Lists what the pass brings: three figures side by side, then three rows of title and
 * description, then a note on how the benefits are reckoned. The numbers come from the plan's
 * benefits and the words from the translations. Both lists are built first as pairs and then
 * mapped to views, so a new entry needs only a new pair.
 */
import { View } from 'react-native';
import { sentenceCase } from '@/core/kit/text';
import type { PlanBenefits } from '@/core/services/records/pass';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { passTrialUIStyles } from './passTrialUIStyles';

/** Nothing while the count is not known. */
const atLeast = (count: number | string | undefined) => (count === undefined ? '' : `${count}+`);

/**
 * The empty default lets the component render before the benefits are known: each count is then
 * undefined and comes out as an empty text, while the labels stay.
 */
export function TrailPassBenefits({ benefits = {} }: { benefits?: PlanBenefits }) {
  const colors = useColors();
  const styles = passTrialUIStyles(colors);
  const text = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  const pro = translationFn(textKeys.pro).toUpperCase();
  const { totalPrizedQuizCount, displayTotalPrizedPoolString, totalExclusivePrizedQuizCount } =
    benefits;
  const proQuizzes = `${pro} ${sentenceCase(translationFn(textKeys.quizzes))}`;
  // A count of 120 reads "120+", and 0 reads "0+", since only undefined gives a blank. The third
  // figure is a word and needs no data. `as const` keeps each pair a tuple, so that its second
  // part is known to be a text key when mapped.
  const figures = [
    [atLeast(totalPrizedQuizCount), textKeys.prizedQuizzes],
    [atLeast(displayTotalPrizedPoolString), textKeys.totalCashPrize],
    [translationFn(textKeys.free).toUpperCase(), textKeys.quizEntry],
  ] as const;
  // Without a count the second title would begin with a space, which `trim` takes away. Titles are
  // translated here, descriptions only when drawn.
  const rows = [
    [translationFn(textKeys.unlimitedEntry), textKeys.unlimitedEntryDescription],
    [
      `${atLeast(totalExclusivePrizedQuizCount)} ${proQuizzes}`.trim(),
      textKeys.proQuizzesDescription,
    ],
    [`${pro} ${sentenceCase(translationFn(textKeys.stickers))}`, textKeys.proStickersDescription],
  ] as const;
  // The `key` of each label and description serves as the React key, so no text key may occur
  // twice within one list.
  return (
    <View testID="passTrial.benefits" style={styles.benefits}>
      <AppText role="heading" style={text.headlineBold}>
        {translationFn(textKeys.benefitOfHavingProPass)}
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
      {rows.map(([title, description]) => (
        <View key={description.key} style={styles.row}>
          <AppText style={[text.bodyBold, styles.rowTitle]}>{title}</AppText>
          <AppText style={[text.bodyRegular, text.labelsSecondary, styles.rowText]}>
            {translationFn(description)}
          </AppText>
        </View>
      ))}
      <AppText style={[text.captionRegular, text.labelsSecondary]}>
        {translationFn(textKeys.benefitAreCalculatedForSixMonthPass)}
      </AppText>
    </View>
  );
}
