import { ScrollView, View } from 'react-native';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { useInsets } from '@/platform/Insets';
import { VnrBadge } from '@/quiz/parts/rating/VnrBadge';
import type { RatingBadge } from '@/quiz/rules/vnrBadges';
import { textKeys, type TextKey } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { TopBar } from '@/widgets/TopBar';
import { Ladder } from './Ladder';
import { vornelleRatingUIStyles } from './vornelleRatingUIStyles';

type Props = { rating: number; ratingBadge: RatingBadge | null; onBackPress: () => void };

export function VornelleRatingUI({ rating, ratingBadge, onBackPress }: Props) {
  const styles = vornelleRatingUIStyles(useColors());
  const { top, bottom } = useInsets();
  const { translationFn } = useCustomTranslation();
  const { whatIsVNR, whatIsVNRExplanation, whyVNR, whyVNRExplanation } = textKeys;
  return (
    <View style={styles.screen}>
      <TopBar title={translationFn(textKeys.VornelleRating)} onBackPress={onBackPress} />
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[
          styles.content,
          { paddingTop: 76 + top, paddingBottom: 24 + bottom },
        ]}
      >
        {rating > 0 ? (
          <View style={styles.badge}>
            <VnrBadge rating={rating} ratingBadge={ratingBadge} />
          </View>
        ) : null}
        <Paragraph heading={whatIsVNR} text={whatIsVNRExplanation} />
        <Paragraph heading={whyVNR} text={whyVNRExplanation} />
        <Ladder />
      </ScrollView>
    </View>
  );
}

function Paragraph({ heading, text }: { heading: TextKey; text: TextKey }) {
  const colors = useColors();
  const styles = vornelleRatingUIStyles(colors);
  const { headlineSemiBold, subHeadlineMedium, labelsSecondary } = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  return (
    <View style={styles.paragraph}>
      <AppText role="heading" style={headlineSemiBold}>
        {translationFn(heading)}
      </AppText>
      <AppText style={[subHeadlineMedium, labelsSecondary]}>{translationFn(text)}</AppText>
    </View>
  );
}
