/*
 * Draws the options of one exam question as radio buttons, with a button to clear the choice. The
 * component keeps no state: it reads the saved answer, the unsaved pick and the busy list from the
 * exam state, and sends presses to the run, whose changes come back through the props.
 */
import { StyleSheet } from 'react-native';
import { useCustomTranslation } from '@/core/services/translation';
import { stylesFor } from '@/core/theme/stylesFor';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { PrimaryButton } from '@/widgets/PrimaryButton';
import { Tappable } from '@/widgets/Tappable';
import type { ExamQuestion } from '../../../rules/examRecords';
import { getLetter } from '../../../rules/fingerQuestion';
import type { ExamRun, ExamState } from '../../../services/exam/examRun';

type Props = { run: ExamRun; exam: ExamState; question: ExamQuestion };

/** A saved option stays until it is cleared. */
export function ExamOptions({ run, exam, question }: Props) {
  const colors = useColors();
  const styles = optionStyles(colors);
  const { translationFn } = useCustomTranslation();
  const { questionId, options } = question;
  // Undefined as long as no answer is saved for this question.
  const saved = exam.sheet[questionId]?.optionId;
  // A saved answer goes before a pick, so an older pick cannot show up as the choice.
  const chosen = saved ?? exam.picks[questionId];
  // Locks this question alone, options and clear button alike; other questions stay usable.
  const isBusy = exam.busy.includes(questionId);
  // Options are locked by a saved answer, but the clear button is not, as it is the way to unlock
  // them; it also works on a pick not yet saved. Neither pick nor clear is told the question, so
  // the one shown here must be the one the run is at. Test ids count from 1, places from 0.
  return (
    <>
      {options.map(({ optionId, optionString }, place) => (
        <Tappable
          key={optionId}
          role="radio"
          testID={`exam.option.${place + 1}`}
          disabled={saved !== undefined || isBusy}
          aria-checked={optionId === chosen}
          onPress={() => run.pick(optionId)}
          style={[styles.option, optionId === chosen && styles.chosen]}
        >
          <AppText style={textStyles(colors).subHeadlineSemiBold}>
            {`${getLetter(place)}). ${optionString}`}
          </AppText>
        </Tappable>
      ))}
      <PrimaryButton
        testID="exam.clear"
        size="small"
        look="outlined"
        disabled={chosen === undefined || isBusy}
        title={translationFn(textKeys.clear)}
        onPress={() => void run.clear()}
        style={[styles.clear, chosen === undefined && styles.nothingToClear]}
      />
    </>
  );
}

/**
 * The dashed, faded look of the clear button stands for having no choice, not for being busy, so
 * it does not flicker while a request runs.
 */
const optionStyles = stylesFor((colors) =>
  StyleSheet.create({
    option: {
      minHeight: 52,
      justifyContent: 'center',
      paddingHorizontal: 16,
      paddingVertical: 10,
      borderRadius: 14,
      borderWidth: 1.5,
      borderColor: colors.separatorNonOpaque,
      backgroundColor: colors.backgroundThemeSecondary,
    },
    chosen: { borderColor: colors.shadesSaffron, backgroundColor: 'rgba(255, 170, 40, 0.18)' },
    clear: { alignSelf: 'flex-start', minWidth: 110 },
    nothingToClear: { borderStyle: 'dashed', opacity: 0.5 },
  }),
);
