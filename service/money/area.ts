/*
 * Plugs money into the service as one area. The keys under `jobs` are the names by which `later`
 * schedules them, so a renamed key must change there too.
 */
import type { AreaWith } from '../core/area';
import { expireZelks } from './books';
import { closeBooks, moneyDeliveries, rewardReferral } from './deliveries';
import { closeOrder, deliverOrder } from './orders';
import { moneyCalls } from './routes';
import { seedMoney } from './seeds';
import { emptyMoney } from './state';

export const moneyArea: AreaWith<typeof emptyMoney> = {
  state: emptyMoney,
  calls: moneyCalls,
  jobs: { closeOrder, deliverOrder, expireZelks },
  deliveries: moneyDeliveries,
  hears: { friendReferred: rewardReferral, accountDeleted: closeBooks },
  seed: seedMoney,
};
