/*
 * Shows the banner of an event with a pressable pill for the prize money. It keeps no state: the
 * parent decides whether a certificate is waiting and what a press does.
 */
import { View } from 'react-native';
import { generalImages } from '@/assets/images/general';
import { formatPrize } from '@/core/kit/money';
import type { Quizathon } from '@/core/services/records/quizathon';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { Picture } from '@/platform/Picture';
import { CardBanner } from '@/quiz/parts/card/CardBanner';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { Icon } from '@/widgets/Icon';
import { Tappable } from '@/widgets/Tappable';
import { quizathonDetailStyle } from './quizathonDetailStyle';

/**
 * `hasCertificate` changes only the look, adding the glow and the dot. The pill can be pressed
 * either way.
 */
type Props = {
  quizathon: Quizathon;
  /** The player has earned a certificate and not claimed it yet. */
  hasCertificate: boolean;
  onPress: () => void;
};

/** The picture of the event, and over its edge what can be won. */
export function BannerAndPrize({ quizathon, hasCertificate, onPress }: Props) {
  const colors = useColors();
  const styles = quizathonDetailStyle(colors);
  const { translationFn } = useCustomTranslation();
  // Formatted once, so the label and the visible text can't differ.
  const prize = formatPrize(quizathon.totalPrizeAmount);
  // The fragment adds no view of its own, so the banner and the pill are laid out directly by the
  // parent, which measures the two together. The label puts the words for the prize pool before
  // the amount, since the pill itself shows just the amount. An event without a thumbnail passes
  // an undefined address to the banner.
  return (
    <>
      <CardBanner address={quizathon.thumbnailImage?.cfUrl} />
      <Tappable
        testID="quizathonDetail.prize"
        label={`${translationFn(textKeys.totalPrizePool)} ${prize}`}
        onPress={onPress}
        style={[styles.pill, hasCertificate && styles.glow]}
      >
        <Picture source={generalImages.icPrize} style={styles.prize} />
        <AppText style={[textStyles(colors).largeHeadlineExtraBold, styles.pillText]}>
          {prize}
        </AppText>
        <Icon name="arrowForward" size={20} color={colors.nonAdaptableDarkText} />
        {hasCertificate ? <View testID="quizathonDetail.prize.dot" style={styles.dot} /> : null}
      </Tappable>
    </>
  );
}
