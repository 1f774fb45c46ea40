/*
 * Keeps the pass and lifeline counts in one shared slice, where each setter replaces one field and
 * leaves the others. `isMember` stands apart from it: it judges the record and the time that its
 * caller hands in, and a missing or unreadable end date means no membership.
 */
import type { LifelineCount } from '@/core/services/records/money';
import type { PassInfo, PassPurchasedInfo } from '@/core/services/records/pass';
import { createSlice } from './createSlice';

type PassState = {
  passInfo: PassInfo;
  hasUserPurchasedPass: boolean;
  lifelineCountInfo: Partial<LifelineCount>;
};

const first: PassState = {
  passInfo: { passBannerInfo: {}, passPurchasedInfo: {} },
  hasUserPurchasedPass: false,
  lifelineCountInfo: {},
};

export const passSlice = createSlice(first, {
  setPassData: (state: PassState, passInfo: PassInfo) => ({ ...state, passInfo }),

  setHasUserPurchasedPass: (state: PassState, hasUserPurchasedPass: boolean) => ({
    ...state,
    hasUserPurchasedPass,
  }),

  updateLifelineCountInfo: (state: PassState, lifelineCountInfo: Partial<LifelineCount>) => ({
    ...state,
    lifelineCountInfo,
  }),

  // Leaves `passInfo` without the two inner objects that it starts with, so readers must allow for
  // both shapes.
  clearPassData: (): PassState => ({
    passInfo: {},
    hasUserPurchasedPass: false,
    lifelineCountInfo: {},
  }),
});

/** Whether what the player holds is a membership now: to its last instant. */
export const isMember = (held: Partial<PassPurchasedInfo> | undefined, now: number) =>
  Boolean(held?.validTill) && now <= Date.parse(held?.validTill ?? '');
