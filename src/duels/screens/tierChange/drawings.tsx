/*
 * Draws the still parts of the tier screen from plain shapes: a ground that fills its parent in a
 * badge's colours, and a stand with fixed colours. Neither keeps any state.
 */
import { StyleSheet, View } from 'react-native';
import { GradientBackground } from '@/widgets/GradientBackground';
import { Ellipse, G, Path, Svg } from '@/widgets/svg/svg';
import type { RatingBadge } from '../../rules/vnrBadges';

/**
 * Twelve turns from 0 to 330 degrees. A ray is 2 * atan(80 / 620), about 15 degrees wide, so rays
 * and gaps are nearly equal.
 */
const turns = Array.from({ length: 12 }, (_, index) => index * 30);

/** The colours of a tier, with rays behind its badge. */
export function TierGround({ badge }: { badge: RatingBadge }) {
  // From back to front: gradient, badge colour at half strength, dark veil, rays. The farthest
  // corner of the viewBox is about 456 units from where the rays meet, so their length of 620
  // reaches past it.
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

/** What the badge hovers over. */
export const Pedestal = () => (
  <Svg width={157} height={43} viewBox="0 0 157 43">
    <Ellipse cx={78.5} cy={27} rx={78.5} ry={16} fill="#000000" fillOpacity={0.2} />
    <Path d="M6 14V24C6 42 151 42 151 24V14Z" fill="#FFFFFF" fillOpacity={0.45} />
    <Ellipse cx={78.5} cy={14} rx={72.5} ry={13} fill="#FFFFFF" fillOpacity={0.75} />
    <Ellipse cx={78.5} cy={14} rx={54} ry={9} fill="#FFFFFF" />
  </Svg>
);

const styles = StyleSheet.create({
  // The light shades alone would swallow white letters.
  veil: { backgroundColor: 'rgba(0, 0, 0, 0.35)' },
});
