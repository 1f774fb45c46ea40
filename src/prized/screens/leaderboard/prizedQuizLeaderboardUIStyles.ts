import { StyleSheet } from 'react-native';
import { column } from '@/core/theme/column';
import { stylesFor } from '@/core/theme/stylesFor';
import { textStyles } from '@/core/theme/textStyles';

/** With the gap below it. */
export const ROW_HEIGHT = 58;

export const prizedQuizLeaderboardUIStyles = stylesFor((colors) => {
  const text = textStyles(colors);
  return StyleSheet.create({
    screen: { flex: 1, backgroundColor: colors.backgroundThemePrimary },
    content: {
      ...column,
      paddingHorizontal: 16,
      paddingBottom: 32,
    },
    header: { alignItems: 'center', marginBottom: 24 },
    trophy: { width: 200, height: 200 },
    title: {
      ...text.extraLargeHeadlineExtraBold,
      marginTop: -28,
      maxWidth: 320,
      textAlign: 'center',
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
    ownRow: { marginBottom: 20, backgroundColor: colors.shadesSaffron },
    ownText: { color: colors.nonAdaptableDarkText },
    rank: { ...text.bodyExtraBold, minWidth: 30 },
    photo: { width: 30, height: 30, borderRadius: 15 },
    name: { ...text.bodySemiBold, flex: 1 },
    score: { ...text.bodyMedium, fontVariant: ['tabular-nums'] },
    prize: { width: 84, alignItems: 'flex-end' },
    amount: text.bodyBold,
    knockout: { ...text.captionBold, color: colors.shadesRed },
  });
});
