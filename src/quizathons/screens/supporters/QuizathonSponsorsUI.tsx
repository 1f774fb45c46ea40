/*
 * Draws the sponsors as cards with two buttons each, one for the film and one for the site, and
 * beside the list a bottom sheet for the film. It keeps no state of its own: a watch press goes up
 * through `onWatchVideoPress`, and the chosen sponsor comes back down as a prop.
 */
import { StyleSheet, View } from 'react-native';
import { routes } from '@/core/config/routes';
import type { Sponsor } from '@/core/services/records/quizathon';
import { useCustomTranslation } from '@/core/services/translation';
import { useColors } from '@/core/theme/useColors';
import { textKeys } from '@/texts/textKeys';
import { BottomSheet } from '@/widgets/BottomSheet';
import { PrimaryButton } from '@/widgets/PrimaryButton';
import type { BottomSheetRef } from '@/core/kit/createBottomSheetRef';
import { QuizathonSponsorBottomSheet } from '../../parts/QuizathonSponsorBottomSheet';
import { VisitSiteButton } from '../../parts/VisitSiteButton';
import { SupporterList } from './SupporterList';

type Props = {
  sponsors: readonly Sponsor[];
  /** The one whose film is shown. */
  sponsor?: Sponsor;
  /**
   * Made by the caller, which presents the sheet through it; here it is only attached to the
   * sheet.
   */
  bottomSheetRef: BottomSheetRef;
  onWatchVideoPress: (sponsor: Sponsor) => void;
  onBackPress: () => void;
};

const flow = routes.quizathonSponsorsList;

/**
 * The sheet is rendered even before a sponsor is chosen; only its content waits for one.
 */
export function QuizathonSponsorsUI(props: Props) {
  const { sponsor, onWatchVideoPress } = props;
  const { labelsPrimary } = useColors();
  const { translationFn } = useCustomTranslation();
  return (
    <>
      <SupporterList
        testID="sponsors"
        title={translationFn(textKeys.sponsors)}
        supporters={props.sponsors}
        onBackPress={props.onBackPress}
        renderButtons={(one) => (
          <View style={styles.buttons}>
            <PrimaryButton
              testID="sponsor.watch"
              look="outlined"
              size="small"
              color={labelsPrimary}
              icon="playArrow"
              title={translationFn(textKeys.watchVideo)}
              onPress={() => onWatchVideoPress(one)}
              style={styles.button}
            />
            <VisitSiteButton sponsor={one} flow={flow} size="small" style={styles.button} />
          </View>
        )}
      />
      <BottomSheet bottomSheetRef={props.bottomSheetRef}>
        {sponsor ? <QuizathonSponsorBottomSheet sponsor={sponsor} flow={flow} /> : null}
      </BottomSheet>
    </>
  );
}

/**
 * Both buttons are given `flex: 1`, so they share the row equally whatever the length of their
 * titles.
 */
const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', gap: 12 },
  button: { flex: 1 },
});
