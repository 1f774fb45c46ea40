import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useCustomTranslation } from '@/core/services/translation';
import { useColors } from '@/core/theme/useColors';
import { textKeys } from '@/texts/textKeys';
import { PrimaryButton } from '@/widgets/PrimaryButton';
import { lifelinePacksStyles } from './lifelinePacksStyles';

/** The way out, and beside it the next step. */
export function PackButtons({ onClose, children }: { onClose: () => void; children?: ReactNode }) {
  const styles = lifelinePacksStyles(useColors());
  const { translationFn } = useCustomTranslation();
  return (
    <View style={styles.buttons}>
      <PrimaryButton
        testID="lifelinePacks.later"
        look="outlined"
        title={translationFn(textKeys.later)}
        onPress={onClose}
        style={styles.lesserButton}
      />
      {children}
    </View>
  );
}
