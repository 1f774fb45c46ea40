import { useLayoutEffect, useState, useSyncExternalStore } from 'react';
import { getDaysLeft } from '@/core/kit/dates';
import { usePassManager } from '@/pass/services/passManager';
import { passRenewal } from '../../services/passRenewal';

/** The banner that reminds of a pass which ends soon or is over. */
export function usePassRenewal() {
  const phase = useSyncExternalStore(passRenewal.subscribe, passRenewal.get, passRenewal.get);
  const [hasPlace, setHasPlace] = useState(false);
  useLayoutEffect(() => {
    // The page was built before the pass was known.
    const givePlace = () => setHasPlace(passRenewal.get() !== 'hidden');
    givePlace();
  }, []);
  const { passPurchasedInfo } = usePassManager();
  const validTill = passPurchasedInfo?.validTill;
  return {
    phase,
    /** It was there when the page was first seen. One that comes later moves nothing. */
    hasPlace,
    daysLeft: validTill ? getDaysLeft(validTill) : 0,
    close: passRenewal.close,
    onClosed: passRenewal.endClosing,
  };
}

export type PassRenewal = ReturnType<typeof usePassRenewal>;
