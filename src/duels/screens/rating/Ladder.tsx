/*
 * Draws the table of rating tiers: a heading, a row of column titles and one step for each entry
 * of vnrBadges. The steps stand in the order of that list, as nothing here sorts them. The lowest
 * rating of a tier serves as its key, so two tiers must not begin at the same rating.
 */
import { View } from 'react-native';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { Picture } from '@/platform/Picture';
import { vnrBadges, type RatingBadge } from '@/quiz/rules/vnrBadges';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { vornelleRatingUIStyles } from './vornelleRatingUIStyles';

/** All tiers with their ranges, the lowest first. */
export function Ladder() {
  const colors = useColors();
  const styles = vornelleRatingUIStyles(colors);
  const { headlineRegular, headlineSemiBold } = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  return (
    <View style={styles.ladder}>
      <AppText role="heading" style={headlineSemiBold}>
        {translationFn(textKeys.howLevelsAreDetermined)}
      </AppText>
      <View style={styles.titles}>
        <AppText style={[headlineRegular, styles.badgeTitle]}>
          {translationFn(textKeys.badge)}
        </AppText>
        <AppText style={[headlineRegular, styles.name]}>{translationFn(textKeys.name)}</AppText>
        <AppText style={headlineRegular}>{translationFn(textKeys.vnr)}</AppText>
      </View>
      <View style={styles.steps}>
        {vnrBadges.map((badge) => (
          <Step key={badge.minRating} badge={badge} />
        ))}
      </View>
    </View>
  );
}

/**
 * A tier without an upper bound shows the translated word for "above" in its place; a bound of 0
 * would still be shown as a number. The name begins 65 from the row's inner edge, a picture of 40
 * and a gap of 25, which matches the title row's 55 and gap of 10. Change one of these and the
 * columns part.
 */
function Step({ badge }: { badge: RatingBadge }) {
  const { name, minRating, maxRating, imageUrl } = badge;
  const colors = useColors();
  const styles = vornelleRatingUIStyles(colors);
  const { subHeadlineMedium, subHeadlineSemiBold } = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  return (
    <View style={styles.step}>
      <Picture source={{ uri: imageUrl }} style={styles.picture} />
      <AppText style={[subHeadlineMedium, styles.name]}>{translationFn(name)}</AppText>
      <AppText style={subHeadlineSemiBold}>
        {`${minRating} – ${maxRating ?? translationFn(textKeys.above)}`}
      </AppText>
    </View>
  );
}
