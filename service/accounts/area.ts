/*
 * Gathers what the accounts contribute to the service; the key `forgetCode` must stay the name
 * under which sendCode books that job.
 */
import type { AreaWith } from '../core/area';
import { forgetCode } from './codes';
import { accountCalls } from './routes';
import { seedPlayers } from './seeds';
import { emptyAccounts } from './state';

export const accountArea: AreaWith<typeof emptyAccounts> = {
  state: emptyAccounts,
  calls: accountCalls,
  jobs: { forgetCode },
  promotions: () => [{ flowType: 'refer', banner: 'refer', place: 30 }],
  seed: seedPlayers,
};
