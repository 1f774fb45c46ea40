import type { PassPurchasedInfo } from '@/core/services/records/pass';
import { isMember } from '@/core/store/pass';
import type { ReadyPass, ReadyPlan } from './passRecord';

/** The place of a plan in `plansArray`, the longest first, by its months. */
const places: Record<number, number | undefined> = { 12: 0, 6: 1, 3: 2, 1: 3 };

/**
 * The plan to offer where the service recommends none: a member's next longer one, the fourth
 * longest to everybody else.
 */
export function getFallbackPassPlan(
  { plansArray }: ReadyPass,
  held: Partial<PassPurchasedInfo> | undefined,
  now: number,
): ReadyPlan | undefined {
  if (!isMember(held, now)) return plansArray[3];
  const months = Math.floor((held?.durationInDays ?? 0) / 30);
  return plansArray[Math.max(0, (places[months] ?? 0) - 1)];
}
