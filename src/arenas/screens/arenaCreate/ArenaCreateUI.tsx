import { ScrollView, View } from 'react-native';
import { generalImages } from '@/assets/images/general';
import { formatString } from '@/core/kit/text';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { useInsets } from '@/platform/Insets';
import { KeyboardRoom } from '@/platform/KeyboardRoom';
import { Picture } from '@/platform/Picture';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { ConfirmationDialog } from '@/widgets/ConfirmationDialog';
import { useFoot } from '@/widgets/layers/useFoot';
import { LoadingOverlay } from '@/widgets/LoadingOverlay';
import { PrimaryButton } from '@/widgets/PrimaryButton';
import { TopBar } from '@/widgets/TopBar';
import { BALANCE_BAR_HEIGHT, BalanceTopBar } from '../../parts/BalanceTopBar';
import {
  feeDeductionPercentage,
  findFeeError,
  hasName,
  maxAllowedRegistrations,
  type ArenaForm,
} from '../../rules/arenaForm';
import { formatFee } from '../../rules/formatFee';
import { arenaCreateStyles } from './arenaCreateStyles';
import { ArenaFields } from './ArenaFields';
import { arenaQuestions, type ArenaQuestion } from './arenaQuestions';

type Props = {
  state: ArenaForm;
  handleInputChange: (change: Partial<ArenaForm>) => void;
  categories: readonly string[];
  showLoadingOverlay: boolean;
  question?: ArenaQuestion;
  closeDialog: () => void;
  onConfirmingDialog: (question: ArenaQuestion | undefined) => void;
  onCreateButtonPress: () => void;
  onBackPress: () => void;
};

export function ArenaCreateUI(props: Props) {
  const { state, categories, handleInputChange } = props;
  const styles = arenaCreateStyles(useColors());
  const { translationFn } = useCustomTranslation();
  const { top } = useInsets();
  return (
    <View testID="arenaCreate" style={styles.screen}>
      <TopBar
        title={translationFn(textKeys.createQuizArena)}
        onBackPress={props.onBackPress}
        customBottomComponent={<BalanceTopBar />}
      />
      <KeyboardRoom style={styles.room}>
        <ScrollView
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
          contentContainerStyle={[styles.content, { paddingTop: 70 + top + BALANCE_BAR_HEIGHT }]}
        >
          <ArenaFields form={state} categories={categories} onChange={handleInputChange} />
          <Notes />
        </ScrollView>
        <CreateFoot {...props} />
      </KeyboardRoom>
      {props.showLoadingOverlay ? (
        <LoadingOverlay message={translationFn(textKeys.loading)} />
      ) : null}
      <Question {...props} />
    </View>
  );
}

/** What holds for every arena. */
function Notes() {
  const colors = useColors();
  const { bodyBold, bodyMedium, labelsSecondary } = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  const { maxUsersCanBePartOfASingleArena, prizePoolNoOfParticipantsEntryFee } = textKeys;
  const notes = [
    [maxUsersCanBePartOfASingleArena, { users: maxAllowedRegistrations }],
    [prizePoolNoOfParticipantsEntryFee, { percentage: 1 - feeDeductionPercentage / 100 }],
    [textKeys.perOfTheAmountWillBeDeductedAsPlatformFee, { percentage: feeDeductionPercentage }],
  ] as const;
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

function CreateFoot({ state, onCreateButtonPress }: Props) {
  const styles = arenaCreateStyles(useColors());
  const { translationFn } = useCustomTranslation();
  const { bottom } = useInsets();
  const isInZelks = state.feeType === 'jx_zelk';
  const icon = isInZelks ? generalImages.icZelk : generalImages.icWallet;
  const fee = formatFee(state.entryFee.trim(), isInZelks, translationFn);
  return (
    <View onLayout={useFoot()} style={[styles.foot, { paddingBottom: Math.max(16, bottom) }]}>
      <PrimaryButton
        testID="arenaCreate.create"
        title={`${translationFn(textKeys.createQuizArenaFor)} ${fee}`}
        icon={<Picture source={icon} style={styles.icon} />}
        disabled={!hasName(state) || findFeeError(state) !== undefined}
        onPress={onCreateButtonPress}
      />
    </View>
  );
}

function Question({ question, closeDialog, onConfirmingDialog }: Props) {
  const { translationFn } = useCustomTranslation();
  if (!question) return null;
  const { header, body, cancel, confirm } = arenaQuestions[question];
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
