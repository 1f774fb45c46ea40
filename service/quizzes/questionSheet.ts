import { seededRandom } from '../core/ids';
import { bank, type BankQuestion, type Category } from '../questions/bank';
import type { Level } from '../questions/item';
import type { QuestionSheet } from './state';

const reserve = 2;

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
  /** Quizzes of one series go on through the questions, so that the next one brings others. */
  turn: number;
};

/** Questions from easy to hard, and the reserve for the flip. */
export const questionSheet = ({ count, category, level, turn }: SheetWish): QuestionSheet => {
  const fitting = bank.filter(
    (question) =>
      (!category || question.category === category) &&
      (!level || mixes[level].includes(question.level)),
  );
  const deck = shuffled(fitting, `${category} ${level}`);
  const size = count + reserve;
  const drawn = Array.from(
    { length: size },
    (_, index) => deck[(turn * size + index) % deck.length],
  );
  const questions = drawn
    .slice(0, count)
    .sort((one, other) => difficulty[one.level] - difficulty[other.level]);
  return {
    questionIds: questions.map(({ id }) => id),
    flipIds: drawn.slice(count).map(({ id }) => id),
  };
};
