/*
 * Shows who asks for a duel, in which category and with what rating, above the buttons to reject
 * and to accept. It decides nothing itself: the request, its badge and the accepted state come
 * from the popup, and both answers go back there.
 */
import { StyleSheet, View } from 'react-native';
import type { ChallengeRequest } from '@/core/services/records/mcq';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { Picture } from '@/platform/Picture';
import { VNRRatingChip } from '@/quiz/parts/rating/VNRRatingChip';
import { useCategoryName } from '@/quiz/parts/useCategories';
import type { RatingBadge } from '@/quiz/rules/vnrBadges';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { LogoLoader } from '@/widgets/LogoLoader';
import { PrimaryButton } from '@/widgets/PrimaryButton';

type Props = {
  request: ChallengeRequest;
  /**
   * Worked out by the caller from the same rating that the chip shows; null if there is no badge
   * to give.
   */
  badge: RatingBadge | null;
  /** The duel is on its way; until it comes the player may still reject. */
  isAccepted: boolean;
  /**
   * Cannot be called again once isAccepted is true, because the button is disabled then and shows
   * a small loader.
   */
  onAccept: () => void;
  /**
   * Stays within reach in both states, so the owner must be ready for a rejection that follows an
   * acceptance.
   */
  onReject: () => void;
};

/**
 * Bundled with the app, so it is there without a connection when a photo is not.
 */
const somebody = require('@/assets/images/general/img_user.png');

export function ChallengeRequestUI({ request, badge, isAccepted, onAccept, onReject }: Props) {
  const colors = useColors();
  const text = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  const nameOf = useCategoryName();
  // These defaults stand in for undefined but not for null. A missing rating becomes 0, the same
  // value from which the popup takes the badge, so chip and badge agree.
  const { requestedBy, profileThumbnailPhoto, questionCategory = '', userVnr = 0 } = request;
  // Undefined if the player has no photo; the picture is given a fallback for that.
  const photo = profileThumbnailPhoto?.imageUrl;
  return (
    <>
      <AppText style={[text.bodyMedium, { color: colors.labelsSecondary }]}>
        {translationFn(textKeys.challengeRequest)}
      </AppText>
      <View style={styles.row}>
        <Picture source={{ uri: photo }} fallback={somebody} style={styles.photo} />
        <View style={styles.who}>
          <AppText numberOfLines={2} style={text.subHeadlineBold}>
            {requestedBy?.userName}
          </AppText>
          <AppText style={text.captionMedium}>{nameOf(questionCategory)}</AppText>
        </View>
        <VNRRatingChip rating={userVnr} vnrBadge={badge} />
      </View>
      <View style={styles.row}>
        <PrimaryButton
          testID="challengeRequest.reject"
          look="outlined"
          title={translationFn(textKeys.reject)}
          onPress={onReject}
          style={styles.button}
        />
        <PrimaryButton
          testID="challengeRequest.accept"
          title={translationFn(textKeys.accept)}
          color={colors.shadesGreen}
          titleColor={colors.nonAdaptableLightText}
          icon={isAccepted ? <LogoLoader size={16} /> : null}
          disabled={isAccepted}
          onPress={onAccept}
          style={styles.button}
        />
      </View>
    </>
  );
}

/**
 * The two buttons share the row equally through flex 1, whatever the length of their texts. The
 * photo is a circle, its radius of 20 being half its size.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  photo: { width: 40, height: 40, borderRadius: 20 },
  who: { flex: 1, gap: 2 },
  button: { flex: 1 },
});
