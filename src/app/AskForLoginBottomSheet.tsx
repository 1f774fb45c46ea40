/*
 * Shows a bottom sheet with two ways in, sign-up and login, and closes it as soon as the question
 * no longer matters. The sheet, its phase and the wanted target live in a shared object outside
 * the component, so other code can show it with a target. A press carries the target on to the
 * chosen screen, while a sign-in that becomes known meanwhile leads straight to it.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { findWanted } from '@/accounts/services/openAfterSignIn';
import { routes } from '@/core/config/routes';
import { navigation, uncheckedNavigation } from '@/core/navigation/navigation';
import { askForLoginBottomSheetWithRef } from '@/core/services/askForLoginBottomSheetWithRef';
import { useCustomTranslation } from '@/core/services/translation';
import { useUser } from '@/core/services/useUser';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { BottomSheet } from '@/widgets/BottomSheet';
import { PrimaryButton } from '@/widgets/PrimaryButton';

/**
 * Taken out of the object once, so these functions are called without it as their receiver.
 */
const { bottomSheetRef, getNavigationParams, hideBottomSheet } = askForLoginBottomSheetWithRef;

/** On a slow line a player is asked who is in all the same: once that is known, they get where they wanted. */
function goOn() {
  // The phase is read before the sheet is hidden. If it is not open, wanted is false, and a
  // sign-in made elsewhere opens nothing here.
  const wanted = bottomSheetRef.phase.get() === 'open' && findWanted(getNavigationParams());
  hideBottomSheet();
  // The target is known only at run time, hence the unchecked push. Its change of route calls
  // hideBottomSheet once more through the subscription below.
  if (wanted) uncheckedNavigation.push(wanted.name, wanted.params);
}

/** Asks a visitor to sign in before an action, and takes along where they wanted to go. */
export function AskForLoginBottomSheet() {
  const user = useUser();
  // Runs on mount too, and again whenever the user object changes; with the sheet closed that
  // amounts to a mere hide.
  useEffect(() => {
    if (user) goOn();
  }, [user]);
  // A link or a message may open another screen, which would lie below.
  useEffect(() => navigation.subscribe(hideBottomSheet), []);

  const open = (name: typeof routes.login | typeof routes.signup) => {
    // The target is read after hiding, so hiding must leave the params in place.
    hideBottomSheet();
    navigation.navigate(name, { navigationParams: getNavigationParams() });
  };
  return (
    <BottomSheet bottomSheetRef={bottomSheetRef}>
      <Invitation onSignUp={() => open(routes.signup)} onLogin={() => open(routes.login)} />
    </BottomSheet>
  );
}

function Invitation({ onSignUp, onLogin }: { onSignUp: () => void; onLogin: () => void }) {
  const colors = useColors();
  const { translationFn } = useCustomTranslation();
  const text = textStyles(colors);
  return (
    <View style={styles.content}>
      <AppText style={[text.extraLargeHeadlineBold, styles.centred]}>
        {translationFn(textKeys.loginOrSignUp)}
      </AppText>
      <AppText style={[text.headlineMedium, styles.subtitle]}>
        {translationFn(textKeys.toPerformThisAction)}
      </AppText>
      <PrimaryButton
        testID="askForLogin.signup"
        title={translationFn(textKeys.createAccount)}
        onPress={onSignUp}
      />
      <PrimaryButton
        testID="askForLogin.login"
        title={translationFn(textKeys.login)}
        color={colors.labelsPrimary}
        onPress={onLogin}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  content: { gap: 12, padding: 24 },
  centred: { textAlign: 'center' },
  subtitle: { marginBottom: 12, textAlign: 'center' },
});
