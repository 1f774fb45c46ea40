import { createSignal } from '@/core/kit/createSignal';
import { storageService } from '@/core/services/storage';
import { passSlice } from '@/core/store/pass';
import { passManager } from '@/pass/services/passManager';

const flag = 'hasUserClosedHomeRenewPassBanner';

const phase = createSignal<'hidden' | 'shown' | 'closing'>('hidden');

async function followPass() {
  // Once it is not due, this call also forgets that the player has closed the last reminder.
  if (!passManager.isPassNeedToRenewSoon()) return phase.set('hidden');
  const isClosed = await storageService.getDataFromUserActionBasedInfo(flag, false);
  if (!isClosed && passManager.isPassNeedToRenewSoon() && phase.get() === 'hidden') {
    phase.set('shown');
  }
}

/** The reminder on Home of a pass that ends soon or is over, until the player closes it. */
export const passRenewal = {
  get: phase.get,
  subscribe: phase.subscribe,

  /** For the life of the app: what the device knows of the pass is there before Home. */
  follow: () => void passSlice.subscribe(() => void followPass()),

  close() {
    void storageService.setDataInUserActionBasedInfo(flag, true);
    phase.set('closing');
  },
  endClosing: () => phase.set('hidden'),
};
