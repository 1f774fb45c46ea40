/*
 * Shows the outcome of a quiz as a strip of three columns: place, change of rating, and prize. The
 * columns are drawn even when empty, so the prize stays at the end of the strip when the place or
 * the change is missing. It reads everything from the result it is given and keeps nothing.
 */
import { StyleSheet, View } from 'react-native';
import { generalImages } from '@/assets/images/general';
import { formatPrize } from '@/core/kit/money';
import { useCustomTranslation } from '@/core/services/translation';
import { stylesFor } from '@/core/theme/stylesFor';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { Picture } from '@/platform/Picture';
import type { QuizResult } from '@/quiz/rules/quizResult';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { NamedCount } from '@/widgets/NamedCount';

/** The player's place, what it did to the rating, and the prize. */
export function ResultStrip({ result }: { result: QuizResult }) {
  const { place, ratingChange, rupees, zelks } = result;
  const colors = useColors();
  const styles = stripStyles(colors);
  const { captionBold, captionMedium } = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  // The sign decides the colour. Zero would come out red here, but a change of zero is not shown
  // at all.
  const color = ratingChange > 0 ? colors.labelsGreen : colors.labelsRed;
  // The change is written as a sign, a space and the bare number, so -12 reads "- 12"; Math.abs
  // keeps the minus from appearing twice. The prize is built in pieces because a picture stands
  // inside it: the rupees and " + " are text, then come the coin and the count of zelks. With
  // zelks alone the text ends after the word for "won", and with neither the column stays empty.
  return (
    <View style={styles.strip}>
      <View style={styles.column}>
        {place ? (
          <AppText style={captionMedium}>
            {`${translationFn(textKeys.place)}: `}
            <AppText style={captionBold}>{`#${place}`}</AppText>
          </AppText>
        ) : null}
      </View>
      <View style={[styles.column, styles.middle]}>
        {ratingChange ? (
          <AppText style={captionMedium}>
            {`${translationFn(textKeys.vnr)}: `}
            <AppText style={[captionBold, { color }]}>
              {`${ratingChange > 0 ? '+' : '-'} ${Math.abs(ratingChange)}`}
            </AppText>
          </AppText>
        ) : null}
      </View>
      <View style={[styles.column, styles.end]}>
        {rupees || zelks ? (
          <AppText style={captionMedium}>
            {`${translationFn(textKeys.won)}: `}
            <AppText style={captionBold}>
              {[rupees ? formatPrize(rupees) : '', rupees && zelks ? ' + ' : ''].join('')}
            </AppText>
          </AppText>
        ) : null}
        {zelks ? <Picture source={generalImages.icZelk} style={styles.coin} /> : null}
        {zelks ? (
          <NamedCount name={textKeys.zelks} style={captionBold}>
            {zelks}
          </NamedCount>
        ) : null}
      </View>
    </View>
  );
}

/**
 * The columns start at the width of their content and share what is left equally: contents of 60,
 * 60 and 120 in 300 leave 60, so they become 80, 80 and 140. The middle one is therefore not
 * exactly centred when the outer two differ.
 */
const stripStyles = stylesFor((colors) =>
  StyleSheet.create({
    strip: {
      flexDirection: 'row',
      gap: 8,
      paddingHorizontal: 12,
      paddingVertical: 8,
      borderBottomWidth: StyleSheet.hairlineWidth,
      borderColor: colors.separatorNonOpaque,
      backgroundColor: colors.fillTertiary,
    },
    // From its own width on: a long prize takes what the others leave.
    column: { flexGrow: 1, flexDirection: 'row', alignItems: 'center' },
    middle: { justifyContent: 'center' },
    end: { justifyContent: 'flex-end' },
    coin: { width: 16, height: 16, marginEnd: 3 },
  }),
);
