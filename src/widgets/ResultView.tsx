/*
 * Shows how an action ended: an animation, a line of text, whatever `children` bring and one
 * button. `isSuccess` alone picks the animation, the title of the button and the end of the box's
 * test id. `onPress` is called the same way after both outcomes, so the caller has to tell them
 * apart.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { animations } from '@/assets/lottie';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { LottieView } from '@/platform/LottieView';
import { textKeys } from '@/texts/textKeys';
import { AppText } from './AppText';
import { PrimaryButton } from './PrimaryButton';
import { useAnnouncement } from './useAnnouncement';

type Props = {
  isSuccess: boolean;
  text: string;
  /** Closes after a success, and goes back to the form after a failure. */
  onPress: () => void;
  /** What a success has brought. */
  children?: ReactNode;
  /**
   * Stem of two ids: `pay` gives `pay.success` or `pay.failure` for the box, and `pay.end` for the
   * button either way.
   */
  testID: string;
};

/** How it ended, in place of the form of a sheet. */
export function ResultView({ isSuccess, text, onPress, children, testID }: Props) {
  const { translationFn } = useCustomTranslation();
  useAnnouncement(text);
  return (
    <View testID={`${testID}.${isSuccess ? 'success' : 'failure'}`} style={styles.box}>
      <LottieView
        source={isSuccess ? animations.successTick : animations.wrong}
        style={styles.animation}
      />
      <AppText style={[textStyles(useColors()).subHeadlineBold, styles.text]}>{text}</AppText>
      {children}
      <PrimaryButton
        testID={`${testID}.end`}
        title={translationFn(isSuccess ? textKeys.close : textKeys.goBack)}
        onPress={onPress}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { gap: 16 },
  animation: { alignSelf: 'center', width: 180, height: 180 },
  text: { lineHeight: 22, textAlign: 'center' },
});
