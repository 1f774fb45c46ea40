/*
 * Draws a placeholder page: the coming-soon notice above a column of buttons. The way to the
 * quizzes is always the first of them, and a variant adds its own as children. `LaterTab` stays
 * private, and the profile's variant is what other modules can use.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { routes } from '@/core/config/routes';
import { navigation } from '@/core/navigation/navigation';
import { useCustomTranslation } from '@/core/services/translation';
import { useColors } from '@/core/theme/useColors';
import { textKeys } from '@/texts/textKeys';
import { ComingSoon } from '@/widgets/ComingSoon';
import { PrimaryButton } from '@/widgets/PrimaryButton';
import { ToQuizzes } from '@/widgets/ToQuizzes';

/** Stands in for a page of the landing that the app does not have yet. */
function LaterTab({ children }: { children?: ReactNode }) {
  // Without children the quizzes button stands alone; the gap of the column needs no special case.
  return (
    <View testID="landing.later" style={styles.page}>
      <ComingSoon color={useColors().labelsPrimary} />
      <View style={styles.buttons}>
        <ToQuizzes />
        {children}
      </View>
    </View>
  );
}

/** Only the profile leads to the settings. */
export function LaterProfileTab() {
  // Settings are pushed as a route of their own, so the chosen tab of the landing is not touched.
  const { translationFn } = useCustomTranslation();
  return (
    <LaterTab>
      <PrimaryButton
        testID="home.settings"
        look="outlined"
        title={translationFn(textKeys.settings)}
        onPress={() => navigation.push(routes.settings)}
        style={styles.button}
      />
    </LaterTab>
  );
}

/**
 * The least width keeps a short title from shrinking the button, and a longer translation can
 * still widen it.
 */
const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 32 },
  buttons: { gap: 16 },
  button: { minWidth: 180 },
});
