import { useEffect } from 'react';
import { useNewest } from '@/core/kit/useNewest';
import { useIsFocused } from '@/core/navigation/useRoute';
import type { Mcq } from '@/core/services/records/mcq';
import { refreshPass } from '@/pass/services/loadPass';
import type { Payment } from '@/wallet/parts/usePayment';
import { afterRefusal, type Registering } from '../../rules/registering';
import type { RegistrationAmounts } from '../../rules/registrationAmounts';
import { sellRegistration, tellRefusal, type RegisterReply } from '../../services/sellRegistration';

type Props = {
  quiz?: Mcq;
  lobbyJoiningCode?: string;
  amounts: RegistrationAmounts;
  payment: Payment;
  registering: Registering;
  change: (part: Partial<Registering>) => void;
};

/** Takes the place in the quiz: by itself, once, where nothing is to pay and the player looks on. */
export function useRegister(props: Props) {
  const { quiz, lobbyJoiningCode, amounts, payment, registering, change } = props;
  const refuse = useNewest((reply: RegisterReply) => {
    const next = afterRefusal(registering, reply);
    change(next);
    // A request whose answer got lost may have bought a pass, and elsewhere one may have been paused.
    void refreshPass();
    // Other phases speak for themselves.
    if (next.phase === 'choosing' || next.phase === 'loading') tellRefusal(reply);
  });
  const register = useNewest(() => {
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
