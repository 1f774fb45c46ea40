/*
 * Fills the bottom sheet that explains why a quiz is locked. The quiz comes from the context and
 * the player's rating from the rating manager, so a change of rating shows while the sheet is
 * open. The outer component owns closing and navigation; `Explanation` just lays out what it is
 * given and reports presses. A screen sets the quiz first and then presents the sheet, and closing
 * the sheet clears the quiz again.
 */
import { StyleSheet, View } from 'react-native';
import { routes } from '@/core/config/routes';
import { formatString } from '@/core/kit/text';
import { navigation } from '@/core/navigation/navigation';
import { useCustomTranslation } from '@/core/services/translation';
import { stylesFor } from '@/core/theme/stylesFor';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { BottomSheet } from '@/widgets/BottomSheet';
import { Icon } from '@/widgets/Icon';
import { PrimaryButton } from '@/widgets/PrimaryButton';
import { SheetFoot } from '@/widgets/sheet/SheetFoot';
import { getBadgeForRating } from '../../rules/vnrBadges';
import { useVNRManager } from '../../services/vnrManager';
import { useVnrBasedLockedQuizContext } from './useVnrBasedLockedQuizContext';
import { VnrBadge } from './VnrBadge';

/** Says which ratings a locked quiz is for, and what the player's own is. */
export function VnrBasedLockedQuizBottomSheet() {
  const {
    vnrBasedLockedQuizBottomSheet: locked,
    setVnrBasedLockedQuizBottomSheet: setLocked,
    vnrBasedLockedQuizBottomSheetRef: sheet,
  } = useVnrBasedLockedQuizContext();
  const { vnrRating } = useVNRManager();
  // Both bounds are undefined while no quiz is set, which is why the quiz has to be set before the
  // sheet is presented.
  const { minAllowedVnr, maxAllowedVnr } = locked?.mcqInfo ?? {};
  // The sheet is dismissed before the route changes, so it does not stay above the rating screen.
  // The rating goes along as a route parameter, with the value of the latest render.
  const openRating = () => {
    sheet.dismiss();
    navigation.navigate(routes.vornelleRating, { data: { rating: vnrRating } });
  };
  // An index below zero means that the sheet is closed, however that came about. Clearing the quiz
  // then also ends the provider's watch on the route, which lasts as long as a quiz is set.
  return (
    <BottomSheet bottomSheetRef={sheet} onChange={(index) => index < 0 && setLocked(null)}>
      <Explanation
        range={`${minAllowedVnr} - ${maxAllowedVnr}`}
        rating={vnrRating}
        onKnowMore={openRating}
        onClose={sheet.dismiss}
      />
    </BottomSheet>
  );
}

/**
 * `range` is finished text, such as "1300 - 1599", while `rating` stays a number because the tier
 * is looked up from it.
 */
type Props = { range: string; rating: number; onKnowMore: () => void; onClose: () => void };

function Explanation({ range, rating, onKnowMore, onClose }: Props) {
  const colors = useColors();
  const styles = sheetStyles(colors);
  const text = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  // The placeholder in the translated text is called `rating`, but the whole range goes into it:
  // 1300 and 1599 give "VNR 1300 - 1599 Required" in English.
  const required = formatString(translationFn(textKeys.vnrRequired), { rating: range });
  return (
    <>
      <View style={styles.header}>
        <Icon name="lock" size={20} />
        <AppText role="heading" style={[text.headlineBold, styles.title]}>
          {required}
        </AppText>
      </View>
      <View style={styles.body}>
        <AppText style={[text.subHeadlineMedium, text.labelsSecondary, styles.title]}>
          {translationFn(textKeys.toParticipateInThisQuizYouNeed)}
        </AppText>
        <AppText style={text.headlineBold}>{`${translationFn(textKeys.vnr)} ${range}`}</AppText>
      </View>
      <View style={[styles.body, styles.own]}>
        <AppText style={[text.bodySemiBold, text.labelsSecondary, styles.capitals]}>
          {translationFn(textKeys.yourCurrentVNR)}
        </AppText>
        <VnrBadge rating={rating} ratingBadge={getBadgeForRating(rating)} />
      </View>
      <SheetFoot style={styles.bar}>
        <PrimaryButton
          testID="lockedQuiz.knowMore"
          look="outlined"
          title={translationFn(textKeys.knowMore)}
          onPress={onKnowMore}
          style={[styles.button, styles.lesser]}
        />
        <PrimaryButton
          testID="lockedQuiz.okay"
          title={translationFn(textKeys.okayGotIt)}
          color={colors.labelsPrimary}
          onPress={onClose}
          style={styles.button}
        />
      </SheetFoot>
    </>
  );
}

/**
 * In `own`, 40 points of bottom padding take in the 30 by which the ribbon overhangs the badge's
 * box and leave 10 free above the buttons. `own` has to follow `body` in the style list, so that
 * its gap of 8 replaces the 4. `flex: 1` gives the two buttons equal widths.
 */
const sheetStyles = stylesFor((colors) =>
  StyleSheet.create({
    header: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: 6,
      padding: 16,
      borderBottomWidth: 1,
      borderColor: colors.separatorNonOpaque,
      backgroundColor: colors.menuTertiary,
    },
    title: { flexShrink: 1, textAlign: 'center' },
    body: { alignItems: 'center', gap: 4, paddingHorizontal: 16, paddingTop: 20 },
    // The badge's ribbon hangs below its picture.
    own: { gap: 8, paddingBottom: 40 },
    capitals: { textTransform: 'uppercase' },
    bar: {
      flexDirection: 'row',
      gap: 12,
      padding: 16,
      borderTopWidth: 1,
      borderColor: colors.separatorNonOpaque,
      backgroundColor: colors.menuTertiary,
    },
    button: { flex: 1, minHeight: 40, paddingVertical: 4, borderRadius: 10 },
    lesser: { backgroundColor: colors.backgroundPrimary },
  }),
);
