import { StyleSheet, View } from 'react-native';
import { animations } from '@/assets/lottie';
import { useCustomTranslation } from '@/core/services/translation';
import { stylesFor } from '@/core/theme/stylesFor';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { exitApp } from '@/platform/exitApp';
import { useInsets } from '@/platform/Insets';
import { LottieView } from '@/platform/LottieView';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { PrimaryButton } from '@/widgets/PrimaryButton';
import { openStorePage } from './openStorePage';

export type AppUpdateModalProps = {
  /** Only a recommended update can be put off. */
  isRecommendedUpdate: boolean;
  onLater: () => void;
};

/** Covers the splash until the player has decided; the back key does not close it. */
export function AppUpdateModal({ isRecommendedUpdate, onLater }: AppUpdateModalProps) {
  const colors = useColors();
  const styles = modalStyles(colors);
  const { bottom } = useInsets();
  const { translationFn } = useCustomTranslation();
  const { askMeLater, close, updateAvailable, updateRequired } = textKeys;
  return (
    <View
      testID="appUpdate"
      style={[StyleSheet.absoluteFill, styles.screen, { paddingBottom: 24 + bottom }]}
    >
      <LottieView source={animations.memeEyeContact} loop style={styles.eyes} />
      <AppText role="heading" style={[textStyles(colors).largeHeadlineBold, styles.centred]}>
        {translationFn(isRecommendedUpdate ? updateAvailable : updateRequired)}
      </AppText>
      <AppText style={[textStyles(colors).subHeadlineMedium, styles.message]}>
        {translationFn(textKeys.updateAppMessage)}
      </AppText>
      <PrimaryButton
        testID="appUpdate.now"
        title={translationFn(textKeys.updateNow)}
        color={colors.labelsPrimary}
        onPress={() => void openStorePage()}
        style={styles.button}
      />
      <PrimaryButton
        testID="appUpdate.later"
        title={translationFn(isRecommendedUpdate ? askMeLater : close)}
        color={colors.backgroundThemePrimary}
        titleColor={colors.labelsSecondary}
        onPress={isRecommendedUpdate ? onLater : exitApp}
        style={styles.button}
      />
    </View>
  );
}

const modalStyles = stylesFor((colors) =>
  StyleSheet.create({
    screen: {
      justifyContent: 'flex-end',
      gap: 12,
      padding: 24,
      backgroundColor: colors.backgroundThemePrimary,
    },
    eyes: { alignSelf: 'center', width: 250, height: 250 },
    centred: { textAlign: 'center' },
    message: { marginBottom: 12, textAlign: 'center', color: colors.labelsSecondary },
    button: { borderRadius: 12 },
  }),
);
