/*
 * Holds the styles of the league detail screen, built from the theme colours by a call such as
 * leagueDetailStyles(colors). The leaderboard's rows and the player's own card take theirs from
 * here.
 */
import { StyleSheet } from 'react-native';
import { column } from '@/core/theme/column';
import { stylesFor } from '@/core/theme/stylesFor';

/**
 * Where column is spread, it comes first, so that the entries after it win. A later style in an
 * array wins too: ownRow narrows the 16 of row to 12. The name style's flex of 1 serves a text and
 * the box around the own row, leaving the rest of the line to score or arrow. A score at 50% width
 * gives two to a line.
 */
export const leagueDetailStyles = stylesFor((colors) =>
  StyleSheet.create({
    head: { ...column, paddingHorizontal: 16, paddingBottom: 12 },
    body: { flex: 1 },
    content: { gap: 12 },
    banner: { overflow: 'hidden', borderRadius: 20 },
    card: {
      gap: 12,
      padding: 16,
      borderRadius: 20,
      backgroundColor: colors.backgroundThemeSecondary,
    },
    spread: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      alignItems: 'center',
      justifyContent: 'space-between',
      columnGap: 12,
      rowGap: 4,
    },
    time: { flexDirection: 'row' },
    share: { flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 44 },
    step: { flexDirection: 'row', gap: 12 },
    half: { flex: 1, lineHeight: 20 },

    row: {
      ...column,
      flexDirection: 'row',
      alignItems: 'center',
      gap: 12,
      minHeight: 52,
      paddingHorizontal: 16,
    },
    rank: { minWidth: 28 },
    name: { flex: 1 },
    ownPlace: { ...column, paddingHorizontal: 16, paddingBottom: 8 },
    ownCard: { overflow: 'hidden', borderRadius: 16, backgroundColor: colors.shadesSaffron },
    ownLine: { flexDirection: 'row', alignItems: 'center', paddingEnd: 12 },
    ownRow: { paddingHorizontal: 12 },
    ownText: { color: colors.nonAdaptableDarkText },
    scores: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      rowGap: 8,
      paddingHorizontal: 12,
      paddingBottom: 14,
    },
    score: { width: '50%', paddingEnd: 8 },
  }),
);
