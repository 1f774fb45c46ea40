import { statusString } from '@/core/config/statusString';
import { serverClock } from '@/core/kit/serverClock';
import { formatString } from '@/core/kit/text';
import { hasAnswered, isNoAnswer, type ApiResponse } from '@/core/services/http';
import type { Iso } from '@/core/services/records/common';
import type { Pass, PassPause } from '@/core/services/records/pass';
import { samePlayer } from '@/core/services/samePlayer';
import { snackbarRef, type SnackbarType } from '@/core/services/snackbarRef';
import { storageService } from '@/core/services/storage';
import { tellRefusal } from '@/core/services/tellRefusal';
import { translationFn } from '@/core/services/translation';
import { isMember, passSlice } from '@/core/store/pass';
import { useSlice } from '@/core/store/useSlice';
import { textKeys, type TextKey } from '@/texts/textKeys';
import { calculateApplicableDiscountedPrice } from '../rules/calculateApplicableDiscountedPrice';
import { getFallbackPassPlan } from '../rules/getFallbackPassPlan';
import {
  getPauseLength,
  hasBenefitOn,
  isDueForRenewal,
  isOverBy,
  isPaused,
  isPausedOn,
} from '../rules/membership';
import { getPassBannerInfo, updatePassObject } from '../rules/passRecord';
import { getTrailPassClaimPlanInfo } from '../rules/purchasedPlan';
import { leavePausedQuizzes } from './leavePausedQuizzes';
import { keepPassInfo, refreshPass } from './loadPass';
import { passService } from './passService';

const getHeld = () => passSlice.get().passInfo.passPurchasedInfo;

const say = (text: TextKey, type: SnackbarType) =>
  snackbarRef.showSnackbar(translationFn(text), type);

/** The service knows best what the player can do. */
const tellTrouble = (reply: ApiResponse) =>
  tellRefusal(reply, textKeys.somethingWentWrongPleaseTryAgain);

/** The service leaves out the dates of a pause that is over. */
const noPause: Partial<PassPause> = { isPaused: false, pausedFrom: null, pausedTill: null };

/** A pause moves the end of the membership too, which only the next look at the pass tells. */
function keepPause(pause: Partial<PassPause>) {
  void keepPassInfo({ passPurchasedInfo: { ...getHeld(), ...noPause, ...pause } });
  void refreshPass();
}

/** A banner that was closed before this renewal shows again at the next. */
async function forgetClosedBanner() {
  const flag = 'hasUserClosedHomeRenewPassBanner';
  const isClosed = await storageService.getDataFromUserActionBasedInfo(flag, false);
  if (isClosed) await storageService.setDataInUserActionBasedInfo(flag, false);
}

/**
 * used: this player or this device has had a trial before.
 * failed: the service has not said enough, or nothing.
 */
export type TrialClaim = 'claimed' | 'used' | 'refused' | 'failed' | 'unanswered';

/** A trial is refused, too, when an earlier claim went through and only its answer was lost. */
async function explainRefusal(reply: ApiResponse): Promise<TrialClaim> {
  const [isUsed, hasPass] = await Promise.all([
    passManager.verifyTrailPassAlreadyClaimed(),
    refreshPass(),
  ]);
  if (passManager.isUserPassMember()) return 'claimed';
  // Until the service has said what the player holds, the trial that is used may be this very one.
  if (isUsed && hasPass !== undefined) return 'used';
  return isUsed === false && hasAnswered(reply) ? 'refused' : 'failed';
}

