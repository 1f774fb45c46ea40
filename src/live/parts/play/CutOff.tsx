/*
 * Draws a notice that the answers are still being sent, with an icon and a translated text. It
 * keeps no state and knows nothing of the connection: whoever renders it decides when it appears
 * and goes. The `alert` role lets screen readers speak it without being focused.
 */
import { StyleSheet, View } from 'react-native';
import { useCustomTranslation } from '@/core/services/translation';
import { stylesFor } from '@/core/theme/stylesFor';
import { useColors } from '@/core/theme/useColors';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { Icon } from '@/widgets/Icon';

/** The service has not answered lately. Lies over the balances: nothing that can be pressed is below. */
export function CutOff() {
  const colors = useColors();
  const styles = cutOffStyles(colors);
  const { translationFn } = useCustomTranslation();
  return (
    <View testID="play.cutOff" role="alert" style={styles.notice}>
      <Icon name="wifiOff" size={20} color={colors.shadesSalmonRed} />
      <AppText style={styles.text}>{translationFn(textKeys.tryingToSendAnswers)}</AppText>
    </View>
  );
}

/**
 * Positioned absolutely, so its coming and going shifts nothing around it; 50 points at the right
 * stay uncovered.
 */
const cutOffStyles = stylesFor((colors) =>
  StyleSheet.create({
    notice: {
      position: 'absolute',
      top: -4,
      left: 0,
      right: 50,
      flexDirection: 'row',
      alignItems: 'center',
      gap: 10,
      padding: 12,
      borderRadius: 14,
      backgroundColor: colors.nonAdaptableDarkText,
    },
    text: {
      flex: 1,
      fontFamily: 'Urbanist-Bold',
      fontSize: 14,
      color: colors.nonAdaptableLightText,
    },
  }),
);
