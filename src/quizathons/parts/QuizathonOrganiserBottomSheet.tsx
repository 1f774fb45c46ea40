/*
 * Stacks the logo, name and kind of an organiser above its description, without any state of its
 * own.
 */
import { StyleSheet, View } from 'react-native';
import type { Organiser } from '@/core/services/records/quizathon';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { AppText } from '@/widgets/AppText';
import { SupporterHead } from './SupporterHead';

/** What a sheet says of an organiser. */
export function QuizathonOrganiserBottomSheet({ organiser }: { organiser: Organiser }) {
  // `useColors` is a hook called within the JSX: it must not move into a condition, as hooks have
  // to run in the same order on each render.
  return (
    <View testID="organiser" style={styles.content}>
      <SupporterHead supporter={organiser} />
      <AppText style={[textStyles(useColors()).bodyMedium, styles.text]}>
        {organiser.description}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16, padding: 16, paddingTop: 24 },
  text: { lineHeight: 21 },
});
