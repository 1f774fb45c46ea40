/*
 * Holds the styles shared by the parts of the trial screen, built from the theme's colours.
 * Components call the exported function with their current colours and pick what they need; values
 * that depend on the window or on an animation are added by them in place.
 */
import { StyleSheet } from 'react-native';
import { stylesFor } from '@/core/theme/stylesFor';

/**
 * Some entries depend on each other. `panel` is absolute, so it lies over the benefits and takes
 * no room from them, and its hidden overflow cuts the gradient to the corners of `roundPanel`.
 * `copy` is invisible but still measured: its font size must stay equal to the 30 of the gold text
 * laid over it. `problem` is absolute so that it covers the words in `member` without moving them.
 * `ribbon` is pulled up by 22 of its 43, so about half of it overlaps the emblem.
 */
export const passTrialUIStyles = stylesFor((colors) =>
  StyleSheet.create({
    body: { flex: 1 },
    content: { gap: 24 },
    choice: { gap: 12 },
    button: { borderRadius: 15 },

    panel: { position: 'absolute', top: 0, width: '100%', overflow: 'hidden' },
    roundPanel: { borderBottomLeftRadius: 30, borderBottomRightRadius: 30 },
    memberRow: {
      position: 'absolute',
      alignSelf: 'center',
      flexDirection: 'row',
      alignItems: 'center',
      gap: 12,
    },
    smallEmblem: { width: 120, height: 120 },
    snug: { alignSelf: 'flex-start' },
    copy: {
      paddingHorizontal: 2,
      fontFamily: 'VornelleDisplay-Regular',
      fontSize: 30,
      lineHeight: 42,
      opacity: 0,
    },

    welcome: { alignItems: 'center', justifyContent: 'center', paddingHorizontal: 24 },
    name: {
      fontFamily: 'Urbanist-ExtraBold',
      fontSize: 28,
      textAlign: 'center',
      color: colors.nonAdaptableLightText,
    },
    youAreA: { marginTop: 8, fontSize: 18, color: colors.nonAdaptableSecondaryDarkText },
    problem: {
      position: 'absolute',
      top: 0,
      left: 16,
      right: 16,
      fontFamily: 'Urbanist-SemiBold',
      fontSize: 18,
      lineHeight: 26,
      textAlign: 'center',
      color: colors.nonAdaptableLightText,
    },
    centred: { alignItems: 'center', justifyContent: 'center' },
    stage: { width: '100%', alignItems: 'center', marginTop: 24, marginBottom: 20 },
    emblem: { alignItems: 'center' },
    ribbon: { height: 43, marginTop: -22 },
    member: { width: '100%' },

    ticket: { alignItems: 'center', gap: 2, padding: 20 },
    ticketEdge: {
      position: 'absolute',
      top: 6,
      right: 6,
      bottom: 6,
      left: 6,
      borderRadius: 15,
      borderWidth: 1.5,
      borderStyle: 'dashed',
      borderColor: colors.shadesAmber,
      opacity: 0.6,
    },
    ticketText: { fontSize: 16, color: colors.nonAdaptableSecondaryDarkText },
    ticketPass: {
      fontFamily: 'Urbanist-ExtraBold',
      fontSize: 24,
      color: colors.nonAdaptableLightText,
    },
    divider: { width: '100%', height: 1, marginVertical: 12 },
    ticketDate: {
      fontFamily: 'Urbanist-SemiBold',
      fontSize: 14,
      color: colors.nonAdaptableLightText,
    },
  }),
);
