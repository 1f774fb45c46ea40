import { refreshPass } from '@/pass/services/loadPass';
import { showRegistered } from '@/quiz/services/registeredQuiz';
import { answeredLater } from '@/wallet/services/payment/resumePayments';
import { refreshLifelineCount } from '@/wallet/services/refreshLifelineCount';
import { refreshWalletAmount } from '@/wallet/services/refreshWalletAmount';
import { refreshZelkAmounts } from '@/wallet/services/refreshZelkAmounts';

/**
 * What an earlier run of the app had begun to pay for arrives after a start: whatever it was, the
 * player sees it. For the life of the app.
 */
export function followLatePayments(): void {
  let seen = 0;
  const look = () => {
    const answered = answeredLater.get().slice(seen);
    if (answered.length === 0) return;
    seen += answered.length;
    answered.forEach(({ id, isPaid }) => isPaid && showRegistered(id));
    void refreshPass();
    void refreshWalletAmount();
    void refreshZelkAmounts();
    void refreshLifelineCount();
  };
  answeredLater.subscribe(look);
  look();
}
