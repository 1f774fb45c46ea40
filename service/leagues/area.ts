/*
 * Gathers the leagues' calls, socket handlers, quiz kind and timetable into one `Area`, and adds
 * their prize flow to the types of wallet and zelk flows.
 */
import type { Area } from '../core/area';
import { leagueKind } from './kind';
import { leagueName } from './league';
import { leagueSocket } from './play';
import { leagueCalls } from './routes';
import { leagueSeries } from './series';

declare module '../money/state' {
  interface WalletFlows {
    leagues: 'daily_series_mcq_winner_prize';
  }
  interface ZelkFlows {
    leagues: 'daily_series_mcq_winner_prize';
  }
}

export const leagueArea: Area = {
  calls: leagueCalls,
  quizKinds: { [leagueName]: leagueKind },
  series: [leagueSeries],
  quizSocket: leagueSocket,
};
