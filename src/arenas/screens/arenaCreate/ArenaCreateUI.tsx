/*
 * Lays out the page on which a host describes a new arena: balances in the top bar, fields and
 * notes in the scrolling part, the create button at the foot. It holds no state of its own.
 * Changes to the form, presses and answers go out through the props, and the form, the loading
 * flag and the open question come back in. The foot judges the form by the same rules that the
 * tests of the form cover, so the button follows each change at once.
 */
import { View } from 'react-native';
import { generalImages } from '@/assets/images/general';
import { formatString } from '@/core/kit/text';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { Picture } from '@/platform/Picture';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { ConfirmationDialog } from '@/widgets/ConfirmationDialog';
import { LoadingOverlay } from '@/widgets/LoadingOverlay';
import { Page } from '@/widgets/page/Page';
import { PageFoot } from '@/widgets/page/PageFoot';
import { PageScroll } from '@/widgets/page/PageScroll';
import { PrimaryButton } from '@/widgets/PrimaryButton';
import { BalanceTopBar } from '../../parts/BalanceTopBar';
import {
  feeDeductionPercentage,
  findFeeError,
  hasName,
  maxAllowedRegistrations,
  type ArenaForm,
} from '../../rules/arenaForm';
import { formatFee } from '@/quiz/rules/formatFee';
import { arenaCreateStyles } from './arenaCreateStyles';
import { ArenaFields } from './ArenaFields';
import { arenaQuestions, type ArenaQuestion } from './arenaQuestions';

/**
 * The whole set of props is spread into the foot and the dialog as well, and each takes what it
 * needs from it.
 */
type Props = {
  state: ArenaForm;
  /**
   * Gets just the changed fields, so the owner has to merge them into the form.
   */
  handleInputChange: (change: Partial<ArenaForm>) => void;
  categories: readonly string[];
  showLoadingOverlay: boolean;
  /**
   * Names the question to ask; while it is undefined no dialog is drawn.
   */
  question?: ArenaQuestion;
  closeDialog: () => void;
  /**
   * The question comes back with the answer, so one handler can serve several questions. Its type
   * allows undefined, which the handler has to accept.
   */
  onConfirmingDialog: (question: ArenaQuestion | undefined) => void;
  onCreateButtonPress: () => void;
  /**
   * Serves the back button of the bar and the way out of the loading overlay, so it must also work
   * while a request is running.
   */
  onBackPress: () => void;
};

export function ArenaCreateUI(props: Props) {
  const { state, categories, handleInputChange } = props;
  const styles = arenaCreateStyles(useColors());
  const { translationFn } = useCustomTranslation();
  // The overlay and the dialog stand outside the scrolling part, so they do not move with the
  // fields.
  return (
    <Page
      testID="arenaCreate"
      bar={{
        title: translationFn(textKeys.createQuizArena),
        onBackPress: props.onBackPress,
        customBottomComponent: <BalanceTopBar />,
      }}
      foot={<CreateFoot {...props} />}
    >
      <PageScroll contentContainerStyle={styles.content}>
        <ArenaFields form={state} categories={categories} onChange={handleInputChange} />
        <Notes />
      </PageScroll>
      {props.showLoadingOverlay ? (
        <LoadingOverlay message={translationFn(textKeys.loading)} onLeave={props.onBackPress} />
      ) : null}
      <Question {...props} />
    </Page>
  );
}

/** The rules that hold for every arena. */
function Notes() {
  const colors = useColors();
  const { bodyBold, bodyMedium, labelsSecondary } = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  const { maxUsersCanBePartOfASingleArena, prizePoolNoOfParticipantsEntryFee } = textKeys;
  // The numbers come from the constants that the request uses, so the notes change along with
  // them. With a deduction of 20 the second note gets the factor 0.8, and the third gets 20
  // itself. The constant assertion keeps each entry a pair of text and values instead of a mixed
  // array.
  const notes = [
    [maxUsersCanBePartOfASingleArena, { users: maxAllowedRegistrations }],
    [prizePoolNoOfParticipantsEntryFee, { percentage: 1 - feeDeductionPercentage / 100 }],
    [textKeys.perOfTheAmountWillBeDeductedAsPlatformFee, { percentage: feeDeductionPercentage }],
  ] as const;
  // The key of the text doubles as the key of the list item, so no text may appear twice among the
  // notes.
  return (
    <View style={arenaCreateStyles(colors).notes}>
      <AppText style={[bodyBold, labelsSecondary]}>{`${translationFn(textKeys.note)}:`}</AppText>
      {notes.map(([text, values]) => (
        <AppText key={text.key} style={[bodyMedium, labelsSecondary]}>
          {`- ${formatString(translationFn(text), values)}`}
        </AppText>
      ))}
    </View>
  );
}

/**
 * The button repeats the fee with the picture of its currency, so the host sees the price before
 * pressing.
 */
function CreateFoot({ state, onCreateButtonPress }: Props) {
  const styles = arenaCreateStyles(useColors());
  const { translationFn } = useCustomTranslation();
  const isInZelks = state.feeType === 'jx_zelk';
  const icon = isInZelks ? generalImages.icZelk : generalImages.icWallet;
  // The fee is still the typed text and is trimmed here as in the check, so " 50 " reads as 50. A
  // wrong fee is shown as typed, but the button is disabled: 4 Zelks lie below the minimum of 5,
  // and a name made of blanks blocks it too.
  const fee = formatFee(state.entryFee.trim(), isInZelks, translationFn);
  return (
    <PageFoot>
      <PrimaryButton
        testID="arenaCreate.create"
        title={`${translationFn(textKeys.createQuizArenaFor)} ${fee}`}
        icon={<Picture source={icon} style={styles.icon} />}
        disabled={!hasName(state) || findFeeError(state) !== undefined}
        onPress={onCreateButtonPress}
      />
    </PageFoot>
  );
}

/**
 * Turns the name of a question into the texts of a dialog.
 */
function Question({ question, closeDialog, onConfirmingDialog }: Props) {
  const { translationFn } = useCustomTranslation();
  // This return has to stay below the hook, as React needs the same hooks in the same order at
  // each render.
  if (!question) return null;
  // A question may come without a cancel text; the dialog then gets undefined for it instead of a
  // translation.
  const { header, body, cancel, confirm } = arenaQuestions[question];
  // The question travels through the dialog as its flow and is read from there on a yes. The
  // dialog is always passed as visible, so it closes when the owner clears the question.
  return (
    <ConfirmationDialog<ArenaQuestion>
      confirmationDialogData={{
        visible: true,
        options: {
          flow: question,
          headerText: translationFn(header),
          bodyText: translationFn(body),
          cancelButtonText: cancel && translationFn(cancel),
          confirmButtonText: translationFn(confirm),
        },
      }}
      onConfirmationDialogDataChange={closeDialog}
      onConfirmation={({ options }) => onConfirmingDialog(options.flow)}
    />
  );
}
