import { useEffect } from 'react';
import { statusString } from '@/core/config/statusString';
import { useLatest } from '@/core/kit/useLatest';
import { useOneAtATime } from '@/core/kit/useOneAtATime';
import { askAgain } from '@/core/services/askAgain';
import { hasAnswered, type ApiResponse } from '@/core/services/http';
import type { Id } from '@/core/services/records/common';
import { tellFailure } from '@/core/services/tellFailure';
import { translationFn } from '@/core/services/translation';
import { textKeys } from '@/texts/textKeys';
import {
  judgeReferral,
  judgeVoucher,
  REFERRAL_CODE_LENGTH,
  type DiscountModeInfo,
} from '../../rules/discountModeInfo';
import { passService } from '../../services/passService';

export type ChangeDiscounts = (change: (info: DiscountModeInfo) => DiscountModeInfo) => void;

const RETRY_AFTER = 3_000;

/** Whether the service accepts the code; undefined when it has not answered. */
const getVerdict = (reply: ApiResponse) =>
  hasAnswered(reply) && reply.code !== 401 ? reply.status === statusString.success : undefined;

/** Checks a friend's code as soon as it has all its letters, and repeats until the service answers. */
export function useReferralCheck(passId: Id, info: DiscountModeInfo, change: ChangeDiscounts) {
  const { isReferralSelected, referralCode: code, isReferralCodeVerified } = info;
  const isDue =
    isReferralSelected &&
    code.length === REFERRAL_CODE_LENGTH &&
    isReferralCodeVerified === undefined;
  useEffect(() => {
    let isWanted = isDue;
    const ask = async () =>
      getVerdict(await passService.checkReferralValidity(passId, code.toUpperCase()));
    void askAgain(ask, {
      isWanted: () => isWanted,
      isAnswer: (isValid) => isValid !== undefined,
      pause: RETRY_AFTER,
    }).then((isValid) => {
      if (isWanted && isValid !== undefined) change(judgeReferral(code, isValid));
    });
    return () => {
      isWanted = false;
    };
  }, [change, code, isDue, passId]);
}

/** Asks about a voucher when the player presses "Apply". */
export function useVoucherCheck(planId: Id, code: string, change: ChangeDiscounts) {
  const ask = useLatest(passService.checkVoucherValidity);
  return useOneAtATime(async () => {
    // A code of blanks need not be asked about.
    if (!code.trim()) return change(judgeVoucher(code, undefined));
    const reply = await ask(planId, code.trim());
    if (!reply) return;
    const isValid = getVerdict(reply);
    if (isValid === undefined) tellFailure(reply, translationFn(textKeys.somethingWentWrong));
    else change(judgeVoucher(code, isValid ? reply.data?.offer : undefined));
  });
}
