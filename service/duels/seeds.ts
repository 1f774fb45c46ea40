import { demoPlayer } from '../accounts/seeds';
import type { Moment } from '../core/area';
import { hour, second } from '../core/times';
import type { Category } from '../questions/bank';
import { entryOf } from '../quizzes/entries';
import { pastAnswer } from '../quizzes/seeds';
import { endDuel } from './endDuel';
import { openDuel } from './openDuel';
import { findPerson } from './people';

/** The latest last, as they were played. */
const memories: { hoursAgo: number; category: Category; slips: number[] }[] = [
  { hoursAgo: 170, category: 'travel', slips: [2] },
  { hoursAgo: 50, category: 'tech', slips: [0, 2, 3, 4] },
  { hoursAgo: 26, category: 'sports', slips: [] },
];

/** A player who has been here before remembers some duels, won and lost. */
export const seedDuels = (moment: Moment) => {
  const aarav = demoPlayer(moment, 0);
  const { rating } = aarav;
  for (const { hoursAgo, category, slips } of memories) {
    const then = { ...moment, now: moment.now - hoursAgo * hour };
    const pair = { requesterId: aarav._id, opponentId: findPerson(then, aarav) };
    const duel = openDuel(then, pair, category);
    entryOf(moment.world, duel._id, aarav._id)?.answers.push(
      ...duel.questionIds.map((_, index) => pastAnswer(duel, index, !slips.includes(index))),
    );
    endDuel({ ...moment, now: duel.endsAt + second }, duel._id);
  }
  // It is the rating of today, after all of this.
  aarav.rating = rating;
};
