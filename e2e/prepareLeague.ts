import { day } from '../service/core/times';
import { isLeague, type League } from '../service/leagues/league';
import type { Service } from '../service/startService';

/** Makes the league that runs half over and not free, whatever the day. Others are on its board. */
export function prepareLeague({ world, clock }: Service): League {
  const now = clock.now();
  const league = [...world.quizzes.byId.values()]
    .filter(isLeague)
    .find(({ startsAt, endsAt }) => startsAt < now && now < endsAt);
  if (!league) throw new Error('no league');
  const times = { opensAt: now - 2 * day, startsAt: now - day, endsAt: now + day };
  return Object.assign(league, { ...times, fee: 20 });
}
