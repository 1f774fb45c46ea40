/*
 * Draws the full-screen offer of an update, with one button that leads to the store and a second
 * one whose meaning hangs on `isRecommendedUpdate`: it either puts the offer off or leaves the
 * app. The component keeps no state. `offerUpdate` hands it its props through the `updateOffer`
 * signal, and `onLater` settles the promise that `offerUpdate` waits for. Going to the store does
 * not call `onLater`, so the offer still stands when the player comes back without having updated.
 */
import { StyleSheet } from 'react-native';
import { animations } from '@/assets/lottie';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { exitApp } from '@/platform/exitApp';
import { LottieView } from '@/platform/LottieView';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { Page } from '@/widgets/page/Page';
import { PageBody } from '@/widgets/page/PageBody';
import { PrimaryButton } from '@/widgets/PrimaryButton';
import { openStorePage } from './openStorePage';

export type AppUpdateModalProps = {
  /** Only a recommended update can be put off. */
  isRecommendedUpdate: boolean;
  /**
   * Reached only for a recommended update. For a forced one the second button runs `exitApp`
   * instead, so whoever waits for this call goes on waiting.
   */
  onLater: () => void;
};

/** Covers the splash until the player has decided; the back key does not close it. */
export function AppUpdateModal({ isRecommendedUpdate, onLater }: AppUpdateModalProps) {
  const colors = useColors();
  const { largeHeadlineBold, subHeadlineMedium, labelsSecondary } = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  // These go in pairs: `updateAvailable` with `askMeLater`, `updateRequired` with `close`. The
  // second button's `onPress` turns on the same flag, so wording and action must change together.
  const { askMeLater, close, updateAvailable, updateRequired } = textKeys;
  return (
    <Page testID="appUpdate" style={StyleSheet.absoluteFill}>
      <PageBody style={styles.body}>
        <LottieView source={animations.memeEyeContact} loop style={styles.eyes} />
        <AppText role="heading" style={[largeHeadlineBold, styles.centred]}>
          {translationFn(isRecommendedUpdate ? updateAvailable : updateRequired)}
        </AppText>
        <AppText style={[subHeadlineMedium, labelsSecondary, styles.message]}>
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
      </PageBody>
    </Page>
  );
}

const styles = StyleSheet.create({
  body: { justifyContent: 'flex-end', gap: 12, paddingHorizontal: 24 },
  eyes: { alignSelf: 'center', width: 250, height: 250 },
  centred: { textAlign: 'center' },
  message: { marginBottom: 12, textAlign: 'center' },
  button: { borderRadius: 12 },
});
