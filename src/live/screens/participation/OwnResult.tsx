import { StyleSheet, View } from 'react-native';
import type { BoardRow } from '@/core/services/records/board';
import { useCustomTranslation } from '@/core/services/translation';
import { stylesFor } from '@/core/theme/stylesFor';
import { useColors } from '@/core/theme/useColors';
import { textKeys, type TextKey } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { useCountUp } from '@/widgets/useCountUp';

/** Where the player stands at the end. */
export function OwnResult({ rank, marksScored, overallScore }: BoardRow) {
  return (
    <View testID="play.ownResult" style={styles.row}>
      {rank ? <Figure name={textKeys.yourRank} value={`#${rank}`} /> : null}
      <Figure name={textKeys.yourScore} value={useCountUp(marksScored ?? overallScore ?? 0)} />
    </View>
  );
}

function Figure({ name, value }: { name: TextKey; value: number | string }) {
  const { box, nameText, valueText } = figureStyles(useColors());
  const { translationFn } = useCustomTranslation();
  return (
    <View style={box}>
      <AppText style={valueText}>{value}</AppText>
      <AppText style={nameText}>{translationFn(name)}</AppText>
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 10 } });

const figureStyles = stylesFor((colors) =>
  StyleSheet.create({
    box: {
      minWidth: 132,
      alignItems: 'center',
      paddingHorizontal: 14,
      paddingVertical: 6,
      borderRadius: 18,
      backgroundColor: colors.shadesGoldYellow,
    },
    valueText: {
      fontFamily: 'VornelleDisplay-Regular',
      fontSize: 32,
      fontVariant: ['tabular-nums'],
      color: colors.nonAdaptableDarkText,
    },
    nameText: { fontFamily: 'Urbanist-Bold', fontSize: 13, color: colors.nonAdaptableDarkText },
  }),
);
