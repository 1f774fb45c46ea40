import { StyleSheet, View } from 'react-native';
import { navigation } from '@/core/navigation/navigation';
import { useRoute } from '@/core/navigation/useRoute';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { Logo } from '@/widgets/Logo';
import { TopBar } from '@/widgets/TopBar';

/** Stands in for a screen that the app does not have yet. */
export function ComingSoonScreen() {
  const colors = useColors();
  const { translationFn } = useCustomTranslation();
  const route = useRoute();
  const isLowest = route.key === navigation.getRoutes()[0].key;
  return (
    <View
      testID="comingSoon"
      style={[styles.screen, { backgroundColor: colors.backgroundThemePrimary }]}
    >
      {isLowest ? null : <TopBar onBackPress={() => navigation.pop()} />}
      <Logo size={120} />
      <AppText style={textStyles(colors).largeHeadlineBold}>
        {translationFn(textKeys.comingSoon)}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 24 },
});
