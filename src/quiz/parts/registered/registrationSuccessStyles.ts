/*
 * Holds the styles that the success page and its ticket share, built from the theme's colours.
 * Sizes that depend on the window, such as those of the discs and the arc, are added where they
 * are used.
 */
import { StyleSheet } from 'react-native';
import { column } from '@/core/theme/column';
import { stylesFor } from '@/core/theme/stylesFor';

/**
 * `slot` and `ticket` belong together: the ticket's margin of -7 is half of the slot's height, and
 * its top has neither border nor round corners because it starts inside the slot. In a `row`,
 * `banner` takes 48% and `lines` the remainder after the gap.
 */
export const registrationSuccessStyles = stylesFor((colors) =>
  StyleSheet.create({
    content: { backgroundColor: colors.backgroundThemePrimary },
    centred: { alignItems: 'center', justifyContent: 'center' },
    green: { backgroundColor: colors.shadesGreen },
    white: { backgroundColor: colors.nonAdaptableLightText },
    arc: { position: 'absolute' },
    topBar: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 8,
      paddingHorizontal: 16,
      paddingBottom: 16,
    },
    title: { flex: 1, color: colors.nonAdaptableDarkText },
    column: {
      ...column,
      gap: 20,
      paddingHorizontal: 16,
      paddingBottom: 24,
    },
    slot: {
      height: 14,
      borderRadius: 7,
      borderWidth: 3,
      borderColor: colors.nonAdaptableDarkText,
      backgroundColor: colors.shadesNonAdaptableSlateGray,
    },
    ticket: {
      width: '95%',
      alignSelf: 'center',
      gap: 12,
      marginTop: -7,
      padding: 12,
      borderWidth: 1,
      borderTopWidth: 0,
      borderColor: colors.separatorLessOpaque,
      borderBottomLeftRadius: 15,
      borderBottomRightRadius: 15,
      backgroundColor: colors.backgroundThemeSecondary,
    },
    row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
    banner: { width: '48%', overflow: 'hidden', borderRadius: 10 },
    lines: { flex: 1, gap: 4 },
    quizTitle: { lineHeight: 17 },
    share: { flex: 1 },
    pill: { borderRadius: 24 },
  }),
);
