import { StyleSheet } from 'react-native';
import { stylesFor } from '@/core/theme/stylesFor';

/** The look of a sheet, on phones and in the browser. */
export const sheetStyles = stylesFor((colors) =>
  StyleSheet.create({
    // On the sheet's own ground: above it, it would strike through what stands behind.
    handleArea: { height: 20, alignItems: 'center', justifyContent: 'center' },
    handle: { width: 40, height: 4, borderRadius: 5, backgroundColor: colors.labelsSecondary },
    ground: {
      flexGrow: 1,
      flexShrink: 1,
      overflow: 'hidden',
      borderTopLeftRadius: 22,
      borderTopRightRadius: 22,
      backgroundColor: colors.backgroundThemePrimary,
    },
    // Looks out from behind the content as a line along its top.
    frame: { flexGrow: 1, flexShrink: 1, paddingTop: 4, backgroundColor: colors.labelsSecondary },
    content: {
      flexGrow: 1,
      flexShrink: 1,
      overflow: 'hidden',
      borderTopLeftRadius: 20,
      borderTopRightRadius: 20,
      backgroundColor: colors.backgroundPrimary,
    },
  }),
);
