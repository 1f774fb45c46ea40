import type { Text } from '../../core/records';
import { accountTexts } from '../texts';

type Friend = { _id: string; referredBy?: string };

/** Why a code cannot link these two players, or nothing when it can. */
export const referralFault = (player: Friend, referrer: Friend | undefined): Text | undefined => {
  if (player.referredBy) return accountTexts.secondReferral;
  if (!referrer) return accountTexts.unknownReferral;
  if (referrer._id === player._id) return accountTexts.ownReferral;
  // Two players who name each other would both be rewarded for nobody new.
  if (referrer.referredBy === player._id) return accountTexts.mutualReferral;
  return undefined;
};
