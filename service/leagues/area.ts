import type { Area } from '../core/area';
import { leagueCalls } from './routes';

export const leagueArea: Area = { calls: leagueCalls };
