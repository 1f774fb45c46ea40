/*
 * Draws the two numbered steps as tabs, with a line between them. The current step comes in from
 * the parent and a press reports the step that was touched, so the look changes only when the
 * parent passes a new value. Each step is compared with the current one to find whether it is
 * done, active or still to come.
 */
import { StyleSheet, View } from 'react-native';
import { useCustomTranslation } from '@/core/services/translation';
import { column } from '@/core/theme/column';
import { stylesFor } from '@/core/theme/stylesFor';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { Tappable } from '@/widgets/Tappable';

export type Step = 1 | 2;

type Props = { stepperState: Step; onStepperStateChange: (step: Step) => void };

/**
 * The numbers serve as order, as label and as the value that is reported. `as const` keeps them as
 * 1 and 2 instead of any number, which `onStepperStateChange` requires.
 */
const steps = [
  [1, textKeys.quizDetails],
  [2, textKeys.addQuestions],
] as const;

/** The two steps of writing a quiz, and which one is on. */
export function QuizStepper({ stepperState, onStepperStateChange }: Props) {
  const colors = useColors();
  const styles = stepperStyles(colors);
  const { translationFn } = useCustomTranslation();
  return (
    <View role="tablist" style={styles.steps}>
      <View style={[styles.line, stepperState === 2 && styles.doneLine]} />
      {steps.map(([step, name]) => {
        const isActive = step === stepperState;
        // Relies on the steps being numbered in order. On step 2, step 1 is done and 2 is active;
        // on step 1, the first is active and the second gets neither look, so its digit keeps the
        // plain text colour.
        const isDone = step < stepperState;
        const look = isDone ? styles.done : isActive ? styles.active : undefined;
        const ink = isDone ? styles.doneText : isActive ? styles.activeText : undefined;
        return (
          <Tappable
            key={step}
            role="tab"
            aria-selected={isActive}
            isSteady
            testID={`createQuiz.step.${step}`}
            onPress={() => onStepperStateChange(step)}
            style={styles.step}
          >
            <View style={[styles.circle, look]}>
              <AppText style={[textStyles(colors).bodyBold, look && styles.number]}>{step}</AppText>
            </View>
            <AppText style={[textStyles(colors).captionSemiBold, styles.name, ink]}>
              {translationFn(name)}
            </AppText>
          </Tappable>
        );
      })}
    </View>
  );
}

const stepperStyles = stylesFor((colors) =>
  StyleSheet.create({
    steps: { ...column, flexDirection: 'row', paddingVertical: 8 },
    line: {
      position: 'absolute',
      top: 23,
      left: '32%',
      right: '32%',
      height: 2,
      backgroundColor: colors.separatorOpaque,
    },
    doneLine: { backgroundColor: colors.labelsGreen },
    step: { flex: 1, alignItems: 'center', gap: 6 },
    circle: {
      width: 32,
      height: 32,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 16,
      backgroundColor: colors.fillSecondary,
    },
    active: { backgroundColor: colors.labelsLink },
    done: { backgroundColor: colors.labelsGreen },
    number: { color: colors.backgroundPrimary },
    name: { color: colors.labelsSecondary },
    activeText: { color: colors.labelsLink },
    doneText: { color: colors.labelsGreen },
  }),
);
