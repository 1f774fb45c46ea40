/*
 * Puts a question or a notice in a popup, with a confirm button and, if there is a text for it, a
 * cancel button. The dialog keeps no state: the caller owns the data, and the popup stays up until
 * the caller stores what it is handed back. Cancelling, confirming and closing the popup all go
 * through the same closing step, and confirming then also tells the caller what was agreed to.
 */
import { StyleSheet, View } from 'react-native';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { textKeys } from '@/texts/textKeys';
import { AppText } from './AppText';
import { Popup } from './Popup';
import { PrimaryButton } from './PrimaryButton';

export type ConfirmationDialogData<Flow extends string = string> = {
  visible: boolean;
  options: {
    headerText?: string;
    bodyText?: string;
    /** Without one there is nothing to cancel. */
    cancelButtonText?: string;
    /** "CONFIRM" unless given. */
    confirmButtonText?: string;
    /** What is confirmed, for the caller. */
    flow?: Flow;
  };
};

type Props<Flow extends string> = {
  confirmationDialogData: ConfirmationDialogData<Flow>;
  /** Gets the data with `visible` false, however the dialog closes. */
  onConfirmationDialogDataChange: (data: ConfirmationDialogData<Flow>) => void;
  onConfirmation: (data: ConfirmationDialogData<Flow>) => void;
};

/** Asks before something happens, or tells what has. */
export function ConfirmationDialog<Flow extends string>(props: Props<Flow>) {
  const { confirmationDialogData: data, onConfirmationDialogDataChange, onConfirmation } = props;
  // The copy keeps the options, so a caller that stores it loses neither the texts nor `flow`.
  const close = () => onConfirmationDialogDataChange({ ...data, visible: false });
  const confirm = () => {
    // Closing comes first, so that `onConfirmation` can put up a further dialog with the same
    // state. The other way round, the closing data would overwrite it.
    close();
    // This is the data as it was drawn, with `visible` still true: storing it unchanged would open
    // the dialog again.
    onConfirmation(data);
  };
  return (
    <Popup testID="confirmationDialog" isVisible={data.visible} onClose={close}>
      <Question options={data.options} onCancel={close} onConfirm={confirm} />
    </Popup>
  );
}

type QuestionProps = Pick<ConfirmationDialogData, 'options'> & {
  onCancel: () => void;
  onConfirm: () => void;
};

function Question({ options, onCancel, onConfirm }: QuestionProps) {
  const text = textStyles(useColors());
  const { translationFn } = useCustomTranslation();
  // An empty button text counts as none: for cancelling the button goes away, for confirming the
  // translated default steps in.
  const { headerText, bodyText, cancelButtonText, confirmButtonText } = options;
  return (
    <View style={styles.content}>
      <AppText role="heading" style={[text.largeHeadlineBold, styles.centred]}>
        {headerText}
      </AppText>
      <AppText style={[text.subHeadlineMedium, styles.centred, styles.body]}>{bodyText}</AppText>
      <View style={styles.row}>
        {cancelButtonText ? (
          <PrimaryButton
            testID="confirmationDialog.cancel"
            look="outlined"
            title={cancelButtonText}
            onPress={onCancel}
            style={styles.button}
          />
        ) : null}
        <PrimaryButton
          testID="confirmationDialog.confirm"
          title={confirmButtonText || translationFn(textKeys.confirm).toUpperCase()}
          onPress={onConfirm}
          style={styles.button}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16, paddingTop: 4 },
  centred: { textAlign: 'center' },
  body: { lineHeight: 23 },
  row: { flexDirection: 'row', gap: 12, marginTop: 4 },
  button: { flex: 1 },
});
