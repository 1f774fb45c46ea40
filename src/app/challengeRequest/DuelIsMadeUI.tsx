/*
 * Shows the opponent of a duel that has come about, with photo, category and rating, above the
 * shared foot to join or close. The duel holds both sides, so the signed-in user decides which of
 * them is drawn. A duel that is already over keeps the same layout with other words.
 */
import { StyleSheet, View } from 'react-native';
import type { Duel } from '@/core/services/records/mcq';
import { useCustomTranslation } from '@/core/services/translation';
import { useUser } from '@/core/services/useUser';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { getSides } from '@/duels/rules/duelSides';
import { Picture } from '@/platform/Picture';
import { VNRRatingChip } from '@/quiz/parts/rating/VNRRatingChip';
import { useCategoryName } from '@/quiz/parts/useCategories';
import { getBadgeForRating } from '@/quiz/rules/vnrBadges';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { CallFoot } from './CallFoot';

/**
 * isOver is true as soon as the offer carries a result. The card stays and onJoin remains the same
 * callback, so its owner has to handle both cases.
 */
type Props = { duel: Duel; isOver: boolean; onJoin: () => void; onClose: () => void };

const somebody = require('@/assets/images/general/img_user.png');

/** Somebody has taken up what the player had asked for earlier. */
export function DuelIsMadeUI({ duel, isOver, onJoin, onClose }: Props) {
  const colors = useColors();
  const text = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  const nameOf = useCategoryName();
  // Picks the side that is not the player's own. The popup outlives a sign-out, so there may be no
  // user for a moment, and the hook is still called at every render as React requires.
  const { other } = getSides(duel, useUser()?.userId ?? '');
  // A running duel pairs youGotAChallenge with joinNow. A finished one joins two translated words
  // into its heading and offers proceed.
  const { challenge, completed, youGotAChallenge, joinNow, proceed } = textKeys;
  return (
    <>
      <AppText style={[text.bodySemiBold, { color: colors.labelsGreen }]}>
        {isOver
          ? `${translationFn(challenge)} ${translationFn(completed)}`
          : translationFn(youGotAChallenge)}
      </AppText>
      <View style={styles.row}>
        <Picture source={{ uri: other.photo }} fallback={somebody} style={styles.photo} />
        <View style={styles.who}>
          <AppText numberOfLines={2} style={text.subHeadlineBold}>
            {other.name}
          </AppText>
          <AppText style={text.captionMedium}>{nameOf(duel.questionCategory ?? '')}</AppText>
        </View>
        <VNRRatingChip rating={other.rating} vnrBadge={getBadgeForRating(other.rating)} />
      </View>
      <CallFoot title={isOver ? proceed : joinNow} onJoin={onJoin} onClose={onClose} />
    </>
  );
}

/**
 * The middle column takes the free width, so a long name wraps to two lines and leaves the rating
 * chip its room.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  photo: { width: 40, height: 40, borderRadius: 20 },
  who: { flex: 1, gap: 2 },
});
