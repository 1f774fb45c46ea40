/*
 * Fills the screen with a notice and a way to the quizzes, and adds a back bar if another screen
 * lies below.
 */
import { StyleSheet, View } from 'react-native';
import { navigation } from '@/core/navigation/navigation';
import { useRoute } from '@/core/navigation/useRoute';
import { useColors } from '@/core/theme/useColors';
import { ComingSoon } from '@/widgets/ComingSoon';
import { ToQuizzes } from '@/widgets/ToQuizzes';
import { TopBar } from '@/widgets/TopBar';

/** Stands in for a screen that the app does not have yet. */
export function ComingSoonScreen() {
  const colors = useColors();
  const route = useRoute();
  // Keys are compared and not names, since a name does not tell which entry of the stack this is.
  // The stack must hold at least one route here.
  const isLowest = route.key === navigation.getRoutes()[0].key;
  return (
    <View
      testID="comingSoon"
      style={[styles.screen, { backgroundColor: colors.backgroundThemePrimary }]}
    >
      {isLowest ? null : <TopBar onBackPress={() => navigation.pop()} />}
      <ComingSoon color={colors.labelsPrimary} />
      <ToQuizzes />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 32 },
});
