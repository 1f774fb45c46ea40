import { serverClock } from '@/core/kit/serverClock';
import type { Mcq } from '@/core/services/records/mcq';
import { isMember, passSlice } from '@/core/store/pass';
import { findPassOffer } from '@/pass/services/findPassOffer';
import { refreshPass } from '@/pass/services/loadPass';
import { ifItComes } from '@/quiz/services/ifItComes';
import { prizedQuizService } from '@/quiz/services/prizedQuizService';
import type { Discounts } from '../rules/registering';
import {
  getRegistrationAmounts,
  isWithoutPass,
  pickBestOffer,
  type RegisterOtherInfo,
} from '../rules/registrationAmounts';

async function findBestOffer({ _id }: Mcq): Promise<Discounts> {
  const { data } = await prizedQuizService.getPrizedQuizDiscount(_id);
  return { offer: pickBestOffer(data?.eligibleDiscounts) };
}

const isPlayerMember = () =>
  isMember(passSlice.get().passInfo.passPurchasedInfo, serverClock.now());

async function findOfferForOthers(quiz: Mcq): Promise<Discounts> {
  if (isWithoutPass(quiz) || isPlayerMember()) return { passOffer: undefined };
  const [passOffer] = await Promise.all([
    findPassOffer(quiz.participationFeeInInr ?? 0, quiz.startDate),
    refreshPass(),
  ]);
  // To somebody who has just signed in, it may turn out that they are a member.
  return { passOffer: isPlayerMember() ? undefined : passOffer };
}

/**
 * Looks for what could lower the price; nobody is asked where there is nothing to pay. `take` gets each when it
 * comes, however late: this resolves when the player need not wait any longer.
 */
export async function findDiscounts(
  quiz: Mcq,
  registerOtherInfo: RegisterOtherInfo | undefined,
  take: (found: Discounts) => void,
): Promise<void> {
  const held = passSlice.get().passInfo.passPurchasedInfo;
  const known = getRegistrationAmounts({ quiz, held, now: serverClock.now(), registerOtherInfo });
  if (known.totalPayableAmount <= 0) return;
  await Promise.all([
    ifItComes('getBestDiscountOffer', findBestOffer(quiz).then(take)),
    ifItComes('getRecommendedPass', findOfferForOthers(quiz).then(take)),
  ]);
}
