/*
 * Builds the style sheet that the parts of an arena card share, from the colours of the current
 * theme. Components call it with the colours they have read and pick single entries, so a change
 * here shows in each part that uses the entry.
 */
import { StyleSheet } from 'react-native';
import { stylesFor } from '@/core/theme/stylesFor';
import { textStyles } from '@/core/theme/textStyles';

/**
 * Some sizes depend on each other. The ground is 208 wide, twice the square's 104, and starts at
 * -20, so it reaches to 188 and the square's hidden overflow cuts off the rest. The picture's
 * radius of 38 is half its 76, which makes it a circle. Change such numbers together.
 */
export const arenaCardStyles = stylesFor((colors) =>
  StyleSheet.create({
    card: {
      overflow: 'hidden',
      gap: 12,
      padding: 12,
      borderRadius: 20,
      borderWidth: 1,
      borderColor: colors.separatorNonOpaque,
      backgroundColor: colors.backgroundPrimary,
    },
    row: { flexDirection: 'row', gap: 12 },
    square: {
      width: 104,
      height: 104,
      overflow: 'hidden',
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 16,
      backgroundColor: colors.fillTertiary,
    },
    pale: { opacity: 0.4 },
    ground: { position: 'absolute', top: -20, left: -20, width: 208, height: 208 },
    picture: { width: 76, height: 76, borderRadius: 38 },
    lines: { flex: 1, gap: 6 },
    spread: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
    prize: { flexDirection: 'row', alignItems: 'center', gap: 6 },
    trophy: { width: 26, height: 26 },
    amount: { flexDirection: 'row', alignItems: 'center', gap: 3 },
    coin: { width: 16, height: 16 },
    time: { alignItems: 'flex-end' },
    foot: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: 12,
      paddingTop: 12,
      borderTopWidth: StyleSheet.hairlineWidth,
      borderColor: colors.separatorNonOpaque,
    },
    facts: { flexShrink: 1, alignItems: 'flex-start', gap: 6 },
    factRow: { flexDirection: 'row', gap: 14 },
    fact: { flexDirection: 'row', alignItems: 'center', gap: 4 },
    category: {
      ...textStyles(colors).captionSemiBold,
      overflow: 'hidden',
      paddingHorizontal: 10,
      paddingVertical: 3,
      borderRadius: 10,
    },
    button: { minWidth: 120 },
  }),
);
