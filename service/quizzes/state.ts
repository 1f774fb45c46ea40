import type { By, Id, Text } from '../core/records';
import type { Category } from '../questions/bank';
import type { Level } from '../questions/item';

export const lifelineNames = ['fifty_fifty', 'flip_the_question', 'bonus_shot'] as const;
export type Lifeline = (typeof lifelineNames)[number];

/** Questions of the bank in the order in which they are asked, and the reserve for the flip. */
export type QuestionSheet = { questionIds: Id[]; flipIds: Id[] };

export type Prizes = {
  /** Rupees, with all places taken. */
  pool: number;
  /** Percent of the pool for each rank: "1": 40, "4-10": 2. */
  byRank: Record<string, number>;
  /** From this many rupees on, this part of a prize comes in Zelks. */
  zelks?: { percent: number; from: number };
};

/**
 * A live quiz of any kind; some kinds have fields of their own. Times are milliseconds: they are
 * compared far more often than shown.
 */
export type Quiz = QuestionSheet & {
  _id: Id;
  kind: string;
  title: Text;
  description: Text;
  /** Names a picture of `vornelle/quizzes`. */
  picture: string;
  category?: Category;
  level: Level;
  createdBy: By;
  announcedAt: number;
  /** Players can register from here until the start, or until it is closed to them. */
  opensAt: number;
  closesAt?: number;
  startsAt: number;
  endsAt: number;
  secondsPerQuestion: number;
  /** Rupees. */
  fee: number;
  prizes: Prizes;
  /** Without a number there is room for everybody. */
  places?: number;
  /** Who may register, both ends included. */
  ratings?: { from: number; to: number };
  /** Opens a quiz that is not for everybody. */
  code?: string;
  /** A price of 0 means that lifelines are free. */
  lifelines: { allowed: number; zelks: number };
  /** How many people of the world take part besides the players. */
  rivals: number;
  /** Those who do, where they are not drawn by lot. */
  rivalIds?: Id[];
  /** Then fee and prizes count Zelks. */
  isPaidInZelks?: boolean;
  quizathonId?: Id;
  /** Whose quiz it is, within a quizathon; `logo` names a picture of `vornelle/organisers`. */
  organiser?: { name: string; logo: string };
  /** Its questions are not settled yet: the later, the more players they are new to. */
  isUndealt?: boolean;
  /** It comes before those that start sooner: who made it, a test or a developer, looks for it on Home. */
  isPinned?: boolean;
  /** Nobody knows of it yet but who made it. */
  isDraft?: boolean;
  isCancelled?: boolean;
  /** Ranks are final and prizes booked. */
  isSettled?: boolean;
};

export type GivenAnswer = {
  /** The place of the question in the quiz, from 0. */
  index: number;
  /** The question on the screen: after a flip the reserve question. */
  questionId: Id;
  /** Option ids in the order of the player; none when the time was up. */
  picked: Id[];
  number?: number;
  words?: string;
  isRight: boolean;
  marks: number;
  /** What a right answer was worth at that moment, 0 to 1000. */
  score: number;
  at: number;
};

/** One way through a sheet of questions. */
export type Play = {
  answers: GivenAnswer[];
  lifelines: { name: Lifeline; index: number }[];
};

export type Outcome = {
  rank: number;
  /** How many took part. */
  players: number;
  /** Rupees of the whole prize, and how much of it came in Zelks. */
  prize: number;
  zelks: number;
  ratingBefore: number;
  ratingAfter: number;
};

/** A player's registration, and what became of it. */
export type Entry = Play & {
  userId: Id;
  registeredAt: number;
  /** Paise, from wherever they came: what a refund gives back. */
  paid: number;
  /** Paise that the pass has taken off the fee. */
  saved?: number;
  outcome?: Outcome;
  feedback?: Feedback;
  /** The stickers that the player has thrown in the lobby. */
  stickers?: string[];
};

type Feedback = {
  overallRating: number;
  categories: { _id: Id; rating: number }[];
  comment?: string;
};

export const emptyQuizzes = () => ({
  byId: new Map<Id, Quiz>(),
  /** By quiz, in the order of registration. Only of players: rivals are worked out, not kept. */
  entries: new Map<Id, Entry[]>(),
  /** The questions that each player was asked, the newest last. */
  dealt: new Map<Id, Id[]>(),
  /** Those that any player was asked, the newest last. */
  asked: [] as Id[],
  /** The people who take part besides the players. */
  people: [] as Id[],
  /** Which stretch of time the timetable has been filled for; without one nothing is planned. */
  timetable: undefined as { from: number; till: number } | undefined,
});
