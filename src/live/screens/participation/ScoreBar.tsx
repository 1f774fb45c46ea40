/*
 * Draws two bars in one track: the upper one follows the score that is still to be had, the lower
 * one stops at the score an answer has fixed. Until there is an answer both share one aim and lie
 * on top of each other. The aim is a place and a duration, renewed by timers, and the gliding
 * views move towards it without a render for each frame.
 */
import { memo, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLifetime } from '@/core/kit/useLifetime';
import { stylesFor } from '@/core/theme/stylesFor';
import { useColors } from '@/core/theme/useColors';
import { GlidingView } from '@/platform/GlidingView';
import { AppText } from '@/widgets/AppText';
import { useScore } from '../../parts/play/useScore';
import { mcqConfig } from '../../rules/mcqConfig';

const { maxProgress, maxScore } = mcqConfig.config;
/**
 * Look-ahead, glide and interval share this one length; if they differed, the bar would halt
 * between aims or fall behind the score.
 */
const SECOND = 1000;

type Props = {
  /** What a right answer is worth, so many milliseconds from now. */
  getScore: (ahead?: number) => number;
  /** The time for answers runs. */
  isRunning: boolean;
  /** Held by an answer. */
  answeredScore?: number;
};

/**
 * The time that is left, over the score that the player holds. For each question a new one. The
 * bars glide by themselves; only their aim is set anew every second.
 */
export const ScoreBar = memo(function ScoreBar({ getScore, isRunning, answeredScore }: Props) {
  const styles = barStyles(useColors());
  // Places are reckoned in pixels, so nothing is drawn until the layout has given a width.
  const [width, setWidth] = useState(0);
  const aim = useAim(getScore, isRunning);
  // An answer puts the lower bar in its place with no glide, while the upper one goes on with the
  // aim.
  const held = answeredScore === undefined ? aim : { score: answeredScore, ms: 0 };
  // A bar is as wide as the track and is pushed out to the left. With a width of 300 and
  // maxProgress at 80, say, half the top score gives 300 * (0.5 * 0.8 - 1) = -180, so 120 pixels
  // show; a score of 0 gives -300, and none do.
  const getPlace = (score: number) => width * ((score / maxScore) * (maxProgress / 100) - 1);
  return (
    <View
      testID="play.scoreBar"
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={styles.track}
    >
      {width > 0 ? (
        <>
          <GlidingView x={getPlace(held.score)} ms={held.ms} style={styles.line}>
            <View style={[styles.bar, styles.heldBar]} />
            <View style={styles.beside}>
              {answeredScore === undefined ? (
                <RunningScore getScore={getScore} isRunning={isRunning} />
              ) : (
                <Score value={answeredScore} />
              )}
            </View>
          </GlidingView>
          <GlidingView x={getPlace(aim.score)} ms={aim.ms} style={styles.line}>
            <View style={styles.bar} />
          </GlidingView>
        </>
      ) : null}
    </View>
  );
});

function useAim(getScore: Props['getScore'], isRunning: boolean) {
  const { after, every } = useLifetime();
  const [aim, setAim] = useState(() => ({ score: getScore(), ms: 0 }));
  useEffect(() => {
    // Without running time no timer is set; the return value below then puts the aim at zero at
    // once.
    if (!isRunning) return;
    const glide = () => setAim({ score: getScore(SECOND), ms: SECOND });
    // The bar has to be drawn at its start before it can glide.
    const stopFirst = after(30, glide);
    const stop = every(SECOND, glide);
    // Both timers have to go, or a late one would set an aim after the time has stopped.
    return () => {
      stopFirst();
      stop();
    };
  }, [after, every, getScore, isRunning]);
  return isRunning ? aim : { score: 0, ms: 0 };
}

/**
 * A component of its own, so that the ticking of useScore redraws this figure and not the bars.
 */
const RunningScore = (props: Pick<Props, 'getScore' | 'isRunning'>) => (
  <Score value={useScore(props.getScore, props.isRunning)} />
);

const Score = ({ value }: { value: number }) => (
  <AppText testID="play.score" style={barStyles(useColors()).score}>
    {value}
  </AppText>
);

const barStyles = stylesFor((colors) =>
  StyleSheet.create({
    track: { height: 22, overflow: 'hidden' },
    line: { position: 'absolute', left: 0, right: 0, top: 0, bottom: 0, justifyContent: 'center' },
    bar: { height: 12, borderRadius: 6, backgroundColor: colors.shadesGoldYellow },
    heldBar: { backgroundColor: colors.shadesGoldenRod },
    beside: { position: 'absolute', left: '100%', paddingLeft: 6 },
    score: {
      fontFamily: 'Urbanist-ExtraBold',
      fontSize: 17,
      fontVariant: ['tabular-nums'],
      color: colors.nonAdaptableLightText,
    },
  }),
);
