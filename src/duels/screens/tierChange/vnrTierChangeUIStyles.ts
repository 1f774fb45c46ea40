/*
 * Builds the tier screen's styles from the theme's colours. The buttons get no top or bottom here,
 * because the screen adds them when it renders.
 */
import { StyleSheet } from 'react-native';
import { stylesFor } from '@/core/theme/stylesFor';

/**
 * The column's width must match the 360 that getScale divides by. For a stand within the stage,
 * the gap of 20 and the margin of -44 add up to an overlap of 24.
 */
export const vnrTierChangeUIStyles = stylesFor((colors) =>
  StyleSheet.create({
    screen: { alignItems: 'center', justifyContent: 'center' },
    column: { width: 360, alignItems: 'center', gap: 25 },
    text: { textAlign: 'center', color: colors.nonAdaptableLightText },
    capitals: { textTransform: 'uppercase' },
    stage: { alignItems: 'center', gap: 20 },
    // The badge's tip touches it: their pictures have room around them.
    stand: { marginTop: -44, zIndex: -1 },
    place: { width: 250, height: 250, alignItems: 'center', justifyContent: 'center' },
    picture: { flex: 1, alignItems: 'center', justifyContent: 'center' },
    names: { alignSelf: 'stretch' },
    name: { height: 60 },
    rating: { alignItems: 'center', gap: 8 },
    row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
    okay: { position: 'absolute', alignSelf: 'center', minWidth: 180 },
    close: { position: 'absolute', left: 16 },
  }),
);
