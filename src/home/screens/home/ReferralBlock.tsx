/*
 * Draws a centred invitation: a picture, two lines of text and a small button that calls
 * `onPress`. It neither checks for a user nor navigates; HomeFoot mounts it only when there is a
 * user and passes the press on.
 */
import { StyleSheet, View } from 'react-native';
import { landingpageImages } from '@/assets/images/landingpage';
import { useCustomTranslation } from '@/core/services/translation';
import { stylesFor } from '@/core/theme/stylesFor';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { Picture } from '@/platform/Picture';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { PrimaryButton } from '@/widgets/PrimaryButton';

/** Invites the player to bring friends along. */
export function ReferralBlock({ onPress }: { onPress: () => void }) {
  const colors = useColors();
  const styles = referralStyles(colors);
  // The texts follow the theme, but the button does not: its brown is fixed, so its title takes a
  // colour that does not adapt either.
  const { headlineBold, subHeadlineMedium } = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  return (
    <View style={styles.block}>
      <Picture source={landingpageImages.icInvite} style={styles.picture} />
      <AppText style={headlineBold}>{translationFn(textKeys.referYourFriends)}</AppText>
      <AppText style={subHeadlineMedium}>{translationFn(textKeys.andEarnLifelinePacks)}</AppText>
      <PrimaryButton
        testID="home.invite"
        size="small"
        color="#A56E48"
        titleColor={colors.nonAdaptableLightText}
        title={translationFn(textKeys.invite)}
        onPress={onPress}
        style={styles.button}
      />
    </View>
  );
}

/**
 * No colours are used here, so the sheet is the same in each theme. The bottom margin of the
 * picture adds to the gap of 2, which leaves 10 above the headline.
 */
const referralStyles = stylesFor(() =>
  StyleSheet.create({
    block: { alignItems: 'center', gap: 2 },
    picture: { width: 80, height: 80, marginBottom: 8 },
    button: {
      width: 122,
      marginTop: 12,
      borderWidth: 1,
      borderColor: 'rgba(255, 255, 255, 0.50)',
    },
  }),
);
