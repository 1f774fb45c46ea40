/*
 * Draws a ring chart with a number on each part and a legend beside it. The values become
 * fractions of the whole ring, and each fraction then sets both the dash that paints a part and
 * the angle at which its number stands. Ring and legend walk the same data, so their order and
 * colours agree.
 */
import { StyleSheet, View } from 'react-native';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { AppText } from '@/widgets/AppText';
import { Circle, G, Svg, SvgText } from '@/widgets/svg/svg';
import { getRingShares } from '../../../rules/ringShares';

/**
 * Labels serve as React keys in ring and legend, so no two entries may share one.
 */
type Entry = { value: number; color: string; label: string };

const SIDE = 180;
const CENTRE = SIDE / 2;
/**
 * With a stroke of 50 the ring reaches from 40 to 90 around the centre, which just fills the
 * square of 180. A larger radius or stroke would be cut off at the edges.
 */
const RADIUS = 65;
const LENGTH = 2 * Math.PI * RADIUS;

/** A ring whose parts begin at the right and go round clockwise. */
export function CircularChartAnalytics({ data }: { data: readonly Entry[] }) {
  const colors = useColors();
  const shares = getRingShares(data.map(({ value }) => value));
  return (
    <View style={styles.chart}>
      <Svg width={SIDE} height={SIDE} viewBox={`0 0 ${SIDE} ${SIDE}`}>
        {data.map(({ value, color, label }, at) => {
          // Shares are matched to entries by index, so their order must stay that of the data.
          const { start, part } = shares[at];
          // An empty part gets neither arc nor number, yet its legend row stays.
          if (part === 0) return null;
          // The middle of the part, in radians. With start 0.5 and part 0.25 it is 0.625 of a
          // turn, or 225 degrees: the number stands at the upper left, as y grows downwards. The
          // dash is then about 102 of 408 long and is shifted by 204.
          const angle = (start + part / 2) * 2 * Math.PI;
          return (
            <G key={label}>
              <Circle
                cx={CENTRE}
                cy={CENTRE}
                r={RADIUS}
                fill="none"
                stroke={color}
                strokeWidth={50}
                strokeDasharray={`${part * LENGTH} ${LENGTH}`}
                strokeDashoffset={-start * LENGTH}
              />
              <SvgText
                x={CENTRE + RADIUS * Math.cos(angle)}
                // Half the height of a digit below the middle.
                y={CENTRE + RADIUS * Math.sin(angle) + 5}
                textAnchor="middle"
                fontFamily="Urbanist-Bold"
                fontSize={14}
                fill={colors.nonAdaptableDarkText}
              >
                {String(value)}
              </SvgText>
            </G>
          );
        })}
      </Svg>
      <View style={styles.legend}>
        {data.map(({ value, color, label }) => (
          <View key={label} aria-label={`${label}: ${value}`} style={styles.row}>
            <View
              style={[styles.swatch, { backgroundColor: color, borderColor: colors.labelsPrimary }]}
            />
            <AppText style={textStyles(colors).captionMedium}>{label}</AppText>
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  chart: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 20,
  },
  legend: { gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  swatch: { width: 20, height: 20, borderWidth: StyleSheet.hairlineWidth, borderRadius: 4 },
});
