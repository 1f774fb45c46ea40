import { StyleSheet } from 'react-native';
import { column } from '@/core/theme/column';
import { stylesFor } from '@/core/theme/stylesFor';

export const playStyles = stylesFor((colors) =>
  StyleSheet.create({
    waiting: { flex: 1, backgroundColor: colors.backgroundThemePrimary },
    screen: { flex: 1, paddingHorizontal: 16 },
    column: { flex: 1, ...column, gap: 12 },
    shortColumn: { gap: 5 },
    cardPlace: { flexGrow: 1, flexShrink: 1 },
    // On a low screen it gives way to the card, as far as fingers allow.
    answerPlace: { flexShrink: 100, flexBasis: 368, minHeight: 254, gap: 12 },
    lifelinePlace: { height: 46 },
    counter: { fontFamily: 'Urbanist-Bold', fontSize: 15, color: colors.nonAdaptableLightText },
  }),
);
