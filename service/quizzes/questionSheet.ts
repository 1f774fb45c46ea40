import { seededRandom } from '../core/ids';
import { bank, type BankQuestion, type Category } from '../questions/bank';
import type { Level } from '../questions/item';
import { isPlain } from '../questions/questionFor';
import type { QuestionSheet } from './state';

export const reserve = 2;

const difficulty: Record<Level, number> = { beginner: 0, intermediate: 1, advance: 2 };

/** The levels that a quiz of each level mixes. */
const mixes: Record<Level, Level[]> = {
  beginner: ['beginner', 'intermediate'],
  intermediate: ['beginner', 'intermediate', 'advance'],
  advance: ['intermediate', 'advance'],
};

const shuffled = (questions: BankQuestion[], name: string) => {
  const random = seededRandom(name);
  return questions
    .map((question) => ({ question, place: random() }))
    .sort((one, other) => one.place - other.place)
    .map(({ question }) => question);
};

export type SheetWish = {
  count: number;
  category?: Category;
  level?: Level;
  /** Only questions that are read at a glance and answered with one press. */
  isQuick?: boolean;
  /** Only answers that are words. */
  isPlain?: boolean;
  /** Quizzes of one series go on through the questions, so that the next one brings others. */
  turn: number;
};

export type Deck = Pick<SheetWish, 'category' | 'level' | 'isQuick' | 'isPlain'>;

const hasPlainAnswers = (question: BankQuestion) =>
  'right' in question && [question.right, ...question.wrong].every(isPlain);

const decks = new Map<string, BankQuestion[]>();

/** The questions that suit, always in the same order. Quizzes and all their rivals draw from here. */
export const deckOf = (wish: Deck): BankQuestion[] => {
  const { category, level, isQuick = false } = wish;
  const name = `${category} ${level} ${isQuick}${wish.isPlain ? ' plain' : ''}`;
  const known = decks.get(name);
  if (known) return known;
  const fitting = bank.filter(
    (question) =>
      (!category || question.category === category) &&
      (!level || mixes[level].includes(question.level)) &&
      (!isQuick || question.suitsDuel) &&
      (!wish.isPlain || hasPlainAnswers(question)),
  );
  const deck = shuffled(fitting, name);
  decks.set(name, deck);
  return deck;
};

/** Questions from easy to hard, and the reserve for the flip. */
export const sheetOf = (drawn: BankQuestion[]): QuestionSheet => {
  const questions = drawn
    .slice(0, -reserve)
    .sort((one, other) => difficulty[one.level] - difficulty[other.level]);
  return {
    questionIds: questions.map(({ id }) => id),
    flipIds: drawn.slice(-reserve).map(({ id }) => id),
  };
};

/** For a quiz that nobody has registered for. Where players are known, `dealSheet` knows better. */
export const questionSheet = ({ count, turn, ...wish }: SheetWish): QuestionSheet => {
  const deck = deckOf(wish);
  const size = count + reserve;
  return sheetOf(
    Array.from({ length: size }, (_, index) => deck[(turn * size + index) % deck.length]),
  );
};
