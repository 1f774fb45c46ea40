/*
 * Shows the mark in its colour beside a translated line with the player's name. Both the game page
 * and the question popup use it, so a turn looks the same in both.
 */
import { StyleSheet, View } from 'react-native';
import { formatString } from '@/core/kit/text';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import type { Mark } from '../../rules/ticTacToe';
import { getMarkColors } from './marks';

/** Whose move it is. */
export function TurnLine({ mark, name }: { mark: Mark; name: string }) {
  const colors = useColors();
  const { paytoneSmall, largeHeadlineBold } = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  // The mark is part of the testID, so a test can tell whose turn it is without reading translated
  // text.
  return (
    <View testID={`ticTacToe.turn.${mark}`} style={styles.line}>
      <AppText style={[paytoneSmall, { color: getMarkColors(colors)[mark] }]}>{mark}</AppText>
      <AppText numberOfLines={2} style={[largeHeadlineBold, styles.text]}>
        {formatString(translationFn(textKeys.playersTurn), { player: name })}
      </AppText>
    </View>
  );
}

/**
 * No colours here, so the styles need not be made per theme. Shrinking lets a long name wrap
 * within the row instead of pushing past its edge.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 10 },
  text: { flexShrink: 1 },
});
