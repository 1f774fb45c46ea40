/*
 * Draws the input for an amount but keeps no state: the text, its fault and the setter all come
 * from useAmount through the caller. The currency decides the icon and the keyboard, which offers
 * a decimal point for rupees alone.
 */
import { StyleSheet } from 'react-native';
import { generalImages } from '@/assets/images/general';
import { useCustomTranslation } from '@/core/services/translation';
import { Picture } from '@/platform/Picture';
import { TextField } from '@/widgets/TextField';
import type { Currency } from '../../rules/handleTransactions';
import type { Amount } from './useAmount';

type Props = {
  currency: Currency;
  label: string;
  amount: Amount;
  /** While the amount is being sent it cannot be changed. */
  isSending: boolean;
  testID: string;
};

/** Asks how much, in whole Zelks or in rupees. */
export function AmountField({ currency, label, amount, isSending, testID }: Props) {
  const { translationFn } = useCustomTranslation();
  // The error is the fault's translated words followed by its limit. Without a limit, join leaves
  // a space at the end, which trim takes off.
  const { text, fault, type } = amount;
  return (
    <TextField
      testID={testID}
      label={label}
      icon={
        currency === 'zelks' ? (
          <Picture source={generalImages.icZelk} style={styles.coin} />
        ) : (
          'currencyRupee'
        )
      }
      keyboardType={currency === 'zelks' ? 'number-pad' : 'decimal-pad'}
      returnKeyType="done"
      editable={!isSending}
      value={text}
      error={fault && [translationFn(fault.text), fault.limit].join(' ').trim()}
      onChangeText={type}
    />
  );
}

const styles = StyleSheet.create({ coin: { width: 24, height: 24 } });
