import type { AreaWith } from '../core/area';
import { endPause, forgetMember, passDeliveries } from './passes';
import { passCalls } from './routes';
import { seedPass } from './seeds';
import { emptyPass } from './state';

export const passArea: AreaWith<typeof emptyPass> = {
  state: emptyPass,
  calls: passCalls,
  jobs: { endPause },
  deliveries: passDeliveries,
  hears: { accountDeleted: forgetMember },
  seed: seedPass,
};
