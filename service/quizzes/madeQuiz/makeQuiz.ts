import { invalidRequest } from '../../core/answers';
import type { Moment } from '../../core/area';
import { newId } from '../../core/ids';
import {
  id,
  list,
  optional,
  readAll,
  rupees,
  text,
  whole,
  withDefault,
  type Read,
  type Reader,
} from '../../core/readers';
import type { Id } from '../../core/records';
import { minute, second } from '../../core/times';
import { bank, type BankQuestion } from '../../questions/bank';
import { questionFor } from '../../questions/questionFor';
import { peopleOf } from '../crowd/people';
import { kindNamed } from '../kinds';
import { newQuiz } from '../newQuiz';
import { enrol } from '../registration/enrolment';
import type { QuestionSheet, Quiz } from '../state';

const table: Reader<Record<string, number>> = (value) => ({ ...Object(value) });

/** In the app's own words, so that a test reads like the record that it gets. */
export const wishShape = {
  mcqType: withDefault(text, 'general'),
  title: withDefault(text, 'Test quiz'),
  /** Below 0: it has started, or is over. */
  startsInSeconds: withDefault(whole(-1e6, 1e6), 60),
  questionCount: withDefault(whole(1, 100), 3),
  /** Nine seconds of it are for the result. */
  allottedTimeInSeconds: withDefault(whole(10, 600), 30),
  /** What the questions are like, one after the other: "slider", "audio" (see `traitsOf`). */
  kinds: withDefault(list(text), ['choice']),
  participationFeeInInr: withDefault(rupees, 0),
  overallPrizePoolInInr: withDefault(rupees, 100),
  prizePoolDistributionInfo: withDefault(table, { '1': 50, '2': 30, '3': 20 }),
  winnerPrizeInZelksPercent: optional(whole(1, 100)),
  minWinnerPrizeThresholdInInrForZelks: withDefault(rupees, 0),
  maxAllowedRegistrations: optional(whole(1, 1000)),
  minAllowedVnr: optional(whole(1, 9999)),
  maxAllowedVnr: optional(whole(1, 9999)),
  lobbyJoiningCode: optional(text),
  allowedLifelineCount: withDefault(whole(0, 20), 3),
  lifeLineOptionsPaidAmountInZelks: withDefault(whole(0, 1000), 0),
  /** How many other people take part. */
  bots: withDefault(whole(0, 58), 0),
  /** Players who are registered from the beginning, without paying. */
  players: withDefault(list(id), []),
};
type Wish = Read<typeof wishShape>;
/** Kinds of quizzes read further fields. */
export type QuizWish = Partial<Wish> & { [more: string]: unknown };

/** "choice" or the question's type, then what is special about it. */
const traitsOf = (question: BankQuestion) => {
  const { questionTypes, overallOptionTypes, supportingMedias, audio } = questionFor(
    question,
    'en',
  );
  return [
    questionTypes[0] ?? 'choice',
    ...('alsoRight' in question && question.alsoRight ? ['multiple_answers'] : []),
    ...overallOptionTypes.filter((type) => type !== 'text'),
    ...(supportingMedias ? ['picture'] : []),
    ...(audio ? ['sound'] : []),
  ];
};

/** "choice" alone asks for nothing special. */
const suits = (question: BankQuestion, kind: string) => {
  const traits = traitsOf(question);
  return kind === 'choice' ? traits.join() === kind : traits.includes(kind);
};

const sheetOf = ({ kinds: wanted, questionCount }: Wish): QuestionSheet => {
  const used = new Set<BankQuestion>();
  const next = (kind: string) => {
    const question = bank.find((one) => !used.has(one) && suits(one, kind));
    if (!question) throw invalidRequest(`kinds: too few questions with "${kind}"`);
    used.add(question);
    return question.id;
  };
  const questionIds = Array.from({ length: questionCount }, (_, index) =>
    next(wanted[index % wanted.length]),
  );
  return { questionIds, flipIds: [next('choice'), next('choice')] };
};

const termsOf = (wish: Wish): Partial<Quiz> => {
  const { minAllowedVnr: from, maxAllowedVnr: to, winnerPrizeInZelksPercent: percent } = wish;
  return {
    fee: wish.participationFeeInInr,
    prizes: {
      pool: wish.overallPrizePoolInInr,
      byRank: wish.prizePoolDistributionInfo,
      zelks:
        percent === undefined
          ? undefined
          : { percent, from: wish.minWinnerPrizeThresholdInInrForZelks },
    },
    places: wish.maxAllowedRegistrations,
    ratings: from && to ? { from, to } : undefined,
    code: wish.lobbyJoiningCode,
    lifelines: {
      allowed: wish.allowedLifelineCount,
      zelks: wish.lifeLineOptionsPaidAmountInZelks,
    },
  };
};

/** A wish as the kind of quiz reads it on: `wanted` may hold fields that only this kind knows. */
export type WishedQuiz = { startsAt: number; players: Id[]; wanted: Record<string, unknown> };

export const placeQuiz = (moment: Moment, quiz: Quiz, players: Id[]) => {
  moment.world.quizzes.byId.set(quiz._id, quiz);
  for (const userId of players) enrol(moment, quiz, { userId, paid: 0, saved: 0 });
};

/** A quiz to order, for tests and for whoever works on the app. */
export const makeQuiz = (moment: Moment, wanted: QuizWish): Quiz => {
  const wish = readAll(wishShape, wanted);
  const { mcqType: name, title, bots: rivals, players } = wish;
  const kind = kindNamed(moment, name);
  if (!kind) throw invalidRequest('mcqType');
  if (rivals > 0) peopleOf(moment);
  const startsAt = moment.now + wish.startsInSeconds * second;
  const quiz = newQuiz({
    _id: newId(moment.random),
    kind: name,
    title: { en: title, hi: title },
    picture: 'trivia_1',
    startsAt,
    // Most of the others have registered by now.
    opensAt: Math.min(moment.now, startsAt - 30 * minute),
    secondsPerQuestion: wish.allottedTimeInSeconds,
    ...sheetOf(wish),
    ...termsOf(wish),
    rivals,
    isPinned: true,
    ...kind.made?.(moment, { startsAt, players, wanted }),
  });
  const { place = placeQuiz } = kind;
  place(moment, quiz, players);
  return quiz;
};
