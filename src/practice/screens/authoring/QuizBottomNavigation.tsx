/*
 * Draws the buttons at the foot of the quiz screen: cancel and next on step 1, publish on step 2.
 */
import { useCustomTranslation } from '@/core/services/translation';
import { textKeys } from '@/texts/textKeys';
import { PageFoot } from '@/widgets/page/PageFoot';
import { PrimaryButton } from '@/widgets/PrimaryButton';
import type { Step } from './QuizStepper';

type Props = {
  stepperState: Step;
  /**
   * Read on step 2 alone, where it marks the publish button as busy.
   */
  showLoader: boolean;
  onCancel: () => void;
  onNext: () => void;
  onPublishQuestion: () => void;
};

/** The way on from each step. */
export function QuizBottomNavigation(props: Props) {
  const { translationFn } = useCustomTranslation();
  // Whatever is not step 1 gets the publish button, so a third step added to `Step` would show it
  // too unless this choice is changed.
  return props.stepperState === 1 ? (
    <PageFoot>
      <PrimaryButton
        testID="createQuiz.cancel"
        look="outlined"
        title={translationFn(textKeys.cancel)}
        onPress={props.onCancel}
      />
      <PrimaryButton
        testID="createQuiz.next"
        title={translationFn(textKeys.next)}
        onPress={props.onNext}
      />
    </PageFoot>
  ) : (
    <PageFoot>
      <PrimaryButton
        testID="createQuiz.publish"
        title={translationFn(textKeys.publish).toUpperCase()}
        isBusy={props.showLoader}
        onPress={props.onPublishQuestion}
      />
    </PageFoot>
  );
}
