/*
 * Shows the payment that is still being confirmed, with a button to leave, and asks the service
 * for both balances once as it appears.
 */
import { useEffect } from 'react';
import { useCustomTranslation } from '@/core/services/translation';
import { textKeys } from '@/texts/textKeys';
import { PrimaryButton } from '@/widgets/PrimaryButton';
import { refreshWalletAmount } from '../../services/refreshWalletAmount';
import { refreshZelkAmounts } from '../../services/refreshZelkAmounts';
import { BeingConfirmed, type Unconfirmed } from '../BeingConfirmed';

/** In place of the form while a payment is being confirmed. The balances may show it already. */
export function SheetWait({ what, onClose }: { what: Unconfirmed; onClose: () => void }) {
  const { translationFn } = useCustomTranslation();
  // The empty list means one refresh per mount, not one per render. Nothing waits for the answers,
  // so the player can close the sheet at once.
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
