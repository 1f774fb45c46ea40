/*
 * Draws the remaining time as a bar that shrinks to the left, with the seconds travelling at its
 * right end. The component subscribes to the signal itself, so a tick reaches it without new props
 * from its parent. Seconds and measured width together give the offset of a line as wide as the
 * track, which hides whatever sticks out on the left.
 */
import { memo, useState, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import type { createSignal } from '@/core/kit/createSignal';
import { stylesFor } from '@/core/theme/stylesFor';
import { useColors } from '@/core/theme/useColors';
import { GlidingView } from '@/platform/GlidingView';
import { AppText } from '@/widgets/AppText';

/** Room for the seconds, which stand beside the bar also when it is full. */
const getRoom = (allottedSeconds: number) => 16 + 11 * String(allottedSeconds).length;

type Props = {
  secondsLeft: ReturnType<typeof createSignal<number>>;
  allottedSeconds: number;
  isRunning: boolean;
};

/** The clock of the whole quiz. It alone is drawn again with each second. */
export const TimeBar = memo(function TimeBar({ secondsLeft, allottedSeconds, isRunning }: Props) {
  const styles = barStyles(useColors());
  // Zero until the first layout; no bar is drawn before that, because its offset is worked out
  // from the real width.
  const [width, setWidth] = useState(0);
  const seconds = useSyncExternalStore(secondsLeft.subscribe, secondsLeft.get);
  // While the clock runs, the bar heads for its place one second later and gets 1000 ms for the
  // way. With 60 of 120 seconds left and a width of 349, the room is 49 and x becomes 59 / 120 *
  // 300 - 349 = -201.5, so the bar ends at 147.5.
  const aim = isRunning ? Math.max(0, seconds - 1) : seconds;
  return (
    <View
      testID="practicePlay.time"
      role="timer"
      aria-label={`${seconds}s`}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={styles.track}
    >
      {width > 0 ? (
        <GlidingView
          x={(aim / allottedSeconds) * (width - getRoom(allottedSeconds)) - width}
          ms={isRunning ? 1000 : 0}
          style={styles.line}
        >
          <View style={styles.bar} />
          <View style={styles.beside}>
            <AppText style={[styles.seconds, seconds <= 10 && styles.few]}>
              {seconds > 0 ? `${seconds}s` : ''}
            </AppText>
          </View>
        </GlidingView>
      ) : null}
    </View>
  );
});

const barStyles = stylesFor((colors) =>
  StyleSheet.create({
    track: { flex: 1, height: 24, overflow: 'hidden' },
    line: { position: 'absolute', left: 0, right: 0, top: 0, bottom: 0, justifyContent: 'center' },
    bar: { height: 12, borderRadius: 6, backgroundColor: colors.shadesGoldYellow },
    beside: { position: 'absolute', left: '100%', paddingLeft: 6 },
    seconds: {
      fontFamily: 'Urbanist-ExtraBold',
      fontSize: 17,
      fontVariant: ['tabular-nums'],
      color: colors.nonAdaptableLightText,
    },
    few: { color: colors.shadesGoldYellow },
  }),
);
