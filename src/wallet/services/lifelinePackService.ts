/*
 * Sends the requests about lifeline packs: how many lifelines a player has, which packs are on
 * sale, and the purchase of one.
 */
import { authorNow, doGet, doPost, withQuery, yesWithData } from '@/core/services/http';
import type { Id } from '@/core/services/records/common';
import type { LifelineCount, LifelinePack, PaymentOrder } from '@/core/services/records/money';
import { keyHeaders } from '@/core/services/requestKey';
import { environment } from '@/platform/environment';
import type { OwnedNumber } from './payment/openPayments';

/**
 * Ends in a slash, so the paths below are appended without one.
 */
const packs = `${environment.SOCIAL_URL}user/mcq/lifeline_pack/`;

/** All lifelines that the player has ever got. */
export const lifelinesEverOwned: OwnedNumber = {
  url: `${packs}count/get`,
  field: 'lifelineCount.totalLifelineCount',
};

/** Always resolves; the reply's status says what came of it. */
export const lifelinePackService = {
  // Shares its address with lifelinesEverOwned, so both read the same count.
  getLifelineCountInfo: () =>
    doGet<{ lifelineCount?: LifelineCount }>(lifelinesEverOwned.url).then(yesWithData),

  getLifelinePackList: () =>
    doGet<{ lifelinePacks?: LifelinePack[] }>(
      withQuery(`${packs}all/get`, { sort: 'createdAt' }),
    ).then(yesWithData),

  // The key travels in the headers, apart from the order, and comes from the caller, who can thus
  // repeat a purchase under the same key.
  buyLifelinePack: (order: { lifelinePackId: Id; paymentPlatform: string }, key: string) =>
    doPost<PaymentOrder>(`${packs}new/buy`, { ...order, createdBy: authorNow() }, keyHeaders(key)),
};
