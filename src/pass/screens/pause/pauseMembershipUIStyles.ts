import { StyleSheet } from 'react-native';
import { column } from '@/core/theme/column';
import { stylesFor } from '@/core/theme/stylesFor';

export const pauseMembershipUIStyles = stylesFor((colors) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: colors.backgroundThemePrimary },
    body: { ...column, alignItems: 'center', gap: 20, paddingHorizontal: 16, paddingBottom: 24 },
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
    actions: {
      flexDirection: 'row',
      gap: 12,
      paddingTop: 12,
      paddingHorizontal: 16,
      borderTopWidth: 1,
      borderColor: colors.separatorLessOpaque,
      backgroundColor: colors.backgroundPrimary,
    },
    action: { flex: 1 },
    picker: { backgroundColor: colors.transparent },
  }),
);
