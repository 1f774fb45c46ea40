/*
 * Checks the tiers and the ring around each limit of the ladder, and past its end.
 */
import { getReferralProgress } from './referralLadder';

// At exactly 10 the second tier is already "next" while activeLevel stays 0 with a full ring; at
// 11 it moves on, with 11 / 25 = 0.44.
test.each([
  [0, 'next . .', 0, 10, 0],
  [5, 'next . .', 0, 5, 0.5],
  [10, 'done next .', 0, 0, 1],
  [11, 'done next .', 1, 14, 0.44],
  [25, 'done done next', 1, 0, 1],
  [50, 'done done done', 2, 0, 1],
  [60, 'done done done', 2, 0, 1],
])('%d friends: %s', (total, tiers, activeLevel, friendsMissing, share) => {
  const { referralBenefitsState, ...progress } = getReferralProgress(total);
  const words = referralBenefitsState.map(({ unlocked, ongoing }) =>
    unlocked ? 'done' : ongoing ? 'next' : '.',
  );
  expect(words.join(' ')).toBe(tiers);
  expect(progress).toEqual({ activeLevel, friendsMissing, share });
});
