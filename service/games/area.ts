/*
 * Joins the state and calls of the games into one area, adds their Zelk flows to the money types,
 * and forgets a player's games once the account is deleted.
 */
import type { AreaWith } from '../core/area';
import type { Family } from './families';
import { forgetGames } from './progress';
import { gameCalls } from './routes';
import { emptyGames } from './state';

type Segment = Family['segment'];

declare module '../money/state' {
  interface ZelkFlows {
    /**
     * Segment gtl gives `gtl_correct_answer_reward`; taf is paid by the level instead.
     */
    games:
      | `${Exclude<Segment, 'taf'>}_correct_answer_reward`
      | 'taf_level_completed_reward'
      | `${Segment}_lifeline_redeemed`;
  }
}

export const gameArea: AreaWith<typeof emptyGames> = {
  state: emptyGames,
  calls: gameCalls,
  hears: { accountDeleted: ({ world }, { userId }) => forgetGames(world, userId) },
};
