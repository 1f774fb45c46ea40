import type { World } from '../../areas';
import { fingerprint } from '../../core/ids';
import type { Id } from '../../core/records';
import { day } from '../../core/times';
import { progressOf } from '../../profile/progress';
import { badgeCounts, levelOf } from '../../profile/rules/achievements';
import type { Quiz } from '../state';

type Offer = { discountType: string; discountPercent: number; userBadgeLevel?: number };

const earlyBirdEnds = day;

/** What would make this quiz cheaper for this player now. */
export const offersFor = (world: World, quiz: Quiz, userId: Id, now: number) => {
  const { mcq_participated_milestone: quizzesPlayed } = badgeCounts(progressOf(world, userId));
  const level = levelOf('mcq_participated_milestone', quizzesPlayed);
  const offers: Offer[] = [];
  if (now <= quiz.startsAt - earlyBirdEnds) {
    offers.push({ discountType: 'prized_mcq_early_bird_registration', discountPercent: 10 });
  }
  if (level > 0) {
    const discountPercent = 5 * level;
    const discountType = 'mcq_participation_badge_level';
    offers.push({ discountType, discountPercent, userBadgeLevel: level });
  }
  // The token says only which offer is meant; whether it holds is worked out anew each time.
  return offers.map((offer) => ({
    ...offer,
    discountToken: fingerprint(`${offer.discountType} ${quiz._id} ${userId}`).slice(0, 32),
  }));
};
