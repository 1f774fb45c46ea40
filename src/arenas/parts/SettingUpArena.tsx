import { StyleSheet, View } from 'react-native';
import { arenasImages } from '@/assets/images/arenas';
import { animations } from '@/assets/lottie';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { LottieView } from '@/platform/LottieView';
import { Picture } from '@/platform/Picture';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';

/** The place is paid for: a moment to look forward to the lobby. */
export function SettingUpArena() {
  const colors = useColors();
  const { translationFn } = useCustomTranslation();
  return (
    <View
      testID="arena.settingUp"
      style={[styles.screen, { backgroundColor: colors.backgroundThemePrimary }]}
    >
      <View style={styles.stage}>
        <LottieView source={animations.settingUp} loop style={styles.animation} />
        <Picture source={arenasImages.imgArena} resizeMode="contain" style={styles.arena} />
      </View>
      <AppText role="status" style={textStyles(colors).largeHeadlineBold}>
        {translationFn(textKeys.settingUpArena)}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12 },
  stage: { width: 300, height: 300, alignItems: 'center', justifyContent: 'center' },
  animation: { position: 'absolute', width: 300, height: 300 },
  arena: { width: 120, height: 120 },
});
