/*
 * Sets a centred heading above whatever view it is given, so heading and padding stay the same
 * while the phases of a verification change beneath it. On mounting it also prepares the animation
 * for a failure; the empty dependency list keeps that to once per mount, not once per phase.
 */
import { useEffect, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { animations } from '@/assets/lottie';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { prepareAnimation } from '@/platform/LottieView';
import { AppText } from '@/widgets/AppText';

type Props = { title: string; children: ReactNode; testID: string };

/** The frame of a sheet that verifies something. */
export function VerificationSheet({ title, children, testID }: Props) {
  // The usual reason for a failure.
  useEffect(() => void prepareAnimation(animations.wrong), []);
  return (
    <View testID={testID} style={styles.content}>
      <AppText role="heading" style={[textStyles(useColors()).largeHeadlineBold, styles.title]}>
        {title}
      </AppText>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  content: { gap: 20, padding: 20 },
  title: { textAlign: 'center' },
});
