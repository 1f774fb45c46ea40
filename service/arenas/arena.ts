import type { World } from '../areas';
import type { Moment } from '../core/area';
import { newId } from '../core/ids';
import type { By, Id, Text } from '../core/records';
import { later } from '../core/schedule';
import { iso, minute, second } from '../core/times';
import { pictureName, type Category } from '../questions/bank';
import { entriesOf } from '../quizzes/entries';
import { dealQuiz } from '../quizzes/dealSheet';
import { newQuiz } from '../quizzes/newQuiz';
import { callPlayer } from '../quizzes/play/callPlayer';
import { planSettling } from '../quizzes/results/settling';
import { lastQuestionEnd } from '../quizzes/rules/questionTimes';
import { questionSheet } from '../quizzes/questionSheet';
import type { Quiz } from '../quizzes/state';
import { arenaTexts } from './texts';

/** A quiz that a player opens for others, and lets begin. */
export type Arena = Quiz & {
  arena: {
    isPrivate: boolean;
    /** Who may register for a private one, because they knew its code. */
    guests: Id[];
    startedAt?: number;
  };
};

export const isArena = (quiz: Quiz | undefined): quiz is Arena => quiz?.kind === 'arena';

export const arenaWithId = ({ quizzes }: World, id: Id): Arena | undefined => {
  const quiz = quizzes.byId.get(id);
  return isArena(quiz) ? quiz : undefined;
};

/** How long the host has to pay, and then to start. */
const hostHas = 10 * minute;
export const places = 25;
const questionCount = 7;
const letters = 'ABCDEFGHJKLMNPQRSTUVWXYZ23456789';

/** Every place filled, less a fifth for the house. */
export const poolOf = (fee: number, count: number) =>
  count * fee - Math.floor((count * fee * 20) / 100);

export type ArenaWish = {
  host: By;
  title: Text;
  category: Category;
  /** Rupees or Zelks. */
  fee: number;
  isPaidInZelks: boolean;
  isPrivate: boolean;
};

/** An arena that only its host knows of, until the host has paid for it. */
export const draftArena = (moment: Moment, wish: ArenaWish): Arena => {
  const { now, random, world } = moment;
  const { host, title, category, fee, isPaidInZelks, isPrivate } = wish;
  const letter = () => letters[Math.floor(random() * letters.length)];
  const arena = newQuiz({
    _id: newId(random),
    kind: 'arena',
    title,
    description: arenaTexts.description,
    picture: `${pictureName(category)}_1`,
    category,
    createdBy: host,
    opensAt: now,
    startsAt: now + hostHas,
    // Easy and hard ones.
    level: 'intermediate',
    ...questionSheet({ count: questionCount, category, turn: 0 }),
    isUndealt: true,
    fee,
    isPaidInZelks,
    prizes: {
      pool: poolOf(fee, places),
      byRank: { '1': 100 },
      zelks: isPaidInZelks ? { percent: 100, from: 0 } : undefined,
    },
    places,
    code: Array.from({ length: 6 }, letter).join(''),
    arena: { isPrivate, guests: [] },
    isDraft: true,
  });
  world.quizzes.byId.set(arena._id, arena);
  later(moment, arena.startsAt, 'dropDraft', arena._id);
  return arena;
};

/** Sets when it begins, which is not known before the host says so. */
const schedule = (moment: Moment, arena: Arena, startsAt: number) => {
  arena.startsAt = startsAt;
  arena.endsAt = lastQuestionEnd(arena);
  planSettling(moment, arena);
};

/** From here on others can join, and the host has ten minutes to start. */
export const openArena = (moment: Moment, arena: Arena) => {
  arena.isDraft = undefined;
  // Where people of the world are around, some of them join what is open to all.
  if (moment.settings.isSociable && !arena.arena.isPrivate) arena.rivals = 9;
  arena.announcedAt = moment.now;
  arena.opensAt = moment.now;
  schedule(moment, arena, moment.now + hostHas);
  later(moment, arena.startsAt, 'closeArena', arena._id);
};

/** The host lets it begin: nobody joins any more, and the first question comes at once. */
export const startArena = (moment: Moment, quiz: Arena) => {
  const { world, now, outside } = moment;
  quiz.arena.startedAt = now;
  quiz.closesAt = now;
  dealQuiz(moment, quiz);
  schedule(moment, quiz, now + 10 * second);
  outside.toQuiz(quiz._id, 'arena_mcq_about_to_start', {
    startDate: iso(quiz.startsAt),
    endDate: iso(quiz.endsAt),
  });
  for (const { userId } of entriesOf(world, quiz._id)) callPlayer(moment, `${quiz._id} ${userId}`);
};

export const dropDraft = ({ world }: Moment, arenaId: string) => {
  if (world.quizzes.byId.get(arenaId)?.isDraft) world.quizzes.byId.delete(arenaId);
};
