import { byOf, serviceAccount } from '../../accounts/players';
import { invalidRequest } from '../../core/answers';
import type { Moment } from '../../core/area';
import { newId } from '../../core/ids';
import {
  id,
  list,
  oneOf,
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
import { later } from '../../core/schedule';
import { day, minute, second } from '../../core/times';
import { addDuel, duelParts } from '../../duels/openDuel';
import { bank, categoryNames, type BankQuestion } from '../../questions/bank';
import { questionFor } from '../../questions/questionFor';
import { peopleOf } from '../crowd/people';
import { kinds } from '../kinds';
import { newQuiz } from '../newQuiz';
import { enrol } from '../registration/enrolment';
import { quizKinds, type QuestionSheet, type Quiz } from '../state';

const table: Reader<Record<string, number>> = (value) => ({ ...Object(value) });

/** In the app's own words, so that a test reads like the record that it gets. */
export const wishShape = {
  mcqType: withDefault(oneOf(...quizKinds), 'general'),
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
  /** Arenas wait for their host, the first of the players, until `startsInSeconds`. */
  inviteType: withDefault(oneOf('private', 'public'), 'public'),
  allowedLifelineCount: withDefault(whole(0, 20), 3),
  lifeLineOptionsPaidAmountInZelks: withDefault(whole(0, 1000), 0),
  allowedCategories: withDefault(list(oneOf(...categoryNames)), categoryNames),
  maxParticipationPerUserCount: withDefault(whole(1, 10), 3),
  /** How many other people take part. */
  bots: withDefault(whole(0, 58), 0),
  /** Players who are registered from the beginning, without paying. */
  players: withDefault(list(id), []),
};
type Wish = Read<typeof wishShape>;
export type QuizWish = Partial<Wish>;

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

/** A league has no questions of its own: each play draws some. It runs for a day. */
const leagueParts = (wish: Wish, startsAt: number): Partial<Quiz> => ({
  questionIds: [],
  endsAt: startsAt + day,
  league: {
    categories: wish.allowedCategories,
    playsAllowed: wish.maxParticipationPerUserCount,
    questions: 5,
  },
});

const arenaParts = ({ world }: Moment, { players, inviteType }: Wish): Partial<Quiz> => {
  const host = world.accounts.players.get(players[0]);
  return {
    createdBy: host ? byOf(host) : serviceAccount,
    arena: { isPrivate: inviteType === 'private', guests: [] },
  };
};

/** Where only one player is named, somebody of the world plays against them. */
const sidesOf = ({ world }: Moment, players: Id[]) => {
  const [requesterId, opponentId] = [...players, ...world.quizzes.people];
  return { requesterId, opponentId };
};

/** A quiz to order, for tests and for whoever works on the app. */
export const makeQuiz = (moment: Moment, wanted: QuizWish): Quiz => {
  const wish = readAll(wishShape, wanted);
  const { mcqType: kind, title, bots: rivals, players } = wish;
  if (rivals > 0 || kind === 'duel') peopleOf(moment);
  const startsAt = moment.now + wish.startsInSeconds * second;
  const quiz = newQuiz({
    _id: newId(moment.random),
    kind,
    title: { en: title, hi: title },
    picture: 'trivia_1',
    startsAt,
    // Most of the others have registered by now.
    opensAt: Math.min(moment.now, startsAt - 30 * minute),
    secondsPerQuestion: wish.allottedTimeInSeconds,
    ...sheetOf(wish),
    ...termsOf(wish),
    rivals,
    ...(kinds[kind].list === 'league' && leagueParts(wish, startsAt)),
    ...(kind === 'arena' && arenaParts(moment, wish)),
    ...(kind === 'duel' && duelParts(moment, sidesOf(moment, players))),
  });
  if (kind === 'duel') {
    addDuel(moment, quiz);
    return quiz;
  }
  moment.world.quizzes.byId.set(quiz._id, quiz);
  if (kind === 'arena') later(moment, startsAt, 'closeArena', quiz._id);
  for (const userId of players) enrol(moment, quiz, { userId, paid: 0, saved: 0 });
  return quiz;
};
