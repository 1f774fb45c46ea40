/*
 * Draws three tiles side by side with the numbers of right answers, wrong answers and used
 * lifelines. The outer component assigns the count, colour and caption, and `Tile` lays them out
 * under an animation. In a knockout the same two answer counts get other captions, about moving on
 * and being knocked out.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { animations, type AnimationName } from '@/assets/lottie';
import type { Board } from '@/core/services/records/board';
import { useCustomTranslation } from '@/core/services/translation';
import { stylesFor } from '@/core/theme/stylesFor';
import { useColors } from '@/core/theme/useColors';
import { LottieView } from '@/platform/LottieView';
import { textKeys, type TextKey } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';

/**
 * `metrics` may be undefined. The tiles are drawn all the same, with 0 in them.
 */
type Props = { metrics: Board['participationMetricsInfo']; isKnockout: boolean };

/** How the others did on this question. */
export const ParticipationMetricsTiles = memo(function ParticipationMetricsTiles(props: Props) {
  const { metrics, isKnockout } = props;
  const colors = useColors();
  return (
    <View testID="play.metrics" style={styles.row}>
      <Tile
        animation="correct"
        isBursting
        count={metrics?.answeredCorrectlyCount}
        color={colors.shadesMediumSpringGreen}
        caption={isKnockout ? textKeys.peopleMoveToNextRound : textKeys.peopleAnsweredCorrectly}
      />
      <Tile
        animation="wrong"
        isBursting
        count={metrics?.answeredWronglyCount}
        color={colors.shadesSalmonRed}
        caption={isKnockout ? textKeys.peopleKnockout : textKeys.peopleAnsweredWrongly}
      />
      <Tile
        animation="lifeline"
        count={metrics?.lifelineUsedCount}
        color={colors.shadesGoldYellow}
        caption={textKeys.peopleUsedLifeline}
      />
    </View>
  );
});

type TileProps = {
  animation: AnimationName;
  /** Only the middle of the drawing is solid; its confetti needs the room around. */
  isBursting?: boolean;
  count?: number;
  /**
   * Colours the number alone; the caption and the background come from `tileStyles`.
   */
  color: string;
  caption: TextKey;
};

/**
 * The default makes a missing count read 0, so the tile keeps its number line and stays level with
 * its neighbours.
 */
function Tile({ animation, isBursting, count = 0, color, caption }: TileProps) {
  const { tile, countText, captionText } = tileStyles(useColors());
  const { translationFn } = useCustomTranslation();
  return (
    <View style={tile}>
      <View style={styles.stage}>
        <LottieView
          source={animations[animation]}
          style={isBursting ? styles.burst : styles.animation}
        />
      </View>
      <AppText style={[countText, { color }]}>{count}</AppText>
      <AppText style={captionText}>{translationFn(caption)}</AppText>
    </View>
  );
}

/**
 * These styles need no theme colours and are built once when the module loads; those that do are
 * in `tileStyles`. A `burst` drawing of 120 is centred in the stage of 84, so (120 - 84) / 2 = 18
 * is cut off at the top and at the bottom. Changing one size shifts that cut.
 */
const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 10 },
  // As high for all, so that the figures below stand in a line. No confetti flies over them.
  stage: {
    alignSelf: 'stretch',
    height: 84,
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
  },
  animation: { width: 84, height: 84 },
  burst: { width: 120, height: 120 },
});

/**
 * A tile fills the height of the row up to 240 and is centred beyond that. The caption height of
 * 48 is three lines of 16, so a change to `lineHeight` needs a matching `height`.
 */
const tileStyles = stylesFor((colors) =>
  StyleSheet.create({
    tile: {
      flex: 1,
      height: '100%',
      maxHeight: 240,
      alignItems: 'center',
      justifyContent: 'center',
      gap: 4,
      padding: 8,
      borderRadius: 22,
      backgroundColor: colors.nonAdaptiveRoyalPurple,
    },
    countText: { fontFamily: 'VornelleDisplay-Regular', fontSize: 34 },
    // Three lines for all.
    captionText: {
      height: 48,
      lineHeight: 16,
      fontFamily: 'Urbanist-SemiBold',
      fontSize: 13,
      textAlign: 'center',
      color: colors.nonAdaptableLightText,
    },
  }),
);
