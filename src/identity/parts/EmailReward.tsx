/*
 * Draws a card with a badge, a few lines of text and a tile with the reward. It takes no props and
 * does not look at the account: the status reads "not verified" whatever the case, so the card
 * belongs only where that is true.
 */
import { StyleSheet, View } from 'react-native';
import { generalImages } from '@/assets/images/general';
import { achievementLevelImageUrls } from '@/core/config/achievementLevelImageUrls';
import { useCustomTranslation } from '@/core/services/translation';
import { stylesFor } from '@/core/theme/stylesFor';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { Picture } from '@/platform/Picture';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { NamedCount } from '@/widgets/NamedCount';

/**
 * Shown in the tile only. The sentence beside it comes from its own text key and is not given this
 * number, so another amount has to be changed in both places.
 */
const REWARD = 10;

/** What a player gets for a verified e-mail address. */
export function EmailReward() {
  const colors = useColors();
  const styles = emailRewardStyles(colors);
  const text = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  return (
    <View style={styles.card}>
      <Picture
        source={{ uri: achievementLevelImageUrls.emailVerification.imageUrlLevel1 }}
        resizeMode="contain"
        style={styles.badge}
      />
      <View style={styles.texts}>
        <AppText style={text.subHeadlineBold}>{translationFn(textKeys.verifyYourEmail)}</AppText>
        <AppText style={text.bodyMedium}>{translationFn(textKeys.onSuccessGet10Zelks)}</AppText>
        <AppText style={text.bodyMedium}>
          {translationFn(textKeys.status)}:{' '}
          <AppText style={styles.status}>{translationFn(textKeys.notVerified)}</AppText>
        </AppText>
      </View>
      <View style={styles.tile}>
        <Picture source={generalImages.icZelk} style={styles.coin} />
        <NamedCount name={textKeys.zelks} style={styles.count}>
          {REWARD}
        </NamedCount>
      </View>
    </View>
  );
}

/**
 * Badge and tile keep their width and the texts take what is left. The tile is 48 wide, the coin's
 * 32 and twice 8 of padding. On a card 320 wide, 24 of padding, 24 of gaps, 90 for the badge and
 * 48 for the tile leave 134 for the texts. The count is positioned absolutely over the corner of
 * the coin, so it does not widen the tile.
 */
const emailRewardStyles = stylesFor((colors) =>
  StyleSheet.create({
    card: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 12,
      padding: 12,
      borderRadius: 20,
      backgroundColor: colors.fillQuaternary,
    },
    badge: { width: 90, height: 90 },
    texts: { flex: 1, gap: 4 },
    status: { fontFamily: 'Urbanist-Bold', color: colors.labelsOrange },
    tile: { padding: 8, borderRadius: 12, backgroundColor: colors.fillTertiary },
    coin: { width: 32, height: 32 },
    count: {
      position: 'absolute',
      right: 4,
      bottom: 2,
      fontFamily: 'Urbanist-ExtraBold',
      fontSize: 12,
    },
  }),
);
