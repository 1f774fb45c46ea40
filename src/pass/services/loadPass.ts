import { askAgain } from '@/core/services/askAgain';
import { isUserLoggedIn, withData } from '@/core/services/http';
import { samePlayer } from '@/core/services/samePlayer';
import { storageService } from '@/core/services/storage';
import { translationFn } from '@/core/services/translation';
import { passSlice } from '@/core/store/pass';
import { getPassBannerInfo, updatePassObject } from '../rules/passRecord';
import { getPurchasedPlanInfo } from '../rules/purchasedPlan';
import { passService } from './passService';

/** Asks until the service has said what the player holds. */
export const bringPass = () =>
  askAgain(refreshPass, {
    isWanted: samePlayer(),
    isAnswer: (hasPass) => hasPass !== undefined,
    longestPause: 60_000,
  });

/**
 * Brings the player's pass into the store: the one on the device first, then the service's. Resolves
 * with whether the player has ever had one; with nothing when that is not known yet: a member whose line
 * has dropped must not be asked to buy what they hold, so the question goes on.
 */
export async function loadPass(): Promise<boolean | undefined> {
  const isWanted = samePlayer();
  const asked = passService.getAllActivePasses();
  const stored = await storageService.getPassInfo();
  if (typeof stored === 'object' && stored && isWanted()) passSlice.setPassData(stored);
  const hasPass = isWanted() ? await keepPass(asked) : undefined;
  if (hasPass === undefined && isWanted() && isUserLoggedIn()) void bringPass();
  return hasPass;
}

/** For when the pass has changed on the service. */
export const refreshPass = () => keepPass(passService.getAllActivePasses());

/** The pass on sale. What the answer says of the player's own comes into the store as well. */
export async function findPassOnSale() {
  const asked = passService.getAllActivePasses();
  void keepPass(asked);
  return withData(await asked, ({ passes }) => {
    const pass = passes?.[0] && updatePassObject(passes[0], translationFn);
    return pass?.plansCount ? pass : undefined;
  });
}

const latest = { asked: 0, kept: 0 };

async function keepPass(asked: ReturnType<typeof passService.getAllActivePasses>) {
  const isWanted = samePlayer();
  const own = (latest.asked += 1);
  const { data } = await asked;
  if (!data?.passes || !isWanted()) return undefined;
  const [pass] = data.passes;
  // Where no pass is on offer, there is none to try either.
  if (!pass) return true;
  const hasUserPurchasedPass = data.hasUserPurchasedPass !== false;
  // What was asked earlier may be answered later: a pause that has been taken back would return.
  if (own < latest.kept) return hasUserPurchasedPass;
  latest.kept = own;
  const passPurchasedInfo = getPurchasedPlanInfo(pass, translationFn);
  const passInfo = {
    passBannerInfo: getPassBannerInfo(updatePassObject(pass, translationFn)),
    ...(passPurchasedInfo && { passPurchasedInfo }),
  };
  passSlice.setPassData(passInfo);
  passSlice.setHasUserPurchasedPass(hasUserPurchasedPass);
  await storageService.setPassInfo(passInfo);
  return hasUserPurchasedPass;
}
