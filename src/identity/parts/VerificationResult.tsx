import { StyleSheet, View } from 'react-native';
import { animations } from '@/assets/lottie';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { LottieView } from '@/platform/LottieView';
import { textKeys, type TextKey } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { PrimaryButton } from '@/widgets/PrimaryButton';

type Props = {
  isSuccess: boolean;
  /** What has been reached. */
  successText: TextKey;
  /** Closes after a success, and goes back to the form after a failure. */
  onPress: () => void;
  testID: string;
};

/** How a verification ended. */
export function VerificationResult({ isSuccess, successText, onPress, testID }: Props) {
  const { translationFn } = useCustomTranslation();
  const { close, goBack, somethingWentWrongPleaseTryAgain } = textKeys;
  return (
    <View testID={`${testID}.${isSuccess ? 'success' : 'failure'}`} style={styles.box}>
      <LottieView
        source={isSuccess ? animations.successTick : animations.wrong}
        style={styles.animation}
      />
      <AppText style={[textStyles(useColors()).subHeadlineBold, styles.text]}>
        {translationFn(isSuccess ? successText : somethingWentWrongPleaseTryAgain)}
      </AppText>
      <PrimaryButton
        testID={`${testID}.end`}
        title={translationFn(isSuccess ? close : goBack)}
        onPress={onPress}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { gap: 16 },
  animation: { alignSelf: 'center', width: 180, height: 180 },
  text: { textAlign: 'center' },
});
