import { View } from 'react-native';
import { animations } from '@/assets/lottie';
import type { BoardRow } from '@/core/services/records/board';
import { useCustomTranslation } from '@/core/services/translation';
import { useColors } from '@/core/theme/useColors';
import { LottieView } from '@/platform/LottieView';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { useAnnouncement } from '@/widgets/useAnnouncement';
import { cardStyles } from '../../parts/play/cardStyles';
import { GrowIn } from '../../parts/play/GrowIn';
import { OwnResult } from './OwnResult';

type Props = {
  isKnockout: boolean;
  knockoutWinnersIds?: readonly string[];
  userId: string;
  /** Where the player stands, once that is known. */
  ownRow?: BoardRow;
};

/** The quiz is over. */
export function EndFace({ isKnockout, knockoutWinnersIds = [], userId, ownRow }: Props) {
  return isKnockout && knockoutWinnersIds.length > 0 ? (
    <Winners isWinner={knockoutWinnersIds.includes(userId)} />
  ) : (
    <Completed isKnockout={isKnockout} ownRow={ownRow} />
  );
}

function Completed({ isKnockout, ownRow }: Pick<Props, 'isKnockout' | 'ownRow'>) {
  const styles = cardStyles(useColors());
  const { translationFn } = useCustomTranslation();
  const text = translationFn(isKnockout ? textKeys.knockoutCompleted : textKeys.quizCompleted);
  useAnnouncement(text);
  return (
    <View testID="play.end" style={styles.end}>
      <GrowIn style={styles.endTitle}>
        <LottieView source={animations.successTick} style={styles.tick} />
        <AppText style={styles.verdict}>{text}</AppText>
      </GrowIn>
      {ownRow ? (
        <GrowIn delay={350}>
          <OwnResult {...ownRow} />
        </GrowIn>
      ) : null}
    </View>
  );
}

function Winners({ isWinner }: { isWinner: boolean }) {
  const styles = cardStyles(useColors());
  const { translationFn } = useCustomTranslation();
  const [large, small] = isWinner
    ? [textKeys.congratulations, textKeys.youAreOneOfThem]
    : [textKeys.unfortunately, textKeys.youCouldNotAbleToShineToday];
  const ink = isWinner ? styles.good : styles.bad;
  const texts = [textKeys.weGotOurKnockoutWinners, large, small].map(translationFn);
  useAnnouncement(texts.join(' '));
  return (
    <GrowIn testID="play.end" style={styles.result}>
      {isWinner ? <LottieView source={animations.trophy} style={styles.animation} /> : null}
      <AppText style={[styles.verdict, styles.good]}>{texts[0]}</AppText>
      <AppText style={[styles.verdict, styles.cheer, ink]}>{texts[1]}</AppText>
      <AppText style={[styles.verdict, ink]}>{texts[2]}</AppText>
    </GrowIn>
  );
}
