/*
 * Tells the player in sight and in speech that the time has run out, with a loader below the
 * words. It has no button of its own: it goes away when the page that shows it sees another phase.
 */
import { StyleSheet, View } from 'react-native';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { LogoLoader } from '@/widgets/LogoLoader';
import { useAnnouncement } from '@/widgets/useAnnouncement';

/** Shows until the service has taken the test. */
export function TimesUp() {
  const { translationFn } = useCustomTranslation();
  // One string serves both the heading and the announcement, so what is spoken matches what is
  // read.
  const words = translationFn(textKeys.timesUp);
  useAnnouncement(words);
  return (
    <View testID="exam.timesUp" style={styles.box}>
      <AppText role="heading" style={textStyles(useColors()).extraLargeHeadlineBold}>
        {words}
      </AppText>
      <LogoLoader size={70} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 24 },
});
