import { useLayoutEffect, useState, useSyncExternalStore } from 'react';
import { getDaysLeft } from '@/core/kit/dates';
import { useIsFocused } from '@/core/navigation/useRoute';
import { usePassManager } from '@/pass/services/passManager';
import { connection } from '@/platform/connection';
import { passRenewal } from '../../services/passRenewal';

/**
 * The banner that reminds of a pass which ends soon or is over. It stands above all that can be pressed
 * on Home. So it appears only as the player comes there; one that is known later waits for the next time.
 */
export function usePassRenewal() {
  const phase = useSyncExternalStore(passRenewal.subscribe, passRenewal.get, passRenewal.get);
  const isFocused = useIsFocused();
  const [hasPlace, setHasPlace] = useState(false);
  useLayoutEffect(() => {
    if (!isFocused) return;
    const givePlace = () => setHasPlace(passRenewal.get() !== 'hidden');
    givePlace();
    // The app may stay open for days.
    return connection.onReturn(() => void passRenewal.check().then(givePlace));
  }, [isFocused]);
  const { passPurchasedInfo } = usePassManager();
  const validTill = passPurchasedInfo?.validTill;
  return {
    phase: hasPlace ? phase : 'hidden',
    daysLeft: validTill ? getDaysLeft(validTill) : 0,
    close: passRenewal.close,
    onClosed: passRenewal.endClosing,
  };
}

export type PassRenewal = ReturnType<typeof usePassRenewal>;
