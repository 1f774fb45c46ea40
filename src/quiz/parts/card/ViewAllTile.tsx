/*
 * Draws a tile with an arrow and a translated label, and hands its press to the owner of the row.
 */
import { StyleSheet } from 'react-native';
import { useCustomTranslation } from '@/core/services/translation';
import { stylesFor } from '@/core/theme/stylesFor';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { Icon } from '@/widgets/Icon';
import { Tappable } from '@/widgets/Tappable';

/**
 * The height comes from the owner, so the tile can be made as tall as the cards beside it.
 */
type Props = { height: number; onPress: () => void; testID: string };

/**
 * Both the tile's real width, through the styles below, and a figure that a row can reckon with
 * before anything is measured.
 */
export const TILE_WIDTH = 108;

/** At the end of a row: leads to the whole list. */
export function ViewAllTile({ height, onPress, testID }: Props) {
  const colors = useColors();
  const { translationFn } = useCustomTranslation();
  return (
    <Tappable testID={testID} onPress={onPress} style={[viewAllStyles(colors).tile, { height }]}>
      <Icon name="arrowForward" size={20} />
      <AppText style={textStyles(colors).bodySemiBold}>{translationFn(textKeys.viewAll)}</AppText>
    </Tappable>
  );
}

/**
 * Only what depends on the theme or is fixed stands here; the height is added at each render.
 */
const viewAllStyles = stylesFor((colors) =>
  StyleSheet.create({
    tile: {
      width: TILE_WIDTH,
      alignItems: 'center',
      justifyContent: 'center',
      gap: 8,
      borderRadius: 15,
      borderWidth: 1,
      borderColor: colors.separatorNonOpaque,
      backgroundColor: colors.backgroundThemeSecondary,
    },
  }),
);
