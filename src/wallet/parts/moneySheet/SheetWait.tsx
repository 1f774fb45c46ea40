import { useEffect } from 'react';
import { useCustomTranslation } from '@/core/services/translation';
import { textKeys } from '@/texts/textKeys';
import { PrimaryButton } from '@/widgets/PrimaryButton';
import { refreshWalletAmount } from '../../services/refreshWalletAmount';
import { refreshZelkAmounts } from '../../services/refreshZelkAmounts';
import { BeingConfirmed, type Unconfirmed } from '../BeingConfirmed';

/** While nobody knows whether money has moved. The balances may know already. */
export function SheetWait({ what, onClose }: { what: Unconfirmed; onClose: () => void }) {
  const { translationFn } = useCustomTranslation();
  useEffect(() => {
    void refreshWalletAmount();
    void refreshZelkAmounts();
  }, []);
  return (
    <>
      <BeingConfirmed what={what} />
      <PrimaryButton
        testID="payment.leave"
        look="outlined"
        title={translationFn(textKeys.close)}
        onPress={onClose}
      />
    </>
  );
}
