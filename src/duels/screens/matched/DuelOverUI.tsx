/*
 * Fills the poster with a finished duel. The outcome picks the title, which is also handed to
 * `useAnnouncement`. The player's own rating goes from the old value to the new one through
 * `useCountUp`, while the opponent's stands at its final value. The trophy and the celebration
 * depend on `isUserWinner`.
 */
import { StyleSheet, useWindowDimensions } from 'react-native';
import { animations } from '@/assets/lottie';
import { useCustomTranslation } from '@/core/services/translation';
import { useColors } from '@/core/theme/useColors';
import { GrowIn } from '@/live/parts/play/GrowIn';
import { LottieView } from '@/platform/LottieView';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { Celebration } from '@/widgets/Celebration';
import { PrimaryButton } from '@/widgets/PrimaryButton';
import { useAnnouncement } from '@/widgets/useAnnouncement';
import { useCountUp } from '@/widgets/useCountUp';
import { getOutcome, type ShownResult } from '../../rules/duelResult';
import { DuelPoster } from './DuelPoster';

/**
 * Looked up with what `getOutcome` returns, so a further outcome needs its title here too.
 */
const titles = {
  won: textKeys.youWon,
  lost: textKeys.youLost,
  undecided: textKeys.nobodyWon,
} as const;

type Props = { result: ShownResult; name: string; photo?: string; onClose: () => void };

/** After the duel: who has won, and what it has done to both ratings. */
export function DuelOverUI({ result, name, photo, onClose }: Props) {
  // `opponentNewVnr` may be undefined. Then the opponent gets neither a rating nor a change, as a
  // subtraction would give NaN.
  const { isUserWinner, oldVnr, newVnr, opponentOldVnr, opponentNewVnr } = result;
  const { translationFn } = useCustomTranslation();
  // Below a height of 700 the trophy shrinks from 190 to 100, which leaves more room for the
  // players and the button.
  const isShort = useWindowDimensions().height < 700;
  const title = translationFn(titles[getOutcome(result)]);
  useAnnouncement(title);
  // `useCountUp` is a hook although it stands among the props, so it must not move into a
  // condition. The celebration comes after the poster because later siblings are painted over
  // earlier ones.
  return (
    <>
      <DuelPoster
        title={title}
        category={result.questionCategory}
        backgroundUrl={result.backgroundUrl}
        own={{
          name,
          photo,
          rating: useCountUp(newVnr, oldVnr),
          note: <Change by={newVnr - oldVnr} />,
        }}
        other={{
          name: result.opponentUserName,
          photo: result.opponentPhoto,
          rating: opponentNewVnr,
          note:
            opponentNewVnr === undefined ? null : <Change by={opponentNewVnr - opponentOldVnr} />,
        }}
        onClose={onClose}
      >
        <GrowIn delay={300} style={styles.trophy}>
          {isUserWinner ? (
            <LottieView
              source={animations.trophy}
              style={isShort ? styles.smallPicture : styles.picture}
            />
          ) : null}
        </GrowIn>
        <PrimaryButton
          testID="duel.goOn"
          title={translationFn(textKeys.proceed)}
          onPress={onClose}
        />
      </DuelPoster>
      {isUserWinner ? <Celebration delay={400} /> : null}
    </>
  );
}

/**
 * The sign is written apart from the amount, so that a loss gets a real minus and not a hyphen.
 * From 1200 to 1185 `by` is -15 and shows as −15, a gain of 15 shows as +15, and 0 has no sign.
 */
function Change({ by }: { by: number }) {
  const { shadesMediumSpringGreen, nonAdaptableLightText } = useColors();
  const { translationFn } = useCustomTranslation();
  // Only a gain gets the green. A loss and an unchanged rating share the light colour.
  const color = by > 0 ? shadesMediumSpringGreen : nonAdaptableLightText;
  return (
    <AppText testID="duel.ratingChange" style={[styles.change, { color }]}>
      {`${by < 0 ? '−' : by > 0 ? '+' : ''}${Math.abs(by)} ${translationFn(textKeys.vnr)}`}
    </AppText>
  );
}

const styles = StyleSheet.create({
  trophy: { alignItems: 'center' },
  picture: { width: 190, height: 190 },
  smallPicture: { width: 100, height: 100 },
  change: { fontFamily: 'Urbanist-ExtraBold', fontSize: 17 },
});
