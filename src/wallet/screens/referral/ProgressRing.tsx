/*
 * Draws the referral progress as a ring around a picture and the number of referred friends. The
 * share of progress sets the length of the arc, and a full share also switches on the glow and the
 * brighter colours. The total is separate from the share: at 0 the ring cannot be pressed and has
 * no chevron. Glow comes before Arc, so it lies beneath it.
 */
import { StyleSheet, View } from 'react-native';
import { walletImages } from '@/assets/images/wallet';
import { useAppProvider } from '@/core/services/useAppProvider';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { Picture } from '@/platform/Picture';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { Icon } from '@/widgets/Icon';
import { Circle, Defs, RadialGradient, Stop, Svg } from '@/widgets/svg/svg';
import { Tappable } from '@/widgets/Tappable';
import type { ReferralProps } from './ReferralLifelinePacksUI';
import { referralStyles } from './referralStyles';

/**
 * Follows from the ring in Arc: a radius of 100 plus half the stroke of 18 reaches 109 from the
 * centre, and twice that is 218. A smaller side would cut off the edge.
 */
const SIDE = 218;
/**
 * The length of the circle, about 628.3. Its 100 must match the radius in Arc, or the arc no
 * longer fits the share.
 */
const AROUND = 2 * Math.PI * 100;

type Props = Pick<ReferralProps, 'total' | 'progress' | 'navigateToReferredUsers'>;

/** How far the player is on the way to the next pack. A press leads to the list of their friends. */
export function ProgressRing({ total, progress, navigateToReferredUsers }: Props) {
  const colors = useColors();
  const styles = referralStyles(colors);
  const text = textStyles(colors);
  const { darkMode, translationFn } = useAppProvider();
  // Compares exactly, so a share of 0.99 still counts as under way.
  const isReached = progress.share === 1;
  const bright = darkMode ? colors.shadesGoldYellow : colors.labelsPrimary;
  const ink = isReached ? bright : colors.labelsSecondary;
  return (
    <Tappable
      testID="referral.ring"
      label={`${translationFn(textKeys.referred)} ${total}`}
      disabled={total === 0}
      onPress={navigateToReferredUsers}
      style={styles.ring}
    >
      {isReached ? <Glow color={colors.shadesGoldYellow} /> : null}
      <Arc
        share={progress.share}
        color={isReached || darkMode ? colors.shadesGoldYellow : colors.labelsPrimary}
        track={darkMode ? colors.backgroundSecondary : colors.menuTertiary}
      />
      <Picture source={walletImages.imgReferred} style={styles.ringPicture} />
      <AppText style={[text.subHeadlineMedium, { color: ink }]}>
        {translationFn(textKeys.referred)}
      </AppText>
      <View style={styles.ringCount}>
        <AppText testID="referral.total" style={[text.extraLargeHeadlineExtraBold, { color: ink }]}>
          {total}
        </AppText>
        {total > 0 ? <Icon name="chevronRight" color={ink} /> : null}
      </View>
    </Tappable>
  );
}

type ArcProps = { share: number; color: string; track: string };

/** Fills its ring clockwise from the top. */
function Arc({ share, color, track }: ArcProps) {
  // Both circles share this shape, so the coloured one covers the track exactly. Its single dash
  // is as long as the circle and is pushed back by the part not yet reached: a share of 0.25 gives
  // an offset of about 471.2 and leaves 157.1 visible. An SVG circle starts at the right, hence
  // the turn by -90 degrees.
  const ring = { cx: SIDE / 2, cy: SIDE / 2, r: 100, fill: 'none', strokeWidth: 18 };
  return (
    <View aria-hidden style={StyleSheet.absoluteFill}>
      <Svg width={SIDE} height={SIDE} viewBox={`0 0 ${SIDE} ${SIDE}`}>
        <Circle {...ring} stroke={track} />
        <Circle
          {...ring}
          stroke={color}
          strokeDasharray={String(AROUND)}
          strokeDashoffset={AROUND * (1 - share)}
          transform={`rotate(-90 ${SIDE / 2} ${SIDE / 2})`}
        />
      </Svg>
    </View>
  );
}

/**
 * The stops are shares of the radius of the glow's circle, clear up to 54% and strongest at 62%.
 */
function Glow({ color }: { color: string }) {
  return (
    <View aria-hidden style={own.glow}>
      <Svg width="100%" height="100%" viewBox="0 0 100 100">
        <Defs>
          <RadialGradient id="referralGlow">
            {/* Words stand within the ring. */}
            <Stop offset="54%" stopColor={color} stopOpacity={0} />
            <Stop offset="62%" stopColor={color} stopOpacity={0.7} />
            <Stop offset="100%" stopColor={color} stopOpacity={0} />
          </RadialGradient>
        </Defs>
        <Circle cx={50} cy={50} r={50} fill="url(#referralGlow)" />
      </Svg>
    </View>
  );
}

/**
 * Reaches 50 beyond the ring on each side. Around a ring of 218 the glow is 318 wide with a radius
 * of 159, so its strongest point lies about 98.6 from the centre, under the stroke that runs from
 * 91 to 109. Changing the 50 moves the glow off the ring unless the stops change too.
 */
const own = StyleSheet.create({
  glow: { position: 'absolute', top: -50, left: -50, right: -50, bottom: -50 },
});
