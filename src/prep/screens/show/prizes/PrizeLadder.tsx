/*
 * Draws the rungs of a prize run as a column of tappable rows, with the first rung of the array at
 * the bottom. PrizeLadder asks getRungState for the state of each place and hands it down, so a
 * Rung decides nothing about progress itself. That state settles whether the row can be pressed,
 * whether it shows a diamond and whether the Marker is drawn behind its text. Row height, scroll
 * distance and the marker's climb share the one constant ROW, so these three have to change
 * together.
 */
import { Animated, StyleSheet } from 'react-native';
import { stylesFor } from '@/core/theme/stylesFor';
import { useColors } from '@/core/theme/useColors';
import { useCustomTranslation } from '@/core/services/translation';
import { ClimbingList } from '@/quiz/parts/ladder/ClimbingList';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { GradientBackground } from '@/widgets/GradientBackground';
import { Tappable } from '@/widgets/Tappable';
import { useGrowth } from '@/widgets/useGrowth';
import { getRungState, type Climb, type PrizeLadderRung } from '../../../rules/prizeLadder';

/**
 * Height of one rung in layout points. The heights must be fixed, because the list gets its height
 * by multiplication and not by measuring.
 */
const ROW = 55;

type Props = {
  rungs: readonly PrizeLadderRung[];
  climb: Climb;
  /** The marker climbs from the rung that has just been won. */
  nextRound: boolean;
  onRungPress: (rung: PrizeLadderRung) => void;
};

/** The lowest rung stands at the bottom; the last one that was won is the lowest in sight. */
export function PrizeLadder({ rungs, climb, nextRound, onRungPress }: Props) {
  const styles = prizeLadderStyles(useColors());
  // Number of rungs under the last one attempted. With 10 rungs and attempted at 4 this is 3, so
  // heightAbove becomes 55 * (10 - 3) = 385. With attempted at 0 the clamp keeps it at 0 instead
  // of -1, and a level that is not the current one counts its full height.
  const below = climb.isCurrentLevel ? Math.max(0, climb.attempted - 1) : 0;
  return (
    <ClimbingList
      testID="show.ladder"
      heightAbove={ROW * (rungs.length - below)}
      contentContainerStyle={styles.rungs}
    >
      {rungs.map((rung, place) => (
        <Rung
          key={rung.id}
          rung={rung}
          state={getRungState(place, climb)}
          nextRound={nextRound}
          onPress={() => onRungPress(rung)}
        />
      ))}
    </ClimbingList>
  );
}

type RungProps = Pick<Props, 'nextRound'> & {
  rung: PrizeLadderRung;
  state: ReturnType<typeof getRungState>;
  onPress: () => void;
};

function Rung({ rung, state, nextRound, onPress }: RungProps) {
  const colors = useColors();
  const styles = prizeLadderStyles(colors);
  const { translationFn } = useCustomTranslation();
  const { id, amount, isMilestone } = rung;
  // A milestone wins over the mark: a marked milestone keeps its own text style, but still gets
  // the Marker and the glow.
  const look = isMilestone ? styles.milestone : state.isMarked ? styles.next : styles.plain;
  return (
    <Tappable
      testID={`show.rung.${id}`}
      label={`${translationFn(textKeys.question)} ${id}, ${amount}`}
      aria-current={state.isMarked ? 'step' : undefined}
      disabled={!state.isOpen}
      onPress={onPress}
      style={styles.rung}
    >
      {state.isMarked ? <Marker climbs={nextRound} /> : null}
      <AppText style={[styles.number, look]}>{id}</AppText>
      <AppText style={[styles.diamond, state.isMarked && styles.glow]}>
        {state.hasDiamond ? '◆' : ''}
      </AppText>
      <AppText style={[styles.amount, look]}>{amount}</AppText>
    </Tappable>
  );
}

/**
 * Fills the marked rung behind its text. It has to stay the first child of the row, since later
 * siblings are painted over it.
 */
function Marker({ climbs }: { climbs: boolean }) {
  const { shadesNonAdaptablePumpkinOrange: orange, shadesNonAdaptableRoyalBlue: blue } =
    useColors();
  const growth = useGrowth(500, undefined, 100);
  // A positive translateY lies further down. When climbing, the marker starts 55 points low, on
  // the rung beneath, is at 27.5 halfway and ends at 0; otherwise both ends are 0 and it stays
  // put.
  const translateY = growth.interpolate({ inputRange: [0, 1], outputRange: [climbs ? ROW : 0, 0] });
  return (
    <Animated.View style={[markerStyle, { transform: [{ translateY }] }]}>
      <GradientBackground
        colors={[blue, '#2A6FD6', blue]}
        borderRadius={24}
        style={{ flex: 1, borderWidth: 2, borderColor: orange }}
      />
    </Animated.View>
  );
}

/**
 * Insets of 4 leave 55 - 8 = 47 points of height, so the border radius of 24 rounds the ends
 * fully.
 */
const markerStyle = { position: 'absolute', top: 4, bottom: 4, left: 12, right: 12 } as const;

const prizeLadderStyles = stylesFor((colors) =>
  StyleSheet.create({
    rungs: { flexGrow: 1, flexDirection: 'column-reverse' },
    rung: {
      width: '100%',
      maxWidth: 440,
      alignSelf: 'center',
      height: ROW,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
    },
    number: { width: 44, textAlign: 'right' },
    diamond: { width: 48, fontSize: 18, textAlign: 'center', color: colors.shadesGoldenRod },
    glow: {
      textShadowColor: colors.shadesGoldYellow,
      textShadowOffset: { width: 0, height: 0 },
      textShadowRadius: 10,
    },
    amount: { width: 170 },
    plain: { fontFamily: 'Urbanist-SemiBold', fontSize: 20, color: colors.shadesGoldenRod },
    next: { fontFamily: 'Urbanist-Bold', fontSize: 24, color: colors.shadesGoldYellow },
    milestone: { fontFamily: 'Urbanist-Bold', fontSize: 24, color: colors.nonAdaptableLightText },
  }),
);
