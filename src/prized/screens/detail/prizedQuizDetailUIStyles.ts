/*
 * Makes the styles of the detail page out of a set of colours. The parts call the result with the
 * colours of the theme, so cards and chips follow the theme while sizes and gaps stay the same.
 */
import { StyleSheet } from 'react-native';
import { stylesFor } from '@/core/theme/stylesFor';

/**
 * Some numbers belong together. A photo of 25 with a radius of 13, just over half, is a circle.
 * Its margin of -10 lays it over the one before, so each further friend takes 15; the start
 * padding of 25 makes up for the margin of the first, which begins at 15. As friends grows to fill
 * its line and packs towards the end, a few photos stand at the end and many can be scrolled.
 */
export const prizedQuizDetailUIStyles = stylesFor((colors) =>
  StyleSheet.create({
    banner: { overflow: 'hidden', borderRadius: 20 },
    spread: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: 12,
    },
    friends: { flexGrow: 1, justifyContent: 'flex-end', paddingStart: 25 },
    friend: {
      width: 25,
      height: 25,
      marginStart: -10,
      borderRadius: 13,
      borderWidth: 1,
      borderColor: colors.backgroundThemePrimary,
    },
    facts: {
      gap: 14,
      padding: 16,
      borderRadius: 20,
      backgroundColor: colors.backgroundThemeSecondary,
    },
    fact: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
    factText: { flexShrink: 1 },
    knockout: { flexDirection: 'row', alignItems: 'center', gap: 12 },
    knockoutChip: {
      overflow: 'hidden',
      paddingHorizontal: 12,
      paddingVertical: 6,
      borderRadius: 12,
      color: colors.nonAdaptableLightText,
      backgroundColor: colors.shadesBlueViolet,
    },
    knockoutText: { flex: 1, lineHeight: 20 },
    paragraph: { gap: 6 },
    text: { lineHeight: 21 },
    // Above a short text it would take the room that is left.
    chipRow: { flexGrow: 0 },
    chips: { gap: 10 },
    chip: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 8,
      maxWidth: 260,
      paddingStart: 5,
      paddingEnd: 14,
      paddingVertical: 5,
      borderRadius: 20,
      backgroundColor: colors.backgroundThemeSecondary,
    },
    chipPicture: { width: 25, height: 25, borderRadius: 13 },
    prizes: {
      gap: 14,
      padding: 16,
      borderRadius: 20,
      backgroundColor: colors.backgroundThemeSecondary,
    },
    centred: { textAlign: 'center' },
  }),
);
