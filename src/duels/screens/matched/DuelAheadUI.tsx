/*
 * Draws the time before a duel, which is either gone, still being prepared or counting down. A
 * phase of `gone` replaces the whole poster with a page that offers to retry or leave. Otherwise
 * the poster stays, and just the box at its foot changes once `startDate` arrives.
 */
import { StyleSheet, View } from 'react-native';
import type { LoadedPhase } from '@/core/kit/createPages';
import { useCustomTranslation } from '@/core/services/translation';
import { stylesFor } from '@/core/theme/stylesFor';
import { useColors } from '@/core/theme/useColors';
import { textKeys } from '@/texts/textKeys';
import { AbsentState } from '@/widgets/AbsentState';
import { AppText } from '@/widgets/AppText';
import { Page } from '@/widgets/page/Page';
import { useSecondsTo } from '@/widgets/useSecondsTo';
import type { Side } from '../../rules/duelSides';
import { DuelPoster } from './DuelPoster';

type Props = {
  own: Side;
  other: Side;
  backgroundUrl?: string;
  category?: string;
  /** Once the duel is ready to be played. */
  startDate?: string;
  phase: LoadedPhase;
  reload: () => unknown;
  onClose: () => void;
};

/** Before the duel: who plays against whom, and how long it still takes. */
export function DuelAheadUI({ startDate, phase, reload, onClose, ...poster }: Props) {
  const { translationFn } = useCustomTranslation();
  // Asked first, so it wins even over a known `startDate`. Other phases are not told apart:
  // without a date they all show as preparing.
  if (phase === 'gone') {
    return (
      <Page>
        <AbsentState phase={phase} onRetry={reload} onLeave={onClose} style={styles.whole} />
      </Page>
    );
  }
  return (
    <DuelPoster {...poster} title={translationFn(textKeys.youGotAChallenge)} onClose={onClose}>
      {startDate ? <Countdown startDate={startDate} /> : <Preparing />}
    </DuelPoster>
  );
}

/**
 * A component of its own because `useSecondsTo` needs a date and a hook cannot be called on a
 * condition. Its ticking also redraws this box alone, and not the players above.
 */
function Countdown({ startDate }: { startDate: string }) {
  const { caption, seconds } = countdownStyles(useColors());
  const { translationFn } = useCustomTranslation();
  return (
    <View role="timer" testID="duel.startsIn" style={styles.countdown}>
      <AppText style={caption}>{translationFn(textKeys.startsIn)}</AppText>
      <AppText style={seconds}>{`${useSecondsTo(startDate)}s`}</AppText>
    </View>
  );
}

/**
 * Has the same box and caption style as the countdown, so that nothing jumps when one gives way to
 * the other.
 */
function Preparing() {
  const { caption } = countdownStyles(useColors());
  const { translationFn } = useCustomTranslation();
  return (
    <View testID="duel.preparing" style={styles.countdown}>
      <AppText style={caption}>{`${translationFn(textKeys.loading)}…`}</AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  whole: { flex: 1 },
  // As high in both states.
  countdown: { height: 84, alignItems: 'center', justifyContent: 'center' },
});

/**
 * With `tabular-nums` the digits are equally wide, so the number keeps its place when 18 becomes
 * 17.
 */
const countdownStyles = stylesFor((colors) =>
  StyleSheet.create({
    caption: { fontFamily: 'Urbanist-Bold', fontSize: 16, color: colors.nonAdaptableLightText },
    seconds: {
      fontFamily: 'VornelleDisplay-Regular',
      fontSize: 44,
      lineHeight: 54,
      fontVariant: ['tabular-nums'],
      color: colors.shadesGoldYellow,
    },
  }),
);
