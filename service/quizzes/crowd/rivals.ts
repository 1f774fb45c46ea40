import type { World } from '../../areas';
import { seededRandom } from '../../core/ids';
import type { Id } from '../../core/records';
import { minute, second } from '../../core/times';
import { bankQuestion, type BankQuestion } from '../../questions/bank';
import { kinds } from '../kinds';
import { questionSheet } from '../questionSheet';
import { closingSeconds, questionStart, scoreAfter } from '../rules/questionTimes';
import { samplePicks } from '../rules/solution';
import type { GivenAnswer, Play, Quiz } from '../state';
import { skillOf } from './people';

/**
 * Somebody of the world who takes part. What rivals do follows from the quiz alone, so it is worked
 * out when somebody looks: nothing has to run or to be saved for them, and a restart changes nothing.
 */
export type Rival = Play & {
  userId: Id;
  registersAt: number;
  entersLobbyAt: number;
  leaguePlays?: Play[];
};

type Chance = () => number;

const hardness = { beginner: 0, intermediate: 0.08, advance: 0.18 };

/** How much longer than a plain choice a question takes. */
const effortOf = (question: BankQuestion | undefined) => {
  if (!question || 'right' in question) return 1;
  return 'scale' in question ? 1.2 : 1.7;
};

const answerOf = (quiz: Quiz, index: number, skill: number, chance: Chance): GivenAnswer => {
  const questionId = quiz.questionIds[index];
  const window = (quiz.secondsPerQuestion - closingSeconds) * second;
  const { rivalry } = kinds[quiz.kind];
  const question = bankQuestion(questionId);
  const level = question?.level ?? 'beginner';
  const knows = chance() < (rivalry?.rightShare ?? 0.5 + 0.45 * skill - hardness[level]);
  const isTimeUp = !rivalry && chance() < 0.03;
  // Reading takes a while for everybody; then the quick ones answer first.
  const share = (0.13 + 0.7 * chance() ** 1.3 * (1.2 - 0.5 * skill)) * effortOf(question);
  const [quickest, slowest] = rivalry?.seconds ?? [0, 0];
  const thinking = rivalry
    ? (quickest + (slowest - quickest) * chance()) * second
    : window * Math.min(share, 0.97);
  const taken = isTimeUp ? window : Math.round(thinking);
  const isRight = knows && !isTimeUp;
  const score = scoreAfter(taken, quiz.secondsPerQuestion);
  return {
    index,
    questionId,
    ...(isTimeUp ? { picked: [] } : samplePicks(questionId, isRight)),
    isRight,
    marks: isRight ? score : 0,
    score,
    at: questionStart(quiz, index) + taken,
  };
};

const playOf = (quiz: Quiz, skill: number, chance: Chance): Play => {
  // Some register and forget.
  const comes = chance() > 0.08 || quiz.kind === 'duel';
  const all = comes ? quiz.questionIds.map((_, index) => answerOf(quiz, index, skill, chance)) : [];
  const slip = all.findIndex(({ isRight }) => !isRight);
  const answers = kinds[quiz.kind].endsWithMistake && slip >= 0 ? all.slice(0, slip + 1) : all;
  const lifelineAt = Math.floor(chance() * quiz.questionIds.length * 3);
  const hasHelp = quiz.lifelines.allowed > 0 && lifelineAt < answers.length;
  return { answers, lifelines: hasHelp ? [{ name: 'fifty_fifty', index: lifelineAt }] : [] };
};

/** Some of the categories of a league, one after the other until it ends. */
const leaguePlaysOf = (quiz: Quiz, from: number, skill: number, chance: Chance): Play[] => {
  const { categories, playsAllowed, questions } = quiz.league ?? noLeague;
  const count = Math.ceil(chance() * Math.min(playsAllowed, categories.length));
  const first = Math.floor(chance() * categories.length);
  const last = quiz.endsAt - questions * quiz.secondsPerQuestion * second;
  return Array.from({ length: count }, (_, turn) => {
    const category = categories[(first + turn) % categories.length];
    const sheet = questionSheet({ count: questions, category, turn: Math.floor(chance() * 1000) });
    const startsAt = from + ((last - from) * (turn + chance())) / count;
    const play = { ...quiz, ...sheet, startsAt };
    const answers = sheet.questionIds.map((_id, index) => answerOf(play, index, skill, chance));
    return { answers, lifelines: [] };
  });
};

const noLeague = { categories: [], playsAllowed: 0, questions: 0 };

const arenaFillsWithin = 6 * minute;

/** Most make up their minds shortly before the start. Leagues can be joined until late. */
const registrationTime = ({ opensAt, startsAt, endsAt, league, arena }: Quiz, chance: Chance) => {
  if (league) return opensAt + (endsAt - opensAt) * 0.8 * chance();
  // Its start is not known yet.
  if (arena) return opensAt + arenaFillsWithin * chance();
  return startsAt - (startsAt - opensAt) * chance() ** 2;
};

const rivalOf = (quiz: Quiz, userId: Id): Rival => {
  const chance = seededRandom(`${quiz._id} ${userId}`);
  const isHost = userId === quiz.createdBy.userId;
  const registersAt = isHost ? quiz.opensAt : registrationTime(quiz, chance);
  const lobbyAt = quiz.startsAt - kinds[quiz.kind].lobbySeconds * second * chance();
  const skill = skillOf(userId);
  return {
    userId,
    registersAt,
    entersLobbyAt: Math.max(registersAt, lobbyAt),
    ...playOf(quiz, skill, chance),
    leaguePlays:
      quiz.league && leaguePlaysOf(quiz, Math.max(registersAt, quiz.startsAt), skill, chance),
  };
};

const drawn = (quiz: Quiz, people: Id[]) => {
  if (quiz.rivalIds) return quiz.rivalIds;
  const chance = seededRandom(`draws for ${quiz._id}`);
  return people
    .map((id) => ({ id, place: chance() }))
    .sort((one, other) => one.place - other.place)
    .slice(0, quiz.rivals)
    .map(({ id }) => id);
};

const workedOut = new WeakMap<Quiz, { startsAt: number; rivals: Rival[] }>();

const allRivals = (world: World, quiz: Quiz): Rival[] => {
  const known = workedOut.get(quiz);
  if (known?.startsAt === quiz.startsAt) return known.rivals;
  const rivals = drawn(quiz, world.quizzes.people)
    .map((userId) => rivalOf(quiz, userId))
    .sort((one, other) => one.registersAt - other.registersAt);
  workedOut.set(quiz, { startsAt: quiz.startsAt, rivals });
  return rivals;
};

/** Those who have registered by `now`. Players who were quicker leave them fewer places. */
export const rivalsOf = (world: World, quiz: Quiz, now: number): Rival[] => {
  const players = world.quizzes.entries.get(quiz._id)?.length ?? 0;
  const left = quiz.places === undefined ? Infinity : Math.max(0, quiz.places - players);
  const closesAt = quiz.arena?.startedAt ?? now;
  return allRivals(world, quiz)
    .filter(({ registersAt }) => registersAt <= Math.min(now, closesAt))
    .slice(0, left);
};
