/*
 * Works out which people of the world play a quiz, when they turn up and what they answer.
 * `rivalsOf` asks `allRivals`, which draws the people, has `rivalOf` build each one's whole play
 * at once and keeps the result per quiz; the cuts by time and by places are made anew on each
 * call. Every rival has one seeded stream of numbers, used for joining, then the lobby, then the
 * answers, so the order of the draws is part of the result.
 */
import type { Scene } from '../../core/area';
import { seededRandom } from '../../core/ids';
import type { Id } from '../../core/records';
import { second } from '../../core/times';
import { bankQuestion, type BankQuestion } from '../../questions/bank';
import { kindOf, type QuizKind } from '../kinds';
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
};

/**
 * Each call takes the next number of the stream: a call added, dropped or moved changes whatever
 * is drawn after it.
 */
export type Chance = () => number;

/** Who plays, and with what luck. Skill goes from 0 to 1. */
export type RivalPlayer = { registersAt: number; skill: number; chance: Chance };

const hardness = { beginner: 0, intermediate: 0.08, advance: 0.18 };

/** How much longer than a plain choice a question takes. */
const effortOf = (question: BankQuestion | undefined) => {
  if (!question || 'right' in question) return 1;
  return 'scale' in question ? 1.2 : 1.7;
};

export const rivalAnswer = (
  quiz: Quiz,
  index: number,
  { skill, chance }: Pick<RivalPlayer, 'skill' | 'chance'>,
  rivalry?: QuizKind['rivalry'],
): GivenAnswer => {
  const questionId = quiz.questionIds[index];
  const window = (quiz.secondsPerQuestion - closingSeconds) * second;
  const question = bankQuestion(questionId);
  const level = question?.level ?? 'beginner';
  // Skill 0.8 on an intermediate question gives 0.5 + 0.36 - 0.08 = 0.78. A `rightShare` replaces
  // skill and hardness alike.
  const knows = chance() < (rivalry?.rightShare ?? 0.5 + 0.45 * skill - hardness[level]);
  const isTimeUp = !rivalry && chance() < 0.03;
  // Reading takes a while for everybody; then the quick ones answer first.
  const share = (0.13 + 0.7 * chance() ** 1.3 * (1.2 - 0.5 * skill)) * effortOf(question);
  const [quickest, slowest] = rivalry?.seconds ?? [0, 0];
  // A slow, unskilled rival can reach a share of (0.13 + 0.84) * 1.7 = 1.65, so the cap keeps the
  // answer inside the window.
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

const playOf = (quiz: Quiz, kind: QuizKind, rival: RivalPlayer): Play => {
  if (kind.rivalPlays) return kind.rivalPlays(quiz, rival);
  const { chance } = rival;
  // Some register and forget.
  const comes = chance() > 0.08 || kind.rivalry !== undefined;
  const all = comes
    ? quiz.questionIds.map((_, index) => rivalAnswer(quiz, index, rival, kind.rivalry))
    : [];
  const slip = all.findIndex(({ isRight }) => !isRight);
  // The slip itself stays in: a first mistake at index 3 leaves four answers. Without a slip the
  // index is -1 and nothing may be cut.
  const answers = kind.endsWithMistake && slip >= 0 ? all.slice(0, slip + 1) : all;
  // Drawn over three times the questions, so about two rivals in three use no lifeline; nor does
  // one who was out before that index.
  const lifelineAt = Math.floor(chance() * quiz.questionIds.length * 3);
  const hasHelp = quiz.lifelines.allowed > 0 && lifelineAt < answers.length;
  return { answers, lifelines: hasHelp ? [{ name: 'fifty_fifty', index: lifelineAt }] : [] };
};

/** Most make up their minds shortly before the start. */
const usuallyJoins = ({ opensAt, startsAt }: Quiz, chance: Chance) =>
  startsAt - (startsAt - opensAt) * chance() ** 2;

const rivalOf = (quiz: Quiz, kind: QuizKind, userId: Id): Rival => {
  const chance = seededRandom(`${quiz._id} ${userId}`);
  const isHost = userId === quiz.createdBy.userId;
  const { rivalJoins = usuallyJoins, lobbySeconds } = kind;
  const registersAt = isHost ? quiz.opensAt : rivalJoins(quiz, chance);
  const lobbyAt = quiz.startsAt - lobbySeconds * second * chance();
  return {
    userId,
    registersAt,
    entersLobbyAt: Math.max(registersAt, lobbyAt),
    ...playOf(quiz, kind, { registersAt, skill: skillOf(userId), chance }),
  };
};

const drawn = (quiz: Quiz, people: Id[]) => {
  if (quiz.rivalIds) return quiz.rivalIds;
  const chance = seededRandom(`draws for ${quiz._id}`);
  // Each place is drawn once before the sorting, in the order of `people`, so another order there
  // means other rivals.
  return people
    .map((id) => ({ id, place: chance() }))
    .sort((one, other) => one.place - other.place)
    .slice(0, quiz.rivals)
    .map(({ id }) => id);
};

const workedOut = new WeakMap<Quiz, Pick<Quiz, 'startsAt' | 'questionIds'> & { rivals: Rival[] }>();

const allRivals = (scene: Scene, quiz: Quiz): Rival[] => {
  const known = workedOut.get(quiz);
  const { startsAt, questionIds } = quiz;
  // `questionIds` is compared by identity: dealing puts in a new array and so starts this afresh,
  // while a change within the array, or to another field such as `rivals`, goes unnoticed.
  if (known?.startsAt === startsAt && known.questionIds === questionIds) return known.rivals;
  const kind = kindOf(scene, quiz);
  const rivals = drawn(quiz, scene.world.quizzes.people)
    .map((userId) => rivalOf(quiz, kind, userId))
    .sort((one, other) => one.registersAt - other.registersAt);
  workedOut.set(quiz, { startsAt, questionIds, rivals });
  return rivals;
};

/** Those who have registered by `now`. Players who were quicker leave them fewer places. */
export const rivalsOf = (scene: Scene, quiz: Quiz): Rival[] => {
  const { world, now } = scene;
  const players = world.quizzes.entries.get(quiz._id)?.length ?? 0;
  // With ten places and four players, the six rivals who registered first remain; `allRivals` has
  // sorted them for this cut.
  const left = quiz.places === undefined ? Infinity : Math.max(0, quiz.places - players);
  const last = Math.min(now, quiz.closesAt ?? now);
  return allRivals(scene, quiz)
    .filter(({ registersAt }) => registersAt <= last)
    .slice(0, left);
};
