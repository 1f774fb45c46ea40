/*
 * Offers quiz sets for sale and describes the purchase of one as a `Sale`. The offer joins the
 * player's own progress with the list of sets from the service. The sale carries the order call,
 * the place where ownership shows, and what follows success or failure. Both outcomes report the
 * same event properties.
 */
import { mixpanelEvents } from '@/core/config/mixpanelEvents';
import { analytics } from '@/core/services/analytics';
import { hasAnswered, withData, type ApiResponse } from '@/core/services/http';
import { paymentPlatforms, type PaymentInfo } from '@/wallet/rules/paymentInfo';
import type { Sale } from '@/wallet/services/payment/sale';
import { getOfferedSets, type OfferedSet, type QuizSet } from '../rules/setOffers';
import { families, type SetType } from './families';
import { getLevelInfo, loadPrepareLadder } from './levelInfo';
import { quizSetService } from './quizSetService';

const { PREPARE_SET_PURCHASED, PREPARE_SET_PURCHASE_FAILED } = mixpanelEvents.prepareSet;

/** What may be bought now. Home opens the shop too: what is owned is not known before it is asked. */
export async function findOfferedSets(type: SetType): Promise<ApiResponse<readonly OfferedSet[]>> {
  // The two requests do not depend on each other and run side by side. getLevelInfo is read only
  // after both are back, so that it sees the progress just loaded.
  const [owned, reply] = await Promise.all([
    loadPrepareLadder(type),
    quizSetService.getPrepareSetList(type),
  ]);
  // Without an answer about progress there is no offer, even if the list of sets did arrive: the
  // failed reply is handed on in its place.
  if (!hasAnswered(owned)) return owned as ApiResponse<never>;
  const { lastSetAllowedToParticipate: lastOpen } = getLevelInfo(type);
  return withData(reply, ({ quizSets = [] }) =>
    getOfferedSets(quizSets, lastOpen, families[type].firstCount),
  );
}

export const saleIdOfSet = ({ _id }: QuizSet) => `quizSet-${_id}`;

/** What events say about a set. */
export const describeSet = (setType: SetType, set: QuizSet, { mode }: PaymentInfo) => ({
  setType,
  quizSetId: set._id,
  currency: set.currency,
  price: set.price,
  setName: set.title,
  startSet: set.startSet,
  endSet: set.endSet,
  paymentPlatform: paymentPlatforms[mode],
});

export function sellQuizSet(type: SetType, set: QuizSet, info: PaymentInfo): Sale {
  // Built once, so that the success and failure events of this sale cannot differ in price or
  // platform.
  const described = describeSet(type, set, info);
  return {
    id: saleIdOfSet(set),
    title: set.title,
    name: 'quizzes',
    isKeyPlain: true,
    order: (paymentPlatform, key) =>
      quizSetService.buyNewSet({ quizSetId: set._id, paymentPlatform }, key),
    owned: { url: families[type].ladderUrl, field: 'quizSetOrderDetails.length' },
    walletFlow: 'quiz_set_purchase',

    // The event goes out before the ladder is loaded, so a slow or failing load does not hold it
    // back.
    async handOver() {
      analytics.trackEvent(PREPARE_SET_PURCHASED, described);
      await loadPrepareLadder(type);
    },
    onFailure: () => analytics.trackEvent(PREPARE_SET_PURCHASE_FAILED, described),
  };
}
