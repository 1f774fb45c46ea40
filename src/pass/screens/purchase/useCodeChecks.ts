/*
 * Asks the service about the two kinds of code a buyer can enter and writes the verdicts into the
 * discount state through the change function passed in. A referral code is checked by an effect,
 * without a press, whereas a voucher is checked when the returned function is called. Both treat a
 * missing answer as unknown and not as a refusal, so a failed connection never marks a code as
 * wrong. Each verdict is applied as an update of the state, not as a ready value.
 */
import { useEffect } from 'react';
import { statusString } from '@/core/config/statusString';
import { formatExactRupees } from '@/core/kit/money';
import { formatString } from '@/core/kit/text';
import { useNewestRequest } from '@/core/kit/useNewestRequest';
import { useOneAtATime } from '@/core/kit/useOneAtATime';
import { askAgain } from '@/core/services/askAgain';
import { hasAnswered, type ApiResponse } from '@/core/services/http';
import type { Id } from '@/core/services/records/common';
import type { PassPlan } from '@/core/services/records/pass';
import { snackbarRef } from '@/core/services/snackbarRef';
import { tellFailure } from '@/core/services/tellFailure';
import { translationFn } from '@/core/services/translation';
import { textKeys } from '@/texts/textKeys';
import {
  judgeReferral,
  judgeVoucher,
  REFERRAL_CODE_LENGTH,
  type DiscountModeInfo,
} from '../../rules/discountModeInfo';
import { getPassPrice } from '../../rules/passPrice';
import { passService } from '../../services/passService';

/**
 * Takes a function from the old state to the new one, as a React state setter does, so that a late
 * verdict builds on the newest state and not on the one seen when the question was asked.
 */
export type ChangeDiscounts = (change: (info: DiscountModeInfo) => DiscountModeInfo) => void;

/** Whether the service accepts the code; undefined when it has not answered. */
const getVerdict = (reply: ApiResponse) =>
  hasAnswered(reply) ? reply.status === statusString.success : undefined;

/** Checks a friend's code as soon as it has all its letters, and repeats until the service answers. */
export function useReferralCheck(passId: Id, info: DiscountModeInfo, change: ChangeDiscounts) {
  const { isReferralSelected, referralCode: code, isReferralCodeVerified } = info;
  // A verdict of true or false ends the need to ask; only undefined means that the code is still
  // unjudged.
  const isDue =
    isReferralSelected &&
    code.length === REFERRAL_CODE_LENGTH &&
    isReferralCodeVerified === undefined;
  useEffect(() => {
    // Each run of the effect has its own flag. When the code, the selection or the plan changes,
    // the cleanup lowers it, which ends the repeats and drops a reply still on its way. The change
    // function must keep its identity between renders, or each render would start the check
    // afresh.
    let isWanted = isDue;
    const ask = async () =>
      getVerdict(await passService.checkReferralValidity(passId, code.toUpperCase()));
    void askAgain(ask, {
      isWanted: () => isWanted,
      isAnswer: (isValid) => isValid !== undefined,
    }).then((isValid) => {
      if (isWanted && isValid !== undefined) change(judgeReferral(code, isValid));
    });
    return () => {
      isWanted = false;
    };
  }, [change, code, isDue, passId]);
}

/** Asks about a voucher, and says what came of it: its field may be out of sight. */
export function useVoucherCheck(plan: PassPlan, info: DiscountModeInfo, change: ChangeDiscounts) {
  const ask = useNewestRequest(passService.checkVoucherValidity);
  return useOneAtATime(async () => {
    const { voucherCode: code, couponOfferInfo } = info;
    // An offer already present leaves nothing to ask.
    if (couponOfferInfo) return;
    // A code of blanks need not be asked about.
    if (!code.trim()) return change(judgeVoucher(code, undefined));
    const reply = await ask(plan._id, code.trim());
    if (!reply) return;
    const isValid = getVerdict(reply);
    // No verdict leaves the code unjudged, so the player is told of the failure and can try again.
    if (isValid === undefined) {
      return tellFailure(reply, translationFn(textKeys.somethingWentWrong));
    }
    const judge = judgeVoucher(code, isValid ? reply.data?.offer : undefined);
    change(judge);
    // The new state is not readable yet in this call, so the same judgement is applied to the info
    // at hand to learn the amount saved. The message goes by that amount: an accepted voucher that
    // takes nothing off is reported as invalid too.
    const { voucherAmount } = getPassPrice(plan, judge(info));
    const { savedPlaceholder, invalidVoucherCodeMsg } = textKeys;
    const saved = { amount: formatExactRupees(voucherAmount), code: code.trim().toUpperCase() };
    if (voucherAmount > 0) {
      snackbarRef.showSnackbar(formatString(translationFn(savedPlaceholder), saved), 'success');
    } else {
      snackbarRef.showSnackbar(translationFn(invalidVoucherCodeMsg), 'error');
    }
  });
}
