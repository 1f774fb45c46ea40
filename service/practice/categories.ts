import { bank, categoryNames, type BankQuestion } from '../questions/bank';
import type { Choice, Item } from '../questions/item';
import { readOwnCategories, type OwnCategory } from './ownQuestions';

/** The categories of live quizzes, and those that are for practice only. */
export type PracticeCategory = BankQuestion['category'] | OwnCategory;

const isPlainChoice = (item: Item): item is Choice => 'right' in item && !item.reveal;

const written: [PracticeCategory, Item[]][] = [
  ...categoryNames.map((name): [PracticeCategory, Item[]] => [
    name,
    bank.filter(({ category }) => category === name),
  ]),
  ...readOwnCategories(),
];

/** What can be asked without a clock for each question, by category. */
export const choicesOf = new Map<PracticeCategory, Choice[]>(
  written.map(([name, items]) => [name, items.filter(isPlainChoice)]),
);

export const practiceCategories = [...choicesOf.keys()];

export const isPracticeCategory = (name: string): name is PracticeCategory =>
  (practiceCategories as string[]).includes(name);
