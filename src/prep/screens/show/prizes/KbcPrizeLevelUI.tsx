/*
 * Lays out the prize page: the lifelines on top, then the ladder or AbsentState, with the note on
 * play money as its foot. The number of rungs alone decides which of the two is shown; `phase`
 * only tells AbsentState what to say. Nothing is kept here, and a press on a rung goes straight to
 * the caller.
 */
import { StyleSheet, View } from 'react-native';
import { prepareImages as images } from '@/assets/images/prepare';
import type { LoadedPhase } from '@/core/kit/createPages';
import { useCustomTranslation } from '@/core/services/translation';
import { stylesFor } from '@/core/theme/stylesFor';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { Picture } from '@/platform/Picture';
import { GamePage } from '@/quiz/parts/ladder/GamePage';
import { textKeys } from '@/texts/textKeys';
import { AbsentState } from '@/widgets/AbsentState';
import { AppText } from '@/widgets/AppText';
import type { Climb, PrizeLadderRung } from '../../../rules/prizeLadder';
import type { ShowLifeline } from '../../../rules/showQuestion';
import { PlayMoneyNote } from '../PlayMoneyNote';
import { PrizeLadder } from './PrizeLadder';

type Props = {
  phase: LoadedPhase;
  /**
   * Already cut to the number of loaded questions by the caller, so an empty list means that the
   * level is not there, be it still loading or failed.
   */
  rungs: readonly PrizeLadderRung[];
  climb: Climb;
  /**
   * Empty until the level has loaded. The lifelines are drawn all the same, and none of them is
   * pale until then.
   */
  usedLifelines: readonly ShowLifeline[];
  nextRound: boolean;
  onRetry: () => void;
  /**
   * Gets the whole rung, as the caller needs both its `id` and its amount.
   */
  onRungPress: (rung: PrizeLadderRung) => void;
};

export function KbcPrizeLevelUI(props: Props) {
  const { phase, rungs, climb, usedLifelines, nextRound, onRetry, onRungPress } = props;
  const styles = prizeLevelStyles(useColors());
  const { translationFn } = useCustomTranslation();
  // The foot and the body share this test, so the note on play money appears only together with
  // amounts.
  const hasLadder = rungs.length > 0;
  return (
    <GamePage
      header={{ gameName: translationFn(textKeys.kbc), headerColor: 'transparent' }}
      foot={hasLadder ? <PlayMoneyNote /> : null}
      style={styles.page}
    >
      <LifelineStatus used={usedLifelines} />
      {hasLadder ? (
        <PrizeLadder rungs={rungs} climb={climb} nextRound={nextRound} onRungPress={onRungPress} />
      ) : (
        <AbsentState phase={phase} onRetry={onRetry} style={styles.absent} />
      )}
    </GamePage>
  );
}

/**
 * Each entry holds the lifeline's name, its label and its picture. The name has to match the one
 * in `usedLifelines`, or the lifeline would never turn pale. `as const` keeps the names as literal
 * types, so `includes` accepts them, and a misspelt one fails to compile. The label "50:50" goes
 * through the translation function like the keys do.
 */
const lifelines = [
  ['bonus_shot', textKeys.bonus, images.imgBonusShot],
  ['fifty_fifty', '50:50', images.imgFiftyFifty],
  ['flip_the_question', textKeys.flip, images.imgFlip],
] as const;

/** The three lifelines; those that the player has used are pale. */
function LifelineStatus({ used }: { used: readonly ShowLifeline[] }) {
  // Calls the same style function as the page above, so both draw on one sheet. Nothing here can
  // be pressed: these are plain views that only report what has been used.
  const colors = useColors();
  const styles = prizeLevelStyles(colors);
  const { translationFn } = useCustomTranslation();
  return (
    <View style={styles.lifelines}>
      {lifelines.map(([name, label, picture]) => (
        <View
          key={name}
          testID={`show.status.${name}`}
          style={[styles.lifeline, used.includes(name) && styles.used]}
        >
          <Picture source={picture} resizeMode="contain" style={styles.icon} />
          <AppText style={[textStyles(colors).bodyBold, styles.name]}>
            {translationFn(label)}
          </AppText>
        </View>
      ))}
    </View>
  );
}

/**
 * Each lifeline takes an equal third of the row, less the gaps. A radius of 22 is half of the
 * height of 44 and gives fully round ends, so change the two together. `used` fades the whole
 * pill, with its border, picture and text.
 */
const prizeLevelStyles = stylesFor((colors) =>
  StyleSheet.create({
    page: { backgroundColor: colors.shadesNonAdaptableDeepNavy },
    absent: { flex: 1 },
    lifelines: { flexDirection: 'row', gap: 10, paddingHorizontal: 16, paddingBottom: 10 },
    lifeline: {
      flex: 1,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: 6,
      height: 44,
      borderRadius: 22,
      borderWidth: 1,
      borderColor: colors.shadesNonAdaptableLightYellow,
      backgroundColor: colors.shadesNonAdaptableRoyalBlue,
    },
    used: { opacity: 0.4 },
    icon: { width: 24, height: 24 },
    name: { color: colors.nonAdaptableLightText },
  }),
);
