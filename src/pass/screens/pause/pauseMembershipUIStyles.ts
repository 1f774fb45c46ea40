/*
 * Gives the pause screen its layout and theme colours. The components call the exported function
 * with the current colours and pick styles from what it returns.
 */
import { StyleSheet } from 'react-native';
import { stylesFor } from '@/core/theme/stylesFor';

/**
 * The body centres its children, so the box with the dates needs alignSelf stretch to take the
 * full width. In the note, flex 1 makes the text wrap in the space beside the icon.
 */
export const pauseMembershipUIStyles = stylesFor((colors) =>
  StyleSheet.create({
    body: { alignItems: 'center', gap: 20 },
    title: { marginTop: 16, textAlign: 'center' },
    daysLeft: { alignItems: 'center', gap: 4 },
    figures: { fontFamily: 'Urbanist-ExtraBold', fontSize: 32, color: colors.labelsOrange },
    dates: {
      alignSelf: 'stretch',
      gap: 12,
      padding: 16,
      borderRadius: 15,
      borderWidth: 1,
      borderColor: colors.separatorLessOpaque,
      backgroundColor: colors.backgroundThemeSecondary,
    },
    box: {
      minHeight: 48,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      paddingHorizontal: 14,
      borderRadius: 12,
      borderWidth: 1,
      borderColor: colors.separatorNonOpaque,
      backgroundColor: colors.fillQuaternary,
    },
    note: { flexDirection: 'row', gap: 8 },
    noteText: { flex: 1, lineHeight: 20 },
    picker: { backgroundColor: colors.transparent },
  }),
);
