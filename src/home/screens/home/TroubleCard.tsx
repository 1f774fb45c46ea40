/*
 * Draws the card that Home shows when its feed could not be loaded: an icon, a sentence and a
 * button to try again. The trouble passed in selects the icon and text from one table, and the
 * same translated sentence is both drawn and handed to the announcement hook. The card keeps no
 * state of its own: whether a retry is running and what a press does both come from the parent.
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
import { useAnnouncement } from '@/widgets/useAnnouncement';
import type { Trouble } from '../../rules/trouble';

type Props = { trouble: Trouble; isRetrying: boolean; onRetry: () => void };

const { noConnection, somethingWentWrongPleaseTryAgain } = textKeys;

/**
 * Keyed by the values of Trouble, so a lookup needs no fallback: a new kind of trouble without an
 * entry here fails to compile at the lookup. The constant assertion keeps the icon names as
 * literals instead of plain strings.
 */
const looks = {
  noConnection: { icon: 'wifiOff', text: noConnection },
  broken: { icon: 'error', text: somethingWentWrongPleaseTryAgain },
} as const;

/** In the place of the banners, where the player looks first: why the page is empty. */
export function TroubleCard({ trouble, isRetrying, onRetry }: Props) {
  const { icon, text } = looks[trouble];
  const colors = useColors();
  const styles = troubleStyles(colors);
  const { translationFn } = useCustomTranslation();
  // Translated once and used twice, so what is announced cannot differ from what is on the card.
  const words = translationFn(text);
  useAnnouncement(words);
  return (
    <View testID="home.trouble" style={styles.card}>
      <View style={styles.row}>
        <Icon name={icon} size={32} />
        <AppText style={[textStyles(colors).subHeadlineMedium, styles.text]}>{words}</AppText>
      </View>
      <PrimaryButton
        testID="home.trouble.retry"
        size="small"
        title={translationFn(textKeys.tryAgain)}
        isBusy={isRetrying}
        onPress={onRetry}
      />
    </View>
  );
}

const troubleStyles = stylesFor((colors) =>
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
  }),
);
