import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useCustomTranslation } from '@/core/services/translation';
import { textKeys } from '@/texts/textKeys';
import { PrimaryButton } from '@/widgets/PrimaryButton';

type Props = { testID: string; onClose: () => void; children?: ReactNode };

/** "Later", which leaves the shop, and beside it the button for the next step. */
export function ShopButtons({ testID, onClose, children }: Props) {
  const { translationFn } = useCustomTranslation();
  return (
    <View style={styles.buttons}>
      <PrimaryButton
        testID={testID}
        look="outlined"
        title={translationFn(textKeys.later)}
        onPress={onClose}
        style={styles.later}
      />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', gap: 12 },
  later: { flex: 1 },
});
