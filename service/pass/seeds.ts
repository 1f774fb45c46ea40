/*
 * Gives one demo player a running pass and three savings of 10 rupees each.
 */
import { demoPlayer } from '../accounts/seeds';
import type { Moment } from '../core/area';
import { day } from '../core/times';
import { addSaving } from './passes';
import { plans } from './plans';
import { extended } from './rules/membership';

export const seedPass = (moment: Moment) => {
  const aarav = demoPlayer(moment, 0);
  const plan = plans.find(({ durationInDays }) => durationInDays === 90) ?? plans[0];
  // Bought 20 days ago, so a plan of 90 days has 70 left and the pass is in mid-use.
  const bought = extended(undefined, plan, moment.now - 20 * day);
  moment.world.pass.memberships.set(aarav._id, bought);
  for (const fee of [10, 10, 10]) addSaving(moment, aarav._id, 'prized_mcq_registration', fee);
};
