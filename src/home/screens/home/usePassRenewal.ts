import { useState, useSyncExternalStore } from 'react';
import { getDaysLeft } from '@/core/kit/dates';
import { usePassManager } from '@/pass/services/passManager';
import { passRenewal } from '../../services/passRenewal';

/** The banner that reminds of a pass which ends soon or is over. */
export function usePassRenewal() {
  const phase = useSyncExternalStore(passRenewal.subscribe, passRenewal.get, passRenewal.get);
  const [hasPlace] = useState(phase !== 'hidden');
  const { passPurchasedInfo } = usePassManager();
  const validTill = passPurchasedInfo?.validTill;
  return {
    phase,
    /** It was there when the page was drawn. One that comes later moves nothing. */
    hasPlace,
    daysLeft: validTill ? getDaysLeft(validTill) : 0,
    close: passRenewal.close,
    onClosed: passRenewal.endClosing,
  };
}

export type PassRenewal = ReturnType<typeof usePassRenewal>;
