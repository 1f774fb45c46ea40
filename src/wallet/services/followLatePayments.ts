import { arrivedLater } from '@/core/kit/confirmPayment';
import { refreshWalletAmount } from '@/core/services/refreshWalletAmount';
import { refreshPass } from '@/pass/services/loadPass';
import { refreshLifelineCount } from './refreshLifelineCount';
import { refreshZelkAmounts } from './refreshZelkAmounts';

/**
 * What an earlier run of the app had begun to pay for arrives after a start: whatever it was, the
 * player sees it. For the life of the app.
 */
export function followLatePayments(): void {
  let seen = 0;
  const look = () => {
    if (arrivedLater.get() === seen) return;
    seen = arrivedLater.get();
    void refreshPass();
    void refreshWalletAmount();
    void refreshZelkAmounts();
    void refreshLifelineCount();
  };
  arrivedLater.subscribe(look);
  look();
}
