/*
 * Shows a popup that splits the Zelks balance into its permanent and expiring parts and gives the
 * total. It keeps no state: the parent decides through `isVisible` whether it shows, and both the
 * close button and the popup itself report through the same `onClose`.
 */
import { StyleSheet, View } from 'react-native';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { textKeys, type TextKey } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { Icon } from '@/widgets/Icon';
import { ImageButton } from '@/widgets/ImageButton';
import { Popup } from '@/widgets/Popup';
import type { Balances } from '../../parts/useBalances';

type Props = { balances: Balances; isVisible: boolean; onClose: () => void };

/** How many of the player's Zelks are permanent and how many expire. */
export function ZelksBalanceModal({ balances, isVisible, onClose }: Props) {
  const { headlineBold, bodyMedium, subHeadlineBold, labelsSecondary } = textStyles(useColors());
  const { translationFn } = useCustomTranslation();
  const { zelk, promotionalZelk } = balances;
  // `zelk` is the total and already includes the promotional Zelks, so the permanent part is found
  // by subtraction. With `zelk` at 120 and `promotionalZelk` at 20, the lines read 100, 20 and
  // 120. Adding the two fields together would count the expiring ones twice.
  const lines: [TextKey, number][] = [
    [textKeys.permanentZelks, zelk - promotionalZelk],
    [textKeys.expiringZelks, promotionalZelk],
    [textKeys.totalZelks, zelk],
  ];
  // `label.key` serves as the React key and as part of the test ID, so no two lines may use the
  // same text key.
  return (
    <Popup testID="zelksBalance" isVisible={isVisible} onClose={onClose}>
      <View style={styles.head}>
        <AppText role="heading" style={[headlineBold, styles.title]}>
          {translationFn(textKeys.zelksBalance)}
        </AppText>
        <ImageButton
          testID="zelksBalance.close"
          label={translationFn(textKeys.close)}
          imageSource={<Icon name="close" />}
          onPress={onClose}
        />
      </View>
      {lines.map(([label, count]) => (
        <View key={label.key} style={styles.line}>
          <AppText style={[bodyMedium, labelsSecondary]}>{`${translationFn(label)}:`}</AppText>
          <AppText testID={`zelksBalance.${label.key}`} style={subHeadlineBold}>
            {count}
          </AppText>
        </View>
      ))}
    </Popup>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  title: { flex: 1 },
  line: {
    flexDirection: 'row',
    alignItems: 'baseline',
    justifyContent: 'space-between',
    gap: 12,
    marginTop: 12,
  },
});
