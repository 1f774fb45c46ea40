import { useEffect } from 'react';
import { statusString } from '@/core/config/statusString';
import type { BottomSheetRef } from '@/core/kit/createBottomSheetRef';
import { useStableCallback } from '@/core/kit/useStableCallback';
import { useIsFocused } from '@/core/navigation/useRoute';
import type { Mcq } from '@/core/services/records/mcq';
import { tellRefusal } from '@/core/services/tellRefusal';
import { refreshPass } from '@/pass/services/loadPass';
import { passManager } from '@/pass/services/passManager';
import { ifItComes } from '@/quiz/services/ifItComes';
import { textKeys } from '@/texts/textKeys';
import type { Payment } from '@/wallet/parts/usePayment';
import { afterRefusal, type Registering } from '../../rules/registering';
import type { RegistrationAmounts } from '../../rules/registrationAmounts';
import { sellRegistration, type RegisterReply } from '../../services/sellRegistration';

const refusals = {
  [statusString.walletInsufficientBalance]: textKeys.insufficientWalletBalance,
  [statusString.invalidPrizedMcqDiscount]: textKeys.offerExpiredOrNotApplicable,
};

type Props = {
  quiz?: Mcq;
  lobbyJoiningCode?: string;
  amounts: RegistrationAmounts;
  payment: Payment;
  registering: Registering;
  change: (part: Partial<Registering>) => void;
  /** Offers to end the pause of the pass. */
  passPausedSheet: BottomSheetRef;
};

/** Takes the place in the quiz: by itself, once, where nothing is to pay and the player looks on. */
export function useRegister(props: Props) {
  const { quiz, lobbyJoiningCode, amounts, payment, registering, change, passPausedSheet } = props;
  const refuse = useStableCallback(async (reply: RegisterReply) => {
    const next = afterRefusal(registering, reply);
    // A request whose answer got lost may have bought a pass, and elsewhere one may have been paused.
    const pass = ifItComes('refreshPass', refreshPass());
    if (next.phase === 'closed') await pass;
    if (next.phase === 'closed' && quiz && passManager.isPassPausedOn(quiz.startDate)) {
      return passPausedSheet.present();
    }
    change(next);
    // Other phases speak for themselves.
    if (next.phase === 'choosing' || next.phase === 'loading')
      tellRefusal(reply, textKeys.somethingWentWrong, refusals);
  });
  const register = useStableCallback(() => {
    if (!quiz) return;
    change({ phase: 'choosing', hasTried: true });
    const sale = sellRegistration({ quiz, amounts, lobbyJoiningCode, ...registering });
    void payment.pay({
      ...sale,
      tellRefusal: refuse,
      // The money came back: perhaps because the player has registered on another phone meanwhile.
      onFailure: ({ end }) => end === 'returned' && change({ phase: 'loading' }),
    });
  });

  const { phase, hasTried } = registering;
  const isFree = phase === 'choosing' && amounts.totalPayableAmount <= 0;
  // After a sign-up an offer lies above.
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFree && !hasTried && isFocused) register();
  }, [hasTried, isFocused, isFree, register]);
  return register;
}
