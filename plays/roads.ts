/*
 * Gathers the roads in one record, where each is found by its key, and takes the type of those
 * keys from the record itself. A new road needs its import and its entry here; `RoadName` then
 * follows by itself.
 */
import { accounts } from './roads/accounts';
import { arena } from './roads/arena';
import { author } from './roads/author';
import { changes } from './roads/changes';
import { duels } from './roads/duels';
import { exam } from './roads/exam';
import { finger } from './roads/finger';
import { games } from './roads/games';
import { league } from './roads/league';
import { live } from './roads/live';
import { money, packs } from './roads/money';
import { outage } from './roads/outage';
import { practice } from './roads/practice';
import { show } from './roads/show';
import { transfers } from './roads/transfers';

/** What players do. */
export const roads = {
  accounts,
  arena,
  author,
  changes,
  duels,
  exam,
  finger,
  games,
  league,
  live,
  money,
  outage,
  packs,
  practice,
  show,
  transfers,
};

export type RoadName = keyof typeof roads;
