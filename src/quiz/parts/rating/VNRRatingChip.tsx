/*
 * Shows a rating in a chip, in one of two modes chosen by `navigation`. Without it the chip is a
 * plain view of any player's rating; with it the chip is a button for the player's own, which
 * opens the rating page. In that second mode the store decides whether the number may be shown
 * yet.
 */
import { StyleSheet, View } from 'react-native';
import { profileImages } from '@/assets/images/profile';
import { routes } from '@/core/config/routes';
import type { Navigation } from '@/core/navigation/navigation';
import { useCustomTranslation } from '@/core/services/translation';
import { generalSlice } from '@/core/store/general';
import { useSlice } from '@/core/store/useSlice';
import { stylesFor } from '@/core/theme/stylesFor';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { Picture } from '@/platform/Picture';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { Tappable } from '@/widgets/Tappable';

type Props = {
  /**
   * Cannot say by itself whether it is known, as 0 is a valid rating.
   */
  rating: number;
  /** The badge of the rating's tier. */
  vnrBadge?: { imageUrl?: string } | null;
  /** Makes the chip lead to the rating page: for the player's own. */
  navigation?: Pick<Navigation, 'navigate'>;
  textColor?: string;
};

/** A player's rating beside the badge of its tier. */
export function VNRRatingChip({ rating, vnrBadge, navigation, textColor }: Props) {
  const colors = useColors();
  const styles = chipStyles(colors);
  const { translationFn } = useCustomTranslation();
  const isOwnKnown = useSlice(generalSlice, (state) => state.isVnrRatingKnown);
  // A rating shown without `navigation` is taken as given; the store's flag counts only for the
  // player's own.
  const isKnown = navigation === undefined || isOwnKnown;
  const vnr = translationFn(textKeys.vnr);
  // Until the rating is known, even a badge that was passed in gives way to the general mark,
  // since its tier would be as uncertain as the number.
  const content = (
    <>
      {isKnown && vnrBadge?.imageUrl ? (
        <Picture source={{ uri: vnrBadge.imageUrl }} style={styles.badge} />
      ) : (
        <Picture source={profileImages.imgRating} style={styles.mark} />
      )}
      <AppText style={[textStyles(colors).bodyBold, textColor ? { color: textColor } : null]}>
        {isKnown ? `${vnr} ${rating}` : vnr}
      </AppText>
    </>
  );
  if (!navigation) return <View style={styles.chip}>{content}</View>;
  // The page gets `null` for a rating not yet known, which keeps it apart from a real 0.
  const openRating = () =>
    navigation.navigate(routes.vornelleRating, { data: { rating: isKnown ? rating : null } });
  return (
    <Tappable testID="ratingChip" hitSlop={8} onPress={openRating} style={styles.chip}>
      {content}
    </Tappable>
  );
}

/**
 * The start padding of 36 keeps the text clear of both pictures when read from left to right: the
 * badge ends at -10 + 42 = 32, the mark at 8 + 20 = 28.
 */
const chipStyles = stylesFor((colors) =>
  StyleSheet.create({
    chip: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 8,
      marginStart: 5,
      paddingStart: 36,
      paddingEnd: 8,
      paddingVertical: 6,
      borderRadius: 20,
      backgroundColor: colors.fillTertiary,
    },
    // It overhangs the chip's left end.
    badge: { position: 'absolute', left: -10, top: -4, width: 42, height: 42 },
    mark: { position: 'absolute', left: 8, width: 20, height: 20 },
  }),
);
