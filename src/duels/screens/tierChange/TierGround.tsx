/*
 * Paints the full background of a tier: its gradient, a half-transparent layer of the badge's
 * colour, and a dark veil on which faint white rays are drawn. The layers fill the same area, and
 * their order matters, as each tints what lies below it.
 */
import { StyleSheet, View } from 'react-native';
import type { RatingBadge } from '@/quiz/rules/vnrBadges';
import { GradientBackground } from '@/widgets/GradientBackground';
import { G, Path, Svg } from '@/widgets/svg/svg';

/**
 * Twelve rays, 30° apart. Each is about 15° wide, so rays and gaps are nearly equal, and 620 long,
 * beyond the farthest corner of the view box at about 456.
 */
const turns = Array.from({ length: 12 }, (_, index) => index * 30);

/** The colours of a tier, with rays behind its badge. */
export function TierGround({ badge }: { badge: RatingBadge }) {
  return (
    <GradientBackground colors={badge.bgGradient} direction={90} style={StyleSheet.absoluteFill}>
      <View
        style={[StyleSheet.absoluteFill, { backgroundColor: badge.badgeColor, opacity: 0.5 }]}
      />
      <View aria-hidden style={[StyleSheet.absoluteFill, styles.veil]}>
        <Svg
          width="100%"
          height="100%"
          viewBox="-200 -390 400 800"
          preserveAspectRatio="xMidYMid slice"
        >
          <G fill="#FFFFFF" fillOpacity={0.09}>
            {turns.map((turn) => (
              <Path key={turn} d="M0 0-80-620H80Z" transform={`rotate(${turn})`} />
            ))}
          </G>
        </Svg>
      </View>
    </GradientBackground>
  );
}

const styles = StyleSheet.create({
  // The light shades alone would swallow white letters.
  veil: { backgroundColor: 'rgba(0, 0, 0, 0.35)' },
});
