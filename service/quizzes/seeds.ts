import { demoPlayer } from '../accounts/seeds';
import type { Moment } from '../core/area';
import { fingerprint } from '../core/ids';
import type { Id } from '../core/records';
import { day, second } from '../core/times';
import { toPaise } from '../money/rules/books';
import { peopleOf } from './crowd/people';
import { newQuiz, type QuizPlan } from './newQuiz';
import { questionSheet } from './questionSheet';
import { outcomeOf } from './results/outcome';
import { countOutcome } from './results/settling';
import { questionStart, scoreAfter } from './rules/questionTimes';
import { samplePicks } from './rules/solution';
import type { Entry, GivenAnswer, Prizes, Quiz } from './state';
import { describeQuiz } from './texts';
import { themes } from './timetable/themes';

type Memory = Pick<QuizPlan, 'title' | 'picture' | 'category' | 'fee'> & {
  /** Which of the demo players remembers it. */
  player: number;
  days: number;
  /** Rupees. The pass takes off the first ten. */
  paid?: number;
  prizes: Prizes;
  /** The questions that went wrong. */
  slips: number[];
};

/** The latest first. The wallets of the seeds hold the same fees and prizes. */
const memories: Memory[] = [
  {
    player: 0,
    days: 2,
    fee: 10,
    title: { en: 'Heritage of India', hi: 'भारत की विरासत' },
    picture: 'culture_3',
    category: 'culture',
    prizes: { pool: 500, byRank: { '1': 38, '2': 32, '3': 30 } },
    slips: [],
  },
  {
    player: 1,
    days: 4,
    title: { en: 'Sunday Sports Quiz', hi: 'रविवार का खेल क्विज़' },
    picture: 'sports_2',
    category: 'sports',
    prizes: { pool: 100, byRank: { '1': 40, '2': 35, '3': 25 } },
    slips: [],
  },
  {
    player: 0,
    days: 9,
    title: { en: 'Sunday Sports Quiz', hi: 'रविवार का खेल क्विज़' },
    picture: 'sports_1',
    category: 'sports',
    fee: 20,
    paid: 10,
    prizes: { pool: 400, byRank: { '1': 60, '2': 40 } },
    slips: [1, 3, 4, 5],
  },
  {
    player: 0,
    days: 12,
    fee: 10,
    title: { en: 'Monsoon Trivia', hi: 'मानसून ट्रिविया' },
    picture: 'trivia_2',
    category: 'trivia',
    prizes: { pool: 500, byRank: { '1': 50, '2': 30, '3': 20 } },
    slips: [],
  },
];

const questionCount = 6;

const pastQuiz = (moment: Moment, { player, days, slips, paid, ...plan }: Memory): Quiz => {
  const { subject } = themes.find(({ category }) => category === plan.category) ?? themes[0];
  return newQuiz({
    ...plan,
    _id: fingerprint(`quiz of player ${player} ${days} days ago`).slice(0, 24),
    kind: 'general',
    description: describeQuiz(questionCount, subject),
    startsAt: moment.now - days * day,
    ...questionSheet({ count: questionCount, category: plan.category, turn: days }),
    rivals: 30,
  });
};

/** Quicker than all others, where nothing went wrong. */
export const pastAnswer = (quiz: Quiz, index: number, isRight: boolean): GivenAnswer => {
  const questionId = quiz.questionIds[index];
  const taken = 1.4 * second + index * 130;
  const score = scoreAfter(taken, quiz.secondsPerQuestion);
  const at = questionStart(quiz, index) + taken;
  const picks = samplePicks(questionId, isRight);
  return { index, questionId, ...picks, isRight, marks: isRight ? score : 0, score, at };
};

type Part = Pick<Entry, 'userId'> &
  Partial<Pick<Entry, 'paid' | 'lifelines'>> & { slips: number[]; ratingAfter: number };

/** Puts a quiz into the past of a player whose rating came to `ratingAfter`; returns the one before. */
export const rememberQuiz = (moment: Moment, quiz: Quiz, player: Part): number => {
  const { userId, slips, ratingAfter, paid = 0, lifelines = [] } = player;
  const answers = quiz.questionIds.map((_, index) =>
    pastAnswer(quiz, index, !slips.includes(index)),
  );
  const entry: Entry = { userId, registeredAt: quiz.opensAt, paid, answers, lifelines };
  const { byId, entries } = moment.world.quizzes;
  byId.set(quiz._id, { ...quiz, isSettled: true });
  entries.set(quiz._id, [entry]);
  const outcome = outcomeOf(moment, quiz, userId, ratingAfter);
  if (!outcome) return ratingAfter;
  const ratingBefore = 2 * ratingAfter - outcome.ratingAfter;
  entry.outcome = { ...outcome, ratingBefore, ratingAfter };
  countOutcome(moment, quiz, entry);
  return ratingBefore;
};

/** Lists and boards of a player who has been here before. Money was booked by the seeds of money. */
export const seedQuizzes = (moment: Moment) => {
  const { quizzes } = moment.world;
  peopleOf(moment);
  // Backwards from the ratings of today.
  const ratings = new Map<Id, number>();
  for (const memory of memories) {
    const { _id: userId, rating } = demoPlayer(moment, memory.player);
    const ratingAfter = ratings.get(userId) ?? rating;
    const { slips, paid = 0 } = memory;
    const ratingBefore = rememberQuiz(moment, pastQuiz(moment, memory), {
      userId,
      slips,
      ratingAfter,
      paid: toPaise(paid),
    });
    ratings.set(userId, ratingBefore);
  }
  // From the next look on, the timetable fills itself.
  quizzes.timetable = { from: 0, till: 0 };
};
