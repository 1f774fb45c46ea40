/*
 * Shows the player on the left, the opponent mirrored on the right, and the points for the current
 * question between them. Scoreboard itself only deals out props: each Player gets a total and a
 * lifeline, and what is left over goes to Points. Points alone follows the running score, so the
 * photos and totals need not be drawn again while it changes.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Lifeline } from '@/core/services/records/question';
import { useCustomTranslation } from '@/core/services/translation';
import { stylesFor } from '@/core/theme/stylesFor';
import { useColors } from '@/core/theme/useColors';
import { PlayerPhoto } from '@/live/parts/play/PlayerPhoto';
import { useScore } from '@/live/parts/play/useScore';
import { textKeys, type TextKey } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { ChallengeLifeLineTopHeader } from './ChallengeLifeLineTopHeader';
import type { Sides } from './duelPlayProps';

/**
 * These travel as the rest of the props in Scoreboard, so a field added here reaches Points
 * without another change.
 */
type PointsProps = {
  /**
   * A function instead of a number: the parent can hand over the same one while the score runs,
   * and the memo holds.
   */
  getScore: () => number;
  isRunning: boolean;
  /** Held by an answer. */
  answeredScore?: number;
};

type Props = PointsProps & {
  sides: Sides;
  /** Both totals, as they were before this question. */
  userScore: number;
  opponentScore: number;
  userLifeline?: Lifeline;
  /**
   * Comes with the news of the opponent's answer and is undefined before it.
   */
  opponentLifeline?: Lifeline;
};

/** The two players with their scores; between them the points at stake. */
export const Scoreboard = memo(function Scoreboard(props: Props) {
  // Both comparisons count a tie as ahead: at 500 to 500 both are green, at 500 to 450 the
  // opponent turns red.
  const { sides, userScore, opponentScore, userLifeline, opponentLifeline, ...points } = props;
  return (
    <View style={styles.row}>
      <Player
        id="you"
        name={textKeys.you}
        photo={sides.own.photo}
        score={userScore}
        isAhead={userScore >= opponentScore}
        lifeline={userLifeline}
      />
      <Points {...points} />
      <Player
        id="opponent"
        name={textKeys.opponent}
        photo={sides.other.photo}
        score={opponentScore}
        isAhead={opponentScore >= userScore}
        lifeline={opponentLifeline}
      />
    </View>
  );
});

type PlayerProps = {
  /**
   * Decides the side of the row and ends the test ids of score and lifelines, as in
   * duel.score.you.
   */
  id: 'you' | 'opponent';
  name: TextKey;
  photo?: string;
  score: number;
  isAhead: boolean;
  lifeline?: Lifeline;
};

function Player({ id, name, photo, score, isAhead, lifeline }: PlayerProps) {
  const colors = useColors();
  const styles = scoreboardStyles(colors);
  const { translationFn } = useCustomTranslation();
  const color = isAhead ? colors.shadesMediumSpringGreen : colors.shadesSalmonRed;
  // Reversing the row puts the opponent's photo at the outer edge. The line inside is not
  // reversed: the name stands before the score on both sides.
  const isRight = id === 'opponent';
  return (
    <View style={[styles.player, isRight && styles.rightPlayer]}>
      <PlayerPhoto photo={photo} size={36} ring={color} />
      <View style={[styles.words, isRight && styles.rightWords]}>
        <View style={styles.line}>
          <AppText numberOfLines={1} style={styles.name}>
            {translationFn(name)}
          </AppText>
          <AppText testID={`duel.score.${id}`} style={[styles.score, { color }]}>
            {score}
          </AppText>
        </View>
        <ChallengeLifeLineTopHeader testID={`duel.lifelines.${id}`} activeLifeline={lifeline} />
      </View>
    </View>
  );
}

function Points({ getScore, isRunning, answeredScore }: PointsProps) {
  const styles = scoreboardStyles(useColors());
  // Called even when an answer already holds its score, since a hook may not depend on a
  // condition.
  const running = useScore(getScore, isRunning);
  // An answer worth 0 must show 0, so the fallback is for undefined and null only; a plain "or"
  // would let the running score through.
  return (
    <View style={styles.points}>
      <AppText testID="play.score" style={styles.pointsText}>
        {answeredScore ?? running}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 6 },
});

/**
 * Figures of equal width and a least width for the box keep the row from trembling while the
 * points change.
 */
const scoreboardStyles = stylesFor((colors) =>
  StyleSheet.create({
    player: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 5 },
    rightPlayer: { flexDirection: 'row-reverse' },
    words: { flexShrink: 1, gap: 4 },
    rightWords: { alignItems: 'flex-end' },
    line: { flexDirection: 'row', alignItems: 'baseline', gap: 5 },
    name: {
      flexShrink: 1,
      fontFamily: 'Urbanist-SemiBold',
      fontSize: 12,
      color: colors.nonAdaptableLightText,
    },
    score: { fontFamily: 'Urbanist-ExtraBold', fontSize: 18, fontVariant: ['tabular-nums'] },
    points: {
      minWidth: 52,
      alignItems: 'center',
      paddingVertical: 8,
      borderRadius: 14,
      borderBottomWidth: 3,
      borderColor: colors.nonAdaptableExtraDarkBrown,
      backgroundColor: colors.shadesGoldYellow,
    },
    pointsText: {
      fontFamily: 'Urbanist-ExtraBold',
      fontSize: 19,
      fontVariant: ['tabular-nums'],
      color: colors.nonAdaptableDarkText,
    },
  }),
);
