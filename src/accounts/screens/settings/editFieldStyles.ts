import { StyleSheet } from 'react-native';
import { stylesFor } from '@/core/theme/stylesFor';

/** A name over a box that opens something to choose from. */
export const editFieldStyles = stylesFor((colors) =>
  StyleSheet.create({
    field: { gap: 8 },
    box: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      minHeight: 52,
      paddingHorizontal: 14,
      borderRadius: 12,
      borderWidth: 1,
      borderColor: colors.separatorNonOpaque,
      backgroundColor: colors.fillQuaternary,
    },
    tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
    tag: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 6,
      minHeight: 36,
      maxWidth: '100%',
      paddingHorizontal: 12,
      borderRadius: 18,
      backgroundColor: colors.fillPrimary,
    },
    tagText: { flexShrink: 1 },
    count: { alignSelf: 'flex-end' },
  }),
);
