import { useState } from 'react';
import { useLifetime } from '@/core/kit/useLifetime';
import { useOneAtATime } from '@/core/kit/useOneAtATime';
import { useHasLeft } from '@/core/navigation/useHasLeft';
import type { PaymentScreen } from '../../services/payment/createPaymentQueues';
import type { TransferEnd } from '../../services/payment/moveBalance';

type Phase = 'form' | 'sending' | TransferEnd;

/** The steps of a form that moves money: form, sending, how it ended. A failure leads back to the form. */
export function useTransfer(send: (screen: PaymentScreen) => Promise<TransferEnd>) {
  const [phase, setPhase] = useState<Phase>('form');
  const { isOver } = useLifetime();
  const hasLeft = useHasLeft();
  const [start] = useOneAtATime(async () => {
    setPhase('sending');
    const end = await send({
      onStep: (step) => setPhase(step === 'confirming' ? step : 'sending'),
      hasLeft,
    });
    if (!isOver()) setPhase(end);
  });
  return { phase, start, goBack: () => setPhase('form') };
}
