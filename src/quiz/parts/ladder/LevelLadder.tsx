import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ClimbingList } from './ClimbingList';
import type { LevelSide } from './LevelButton';

/** The height of a level's row. */
const STEP = 100;

type Props<Level> = {
  /** The first stands at the bottom. */
  levels: readonly Level[];
  /** Counted from 1: the ladder opens there, with the level before it at its foot. */
  startAt?: number;
  /** `place` counts from 1, too. */
  renderLevel: (level: Level, place: number, side: LevelSide) => ReactNode;
};

/** Levels that climb in a zigzag. */
export function LevelLadder<Level extends { _id: string }>(props: Props<Level>) {
  const { levels, startAt = 1, renderLevel } = props;
  return (
    <ClimbingList
      testID="ladder"
      heightAbove={ROOM_ABOVE + STEP * (levels.length - Math.max(0, startAt - 2))}
      contentContainerStyle={styles.content}
    >
      {levels.map((level, index) => (
        <View key={level._id} style={[styles.step, { zIndex: levels.length - index }]}>
          {index + 1 < levels.length ? <Trail place={index + 1} /> : null}
          {renderLevel(level, index + 1, getSide(index + 1))}
        </View>
      ))}
    </ClimbingList>
  );
}

const getSide = (place: number): LevelSide =>
  place % 2 === 0 ? 'center' : place % 4 === 1 ? 'left' : 'right';

/** The middle of a tile: a share of the width, and points. */
const middles = { left: [15, 49], center: [50, 0], right: [85, -49] } as const;

/** Steps from a level to the next one. */
function Trail({ place }: { place: number }) {
  const from = middles[getSide(place)];
  const to = middles[getSide(place + 1)];
  return [0.38, 0.5, 0.62].map((way) => {
    const [share, points] = from.map((start, at) => start + (to[at] - start) * way);
    const spot = {
      left: `${share}%`,
      marginStart: points - DOT / 2,
      top: 50 - STEP * way,
    } as const;
    return <View key={way} style={[styles.dot, spot]} />;
  });
}

const DOT = 8;

/** For the mascot on the highest level: it stands in front of the levels above. */
const ROOM_ABOVE = 80;

const styles = StyleSheet.create({
  content: { flexGrow: 1, flexDirection: 'column-reverse', paddingTop: ROOM_ABOVE },
  step: { height: STEP, justifyContent: 'center' },
  dot: {
    position: 'absolute',
    width: DOT,
    height: DOT,
    borderRadius: DOT / 2,
    backgroundColor: '#3C5560',
  },
});
