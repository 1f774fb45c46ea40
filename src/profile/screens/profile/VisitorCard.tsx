/*
 * Asks a visitor to sign up or log in, with a text and two buttons that hand each press to the
 * owner; it keeps no state and does not navigate by itself.
 */
import { StyleSheet, View } from 'react-native';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { PrimaryButton } from '@/widgets/PrimaryButton';

/**
 * Both are required, as each button passes its press straight on.
 */
type Props = { onSignupPress: () => void; onLoginPress: () => void };

/** What a visitor finds in place of a profile. */
export function VisitorCard({ onSignupPress, onLoginPress }: Props) {
  const { largeHeadlineBold, bodyMedium, labelsSecondary } = textStyles(useColors());
  const { translationFn } = useCustomTranslation();
  // The two headline lines sit in an inner View, so the card's gap of 16 does not part them.
  return (
    <View testID="profile.visitor" style={styles.card}>
      <View>
        <AppText style={largeHeadlineBold}>{translationFn(textKeys.pleaseLogIn)}</AppText>
        <AppText style={largeHeadlineBold}>{translationFn(textKeys.toAccessYourProfile)}</AppText>
      </View>
      <AppText style={[bodyMedium, labelsSecondary]}>
        {translationFn(textKeys.ifYouDontHaveAnAccountYouCanSignUpInJustAFewSteps)}
      </AppText>
      <PrimaryButton
        testID="profile.signup"
        title={translationFn(textKeys.createAccount)}
        onPress={onSignupPress}
      />
      <PrimaryButton
        testID="profile.login"
        look="outlined"
        title={translationFn(textKeys.login)}
        onPress={onLoginPress}
      />
    </View>
  );
}

const styles = StyleSheet.create({ card: { gap: 16, paddingHorizontal: 24, paddingTop: 16 } });
