/*
 * Draws a card with an icon, a message about the missing connection and a button to try again. It
 * keeps no state: the caller owns the attempt, starts it through `onRetry` and reports it through
 * `isRetrying`, which marks the button as busy.
 */
import { StyleSheet, View } from 'react-native';
import { useCustomTranslation } from '@/core/services/translation';
import { stylesFor } from '@/core/theme/stylesFor';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { Icon } from '@/widgets/Icon';
import { PrimaryButton } from '@/widgets/PrimaryButton';

type Props = { isRetrying: boolean; onRetry: () => void };

/** In the place of the banners, where the player looks first: why the page is empty. */
export function OfflineCard({ isRetrying, onRetry }: Props) {
  const colors = useColors();
  // The styles depend on the theme, so they are looked up with the current colours on each render.
  const styles = offlineStyles(colors);
  const { translationFn } = useCustomTranslation();
  return (
    <View testID="home.offline" role="alert" style={styles.card}>
      <View style={styles.row}>
        <Icon name="wifiOff" size={32} />
        <AppText style={[textStyles(colors).subHeadlineMedium, styles.text]}>
          {translationFn(textKeys.noConnection)}
        </AppText>
      </View>
      <PrimaryButton
        testID="home.offline.retry"
        title={translationFn(textKeys.tryAgain)}
        isBusy={isRetrying}
        onPress={onRetry}
        style={styles.button}
      />
    </View>
  );
}

/**
 * The card's `flex: 1` fills the height its parent gives it, and the text's `flex: 1` makes a long
 * translation wrap beside the icon.
 */
const offlineStyles = stylesFor((colors) =>
  StyleSheet.create({
    card: {
      flex: 1,
      justifyContent: 'center',
      gap: 12,
      paddingHorizontal: 20,
      borderRadius: 28,
      borderWidth: 1,
      borderColor: colors.separatorNonOpaque,
      backgroundColor: colors.backgroundThemeSecondary,
    },
    row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
    text: { flex: 1, lineHeight: 22 },
    button: { minHeight: 42 },
  }),
);
