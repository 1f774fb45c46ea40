/*
 * A waiting page with a looping animation, a still arena picture in its middle and a line of text
 * below. It takes no props and starts no timer, so whoever renders it decides how long it stays.
 */
import { StyleSheet, View } from 'react-native';
import { arenasImages } from '@/assets/images/arenas';
import { animations } from '@/assets/lottie';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { LottieView } from '@/platform/LottieView';
import { Picture } from '@/platform/Picture';
import { textKeys } from '@/texts/textKeys';
import { SpokenText } from '@/widgets/SpokenText';
import { Page } from '@/widgets/page/Page';
import { PageBody } from '@/widgets/page/PageBody';

/** Shown for a moment between the payment and the lobby. */
export function SettingUpArena() {
  const { translationFn } = useCustomTranslation();
  return (
    <Page testID="arena.settingUp">
      <PageBody style={styles.content}>
        <View style={styles.stage}>
          <LottieView source={animations.settingUp} loop style={styles.animation} />
          <Picture source={arenasImages.imgArena} resizeMode="contain" style={styles.arena} />
        </View>
        <SpokenText style={textStyles(useColors()).largeHeadlineBold}>
          {translationFn(textKeys.settingUpArena)}
        </SpokenText>
      </PageBody>
    </Page>
  );
}

/**
 * The animation is taken out of the layout and fills the 300 by 300 stage, so the stage centres
 * the 120 wide picture by itself, with 90 left on each side. The picture comes later in the markup
 * and therefore lies over the animation.
 */
const styles = StyleSheet.create({
  content: { alignItems: 'center', justifyContent: 'center', gap: 12 },
  stage: { width: 300, height: 300, alignItems: 'center', justifyContent: 'center' },
  animation: { position: 'absolute', width: 300, height: 300 },
  arena: { width: 120, height: 120 },
});
