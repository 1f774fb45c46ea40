import type { Player } from '../accounts/state';
import type { World } from '../areas';
import type { Moment } from '../core/area';
import type { Id } from '../core/records';
import { peopleOf } from '../quizzes/crowd/people';
import { isFree } from './requests';

/** Those who play about as well come first. */
export const byCloseness = ({ accounts }: World, rating: number, ids: Id[]): Id[] => {
  const distance = (id: Id) => Math.abs((accounts.players.get(id)?.rating ?? 0) - rating);
  return [...ids].sort((one, other) => distance(one) - distance(other));
};

/** One of the people of the world who plays about as well as this player. */
export const findPerson = (moment: Moment, { rating }: Player): Id => {
  const free = peopleOf(moment).filter((id) => isFree(moment, id));
  const closest = byCloseness(moment.world, rating, free).slice(0, 8);
  return closest[Math.floor(moment.random() * closest.length)];
};
