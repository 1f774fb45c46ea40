import { View } from 'react-native';
import { useCustomTranslation } from '@/core/services/translation';
import { useColors } from '@/core/theme/useColors';
import { useInsets } from '@/platform/Insets';
import { textKeys } from '@/texts/textKeys';
import { useFoot } from '@/widgets/layers/useFoot';
import { PrimaryButton } from '@/widgets/PrimaryButton';
import { authoringStyles } from './authoringStyles';
import type { Step } from './QuizStepper';

type Props = {
  stepperState: Step;
  showLoader: boolean;
  onCancel: () => void;
  onNext: () => void;
  onPublishQuestion: () => void;
};

/** The way on from each step. */
export function QuizBottomNavigation(props: Props) {
  const styles = authoringStyles(useColors());
  const { bottom } = useInsets();
  const { translationFn } = useCustomTranslation();
  return (
    <View onLayout={useFoot()} style={[styles.footer, { paddingBottom: 12 + bottom }]}>
      <View style={styles.buttons}>
        {props.stepperState === 1 ? (
          <>
            <PrimaryButton
              testID="createQuiz.cancel"
              look="outlined"
              title={translationFn(textKeys.cancel)}
              onPress={props.onCancel}
              style={styles.share}
            />
            <PrimaryButton
              testID="createQuiz.next"
              title={translationFn(textKeys.next)}
              onPress={props.onNext}
              style={styles.share}
            />
          </>
        ) : (
          <PrimaryButton
            testID="createQuiz.publish"
            title={translationFn(textKeys.publish).toUpperCase()}
            isBusy={props.showLoader}
            onPress={props.onPublishQuestion}
            style={styles.share}
          />
        )}
      </View>
    </View>
  );
}
