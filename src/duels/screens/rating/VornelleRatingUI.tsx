/*
 * Lays out the page that explains the rating: the badge for the given rating, two paragraphs of
 * text and the ladder of all tiers. The rating affects the badge alone; the rest reads the same
 * for whoever opens the page. Scrolling content sits inside a page whose bar carries the title and
 * the way back.
 */
import { View } from 'react-native';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { VnrBadge } from '@/quiz/parts/rating/VnrBadge';
import { getBadgeForRating } from '@/quiz/rules/vnrBadges';
import { textKeys, type TextKey } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { Page } from '@/widgets/page/Page';
import { PageScroll } from '@/widgets/page/PageScroll';
import { Ladder } from './Ladder';
import { vornelleRatingUIStyles } from './vornelleRatingUIStyles';

/**
 * Null leaves the badge out, while 0 is a rating like others and gets its badge. The controller
 * puts 0 in place of a rating that was not passed.
 */
type Props = { rating: number | null; onBackPress: () => void };

export function VornelleRatingUI({ rating, onBackPress }: Props) {
  const styles = vornelleRatingUIStyles(useColors());
  const { translationFn } = useCustomTranslation();
  const { whatIsVNR, whatIsVNRExplanation, whyVNR, whyVNRExplanation } = textKeys;
  return (
    <Page bar={{ title: translationFn(textKeys.VornelleRating), onBackPress }}>
      <PageScroll contentContainerStyle={styles.content}>
        {rating === null ? null : (
          <View style={styles.badge}>
            <VnrBadge rating={rating} ratingBadge={getBadgeForRating(rating)} />
          </View>
        )}
        <Paragraph heading={whatIsVNR} text={whatIsVNRExplanation} />
        <Paragraph heading={whyVNR} text={whyVNRExplanation} />
        <Ladder />
      </PageScroll>
    </Page>
  );
}

/**
 * Takes text keys, not finished texts, and translates them itself, so a caller must not translate
 * them first.
 */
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
