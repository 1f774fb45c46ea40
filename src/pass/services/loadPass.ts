import { serverClock } from '@/core/kit/serverClock';
import { within } from '@/core/kit/within';
import { PERSISTENCE, untilAnswered } from '@/core/services/askAgain';
import { isUserLoggedIn, saysHowItStands, withData } from '@/core/services/http';
import type { PassInfo } from '@/core/services/records/pass';
import { samePlayer } from '@/core/services/samePlayer';
import { storageService } from '@/core/services/storage';
import { translationFn } from '@/core/services/translation';
import { passSlice } from '@/core/store/pass';
import { getPassBannerInfo, updatePassObject } from '../rules/passRecord';
import { getBoughtPlanInfo, getPurchasedPlanInfo, type OfferedPlan } from '../rules/purchasedPlan';
import { passService } from './passService';

type Held = PassInfo['passPurchasedInfo'];

const getHeld = () => passSlice.get().passInfo.passPurchasedInfo;
const endOf = (held: Held) => Date.parse(held?.validTill ?? '') || 0;

/** Numbers of the requests for the list of passes: the last one, and the earliest whose answer still counts. */
const latest = { asked: 0, kept: 0 };

/** In the store at once, then on the device. A list that was asked for before tells nothing of the change. */
export function keepPassInfo(change: PassInfo) {
  latest.kept = latest.asked + 1;
  const passInfo = { ...passSlice.get().passInfo, ...change };
  passSlice.setPassData(passInfo);
  return storageService.setPassInfo(passInfo);
}

/** How long the service's list of passes may lag behind a purchase. */
const LAG = 5 * 60_000;

/** A plan that was bought a moment ago, while that list does not show it. */
let bought: { isWanted: () => boolean; since: number; heldTill: number } | undefined;

function isListBehind(listed: Held): boolean {
  if (!bought) return false;
  const { isWanted, since, heldTill } = bought;
  if (isWanted() && serverClock.elapsed() - since < LAG && endOf(listed) <= heldTill) return true;
  bought = undefined;
  return false;
}

/** Asks until the service has said what the player holds. */
export const bringPass = () =>
  untilAnswered(refreshPass, (hasPass) => hasPass !== undefined && !bought);

/** What was bought counts at once. `before`: what the player held when they ordered it. */
export function takeInPlan(plan: OfferedPlan, before: Held): void {
  bought = { isWanted: samePlayer(), since: serverClock.elapsed(), heldTill: endOf(before) };
  if (!isListBehind(getHeld())) return;
  passSlice.setHasUserPurchasedPass(true);
  void keepPassInfo({ passPurchasedInfo: getBoughtPlanInfo(plan, before, serverClock.now()) });
  void bringPass();
}

/**
 * Brings the player's pass into the store: the one on the device first, then the service's. Resolves
 * with whether the player has ever had one; with nothing when that is not known yet: a member whose line
 * has dropped must not be asked to buy what they hold, so the question goes on.
 */
export async function loadPass(): Promise<boolean | undefined> {
  const isWanted = samePlayer();
  const asked = passService.getAllActivePasses();
  const stored = await storageService.getPassInfo();
  if (typeof stored === 'object' && stored && isWanted()) {
    passSlice.setPassData(stored);
    if (stored.passPurchasedInfo?.validTill) passSlice.setHasUserPurchasedPass(true);
  }
  if (!isWanted()) return undefined;
  const kept = keepPass(asked);
  void kept.then((hasPass) => {
    if (hasPass === undefined && isWanted() && isUserLoggedIn()) void bringPass();
  });
  // Whoever has signed in does not wait for a slow list: what was last known counts until it comes.
  return within(PERSISTENCE, kept);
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

async function keepPass(asked: ReturnType<typeof passService.getAllActivePasses>) {
  const isWanted = samePlayer();
  const own = (latest.asked += 1);
  const reply = await asked;
  if (!isWanted() || !saysHowItStands(reply)) return undefined;
  const { passes = [], hasUserPurchasedPass: isMarked } = reply.data ?? {};
  const [pass] = passes;
  const listed = pass && getPurchasedPlanInfo(pass, translationFn, serverClock.now());
  const isBehind = isListBehind(listed);
  // Where no pass is on offer, there is none to try either.
  if (!pass) return true;
  // Unless the service says no, the player may have had a pass, and gets no trial. But nobody renews what is not there.
  const mayHaveHad = isBehind || isMarked !== false;
  const hasUserPurchasedPass = isBehind || (isMarked ?? listed !== undefined);
  // What was asked earlier may be answered later: a pause that has been taken back would return.
  if (own < latest.kept) return mayHaveHad;
  latest.kept = own;
  const passPurchasedInfo = isBehind ? getHeld() : listed;
  const passInfo = {
    passBannerInfo: getPassBannerInfo(updatePassObject(pass, translationFn)),
    ...(passPurchasedInfo && { passPurchasedInfo }),
  };
  passSlice.setPassData(passInfo);
  passSlice.setHasUserPurchasedPass(hasUserPurchasedPass);
  await storageService.setPassInfo(passInfo);
  return mayHaveHad;
}
