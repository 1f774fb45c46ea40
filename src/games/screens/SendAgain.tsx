/*
 * Shows the text of the present trouble above a button that calls the given handler; the sending
 * itself is left to the parent.
 */
import { StyleSheet, View } from 'react-native';
import { useCustomTranslation } from '@/core/services/translation';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { PrimaryButton } from '@/widgets/PrimaryButton';
import { useAnnouncement } from '@/widgets/useAnnouncement';
import { useTroubleText } from '@/widgets/useTroubleText';

/** An answer that the service has not taken: says so, and sends it again. */
export function SendAgain({ testID, onPress }: { testID: string; onPress: () => void }) {
  const { translationFn } = useCustomTranslation();
  // One string is both shown and handed to the announcement, so what is heard and what is read
  // cannot differ.
  const trouble = useTroubleText();
  useAnnouncement(trouble);
  return (
    <View style={styles.box}>
      <AppText style={styles.text}>{trouble}</AppText>
      <PrimaryButton
        testID={testID}
        title={translationFn(textKeys.tryAgain)}
        onPress={onPress}
        style={styles.button}
      />
    </View>
  );
}

/**
 * The button keeps a width of 200 under a short title and can grow with a longer translation.
 */
const styles = StyleSheet.create({
  box: { alignItems: 'center', gap: 12 },
  text: { fontFamily: 'Urbanist-SemiBold', fontSize: 16, textAlign: 'center', color: '#0D0D0D' },
  button: { minWidth: 200 },
});