/** The player's membership. Everything asks here, at the service's time. */
export const passManager = {
  calculateApplicableDiscountedPrice,

  isUserPassMember: () => isMember(getHeld(), serverClock.now()),

  /** Whether the pass helps today: it runs, and does not rest. */
  isPassActive(): boolean {
    const now = serverClock.now();
    return isMember(getHeld(), now) && !isPausedOn(getHeld(), new Date(now).toISOString(), now);
  },

  /** Whether there is a pause, which may still be to come. */
  isPassPaused: () => isPaused(getHeld(), serverClock.now()),

  /** On that day, or now; `endDate` is that of a pass on offer. */
  isFlowEligibleForPassBenefit: (date?: Iso, endDate?: Iso) =>
    hasBenefitOn(getHeld(), serverClock.now(), date, endDate),

  /** Whether the pass ends before something that starts then. */
  isPassOverBy: (date: Iso) => isOverBy(getHeld(), serverClock.now(), date),

  /** Whether something that starts then falls into the member's pause. */
  isPassPausedOn: (date: Iso) => isPausedOn(getHeld(), date, serverClock.now()),

  isPassNeedToRenewSoon(): boolean {
    if (!passSlice.get().hasUserPurchasedPass) return false;
    const isDue = isDueForRenewal(getHeld(), serverClock.now());
    if (!isDue) void forgetClosedBanner();
    return isDue;
  },

  getFallbackPassPlan: (pass: Pass) =>
    getFallbackPassPlan(updatePassObject(pass, translationFn), getHeld(), serverClock.now()),

  /** Nothing when the player has gone in the meantime. */
  async claimTrialPass(): Promise<TrialClaim | undefined> {
    const isWanted = samePlayer();
    const reply = await passService.claimTrialPass();
    if (!isWanted()) return undefined;
    if (isNoAnswer(reply)) return 'unanswered';
    const trial = reply.data?.transactionObject;
    if (!trial?.passSnapshot) return explainRefusal(reply);
    passSlice.setHasUserPurchasedPass(true);
    void keepPassInfo({
      passBannerInfo: getPassBannerInfo(updatePassObject(trial.passSnapshot, translationFn)),
      passPurchasedInfo: getTrailPassClaimPlanInfo(trial, getHeld(), translationFn),
    });
    return 'claimed';
  },

  /** Nothing when the service has not answered: then nobody knows. */
  async verifyTrailPassAlreadyClaimed(): Promise<boolean | undefined> {
    const reply = await passService.verifyTrialPass();
    return hasAnswered(reply) ? reply.status !== statusString.success : undefined;
  },

  /** From tomorrow on. Tells the player what came of it; resolves with whether there is a pause. */
  async pauseMemberPass(pauseForDays: number): Promise<boolean> {
    const isWanted = samePlayer();
    const reply = await passService.pauseMembership(getHeld()?.passId, pauseForDays);
    if (!isWanted()) return false;
    if (reply.data) keepPause(reply.data);
    // An earlier request may have come through, and only its answer got lost.
    else await refreshPass();
    const now = serverClock.now();
    const held = getHeld();
    if (!held || !isPaused(held, now)) {
      tellTrouble(reply);
      return false;
    }
    leavePausedQuizzes(held, now);
    const text = translationFn(textKeys.membershipPausedForDaysText);
    snackbarRef.showSnackbar(formatString(text, { days: getPauseLength(held) }), 'success');
    return true;
  },

  /** Tells the player what came of it; resolves with whether the membership runs again. */
  async resumeMemberPass(): Promise<boolean> {
    const isWanted = samePlayer();
    const reply = await passService.unpauseMembership(getHeld()?.passId);
    if (!isWanted()) return false;
    const { status, data } = reply;
    if (status === statusString.success) {
      // What the answer does not name is over.
      keepPause(data ?? noPause);
      say(textKeys.membershipResumedText, 'success');
    } else if (status === statusString.pass_membership_already_unpaused) {
      keepPause(noPause);
      say(textKeys.membershipAlreadyResumedText, 'success');
    } else {
      tellTrouble(reply);
      return false;
    }
    return true;
  },
};

/** The manager, and the membership as it is now: the caller is drawn again when it changes. */
export function usePassManager() {
  const { passPurchasedInfo, hasUserPurchasedPass } = useSlice(passSlice, (state) => ({
    passPurchasedInfo: state.passInfo.passPurchasedInfo,
    hasUserPurchasedPass: state.hasUserPurchasedPass,
  }));
  return { ...passManager, passPurchasedInfo, hasUserPurchasedPass };
}
