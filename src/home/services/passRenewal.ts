import { createSignal } from '@/core/kit/createSignal';
import { serverClock } from '@/core/kit/serverClock';
import { storageService } from '@/core/services/storage';
import { passSlice } from '@/core/store/pass';
import { isDueForRenewal } from '@/pass/rules/membership';
import { passManager } from '@/pass/services/passManager';

const flag = 'hasUserClosedHomeRenewPassBanner';

const phase = createSignal<'hidden' | 'shown' | 'closing'>('hidden');

function isDue() {
  const held = passSlice.get().passInfo.passPurchasedInfo;
  return Boolean(held?.validTill) && isDueForRenewal(held, serverClock.now());
}

async function check() {
  if (!isDue()) {
    // This call also forgets that the player has closed the last reminder.
    passManager.isPassNeedToRenewSoon();
    return phase.set('hidden');
  }
  const isClosed = await storageService.getDataFromUserActionBasedInfo(flag, false);
  if (!isClosed && isDue() && phase.get() === 'hidden') phase.set('shown');
}

/** The reminder on Home of a pass that ends soon or is over, until the player closes it. */
export const passRenewal = {
  get: phase.get,
  subscribe: phase.subscribe,

  /** For the life of the app: what the device knows of the pass is there before Home. */
  follow: () => void passSlice.subscribe(() => void check()),

  /** The pass may have come near its end while nobody looked. */
  check,

  close() {
    void storageService.setDataInUserActionBasedInfo(flag, true);
    phase.set('closing');
  },
  endClosing: () => phase.set('hidden'),
};
