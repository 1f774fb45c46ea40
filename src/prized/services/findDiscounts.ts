import { serverClock } from '@/core/kit/serverClock';
import type { Iso } from '@/core/services/records/common';
import type { Mcq } from '@/core/services/records/mcq';
import { isMember, passSlice } from '@/core/store/pass';
import { findPassOffer } from '@/pass/services/findPassOffer';
import { refreshPass } from '@/pass/services/loadPass';
import { ifItComes } from '@/quiz/services/ifItComes';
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

/** What could lower the price, as far as that can be found out soon; nobody is asked where there is nothing to pay. */
export async function findDiscounts(quiz: Mcq, registerOtherInfo?: RegisterOtherInfo) {
  const held = passSlice.get().passInfo.passPurchasedInfo;
  const now = serverClock.now();
  const known = getRegistrationAmounts({ quiz, held, now, registerOtherInfo });
  if (known.totalPayableAmount <= 0) return {};
  const mayBuyPass = !isWithoutPass(quiz) && !isMember(held, now);
  const { quizRegisterFee: fee } = known;
  const [offer, passOffer] = await Promise.all([
    ifItComes('getBestDiscountOffer', findBestOffer(quiz)),
    mayBuyPass
      ? ifItComes('getRecommendedPass', findOfferForOthers(fee, quiz.startDate))
      : undefined,
  ]);
  return { offer, passOffer };
}
