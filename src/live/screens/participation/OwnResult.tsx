/*
 * Shows how the quiz ended for the player: a trophy with the prize, or a face with thanks, and
 * below it the rank and score where they are known. `OwnResult` picks the parts and announces the
 * headline, while each `Figure` announces its own label and value. The score counts up on screen,
 * but its final value is what gets announced.
 */
import { StyleSheet, View } from 'react-native';
import { animations } from '@/assets/lottie';
import { quizImages } from '@/assets/images/quiz';
import { useCustomTranslation } from '@/core/services/translation';
import { stylesFor } from '@/core/theme/stylesFor';
import { useColors } from '@/core/theme/useColors';
import { LottieView } from '@/platform/LottieView';
import { Picture } from '@/platform/Picture';
import { PrizeAmount } from '@/quiz/parts/card/PrizeAmount';
import { sayPrize } from '@/quiz/rules/sayPrize';
import { textKeys, type TextKey } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { useAnnouncement } from '@/widgets/useAnnouncement';
import { useCountUp } from '@/widgets/useCountUp';
import { GrowIn } from '../../parts/play/GrowIn';
import type { Outcome } from '../../rules/outcome';

/** What the player takes home: a prize or a kind face, with place and points. */
export function OwnResult({ rank, score, prize }: Outcome) {
  const styles = resultStyles(useColors());
  const { translationFn } = useCustomTranslation();
  const headline = translationFn(prize ? textKeys.youWon : textKeys.thanksForPlaying);
  // The prize is drawn by `PrizeAmount`, apart from the headline, so the announcement has to add
  // it in words.
  useAnnouncement(
    prize ? `${headline} ${sayPrize(prize, translationFn(textKeys.zelks))}` : headline,
  );
  // The two figures are tested differently on purpose of their values: a score of 0 is a real
  // result and is shown, whereas a rank of 0 is left out like a missing one.
  return (
    <GrowIn testID="play.ownResult" style={styles.result}>
      {prize ? (
        <LottieView source={animations.trophy} style={styles.trophy} />
      ) : (
        <Picture source={quizImages.imgFace3} resizeMode="contain" style={styles.face} />
      )}
      <View style={styles.words}>
        <AppText style={styles.headline}>{headline}</AppText>
        {prize ? <PrizeAmount {...prize} style={styles.prize} /> : null}
      </View>
      <View style={styles.figures}>
        {rank ? <Figure name={textKeys.yourRank} value={rank} mark="#" /> : null}
        {score === undefined ? null : <Score score={score} />}
      </View>
    </GrowIn>
  );
}

/**
 * A component of its own, because `useCountUp` is a hook and must not be called conditionally in
 * `OwnResult`, where the score may be missing. The redraws while counting also stay within this
 * figure.
 */
const Score = ({ score }: { score: number }) => (
  <Figure name={textKeys.yourScore} value={score} shown={useCountUp(score)} />
);

type FigureProps = {
  name: TextKey;
  value: number;
  /** On the way to the value. */
  shown?: number;
  /**
   * Stands before the number on screen, so rank 4 reads "#4". The announcement leaves it out.
   */
  mark?: string;
};

/**
 * Without `shown` the value itself is drawn, as for the rank.
 */
function Figure({ name, value, shown = value, mark = '' }: FigureProps) {
  const styles = resultStyles(useColors());
  const { translationFn } = useCustomTranslation();
  const text = translationFn(name);
  // Uses `value` and not `shown`; otherwise the text would change with every step of the count.
  useAnnouncement(`${text}: ${value}`);
  return (
    <View style={styles.figure}>
      <AppText style={styles.value}>{`${mark}${shown}`}</AppText>
      <AppText style={styles.name}>{text}</AppText>
    </View>
  );
}

/**
 * The `tabular-nums` in `value` give all digits the same width, so the centred number does not
 * jitter while it counts up.
 */
const resultStyles = stylesFor((colors) =>
  StyleSheet.create({
    result: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 14 },
    // In a low window the drawing gives way. It has room around it for its confetti.
    trophy: { flexShrink: 1, width: 210, height: 210, marginVertical: -24 },
    face: { flexShrink: 1, width: 96, height: 96 },
    headline: {
      fontFamily: 'VornelleDisplay-Regular',
      fontSize: 24,
      textAlign: 'center',
      color: colors.nonAdaptableLightText,
    },
    words: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 10 },
    prize: {
      fontFamily: 'VornelleDisplay-Regular',
      fontSize: 34,
      lineHeight: 44,
      color: colors.shadesGoldYellow,
    },
    figures: { alignSelf: 'stretch', flexDirection: 'row', justifyContent: 'center', gap: 12 },
    figure: {
      flex: 1,
      maxWidth: 200,
      alignItems: 'center',
      paddingHorizontal: 14,
      paddingVertical: 10,
      borderRadius: 22,
      backgroundColor: colors.nonAdaptiveRoyalPurple,
    },
    value: {
      fontFamily: 'VornelleDisplay-Regular',
      fontSize: 36,
      fontVariant: ['tabular-nums'],
      color: colors.nonAdaptableLightText,
    },
    name: { fontFamily: 'Urbanist-Bold', fontSize: 14, color: colors.nonAdaptableLightText },
  }),
);
