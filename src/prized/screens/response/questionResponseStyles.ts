/*
 * Builds the styles for the question cards and the answers in them from the current colours.
 * Components call the exported function with their colours and pick entries by name. Several
 * entries depend on one another's measures, above all those of the slider, so a size changed in
 * one place may need its neighbour changed too.
 */
import { StyleSheet } from 'react-native';
import { defaultTheme } from '@/core/theme/defaultTheme';
import { stylesFor } from '@/core/theme/stylesFor';
import { textStyles } from '@/core/theme/textStyles';

/**
 * Width and height of the slider's thumb. It is exported because the slider component also uses it
 * to pull the thumb back from the right end; a separate number there would let the thumb stick out
 * or stop short once this one changed.
 */
export const THUMB = 40;

/**
 * The callback receives the colours on which the whole sheet depends, so anything coloured belongs
 * inside it and not in a constant at module level.
 */
export const questionResponseStyles = stylesFor((colors) => {
  // Text styles are spread first in the entries that use them, so that a colour written after the
  // spread replaces the one that came with the text.
  const text = textStyles(colors);
  // In the slider, the 25 high track is centred in a scale of 40, leaving 7.5 above and below. The
  // bubble sits 48 above the thumb's lower edge, 8 clear of its top and outside the scale, which
  // is why `scaleWithBubble` adds a margin. The pointer is a turned square in the bubble's own
  // colour, so just its lower corner shows. Picture cells take 46% each: two fill 92% of a row and
  // a third wraps.
  return StyleSheet.create({
    card: {
      gap: 14,
      marginBottom: 16,
      padding: 16,
      borderRadius: 24,
      backgroundColor: colors.backgroundThemeSecondary,
    },
    flip: {
      ...text.captionBold,
      overflow: 'hidden',
      alignSelf: 'flex-start',
      paddingHorizontal: 10,
      paddingVertical: 4,
      borderRadius: 10,
      color: colors.nonAdaptableDarkText,
      backgroundColor: colors.shadesSaffron,
    },
    text: { lineHeight: 22 },
    chip: {
      flexDirection: 'row',
      alignItems: 'center',
      alignSelf: 'flex-start',
      gap: 6,
      paddingHorizontal: 10,
      paddingVertical: 5,
      borderRadius: 12,
      backgroundColor: colors.fillTertiary,
    },
    picture: { width: 150, aspectRatio: 16 / 9, overflow: 'hidden', borderRadius: 10 },
    fill: { width: '100%', height: '100%' },
    explanation: { gap: 4 },

    options: { gap: 12 },
    option: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 10,
      minHeight: 48,
      paddingHorizontal: 12,
      paddingVertical: 8,
      borderRadius: 14,
      borderWidth: 1.5,
    },
    optionText: { ...text.bodySemiBold, flex: 1, lineHeight: 20 },
    player: { flex: 1 },
    open: { borderColor: colors.separatorNonOpaque },
    correct: {
      borderColor: colors.shadesGreen,
      backgroundColor: defaultTheme.systemColorGreen75_40,
    },
    wrong: { borderColor: colors.shadesRed, backgroundColor: defaultTheme.systemColorRed77_40 },
    verdict: { position: 'absolute', top: -14, right: -8, width: 36, height: 36 },

    pictures: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 12 },
    pictureCell: { flexDirection: 'row', gap: 6, width: '46%' },
    pictureOption: { flex: 1, aspectRatio: 1, padding: 6, borderRadius: 14, borderWidth: 1.5 },

    pair: { flexDirection: 'row', alignItems: 'center', gap: 10 },
    category: { width: '38%', lineHeight: 20 },
    ordered: { flex: 1 },
    badge: {
      position: 'absolute',
      top: -9,
      right: -7,
      width: 22,
      height: 22,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 11,
      backgroundColor: colors.nonAdaptableDarkText,
    },
    badgeText: { ...text.captionBold, color: colors.nonAdaptableLightText },

    scale: { height: THUMB, justifyContent: 'center' },
    scaleWithBubble: { marginTop: 44 },
    track: { height: 25, borderRadius: 13, backgroundColor: colors.shadesGoldYellow },
    thumb: { position: 'absolute', width: THUMB, height: THUMB },
    bubble: {
      position: 'absolute',
      bottom: THUMB + 8,
      alignSelf: 'center',
      minWidth: 40,
      alignItems: 'center',
      paddingHorizontal: 8,
      paddingVertical: 4,
      borderRadius: 10,
      backgroundColor: colors.labelsPrimary,
    },
    bubbleText: { ...text.bodyExtraBold, color: colors.backgroundPrimary },
    pointer: {
      position: 'absolute',
      bottom: -4,
      width: 10,
      height: 10,
      transform: [{ rotate: '45deg' }],
      backgroundColor: colors.labelsPrimary,
    },
    ends: { flexDirection: 'row', justifyContent: 'space-between', gap: 12, marginTop: 6 },
    solution: { ...text.bodyBold, color: colors.labelsGreen },

    sentence: {
      gap: 4,
      padding: 12,
      borderRadius: 14,
      borderWidth: 1.5,
      borderColor: colors.separatorNonOpaque,
    },

    analytics: {
      flexDirection: 'row',
      paddingTop: 12,
      borderTopWidth: StyleSheet.hairlineWidth,
      borderColor: colors.separatorNonOpaque,
    },
    column: { flex: 1, alignItems: 'center', gap: 2 },
    count: { flexDirection: 'row', alignItems: 'center', gap: 6 },
    lifeline: { width: 20, height: 20 },
  });
});
