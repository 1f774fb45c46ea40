/*
 * Shows a sheet with a field for a friend's code and two ways on: sending the code or going on
 * without it. Both end in onDone, which closes the sheet, and it is the sheet's change to a
 * negative index that tells the caller. The buttons never call the caller directly, so a closing
 * is reported in one place however it came about.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useBackKey } from '@/core/navigation/backGuards';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { BottomSheet } from '@/widgets/BottomSheet';
import { PrimaryButton } from '@/widgets/PrimaryButton';
import { TextField } from '@/widgets/TextField';
import { TextLink } from '@/widgets/TextLink';
import { useBottomSheetRef } from '@/widgets/useBottomSheetRef';
import { REFERRAL_CODE_LENGTH } from '../rules/authForm';
import { useReferralCode } from './useReferralCode';

type Props = {
  /** Called with -1 once the player has named somebody or gone on without. */
  onUserReferralBottomSheetClose: (index: number) => void;
};

/** Asks a new player who has invited them. It opens by itself. */
export function UserReferralBottomSheet({ onUserReferralBottomSheetClose }: Props) {
  const sheet = useBottomSheetRef();
  // An effect runs after the sheet has been mounted, so there is something to present. The
  // returned dismiss is the cleanup, which takes the sheet away when this component unmounts.
  useEffect(() => {
    sheet.present();
    return sheet.dismiss;
  }, [sheet]);
  return (
    <BottomSheet
      enableManualClose
      bottomSheetRef={sheet}
      onChange={(index) => {
        // Opening changes the index as well; without this condition the caller would take the
        // opening for an answer.
        if (index < 0) onUserReferralBottomSheetClose(index);
      }}
    >
      <ReferralForm onDone={sheet.close} />
    </BottomSheet>
  );
}

/**
 * As a component of its own inside the sheet, it holds the typed code and listens to the back key
 * only while the sheet's content is mounted.
 */
function ReferralForm({ onDone }: { onDone: () => void }) {
  const text = textStyles(useColors());
  const { translationFn } = useCustomTranslation();
  const { isFormatWrong, validateReferralCode, ...code } = useReferralCode(onDone);
  // True is how a React Native back handler says that it has dealt with the press, so that the
  // press does not also leave the screen below. The skip link needs no answer.
  function goOnWithout() {
    onDone();
    return true;
  }
  // The back key counts as going on without a code, just like the link.
  useBackKey(goOnWithout);
  return (
    <View testID="referral" style={styles.content}>
      <AppText style={[text.largeHeadlineBold, styles.centred]}>
        {translationFn(textKeys.haveAReferralCode)}
      </AppText>
      <View style={styles.field}>
        <TextField
          testID="referral.code"
          label={translationFn(textKeys.enterCode).toUpperCase()}
          icon="handshake"
          maxLength={REFERRAL_CODE_LENGTH}
          autoCapitalize="characters"
          autoCorrect={false}
          value={code.referralCode}
          error={isFormatWrong && translationFn(textKeys.invalidReferralCodeFormat)}
          onChangeText={code.change}
          onSubmitEditing={validateReferralCode}
        />
        {isFormatWrong ? null : (
          <AppText style={[text.captionMedium, text.labelsSecondary, styles.hint]}>
            {translationFn(textKeys.referralCodeHintMsg)}
          </AppText>
        )}
      </View>
      <PrimaryButton
        testID="referral.proceed"
        title={translationFn(textKeys.proceedWithReferral)}
        isBusy={code.isSending}
        onPress={validateReferralCode}
      />
      <TextLink
        testID="referral.skip"
        title={translationFn(textKeys.proceedWithoutReferral)}
        onPress={goOnWithout}
        style={styles.skip}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  content: { gap: 20, padding: 24 },
  centred: { textAlign: 'center' },
  field: { gap: 4 },
  hint: { marginLeft: 14 },
  skip: { alignSelf: 'center' },
});
