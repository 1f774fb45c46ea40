/*
 * Makes duels, puts them on record and finds the one that somebody is in. openDuel deals the
 * questions, adds what duelParts says about the two sides and passes the quiz to addDuel, which
 * also plans its settling. The duel kind uses duelParts and addDuel as separate steps for quizzes
 * that are made another way.
 */
import { byOf, serviceAccount } from '../accounts/players';
import type { World } from '../areas';
import type { Moment } from '../core/area';
import { newId } from '../core/ids';
import type { Id } from '../core/records';
import { later } from '../core/schedule';
import { second } from '../core/times';
import { categoryNames, pictureName, type Category } from '../questions/bank';
import { dealSheet } from '../quizzes/dealSheet';
import { newQuiz } from '../quizzes/newQuiz';
import type { Entry } from '../quizzes/state';
import { isDuel, type Duel } from './duel';
import { duelTexts } from './texts';

type Pair = { requesterId: Id; opponentId: Id };

/** What makes a quiz a duel between two people, be they players or people of the world. */
export const duelParts = ({ world }: Moment, { requesterId, opponentId }: Pair) => {
  const { accounts, quizzes } = world;
  const requester = accounts.players.get(requesterId);
  // The rating is copied when the duel is made, so later changes to the account do not show here.
  // An unknown id counts as 0.
  const sideOf = (userId: Id) => ({
    userId,
    rating: accounts.players.get(userId)?.rating ?? 0,
  });
  return {
    createdBy: requester ? byOf(requester) : serviceAccount,
    prizes: { pool: 0, byRank: {} },
    duel: { requester: sideOf(requesterId), opponent: sideOf(opponentId) },
    rivalIds: [requesterId, opponentId].filter((id) => quizzes.people.includes(id)),
  };
};

/** Puts a duel on record, with the players among its two sides in their places. */
export const addDuel = (moment: Moment, quiz: Duel) => {
  const { quizzes } = moment.world;
  const { duel, rivalIds = [] } = quiz;
  const players = [duel.requester.userId, duel.opponent.userId];
  // People of the world get no entry; they are known to the quiz through `rivalIds` alone.
  const entries: Entry[] = players
    .filter((userId) => !rivalIds.includes(userId))
    .map((userId) => ({ userId, registeredAt: moment.now, paid: 0, answers: [], lifelines: [] }));
  quizzes.byId.set(quiz._id, quiz);
  quizzes.entries.set(quiz._id, entries);
  // The job keeps only the id, and endDuel looks the quiz up again when it runs.
  later(moment, quiz.endsAt + second, 'endDuel', quiz._id);
};

export const openDuel = (moment: Moment, pair: Pair, category: Category): Duel => {
  const { now, random } = moment;
  // Ten seconds of waiting and 5 * 24 seconds of questions make 130 in all, within the three
  // minutes that requests.ts reckons for a duel.
  const startsAt = now + 10 * second;
  const quiz = newQuiz({
    _id: newId(random),
    kind: 'duel',
    title: duelTexts.title,
    picture: `${pictureName(category)}_1`,
    category,
    // Until then it counts as announced.
    opensAt: startsAt,
    startsAt,
    secondsPerQuestion: 24,
    ...dealSheet(moment, [pair.requesterId, pair.opponentId], {
      count: 5,
      category,
      isQuick: true,
    }),
    ...duelParts(moment, pair),
  });
  addDuel(moment, quiz);
  return quiz;
};

export const anyCategory = (random: () => number) =>
  categoryNames[Math.floor(random() * categoryNames.length)];

/** The duel that somebody is in. There is never more than one. */
export const runningDuel = ({ quizzes }: World, userId: Id, now: number): Duel | undefined => {
  for (const quiz of quizzes.byId.values()) {
    // Only the end is compared, so a duel that has yet to start counts as well, and one that ends
    // at this very moment does not.
    if (!isDuel(quiz) || quiz.endsAt <= now) continue;
    const { duel } = quiz;
    if (duel.requester.userId === userId || duel.opponent.userId === userId) return quiz;
  }
  return undefined;
};
