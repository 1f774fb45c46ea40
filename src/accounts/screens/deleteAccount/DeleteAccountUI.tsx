/*
 * Lays out the delete screen from its props alone: a scrolling list of reasons, a Delete button in
 * the page's foot and the confirmation dialog. Choices and typed text go up through callbacks and
 * return as new props. The Delete button merely asks for the dialog; the dialog's answer is what
 * can start a deletion.
 */
import { View } from 'react-native';
import { sentenceTitleCase } from '@/core/kit/text';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { textKeys, type TextKey } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { Icon } from '@/widgets/Icon';
import { ImageButton } from '@/widgets/ImageButton';
import { Page } from '@/widgets/page/Page';
import { PageFoot } from '@/widgets/page/PageFoot';
import { PageScroll } from '@/widgets/page/PageScroll';
import { PrimaryButton } from '@/widgets/PrimaryButton';
import { RadioButton } from '@/widgets/RadioButton';
import { TextField } from '@/widgets/TextField';
import { DeleteAccountConfirmDialog } from './DeleteAccountConfirmDialog';
import { deleteAccountUIStyles } from './deleteAccountUIStyles';

/**
 * The index, the list and the message belong together: the last entry of the list is the one that
 * opens the message field.
 */
type Props = {
  accountDeletionReasons: readonly TextKey[];
  /** -1 while nothing is selected. */
  selectedReasonIndex: number;
  /**
   * Receives the position in accountDeletionReasons, not the text or its key, so the order of that
   * list matters to the parent as well.
   */
  onReasonSelected: (index: number) => void;
  /**
   * Null until the player has typed something; the field shows an empty text in that case.
   */
  otherReasonInputText: string | null;
  handleOtherReasonInputTextChange: (text: string) => void;
  showConfirmationModal: boolean;
  /**
   * Shows the Delete button as busy. The dialog is closed by then, so this is where the player
   * sees progress.
   */
  isDeleting: boolean;
  onDeletePress: () => void;
  /**
   * Called for both answers, true to delete and false to keep.
   */
  onConfirmationDialogActionTaken: (isConfirmed: boolean) => void;
  onBackPress: () => void;
};

/**
 * Delete sits in the foot, outside the scrolling part, and is disabled while the index is below 0.
 * The dialog is likewise placed beside the scrolling part, not in it, and is rendered at all times
 * with its visibility passed in.
 */
export function DeleteAccountUI(props: Props) {
  const colors = useColors();
  const styles = deleteAccountUIStyles(colors);
  const text = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  return (
    <Page
      testID="deleteAccount"
      foot={
        <PageFoot>
          <PrimaryButton
            testID="deleteAccount.delete"
            title={translationFn(textKeys.delete)}
            color={colors.labelsPrimary}
            isBusy={props.isDeleting}
            disabled={props.selectedReasonIndex < 0}
            onPress={props.onDeletePress}
          />
        </PageFoot>
      }
    >
      <PageScroll contentContainerStyle={styles.content}>
        <ImageButton
          testID="deleteAccount.close"
          label={translationFn(textKeys.close)}
          imageSource={<Icon name="close" />}
          buttonSize={36}
          iconSizePercent={60}
          backgroundColor={colors.groupedBackgroundTertiary}
          borderColor={colors.separatorNonOpaque}
          onPress={props.onBackPress}
          style={styles.close}
        />
        <AppText role="heading" style={text.extraLargeHeadlineBold}>
          {sentenceTitleCase(translationFn(textKeys.deleteAccount))}
        </AppText>
        <AppText style={[text.subHeadlineMedium, text.labelsSecondary]}>
          {translationFn(textKeys.whyYouAreDeletingAccount)}
        </AppText>
        <Reasons {...props} />
      </PageScroll>
      <DeleteAccountConfirmDialog
        visible={props.showConfirmationModal}
        onActionTaken={props.onConfirmationDialogActionTaken}
      />
    </Page>
  );
}

/**
 * Draws a radio button per reason, with the message field under them when the last one is chosen.
 * The field has no state of its own, so its text outlives a switch to another reason: the parent
 * keeps it and hands it back.
 */
function Reasons({ accountDeletionReasons, selectedReasonIndex, ...props }: Props) {
  const colors = useColors();
  const styles = deleteAccountUIStyles(colors);
  const { translationFn } = useCustomTranslation();
  // With nine reasons, index 8 opens the field, and -1 does not. The list must not be empty: its
  // length minus one would then be -1 and match "nothing selected". A new reason has to go before
  // the last one.
  const isOwnReason = selectedReasonIndex === accountDeletionReasons.length - 1;
  return (
    <View role="radiogroup" style={styles.card}>
      {accountDeletionReasons.map((reason, at) => (
        <RadioButton
          key={reason.key}
          testID={`deleteAccount.reason.${at}`}
          selected={at === selectedReasonIndex}
          onPress={() => props.onReasonSelected(at)}
          color={colors.labelsSecondary}
          selectedColor={colors.shadesViolet}
          content={
            <AppText style={[textStyles(colors).subHeadlineMedium, styles.reason]}>
              {translationFn(reason)}
            </AppText>
          }
        />
      ))}
      {isOwnReason ? (
        <TextField
          testID="deleteAccount.message"
          multiline
          numberOfLines={5}
          maxLength={150}
          label={translationFn(textKeys.writeAMessageHere)}
          value={props.otherReasonInputText ?? ''}
          onChangeText={props.handleOtherReasonInputTextChange}
        />
      ) : null}
    </View>
  );
}
