/*
 * Shows a sheet when a prized quiz meets a second session of the same player, either as a question
 * with two buttons or as a notice with one. The `event` decides which: the sheet turns it into
 * `isQuestion`, and `Notice` picks text and buttons by that flag. Presses come back through
 * handlers that run the owner's callback and then dismiss the sheet.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { socketEvents } from '@/core/config/socketEvents';
import { useCustomTranslation } from '@/core/services/translation';
import { useUser } from '@/core/services/useUser';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { BottomSheet } from '@/widgets/BottomSheet';
import { PrimaryButton } from '@/widgets/PrimaryButton';
import { useBottomSheetRef } from '@/widgets/useBottomSheetRef';

/**
 * Both callbacks are optional: a button without one just closes the sheet.
 */
type Props = {
  /** Which notice of the service has opened it: another session to decide about, or the end of this one. */
  event: string;
  /** The player stops playing on this device. */
  closeBottomSheetCallback?: () => void;
  /** The player goes on playing on this device. */
  participateOnNewDeviceCallback?: () => void;
};

/** A quiz is played on one device. Opens by itself and closes by its buttons alone. */
export function PrizedQuizSingleDeviceParticipationInfoBottomSheet(props: Props) {
  const bottomSheetRef = useBottomSheetRef();
  // Presented in an effect, since the sheet has to be mounted before its ref can open it.
  useEffect(() => bottomSheetRef.present(), [bottomSheetRef]);
  // Builds a press handler rather than running anything at once. The callback goes first, so if it
  // throws, the sheet stays open.
  const thenClose = (callback?: () => void) => () => {
    callback?.();
    bottomSheetRef.dismiss();
  };
  return (
    <BottomSheet bottomSheetRef={bottomSheetRef} enableManualClose>
      <Notice
        isQuestion={props.event === socketEvents.prized.vornelle_another_session_active}
        onClose={thenClose(props.closeBottomSheetCallback)}
        onProceed={thenClose(props.participateOnNewDeviceCallback)}
      />
    </BottomSheet>
  );
}

/**
 * `onProceed` is required here although it goes unused when `isQuestion` is false, because the
 * second button is not drawn then.
 */
type NoticeProps = { isQuestion: boolean; onClose: () => void; onProceed: () => void };

/**
 * Any event other than the one compared above lands in the form with a single button. That button
 * is filled as the sole choice, but outlined beside Proceed, which leaves the emphasis on going
 * on.
 */
function Notice({ isQuestion, onClose, onProceed }: NoticeProps) {
  const text = textStyles(useColors());
  const { translationFn } = useCustomTranslation();
  // Without a user, or with a user who has no name, the greeting ends after its comma instead of
  // showing "undefined".
  const { name = '' } = useUser() ?? {};
  const { participationSessionActiveOnAnotherInfo, participatingFromNewDeviceInfo } = textKeys;
  return (
    <View style={styles.content}>
      <AppText role="heading" style={text.largeHeadlineBold}>
        {`${translationFn(textKeys.dear)}, ${name}`}
      </AppText>
      <AppText style={[text.subHeadlineMedium, styles.body]}>
        {translationFn(
          isQuestion ? participationSessionActiveOnAnotherInfo : participatingFromNewDeviceInfo,
        )}
      </AppText>
      <View style={styles.row}>
        <PrimaryButton
          testID="anotherSession.close"
          look={isQuestion ? 'outlined' : 'filled'}
          title={translationFn(isQuestion ? textKeys.cancel : textKeys.okayGotIt)}
          onPress={onClose}
          style={styles.button}
        />
        {isQuestion ? (
          <PrimaryButton
            testID="anotherSession.proceed"
            title={translationFn(textKeys.proceed)}
            onPress={onProceed}
            style={styles.button}
          />
        ) : null}
      </View>
    </View>
  );
}

/**
 * Equal `flex` gives two buttons half the row each, and lets a single one fill it.
 */
const styles = StyleSheet.create({
  content: { gap: 16, padding: 20 },
  body: { lineHeight: 24 },
  row: { flexDirection: 'row', gap: 12 },
  button: { flex: 1 },
});
