/*
 * Guides a withdrawal from the conditions, through the form, to the payout link. In the form phase
 * a gate decides between a request to verify, a notice about a low balance and the form itself.
 * Confirming starts the transfer, which stores the returned link and reports how it ended, and the
 * phase then selects the view. The amount and the link are held here so that the result view can
 * show them after the form has gone.
 */
import { useState } from 'react';
import { useOnVisit } from '@/core/navigation/useOnVisit';
import { useCustomTranslation } from '@/core/services/translation';
import { useUser } from '@/core/services/useUser';
import { textKeys } from '@/texts/textKeys';
import { ResultView } from '@/widgets/ResultView';
import type { BottomSheetRef } from '@/core/kit/createBottomSheetRef';
import { MoneySheet } from '../../../parts/moneySheet/MoneySheet';
import { SheetWait } from '../../../parts/moneySheet/SheetWait';
import { useAmount } from '../../../parts/moneySheet/useAmount';
import { useTransfer } from '../../../parts/moneySheet/useTransfer';
import type { Balances } from '../../../parts/useBalances';
import { checkVerification } from '../../../services/checkVerification';
import { withdrawMoney } from '../../../services/withdrawMoney';
import type { SheetKind } from '../RenderBottomSheet';
import { PayoutLinkMade } from './PayoutLinkMade';
import { WithdrawalForm } from './WithdrawalForm';
import { WithdrawalNotice } from './WithdrawalNotice';

type Props = {
  balances: Balances;
  /** The sheet that this is the content of. */
  bottomSheetModalRef: BottomSheetRef;
  /**
   * Used to move to the sheet in which the mail address or the mobile number gets verified.
   */
  openBottomSheet: (kind: SheetKind) => void;
};

/**
 * In rupees. It is the starting amount, the lower limit of the field and the balance needed to see
 * the form at all.
 */
const LEAST = 50;

/** Pays rupees out. Players must have verified their mail address and mobile number before. */
export function WithdrawMoneyBottomSheetUI(props: Props) {
  const { balances, openBottomSheet } = props;
  const { close } = props.bottomSheetModalRef;
  const { translationFn } = useCustomTranslation();
  // Without a user the defaults count as unverified, so the gate asks for the mail address first
  // and the form is not shown.
  const { emailVerified = false, mobileNumber = '', email = '' } = useUser() ?? {};
  // An unknown balance counts as unlimited, so a player whose wallet is still loading isn't told
  // that it holds too little.
  const most = balances.isWalletKnown ? balances.wallet : Infinity;
  const amount = useAmount(LEAST, { min: LEAST, max: most, hasPaise: true });
  const [link, setLink] = useState('');
  const { phase, start, goBack } = useTransfer(async (screen) => {
    const withdrawal = await withdrawMoney(amount.amount, screen);
    // Stored before the end is returned, so the link is already set when the done view appears. A
    // withdrawal without a link stores an empty string, and that view then leaves the link out.
    setLink(withdrawal.link ?? '');
    return withdrawal.end;
  });
  useOnVisit(() => checkVerification());

  const form = (
    <WithdrawalForm
      amount={amount}
      least={LEAST}
      mobileNumber={mobileNumber}
      email={email}
      isSending={phase === 'sending'}
      onConfirm={() => void start()}
      onDismiss={close}
    />
  );
  const askToVerify = (kind: 'emailVerification' | 'mobileNumberVerification') => (
    <WithdrawalNotice
      text={translationFn(
        kind === 'emailVerification'
          ? textKeys.verifyYourEmailToWithdrawMoney
          : textKeys.verifyYourMobileNumberToWithdrawMoney,
      )}
      onVerify={() => openBottomSheet(kind)}
      onClose={close}
    />
  );
  /** What the player must do before they can withdraw, else the form. */
  const getGate = () => {
    // The order matters: mail address, then mobile number, then balance, with one request shown at
    // a time. For a verified player a wallet of 49 brings the notice and one of 50 the form.
    if (!emailVerified) return askToVerify('emailVerification');
    if (!mobileNumber) return askToVerify('mobileNumberVerification');
    if (most >= LEAST) return form;
    const text = `${translationFn(textKeys.minimumWithdrawableAmountIs)} ₹${LEAST}`;
    return <WithdrawalNotice text={text} onClose={close} />;
  };
  // These are functions, so only the view of the current phase is built. The gate applies to the
  // form phase alone: during sending the form stays, even if the balance drops below the minimum
  // meanwhile.
  const views = {
    form: getGate,
    sending: () => form,
    confirming: () => <SheetWait what="transfer" onClose={close} />,
    done: () => <PayoutLinkMade rupees={amount.amount} link={link} onClose={close} />,
    failed: () => (
      <ResultView
        testID="withdrawMoney"
        isSuccess={false}
        text={translationFn(textKeys.somethingWentWrongPleaseTryAgain)}
        onPress={goBack}
      />
    ),
  };
  return (
    <MoneySheet
      testID="withdrawMoney"
      title={translationFn(emailVerified ? textKeys.withdrawMoney : textKeys.verifyAndWithdraw)}
      balance={{ rupees: balances.wallet }}
      isKnown={balances.isWalletKnown}
    >
      {views[phase]()}
    </MoneySheet>
  );
}
