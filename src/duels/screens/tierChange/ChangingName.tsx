/*
 * Swaps the old tier's name for the new one with the same kind of slide that moves the badges, and
 * reveals the rating when the slide is over. Both names lie in one place, one above the other, and
 * are sized separately to fit a single line. The rating is drawn from the start but transparent,
 * so it takes up its room and the names do not shift when it appears.
 */
import { View } from 'react-native';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import type { TierChangeResult } from '@/quiz/rules/tierChange';
import type { RatingBadge } from '@/quiz/rules/vnrBadges';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { Icon } from '@/widgets/Icon';
import { Slide } from './Slide';
import type { TierSlide } from './useTierSlide';
import { vnrTierChangeUIStyles } from './vnrTierChangeUIStyles';

type Props = { data: TierChangeResult; slide: TierSlide };

/** The new tier's name takes the old one's place; below it then stands the rating. */
export function ChangingName({ data, slide }: Props) {
  const styles = vnrTierChangeUIStyles(useColors());
  return (
    <View style={styles.names}>
      <View style={styles.name}>
        <Slide x={slide.oldX}>
          <TierName badge={data.lastSeenBadge} />
        </Slide>
        <Slide x={slide.newX}>
          <TierName badge={data.latestBadge} />
        </Slide>
      </View>
      <Rating data={data} isShown={slide.isOver} />
    </View>
  );
}

function TierName({ badge }: { badge: RatingBadge }) {
  const colors = useColors();
  const styles = vnrTierChangeUIStyles(colors);
  // Translated before measuring, as the length depends on the language.
  const name = useCustomTranslation().translationFn(badge.name);
  // The longest names would not fit into one line. Hindi vowel signs take no room of their own.
  const letters = name.replace(/[\u0900-\u0903\u093A-\u094F]/g, '').length;
  // Reckons 0.72 of the font size as the width of a letter and 328 as the room for the line. Nine
  // letters would allow 50.6 and are held at 50; the ten of "Enthusiast" give 328 / 7.2, about
  // 45.6. A name with no letters divides by zero, gets Infinity and so also ends at 50.
  const fontSize = Math.min(50, 328 / (letters * 0.72));
  return (
    <AppText
      numberOfLines={1}
      style={[textStyles(colors).paytoneLarge, styles.text, styles.capitals, { fontSize }]}
    >
      {name}
    </AppText>
  );
}

type RatingProps = { data: TierChangeResult; isShown: boolean };

function Rating({ data: { vnr, action }, isShown }: RatingProps) {
  // Whatever is not a promotion is drawn as a move down: one arrow icon serves both, turned by
  // 270° or 90°, and the green is kept for the way up.
  const isPromotion = action === 'promoted';
  const colors = useColors();
  const styles = vnrTierChangeUIStyles(colors);
  const { extraLargeHeadlineMedium, headlineRegular } = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  return (
    <View style={[styles.rating, { opacity: isShown ? 1 : 0 }]}>
      <AppText style={[extraLargeHeadlineMedium, styles.text, styles.capitals]}>
        {translationFn(textKeys.vnrTier)}
      </AppText>
      <View style={styles.row}>
        <View style={{ transform: [{ rotate: isPromotion ? '270deg' : '90deg' }] }}>
          <Icon
            name="arrowForward"
            size={18}
            color={isPromotion ? colors.shadesMediumSpringGreen : colors.nonAdaptableLightText}
          />
        </View>
        <AppText style={[headlineRegular, styles.text]}>
          {`${vnr} ${translationFn(textKeys.vnr)}`}
        </AppText>
      </View>
    </View>
  );
}
