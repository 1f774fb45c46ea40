import { StyleSheet } from 'react-native';
import { column } from '@/core/theme/column';
import { stylesFor } from '@/core/theme/stylesFor';
import { textStyles } from '@/core/theme/textStyles';

/** With the gap below it. */
export const ROW_HEIGHT = 58;

const medals = { gold: '#F2B632', silver: '#A9B2C3', bronze: '#CD8B52' };
/** A row in the colour of its medal, faint enough to read on in both themes. */
const medalRow = (color: string) => ({
  borderWidth: 1.5,
  borderColor: color,
  backgroundColor: `${color}33`,
});

export const prizedQuizLeaderboardUIStyles = stylesFor((colors) => {
  const text = textStyles(colors);
  return StyleSheet.create({
    content: { ...column, paddingHorizontal: 16 },
    header: { alignItems: 'center', marginBottom: 24 },
    trophy: { width: 200, height: 200 },
    title: {
      ...text.extraLargeHeadlineExtraBold,
      marginTop: -28,
      maxWidth: 320,
      paddingHorizontal: 8,
      borderRadius: 12,
      textAlign: 'center',
      // No confetti between the letters.
      backgroundColor: colors.backgroundThemePrimary,
    },
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 10,
      height: ROW_HEIGHT - 8,
      marginBottom: 8,
      paddingHorizontal: 12,
      borderRadius: 14,
      backgroundColor: colors.backgroundThemeSecondary,
    },
    goldRow: medalRow(medals.gold),
    silverRow: medalRow(medals.silver),
    bronzeRow: medalRow(medals.bronze),
    ownRow: { height: 64, marginBottom: 20, backgroundColor: colors.shadesSaffron },
    ownText: { color: colors.nonAdaptableDarkText },
    rank: { ...text.bodyExtraBold, minWidth: 30 },
    // The longest word makes way too.
    name: { ...text.bodySemiBold, flex: 1, minWidth: 0, lineHeight: 17 },
    score: { ...text.bodyMedium, fontVariant: ['tabular-nums'] },
    prize: { width: 84, alignItems: 'flex-end' },
    amount: text.bodyBold,
    // A long one stands in two lines, and leaves the name its place.
    ownPrize: {
      minWidth: 84,
      maxWidth: 124,
      alignItems: 'center',
      paddingHorizontal: 10,
      paddingVertical: 6,
      borderRadius: 16,
      backgroundColor: colors.nonAdaptableExtraDarkBrown,
    },
    ownAmount: { fontFamily: 'Urbanist-ExtraBold', fontSize: 17, color: colors.shadesSaffron },
    knockout: { ...text.captionBold, color: colors.labelsRed },
  });
});
