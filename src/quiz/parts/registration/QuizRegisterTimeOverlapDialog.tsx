/*
 * Asks the player to confirm a registration that overlaps with another quiz. The dialog keeps no
 * state: the caller controls whether it is visible and has to hide it after either answer.
 * `QuizRegisterTimeOverlapDialog` is the popup's frame, and `Question` holds the greeting, the
 * quiz concerned and the two buttons.
 */
import { StyleSheet, View } from 'react-native';
import { formatString } from '@/core/kit/text';
import type { Mcq } from '@/core/services/records/mcq';
import { useCustomTranslation } from '@/core/services/translation';
import { useUser } from '@/core/services/useUser';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { Popup } from '@/widgets/Popup';
import { PrimaryButton } from '@/widgets/PrimaryButton';
import { QuizRegistrationBasicQuizCard } from './QuizRegistrationBasicQuizCard';

type Props = {
  overlapDialogVisible: boolean;
  /**
   * Optional, so the dialog can be mounted before an overlap is known; without it the question
   * appears with no card.
   */
  overlappingMcq?: Mcq;
  handleRegisterOverlapQuiz: () => void;
  handleCancelOverlapQuizRegister: () => void;
};

/** Asks whether the player means two quizzes at the same time. Only an answer closes it. */
export const QuizRegisterTimeOverlapDialog = ({ overlapDialogVisible, ...question }: Props) => (
  <Popup isVisible={overlapDialogVisible} testID="overlap">
    <Question {...question} />
  </Popup>
);

function Question(props: Omit<Props, 'overlapDialogVisible'>) {
  const { overlappingMcq, handleRegisterOverlapQuiz, handleCancelOverlapQuizRegister } = props;
  const text = textStyles(useColors());
  const { translationFn } = useCustomTranslation();
  // There may be no user, or one without a name; the fallback gives `formatString` a string in
  // both cases.
  const userName = useUser()?.name ?? '';
  return (
    <View style={styles.content}>
      <AppText role="heading" style={[text.headlineBold, styles.text]}>
        {formatString(translationFn(textKeys.heyPlaceholder), { userName })}
      </AppText>
      <AppText style={[text.subHeadlineMedium, styles.text]}>
        {translationFn(textKeys.mcqRegisterTimeOverlapMessage)}
      </AppText>
      {overlappingMcq ? <QuizRegistrationBasicQuizCard quiz={overlappingMcq} /> : null}
      <AppText style={[text.subHeadlineMedium, styles.text]}>
        {translationFn(textKeys.mcqRegisterConfirmTimeOverlapMessage)}
      </AppText>
      <PrimaryButton
        testID="overlap.register"
        title={translationFn(textKeys.yesIDo)}
        onPress={handleRegisterOverlapQuiz}
      />
      <PrimaryButton
        testID="overlap.cancel"
        look="outlined"
        title={translationFn(textKeys.cancel)}
        onPress={handleCancelOverlapQuizRegister}
      />
    </View>
  );
}

/**
 * No theme colour is needed here, so one sheet made at load time serves all renders.
 */
const styles = StyleSheet.create({
  content: { gap: 14 },
  text: { lineHeight: 22, textAlign: 'center' },
});
