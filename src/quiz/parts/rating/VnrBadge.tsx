/*
 * Draws a rating badge in three layers, from back to front: a soft glow, the tier's picture and a
 * ribbon with the rating and the tier's name. `VnrBadge` picks one tint and hands it to both
 * `Glow` and `Ribbon`, so the two match. The layers are placed by arithmetic on `width` and
 * `height`, while the ribbon's height and the text sizes stay fixed. The caller looks up the tier
 * and has to leave room below the box.
 */
import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
import { useCustomTranslation } from '@/core/services/translation';
import { stylesFor } from '@/core/theme/stylesFor';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { Picture } from '@/platform/Picture';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { Circle, Defs, G, Path, RadialGradient, Stop, Svg } from '@/widgets/svg/svg';
import type { RatingBadge } from '../../rules/vnrBadges';

type Props = {
  rating: number;
  /** Of a rating without a tier only the number shows. */
  ratingBadge: RatingBadge | null;
  /**
   * Both sizes are in points and describe the picture's box, not the full reach of glow and
   * ribbon.
   */
  width?: number;
  height?: number;
};

/** The badge of a tier with a player's rating on its ribbon, which hangs 30 points below the box. */
export function VnrBadge({ rating, ratingBadge, width = 220, height = 220 }: Props) {
  const colors = useColors();
  const styles = badgeStyles(colors);
  const text = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  // Without a tier the glow and the ribbon are still drawn, in a colour of the theme, and just the
  // picture is left out.
  const tint = ratingBadge?.badgeColor ?? colors.iconsTertiary;
  // With the default 220 by 220 box the glow is 200 wide and high and starts at 45, so it ends at
  // 245. The ribbon starts at 220 - 50 = 170 and ends at 250. Both are positioned absolutely, so
  // they add nothing to the height that the parent measures.
  return (
    <View testID="vnrBadge" style={{ width, height }}>
      <View style={[styles.glow, { width: width - 20, height: height - 20 }]}>
        <Glow color={tint} />
      </View>
      {ratingBadge ? (
        <Picture source={{ uri: ratingBadge.imageUrl }} style={{ width, height }} />
      ) : null}
      <View style={[styles.ribbon, { top: height - 50, width: width - 20 }]}>
        <Ribbon color={tint} />
        <AppText style={[text.headlineExtraBold, styles.line]}>
          {`${rating} `}
          <AppText style={[text.captionExtraBold, styles.line]}>
            {translationFn(textKeys.vnr)}
          </AppText>
        </AppText>
        <AppText style={[text.headlineExtraBold, styles.line]}>
          {translationFn(ratingBadge?.name)}
        </AppText>
      </View>
    </View>
  );
}

function Glow({ color }: { color: string }) {
  // The circle finds its gradient by id, so two badges on one page need different ids, or one
  // could be filled with the other's colour.
  const id = useId();
  return (
    <Svg width="100%" height="100%" viewBox="0 0 200 200">
      <Defs>
        <RadialGradient id={id}>
          <Stop stopColor={color} stopOpacity={0.6} />
          <Stop offset="100%" stopColor={color} stopOpacity={0} />
        </RadialGradient>
      </Defs>
      <Circle cx={100} cy={100} r={100} fill={`url(#${id})`} />
    </Svg>
  );
}

/** Its ends, their folds and the band before them, each with the depth of its shade. */
const ribbon = [
  ['M0 14H34V64H0L11 39ZM200 14H166V64H200L189 39Z', 0.55],
  ['M16 54H34V64ZM184 54H166V64Z', 0.75],
  ['M22 0H178Q184 0 184 6V54H16V6Q16 0 22 0Z', 0.4],
] as const;

/** Darker than the tier's own colour, so that white letters can be read on it. */
const Ribbon = ({ color }: { color: string }) => (
  <View aria-hidden style={StyleSheet.absoluteFill}>
    <Svg width="100%" height="100%" viewBox="0 0 200 80" preserveAspectRatio="none">
      {ribbon.map(([part, shade]) => (
        <G key={part}>
          <Path d={part} fill={color} />
          <Path d={part} fill="#000000" fillOpacity={shade} />
        </G>
      ))}
    </Svg>
  </View>
);

/**
 * A `left` of 10 is half of the 20 points taken off the width, which centres glow and ribbon. The
 * ribbon's height of 80 equals that of its drawing's view box; change them together, or the folds
 * are stretched. Two lines of 18 after a padding of 8 end at 44, within the band, which ends at
 * 54.
 */
const badgeStyles = stylesFor((colors) =>
  StyleSheet.create({
    glow: { position: 'absolute', left: 10, top: 45 },
    ribbon: {
      position: 'absolute',
      left: 10,
      height: 80,
      paddingHorizontal: 30,
      paddingVertical: 8,
    },
    line: { lineHeight: 18, textAlign: 'center', color: colors.nonAdaptableLightText },
  }),
);
