import { useState } from 'react';
import { useLifetime } from '@/core/kit/useLifetime';
import { useOneAtATime } from '@/core/kit/useOneAtATime';
import type { TransferEnd } from '../../services/payment/sendOnce';
import { tellPaymentEnd } from '../../services/payment/tellPaymentEnd';

type Phase = 'form' | 'sending' | TransferEnd;

/** The steps of a form that moves money, up to how it ended. A failure leads back to the form. */
export function useTransfer(send: (onLate: () => void) => Promise<TransferEnd>) {
  const [phase, setPhase] = useState<Phase>('form');
  const { isOver } = useLifetime();
  const [start] = useOneAtATime(async () => {
    setPhase('sending');
    const end = await send(() => setPhase('confirming'));
    if (!isOver()) return setPhase(end);
    // The player has closed the sheet: a short message tells them.
    if (end === 'done') tellPaymentEnd({ end: 'paid' });
  });
  return { phase, start, goBack: () => setPhase('form') };
}
