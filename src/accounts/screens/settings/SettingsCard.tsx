/*
 * Gives the cards of the settings their common look. SettingsCard draws the box, a heading and an
 * optional action beside it; SettingsRow draws an icon followed by whatever content it is given.
 * The card does not look at its children, so the caller has to tell each row whether it is the
 * last.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { IconName } from '@/assets/icons';
import { stylesFor } from '@/core/theme/stylesFor';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { AppText } from '@/widgets/AppText';
import { Icon } from '@/widgets/Icon';

/**
 * The action sits at the end of the heading line; with null or nothing there, the heading takes
 * the full width.
 */
type CardProps = { title: string; action?: ReactNode; children: ReactNode; testID: string };

export function SettingsCard({ title, action, children, testID }: CardProps) {
  const colors = useColors();
  const styles = settingsCardStyles(colors);
  return (
    <View testID={testID} style={styles.card}>
      <View style={styles.head}>
        <AppText role="heading" style={[textStyles(colors).subHeadlineBold, styles.fill]}>
          {title}
        </AppText>
        {action}
      </View>
      {children}
    </View>
  );
}

/**
 * Set isLast for the final row alone: a row without it draws a line below itself, which would then
 * run along the bottom of the card.
 */
type RowProps = { icon: IconName; isLast: boolean; children: ReactNode };

/** One line of a card, with a thin line to the next. */
export function SettingsRow({ icon, isLast, children }: RowProps) {
  const colors = useColors();
  const styles = settingsCardStyles(colors);
  return (
    <View style={styles.row}>
      <View style={styles.icon}>
        <Icon name={icon} size={20} color={colors.iconsSecondary} />
      </View>
      <View style={[styles.body, !isLast && styles.line]}>{children}</View>
    </View>
  );
}

/**
 * The dividing line belongs to body and not to row, so it starts after the icon: 16 of padding, 36
 * of icon and 12 of gap put it 64 from the card's start. The card has no side padding of its own,
 * which lets the line run to its other edge; head and rows bring their own.
 */
const settingsCardStyles = stylesFor((colors) =>
  StyleSheet.create({
    card: {
      overflow: 'hidden',
      paddingVertical: 8,
      borderRadius: 20,
      backgroundColor: colors.backgroundThemeSecondary,
    },
    head: { flexDirection: 'row', alignItems: 'center', minHeight: 44, paddingHorizontal: 16 },
    fill: { flex: 1 },
    row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingStart: 16 },
    icon: {
      width: 36,
      height: 36,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 12,
      backgroundColor: colors.fillQuaternary,
    },
    body: {
      flex: 1,
      flexDirection: 'row',
      alignItems: 'center',
      gap: 12,
      minHeight: 56,
      paddingVertical: 8,
      paddingEnd: 16,
    },
    line: { borderBottomWidth: 1, borderColor: colors.separatorLessOpaque },
  }),
);
