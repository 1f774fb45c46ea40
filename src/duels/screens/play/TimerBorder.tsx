import { useState, type ReactNode } from 'react';
import { StyleSheet, View, type LayoutRectangle } from 'react-native';
import { stylesFor } from '@/core/theme/stylesFor';
import { useColors } from '@/core/theme/useColors';
import { useScore } from '@/live/parts/play/useScore';
import { mcqConfig } from '@/live/rules/mcqConfig';
import { Path, Svg } from '@/widgets/svg/svg';
import { getBorder } from '../../rules/border';

const { maxProgress, maxScore } = mcqConfig.config;

type LineProps = {
  getScore: () => number;
  /** The time for answers runs. */
  isRunning: boolean;
};

type Props = LineProps & { children: ReactNode };

/** The box of the card. A bright line around it grows shorter as the time runs out. */
export function TimerBorder({ children, ...line }: Props) {
  const styles = borderStyles(useColors());
  const [size, setSize] = useState<LayoutRectangle>();
  return (
    <View
      testID="duel.border"
      onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}
      style={styles.box}
    >
      {size && size.width > 0 && size.height > 0 ? <Line {...line} {...size} /> : null}
      <View style={styles.card}>{children}</View>
    </View>
  );
}

/** Only this is drawn anew while the time runs. */
function Line({ getScore, isRunning, width, height }: LineProps & LayoutRectangle) {
  const { nonAdaptableLightText } = useColors();
  const share = ((useScore(getScore, isRunning) / maxScore) * maxProgress) / 100;
  const { path, length } = getBorder(width, height, RADIUS);
  return (
    <View aria-hidden style={StyleSheet.absoluteFill}>
      <Svg width={width} height={height}>
        <Path
          d={path}
          fill="none"
          stroke={nonAdaptableLightText}
          strokeWidth={2 * LINE}
          strokeDasharray={`${length} ${length}`}
          strokeDashoffset={-(1 - share) * length}
        />
      </Svg>
    </View>
  );
}

const RADIUS = 34;
const LINE = 5;
/** Between the line and the card a little of the dark ground shows. */
const EDGE = LINE + 3;

const borderStyles = stylesFor((colors) =>
  StyleSheet.create({
    box: {
      flex: 1,
      padding: EDGE,
      overflow: 'hidden',
      borderRadius: RADIUS,
      backgroundColor: colors.nonAdaptableExtraDarkBrown,
    },
    card: {
      flex: 1,
      overflow: 'hidden',
      borderRadius: RADIUS - EDGE,
      backgroundColor: colors.shadesLightCream,
    },
  }),
);
