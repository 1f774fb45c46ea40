/*
 * Runs the purchase of Zelks inside the bottom sheet, from choosing an amount to the result.
 * `useAmount` holds the amount, `usePayment` carries out the payment and reports its phase, and
 * `hasFailed` remembers a failure until the player goes back. These together decide which view
 * fills the sheet: success, failure, waiting or the form. The hooks live here and not in the form,
 * so the amount outlasts the change of views.
 */
import { useState } from 'react';
import { mixpanelEvents } from '@/core/config/mixpanelEvents';
import { routes } from '@/core/config/routes';
import { formatString } from '@/core/kit/text';
import { useLifetime } from '@/core/kit/useLifetime';
import { analytics } from '@/core/services/analytics';
import { hasAnswered } from '@/core/services/http';
import { snackbarRef } from '@/core/services/snackbarRef';
import { tellFailure } from '@/core/services/tellFailure';
import { useCustomTranslation } from '@/core/services/translation';
import { textKeys } from '@/texts/textKeys';
import { ResultView } from '@/widgets/ResultView';
import type { BottomSheetRef } from '@/core/kit/createBottomSheetRef';
import { MoneySheet } from '../../../parts/moneySheet/MoneySheet';
import { SheetWait } from '../../../parts/moneySheet/SheetWait';
import { useAmount } from '../../../parts/moneySheet/useAmount';
import type { Balances } from '../../../parts/useBalances';
import { usePayment } from '../../../parts/usePayment';
import type { Unpaid } from '../../../services/payment/sale';
import { tellPaymentEnd } from '../../../services/payment/tellPaymentEnd';
import { saleIdOfZelks, sellZelks } from '../../../services/sellZelks';
import { BuyZelksForm } from './BuyZelksForm';

type Props = {
  balances: Balances;
  /** The sheet that this is the content of. */
  bottomSheetModalRef: BottomSheetRef;
};

/**
 * The bounds for `useAmount`, which is given 10 as its first argument.
 */
const limits = { min: 1, max: 10_000 };
const {
  BALANCES_AND_HISTORY_BUY_ZELKS_WITH_WALLET_PURCHASE: withWallet,
  BALANCES_AND_HISTORY_BUY_ZELKS_WITHOUT_WALLET_PURCHASE: withoutWallet,
} = mixpanelEvents.balancesAndHistory;

/** Sells Zelks for rupees, which come from the wallet first if the player wishes. */
export function BuyZelksBottomSheetUI({ balances, bottomSheetModalRef: { close } }: Props) {
  const { translationFn } = useCustomTranslation();
  const { isOver } = useLifetime();
  const amount = useAmount(10, limits);
  // Undefined until the player presses the wallet option. The press flips `usesWallet` as the
  // payment reports it and not this value, so the first press reverses what the player sees.
  const [choice, setChoice] = useState<boolean>();
  // The amount is both the number of Zelks and the price: 25 Zelks cost 25. The sale ID is made
  // from the same amount and follows each change of it.
  const payment = usePayment({
    saleId: saleIdOfZelks(amount.amount),
    sellsOthers: true,
    price: amount.amount,
    usesWallet: choice,
    startsWithWallet: false,
  });
  const { usesWallet } = payment;
  const [hasFailed, setHasFailed] = useState(false);

  // The failure view appears in each case, since the flag is set first; what varies is the
  // message. A reply that `hasAnswered` rejects goes to the general `tellFailure`. Otherwise the
  // reply's own message is shown, or a general text if the payment ended as 'returned' or stopped
  // at 'verification'. With none of these `reason` is empty and no snackbar appears.
  const showFailure = ({ end, at, reply }: Unpaid) => {
    setHasFailed(true);
    if (reply && !hasAnswered(reply)) return tellFailure(reply, '');
    const reason =
      reply?.message ||
      ((end === 'returned' || at === 'verification') && translationFn(zelkTransactionFailed));
    if (reason) snackbarRef.showSnackbar(reason, 'error');
  };
  const buy = () => {
    // Sent before the payment starts, so it counts attempts and not completed purchases.
    analytics.trackEvent(usesWallet ? withWallet : withoutWallet, {
      flow: routes.balancesAndHistory,
    });
    return payment.pay({
      ...sellZelks(amount.amount),
      // Placed after the spread so that it takes precedence. A payment can end after this content
      // is gone; the failure is then told by `tellPaymentEnd`, because the view that `showFailure`
      // switches to no longer exists.
      tellFailure: (end) => (isOver() ? tellPaymentEnd(end) : showFailure(end)),
    });
  };

  const result = { testID: 'buyZelks' };
  // The order of the cases matters. 'paid' comes first, so a payment that succeeds after a
  // reported failure still shows success, and `hasFailed` comes before 'confirming', so a failure
  // is not hidden by the wait. Leaving the failure view only clears the flag, and the phase then
  // decides what follows.
  return (
    <MoneySheet
      testID="buyZelks"
      title={translationFn(textKeys.buyZelks)}
      balance={{ zelks: balances.zelk }}
      isKnown={balances.isZelkKnown}
    >
      {payment.phase === 'paid' ? (
        <ResultView
          {...result}
          isSuccess
          text={formatString(translationFn(paymentSuccessfulSomeZelkAddedToyYourAccount), {
            zelkAmount: `\n${amount.amount}`,
          })}
          onPress={close}
        />
      ) : hasFailed ? (
        <ResultView
          {...result}
          isSuccess={false}
          text={translationFn(textKeys.paymentFailedPleaseTryAgain)}
          onPress={() => setHasFailed(false)}
        />
      ) : payment.phase === 'confirming' ? (
        <SheetWait what="payment" onClose={close} />
      ) : (
        <BuyZelksForm
          amount={amount}
          payment={payment}
          usesWallet={usesWallet}
          onWalletPress={() => setChoice(!usesWallet)}
          onBuy={buy}
          onDismiss={close}
        />
      )}
    </MoneySheet>
  );
}

/**
 * Read only when the component runs, by which time the module has been evaluated, so it may stand
 * below its use.
 */
const { zelkTransactionFailed, paymentSuccessfulSomeZelkAddedToyYourAccount } = textKeys;
