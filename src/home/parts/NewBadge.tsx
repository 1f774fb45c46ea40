/*
 * Draws the translated word for "new" as a small pill that is placed absolutely against its
 * parent, so it takes no room in the layout of the card.
 */
import { StyleSheet, View } from 'react-native';
import { useCustomTranslation } from '@/core/services/translation';
import { stylesFor } from '@/core/theme/stylesFor';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';

/** Stands over the upper right corner of a card. */
export function NewBadge() {
  const colors = useColors();
  const styles = badgeStyles(colors);
  const { translationFn } = useCustomTranslation();
  return (
    <View style={styles.badge}>
      <AppText style={[textStyles(colors).caption2Bold, styles.text]}>
        {translationFn(textKeys.new)}
      </AppText>
    </View>
  );
}

/**
 * The badge reaches 6 above its parent, which must not clip its overflow. It takes no touches
 * itself, so a finger on it presses the card below.
 */
const badgeStyles = stylesFor((colors) =>
  StyleSheet.create({
    badge: {
      position: 'absolute',
      top: -6,
      right: 8,
      paddingHorizontal: 8,
      paddingVertical: 2,
      borderRadius: 8,
      borderWidth: 1,
      borderColor: colors.labelsLink,
      backgroundColor: colors.nonAdaptableLightText,
      pointerEvents: 'none',
    },
    text: { color: colors.shadesNonAdaptableRoyalBlue },
  }),
);
