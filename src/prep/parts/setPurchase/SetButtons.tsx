/*
 * Puts an outlined button for leaving in front of whatever the caller passes as `children`. The
 * caller therefore decides what the next step is, and the order stays the same: leaving first, the
 * next step after it.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useCustomTranslation } from '@/core/services/translation';
import { useColors } from '@/core/theme/useColors';
import { textKeys } from '@/texts/textKeys';
import { PrimaryButton } from '@/widgets/PrimaryButton';
import { setPurchaseStyles } from './setPurchaseStyles';

/** The way out, and beside it the next step. */
export function SetButtons({ onClose, children }: { onClose: () => void; children: ReactNode }) {
  const styles = setPurchaseStyles(useColors());
  const { translationFn } = useCustomTranslation();
  return (
    <View style={styles.buttons}>
      <PrimaryButton
        testID="setPurchase.later"
        look="outlined"
        title={translationFn(textKeys.later)}
        onPress={onClose}
        style={styles.button}
      />
      {children}
    </View>
  );
}
