import { day } from '../service/core/times';
import { isLeague, type League } from '../service/leagues/league';
import type { Service } from '../service/startService';

/** The league that runs. Whatever the day, it costs something and does not end soon. */
export function findLeague({ world, clock }: Service): League {
  const league = [...world.quizzes.byId.values()]
    .filter(isLeague)
    .find(({ startsAt, endsAt }) => startsAt < clock.now() && clock.now() < endsAt);
  if (!league) throw new Error('no league');
  return Object.assign(league, { fee: 20, endsAt: clock.now() + day });
}
