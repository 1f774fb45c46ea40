/*
 * Works out one player's final rank, prize and new rating from the standings, and stores nothing
 * itself. `prize` is the whole win and `zelks` the part of it paid in Zelks, so cash is the
 * difference.
 */
import type { Scene } from '../../core/area';
import type { Id } from '../../core/records';
import { ratingAfter } from '../rules/rating';
import type { Outcome, Quiz } from '../state';
import { prizeAt, standingsOf } from './standings';

/** What a quiz comes to for one player; nothing for somebody who never answered. */
export const outcomeOf = (
  scene: Scene,
  quiz: Quiz,
  userId: Id,
  ratingBefore: number,
): Outcome | undefined => {
  const standings = standingsOf(scene, quiz);
  const place = standings.findIndex((standing) => standing.userId === userId);
  if (place < 0) return undefined;
  const rank = place + 1;
  const players = standings.length;
  const { total, zelks } = prizeAt(scene, quiz, rank, standings[place]);
  return {
    rank,
    players,
    prize: total,
    zelks,
    ratingBefore,
    ratingAfter: ratingAfter(ratingBefore, rank, players),
  };
};
