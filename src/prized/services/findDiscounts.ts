import { serverClock } from '@/core/kit/serverClock';
import { logger } from '@/core/services/logger';
import type { Iso } from '@/core/services/records/common';
import type { Mcq } from '@/core/services/records/mcq';
import { isMember, passSlice } from '@/core/store/pass';
import { findPassOffer } from '@/pass/services/findPassOffer';
import { refreshPass } from '@/pass/services/loadPass';
import { prizedQuizService } from '@/quiz/services/prizedQuizService';
import {
  getRegistrationAmounts,
  isWithoutPass,
  pickBestOffer,
  type RegisterOtherInfo,
} from '../rules/registrationAmounts';

async function findBestOffer({ _id }: Mcq) {
  const { data } = await prizedQuizService.getPrizedQuizDiscount(_id);
  return pickBestOffer(data?.eligibleDiscounts);
}

/** To somebody who has just signed in, it may turn out that they are a member. */
async function findOfferForOthers(fee: number, startDate: Iso) {
  const [offer] = await Promise.all([findPassOffer(fee, startDate), refreshPass()]);
  return isMember(passSlice.get().passInfo.passPurchasedInfo, serverClock.now())
    ? undefined
    : offer;
}

/** A player who cannot be offered something can still register. */
const goWithout = (step: string) => (error: unknown) => {
  logger.logAPI(`ERROR in ${step}`, error);
  return undefined;
};

/** What could lower the price; nobody is asked where there is nothing to pay. */
export async function findDiscounts(quiz: Mcq, registerOtherInfo?: RegisterOtherInfo) {
  const held = passSlice.get().passInfo.passPurchasedInfo;
  const now = serverClock.now();
  const known = getRegistrationAmounts({ quiz, held, now, registerOtherInfo });
  if (known.totalPayableAmount <= 0) return {};
  const mayBuyPass = !isWithoutPass(quiz) && !isMember(held, now);
  const { quizRegisterFee: fee } = known;
  const [offer, passOffer] = await Promise.all([
    findBestOffer(quiz).catch(goWithout('getBestDiscountOffer')),
    mayBuyPass
      ? findOfferForOthers(fee, quiz.startDate).catch(goWithout('getRecommendedPass'))
      : undefined,
  ]);
  return { offer, passOffer };
}
