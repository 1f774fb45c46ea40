/*
 * Builds the styles of an event's page from the colours given. The page content has no padding at
 * its sides, so blocks that should not touch the edge bring their own 16 points: `inset`, `card`,
 * `logos`, `quizzes` and `boards`. The logo row and the strip of winners take their styles from
 * here too, and some of these depend on each other's sizes.
 */
import { StyleSheet } from 'react-native';
import { stylesFor } from '@/core/theme/stylesFor';

/**
 * Some numbers belong together and must change together. The pill is 50 high, so a radius of 25
 * rounds its ends and a top margin of -25 lifts half of it over what stands above. The circle
 * `others` has a radius of 34, half of its 68. `winners` and `strip` are both 32 high, and
 * `winners` clips the strip, which is wider than the page.
 */
export const quizathonDetailStyle = stylesFor((colors) =>
  StyleSheet.create({
    /** The picture of the event reaches from edge to edge, and up behind the bar. */
    content: { gap: 16, paddingTop: 0, paddingHorizontal: 0 },
    inset: { paddingHorizontal: 16 },

    pill: {
      flexDirection: 'row',
      alignSelf: 'center',
      alignItems: 'center',
      gap: 8,
      height: 50,
      marginTop: -25,
      paddingHorizontal: 18,
      borderRadius: 25,
      borderWidth: 2,
      borderColor: colors.backgroundThemePrimary,
      backgroundColor: colors.shadesSaffron,
    },
    glow: { boxShadow: `0 0 16px ${colors.shadesSaffron}` },
    prize: { width: 28, height: 28 },
    pillText: { color: colors.nonAdaptableDarkText },
    dot: {
      position: 'absolute',
      top: 2,
      right: 10,
      width: 8,
      height: 8,
      borderRadius: 4,
      backgroundColor: colors.shadesRed,
    },

    winners: { flexGrow: 0, height: 32, overflow: 'hidden' },
    strip: { flexDirection: 'row', height: 32 },
    winner: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 6,
      paddingHorizontal: 14,
      borderEndWidth: 1,
      borderColor: colors.separatorLessOpaque,
    },

    card: {
      gap: 12,
      marginHorizontal: 16,
      padding: 16,
      borderRadius: 20,
      backgroundColor: colors.backgroundThemeSecondary,
    },
    facts: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
    fact: { gap: 4 },
    capitals: { textTransform: 'uppercase' },
    words: { lineHeight: 21 },
    more: { flexDirection: 'row', alignItems: 'center', alignSelf: 'center', gap: 4 },

    logos: { gap: 12, paddingHorizontal: 16 },
    logo: { width: 78, alignItems: 'center', gap: 6 },
    logoName: { textAlign: 'center' },
    others: {
      width: 68,
      height: 68,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 34,
      backgroundColor: colors.fillTertiary,
    },

    quizzes: { gap: 14, paddingHorizontal: 16 },
    quiz: { gap: 8 },
    /** An organiser's long name takes a line of its own. */
    quizHead: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      justifyContent: 'space-between',
      columnGap: 12,
      rowGap: 4,
    },
    quizFacts: { flexDirection: 'row', alignItems: 'center', gap: 5, maxWidth: '100%' },
    organiserName: { flexShrink: 1 },
    absentQuizzes: { minHeight: 280 },

    boards: { gap: 14, paddingHorizontal: 16 },
    board: {
      paddingBottom: 16,
      borderRadius: 20,
      backgroundColor: colors.backgroundThemeSecondary,
    },
    boardTitle: { padding: 16 },
    boardButton: { marginTop: 8, marginHorizontal: 16 },
  }),
);
