/*
 * Builds the theme-dependent styles shared by the language screen and its buttons. The plain
 * entries describe the unselected look, and the selected ones are laid over them, so they hold
 * just the properties that change.
 */
import { StyleSheet } from 'react-native';
import { stylesFor } from '@/core/theme/stylesFor';

/**
 * Used for the button border, the ring and the unselected dot, so these stay equally faint.
 */
const faintWhite = 'rgba(255, 255, 255, 0.2)';

/**
 * The ring and dot are circles because each radius is half the width: 24 of 48 and 18 of 36. The
 * ring's border of 2 leaves 44 inside, so the centred dot has a gap of 4 all round. Change these
 * sizes together.
 */
export const chooseLanguageUIStyles = stylesFor((colors) =>
  StyleSheet.create({
    circles: { top: '60%', opacity: 0.5 },
    content: {
      justifyContent: 'space-between',
      gap: 32,
      maxWidth: 480,
      paddingHorizontal: 24,
    },
    headings: { flexGrow: 1, justifyContent: 'center', gap: 12 },
    heading: {
      fontFamily: 'Urbanist-Bold',
      fontSize: 40,
      textAlign: 'center',
      color: colors.nonAdaptableLightText,
    },
    card: {
      flexDirection: 'row',
      gap: 16,
      padding: 16,
      borderRadius: 24,
      backgroundColor: 'rgba(255, 255, 255, 0.1)',
    },
    language: {
      flex: 1,
      alignItems: 'center',
      gap: 16,
      paddingVertical: 28,
      borderRadius: 16,
      borderWidth: 2,
      borderColor: faintWhite,
    },
    selectedLanguage: {
      borderColor: colors.shadesSaffron,
      backgroundColor: 'rgba(255, 200, 82, 0.25)',
    },
    ring: {
      width: 48,
      height: 48,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 24,
      borderWidth: 2,
      borderColor: faintWhite,
    },
    dot: { width: 36, height: 36, borderRadius: 18, backgroundColor: faintWhite },
    selectedDot: { backgroundColor: colors.shadesSaffron },
    name: { fontFamily: 'Urbanist-Bold', fontSize: 24, color: colors.shadesSaffron },
    selectedName: { color: colors.nonAdaptableLightText },
    footer: {
      fontFamily: 'Urbanist-Medium',
      fontSize: 14,
      lineHeight: 22,
      textAlign: 'center',
      color: colors.nonAdaptableLightText,
    },
  }),
);
