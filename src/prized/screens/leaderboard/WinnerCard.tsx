/*
 * Draws the card that is turned into a picture for sharing: headline, quiz banner, player's name,
 * a sentence about the result, and the logo. The caller passes a ref, which lands on the outermost
 * view, so whatever is inside that view belongs to the picture. isTopTen chooses both the headline
 * and the sentence, and these two have to agree. The name beside the logo is printed straight from
 * textKeys, without translation.
 */
import type { ComponentRef, Ref } from 'react';
import { View } from 'react-native';
import { generalImages } from '@/assets/images/general';
import { formatString } from '@/core/kit/text';
import type { Mcq } from '@/core/services/records/mcq';
import { useCustomTranslation } from '@/core/services/translation';
import { useColors } from '@/core/theme/useColors';
import { Picture } from '@/platform/Picture';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { GradientText } from '@/widgets/GradientText';
import { Logo } from '@/widgets/Logo';
import { shareQuizWinnerPostForTop } from '../../rules/topTen';
import { shareQuizWinnerPostStyles } from './shareQuizWinnerPostStyles';

type Props = {
  /**
   * Must point at a real native view. That is why the card sets collapsable to false: Android may
   * otherwise flatten the view away, and there would be nothing to capture.
   */
  ref: Ref<ComponentRef<typeof View>>;
  quiz: Partial<Mcq>;
  /**
   * May be missing; the line for the name then stays empty.
   */
  playerName?: string;
  isTopTen: boolean;
};

/** What the shared picture shows. */
export function WinnerCard({ ref, quiz, playerName, isTopTen }: Props) {
  const colors = useColors();
  const styles = shareQuizWinnerPostStyles(colors);
  const { translationFn } = useCustomTranslation();
  const { reachTopPlaceholderInPlaceholder, participatedInPlaceholder } = textKeys;
  // Undefined for a quiz without a thumbnail; the Picture is given a placeholder as its fallback.
  const banner = quiz.thumbnailImage?.cfUrl;
  // Still holds placeholders. They are filled in below by formatString, which gets top and title
  // for either sentence; a quiz without a title gives an empty string and not the word undefined.
  const line = translationFn(
    isTopTen ? reachTopPlaceholderInPlaceholder : participatedInPlaceholder,
  );
  return (
    <View ref={ref} collapsable={false} style={styles.card}>
      <Headline isTopTen={isTopTen} />
      <Picture
        source={{ uri: banner }}
        fallback={generalImages.imgBannerPlaceholder}
        resizeMode="cover"
        style={styles.banner}
      />
      <AppText numberOfLines={2} style={styles.name}>
        {playerName}
      </AppText>
      <AppText numberOfLines={3} style={styles.line}>
        {formatString(line, { top: shareQuizWinnerPostForTop, title: quiz.title ?? '' })}
      </AppText>
      <View style={styles.logo}>
        <Logo size={30} color={colors.shadesDarkOrange} />
        <AppText style={styles.product}>{textKeys.vorNelle}</AppText>
      </View>
    </View>
  );
}

/**
 * Shows one word for those who took part, or two stacked texts for the top group, a small one of
 * size 28 over the number at 90.
 */
function Headline({ isTopTen }: { isTopTen: boolean }) {
  const { shadesDarkOrange, shadesAmber, shadesSaffron } = useColors();
  const styles = shareQuizWinnerPostStyles(useColors());
  const { translationFn } = useCustomTranslation();
  // Shared by the three gradient texts, so they cannot drift apart. as const keeps the colours a
  // tuple of fixed length and not a plain array.
  const look = {
    colors: [shadesDarkOrange, shadesAmber, shadesSaffron],
    fontFamily: 'Urbanist-ExtraBold',
  } as const;
  if (!isTopTen) {
    const text = translationFn(textKeys.participated).toUpperCase();
    return <GradientText {...look} text={text} fontSize={30} style={styles.participated} />;
  }
  // The number is the limit of the group and not the player's own rank, so everybody in the top
  // group gets the same headline.
  return (
    <View style={styles.headline}>
      <GradientText {...look} text={translationFn(textKeys.top).toUpperCase()} fontSize={28} />
      <GradientText
        {...look}
        text={`#${shareQuizWinnerPostForTop}`}
        fontSize={90}
        style={styles.place}
      />
    </View>
  );
}
