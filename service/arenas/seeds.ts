/*
 * Gives the first demo player a past with two finished arenas, one paid in money and one in Zelks.
 * Each memory is turned into a quiz that began the given number of days ago, with the same four
 * rivals, and is then handed to rememberQuiz together with what the player paid and used. The
 * first rival is also the host of both.
 */
import { byOf } from '../accounts/players';
import { demoPlayer } from '../accounts/seeds';
import type { Moment } from '../core/area';
import { fingerprint } from '../core/ids';
import type { Text } from '../core/records';
import { day } from '../core/times';
import { toPaise } from '../money/rules/books';
import { pictureName, type Category } from '../questions/bank';
import { peopleOf } from '../quizzes/crowd/people';
import { newQuiz } from '../quizzes/newQuiz';
import { questionSheet } from '../quizzes/questionSheet';
import { rememberQuiz } from '../quizzes/seeds';
import { lifelineNames } from '../quizzes/state';
import { poolOf } from './arena';
import { arenaTexts } from './texts';

type Memory = {
  days: number;
  title: Text;
  category: Category;
  fee: number;
  isPaidInZelks: boolean;
  slips: number[];
  hasHelp: boolean;
};

/** His books hold the same fees, prizes and lifelines. */
const memories: Memory[] = [
  {
    days: 5,
    title: { en: 'Movie Night', hi: 'मूवी नाइट' },
    category: 'movies and series',
    fee: 20,
    isPaidInZelks: false,
    slips: [],
    hasHelp: false,
  },
  {
    days: 26,
    title: { en: 'Arena of Friends', hi: 'दोस्तों का एरीना' },
    category: 'trivia',
    fee: 30,
    isPaidInZelks: true,
    slips: [0, 1, 3, 4],
    hasHelp: true,
  },
];

/**
 * Players in each arena: the demo player and four people of the world. Places and pool are
 * reckoned from it too.
 */
const count = 5;

/** A player who has been here before won an arena and lost one. */
export const seedArenas = (moment: Moment) => {
  const { _id: userId, rating: ratingAfter } = demoPlayer(moment, 0);
  const rivalIds = peopleOf(moment).slice(0, count - 1);
  const host = moment.world.accounts.players.get(rivalIds[0]);
  // In a world without people there is no host, and nothing is remembered.
  if (!host) return;
  for (const { days, title, category, fee, isPaidInZelks, slips, hasHelp } of memories) {
    const startsAt = moment.now - days * day;
    // Made from the English title, so every memory needs a title of its own.
    const arena = newQuiz({
      _id: fingerprint(`arena ${title.en}`).slice(0, 24),
      kind: 'arena',
      title,
      description: arenaTexts.description,
      picture: `${pictureName(category)}_1`,
      category,
      createdBy: byOf(host),
      startsAt,
      ...questionSheet({ count: 7, category, turn: days }),
      fee,
      isPaidInZelks,
      prizes: {
        pool: poolOf(fee, count),
        byRank: { '1': 100 },
        zelks: isPaidInZelks ? { percent: 100, from: 0 } : undefined,
      },
      places: count,
      rivalIds,
      lifelines: { allowed: 3, zelks: hasHelp ? 2 : 0 },
      arena: { isPrivate: false, guests: [], startedAt: startsAt },
    });
    // Only money counts as paid: the fee of 20 becomes 2000 paise, the one in Zelks 0. With help,
    // the lifelines fall on successive questions from index 4 on.
    rememberQuiz(moment, arena, {
      userId,
      slips,
      ratingAfter,
      paid: isPaidInZelks ? 0 : toPaise(fee),
      lifelines: hasHelp ? lifelineNames.map((name, index) => ({ name, index: index + 4 })) : [],
    });
  }
};
