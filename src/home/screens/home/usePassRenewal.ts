import { useEffect, useState } from 'react';
import { getDaysLeft } from '@/core/kit/dates';
import { useLifetime } from '@/core/kit/useLifetime';
import { storageService } from '@/core/services/storage';
import { passManager, usePassManager } from '@/pass/services/passManager';

const flag = 'hasUserClosedHomeRenewPassBanner';

/** The banner that reminds of a pass which ends soon or is over, until the player closes it. */
export function usePassRenewal() {
  const { isOver } = useLifetime();
  const { passPurchasedInfo } = usePassManager();
  const [phase, setPhase] = useState<'hidden' | 'shown' | 'closing'>('hidden');
  useEffect(() => {
    if (!passManager.isPassNeedToRenewSoon()) return;
    void storageService.getDataFromUserActionBasedInfo(flag, false).then((isClosed) => {
      if (!isClosed && !isOver()) setPhase('shown');
    });
  }, [isOver]);
  const close = () => {
    void storageService.setDataInUserActionBasedInfo(flag, true);
    setPhase('closing');
  };
  const validTill = passPurchasedInfo?.validTill;
  return {
    phase,
    daysLeft: validTill ? getDaysLeft(validTill) : 0,
    close,
    onClosed: () => setPhase('hidden'),
  };
}

export type PassRenewal = ReturnType<typeof usePassRenewal>;
