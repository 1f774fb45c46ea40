/*
 * Shows the form for an invite code while the dialog's signal holds a request, and checks what the
 * player enters with prizedQuizService. The request carries the quiz and the callback that goes on
 * after success. A valid code closes the dialog and is handed to that callback; otherwise the form
 * stays open with an error under the field. Cancelling sets the signal to null, which also makes a
 * check still under way end without effect.
 */
import { useState, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { useOneAtATime } from '@/core/kit/useOneAtATime';
import { useHasLeft } from '@/core/navigation/useHasLeft';
import { hasAnswered, isNoAnswer, type ApiResponse } from '@/core/services/http';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { textKeys, type TextKey } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { Icon } from '@/widgets/Icon';
import { Popup } from '@/widgets/Popup';
import { PrimaryButton } from '@/widgets/PrimaryButton';
import { TextField } from '@/widgets/TextField';
import { prizedQuizService } from '../../services/prizedQuizService';
import type { InviteCodeDialog, InviteCodeRequest } from './inviteCodeDialog';

/**
 * Counted in characters after trimming; whatever follows the sixth is dropped as the player types
 * or pastes.
 */
const LONGEST = 6;

export function InviteCodePopup({ dialog }: { dialog: InviteCodeDialog }) {
  const { subscribe, get } = dialog.request;
  const request = useSyncExternalStore(subscribe, get, get);
  // The form is mounted only while there is a request, so its code and error are gone once the
  // dialog closes and the next opening starts empty.
  return (
    <Popup isVisible={request !== null} testID="inviteCode">
      {request ? <InviteCodeForm dialog={dialog} request={request} /> : null}
    </Popup>
  );
}

/** A service that fails has not refused the code. */
function findTrouble(reply: ApiResponse): TextKey {
  // This is reached only when the code was not accepted, so an answer from the service means a
  // refusal; the other two texts tell a missing connection from any other failure.
  if (hasAnswered(reply)) return textKeys.invalidCode;
  return isNoAnswer(reply) ? textKeys.noConnection : textKeys.somethingWentWrongPleaseTryAgain;
}

function useInviteCode(dialog: InviteCodeDialog, request: InviteCodeRequest) {
  const [code, setCode] = useState('');
  const [error, setError] = useState<TextKey | null>(null);
  const hasLeft = useHasLeft();
  const [enter, isChecking] = useOneAtATime(async () => {
    // Capitals are made here because autoCapitalize only steers the keyboard and leaves pasted
    // text alone: "ab12cd" is sent as "AB12CD".
    const wanted = code.toUpperCase();
    // An empty field ends here, before any request to the service.
    if (!wanted) return setError(textKeys.thisFieldIsRequired);
    const reply = await prizedQuizService.getVerifyCloseQuizInviteCode(request.mcqId, wanted);
    // The player may have cancelled meanwhile, and asked for another quiz, or be in one that has begun.
    if (dialog.request.get() !== request || hasLeft()) return;
    // Success of the call alone is not enough: the reply must also say that the code is valid.
    if (reply.status === 'success' && reply.data?.isLobbyJoiningCodeValid) {
      // Closing only clears the signal; the local request still holds the callback, which gets the
      // code in capitals, just as it was checked.
      dialog.closeDialog();
      request.onAccepted(request.mcqId, wanted);
    } else setError(findTrouble(reply));
  });
  const change = (text: string) => {
    // Cut here, not by the field: a code is often pasted with a space before it.
    setCode(text.trim().slice(0, LONGEST));
    // A new text has not been checked yet, so the error about the old one goes away.
    setError(null);
  };
  return { code, change, error, enter, isChecking };
}

function InviteCodeForm(props: { dialog: InviteCodeDialog; request: InviteCodeRequest }) {
  const { code, change, error, enter, isChecking } = useInviteCode(props.dialog, props.request);
  const text = textStyles(useColors());
  const { translationFn } = useCustomTranslation();
  return (
    <View style={styles.form}>
      <Icon name="lock" size={56} />
      <AppText role="heading" style={[text.headlineBold, styles.centred]}>
        {translationFn(textKeys.thisIsAnInviteOnlyQuiz)}
      </AppText>
      <AppText style={[text.bodyRegular, text.labelsSecondary, styles.centred]}>
        {translationFn(textKeys.enterInviteCodeToAccessQuiz)}
      </AppText>
      <View style={styles.field}>
        <TextField
          testID="inviteCode.code"
          label={translationFn(textKeys.enterCode)}
          value={code}
          error={error ? translationFn(error) : false}
          autoFocus
          autoCapitalize="characters"
          autoCorrect={false}
          returnKeyType="go"
          submitBehavior="submit"
          onChangeText={change}
          onSubmitEditing={enter}
        />
      </View>
      <View style={styles.buttons}>
        <PrimaryButton
          testID="inviteCode.cancel"
          look="outlined"
          title={translationFn(textKeys.cancel)}
          onPress={props.dialog.closeDialog}
          style={styles.button}
        />
        <PrimaryButton
          testID="inviteCode.enter"
          title={translationFn(textKeys.enter)}
          isBusy={isChecking}
          onPress={enter}
          style={styles.button}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  form: { alignItems: 'center', gap: 12 },
  centred: { textAlign: 'center' },
  field: { width: '100%', marginTop: 4 },
  buttons: { flexDirection: 'row', gap: 12, width: '100%', marginTop: 4 },
  button: { flex: 1 },
});
