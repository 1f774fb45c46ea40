import { serverClock } from '@/core/kit/serverClock';
import { logger } from '@/core/services/logger';
import type { Mcq } from '@/core/services/records/mcq';
import { isMember, passSlice } from '@/core/store/pass';
import { findPassOffer } from '@/pass/services/findPassOffer';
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
      ? findPassOffer(fee, quiz.startDate).catch(goWithout('getRecommendedPass'))
      : undefined,
  ]);
  return { offer, passOffer };
}
