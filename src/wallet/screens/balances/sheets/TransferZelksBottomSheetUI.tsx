/*
 * Runs a transfer of Zelks from choosing to result. The amount, the chosen peer and the transfer
 * phase are held here, and the phase selects which view the sheet shows. Pressing submit starts
 * the transfer, whose outcome moves the phase on, and a failure leads back to the form. Because
 * the state sits above the views, the amount and the peer are still there after going back.
 */
import { useState } from 'react';
import { formatString } from '@/core/kit/text';
import type { Person } from '@/core/services/records/common';
import { useCustomTranslation } from '@/core/services/translation';
import { textKeys } from '@/texts/textKeys';
import { PrimaryButton } from '@/widgets/PrimaryButton';
import { ResultView } from '@/widgets/ResultView';
import type { BottomSheetRef } from '@/core/kit/createBottomSheetRef';
import { AmountField } from '../../../parts/moneySheet/AmountField';
import { MoneySheet } from '../../../parts/moneySheet/MoneySheet';
import { SheetWait } from '../../../parts/moneySheet/SheetWait';
import { useAmount } from '../../../parts/moneySheet/useAmount';
import { useTransfer } from '../../../parts/moneySheet/useTransfer';
import type { Balances } from '../../../parts/useBalances';
import { transferZelks } from '../../../services/transferZelks';
import { PeerChoice } from './PeerChoice';
import { usePeers } from './usePeers';

type Props = {
  balances: Balances;
  /** The sheet that this is the content of. */
  bottomSheetModalRef: BottomSheetRef;
};

/**
 * Upper limit for one transfer, and the figure named in the field's label even when the player
 * owns less.
 */
const MOST = 100;

/** Gives Zelks to another player. Those that expire cannot be given away. */
export function TransferZelksBottomSheetUI({ balances, bottomSheetModalRef: { close } }: Props) {
  const { translationFn } = useCustomTranslation();
  // With 120 Zelks of which 30 are promotional, 90 can be given. The floor of 0 keeps a larger
  // promotional count from making a negative balance.
  const own = Math.max(0, balances.zelk - balances.promotionalZelk);
  // Owning 90 gives a maximum of 90, owning 250 gives 100. While the balance is unknown the limit
  // is 100, so a balance not yet loaded isn't taken for an empty one.
  const amount = useAmount(10, { min: 1, max: balances.isZelkKnown ? Math.min(own, MOST) : MOST });
  const peers = usePeers();
  const [peer, setPeer] = useState<Person>();
  const { phase, start, goBack } = useTransfer(async (screen) => {
    // The submit button is already disabled without a peer. This check also narrows the type, so
    // that the id and name can be read below.
    if (!peer) return 'failed';
    return transferZelks(amount.amount, { userId: peer._id, userName: peer.name }, screen);
  });
  const isSending = phase === 'sending';

  const form = (
    <>
      <AmountField
        testID="transferZelks.amount"
        currency="zelks"
        label={`${translationFn(textKeys.amountOfZelks)} (${translationFn(textKeys.max)} ${MOST})`}
        amount={amount}
        isSending={isSending}
      />
      <PeerChoice peers={peers} selected={peer} onSelect={setPeer} disabled={isSending} />
      <PrimaryButton
        testID="transferZelks.submit"
        title={translationFn(textKeys.clickToTransferZelks)}
        isBusy={isSending}
        disabled={!peer || amount.fault !== undefined}
        onPress={() => void start()}
      />
      <PrimaryButton
        testID="transferZelks.dismiss"
        look="outlined"
        title={translationFn(textKeys.dismiss)}
        onPress={close}
      />
    </>
  );
  const { paymentSuccessfulSomeZelkTransferredToyYourAccount: success } = textKeys;
  // The form and sending phases share one element, so React keeps the form mounted and its fields
  // keep their state when sending starts.
  const views = {
    form,
    sending: form,
    confirming: <SheetWait what="transfer" onClose={close} />,
    done: (
      <ResultView
        testID="transferZelks"
        isSuccess
        text={formatString(translationFn(success), { zelkAmount: `\n${amount.amount}` })}
        onPress={close}
      />
    ),
    failed: (
      <ResultView
        testID="transferZelks"
        isSuccess={false}
        text={translationFn(textKeys.paymentFailedPleaseTryAgain)}
        onPress={goBack}
      />
    ),
  };
  return (
    <MoneySheet
      testID="transferZelks"
      title={translationFn(textKeys.transferZelks)}
      balance={{ zelks: own }}
      isKnown={balances.isZelkKnown}
    >
      {views[phase]}
    </MoneySheet>
  );
}
