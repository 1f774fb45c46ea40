import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Id } from '../core/records';
import type { Choice, Item } from './item';
import { idOf, textOf } from './questionFor';
import { readQuestions } from './readQuestions';

/** Each category and the file of `categories` in which its questions are written. */
const files = {
  culture: 'culture.txt',
  entertainment: 'entertainment.txt',
  'movies and series': 'movies-and-series.txt',
  sports: 'sports.txt',
  tech: 'tech.txt',
  travel: 'travel.txt',
  trivia: 'trivia.txt',
};

export type Category = keyof typeof files;
export const categoryNames = Object.keys(files) as Category[];

/** The name that a category has in the names of pictures. */
export const pictureName = (category: Category) =>
  category === 'movies and series' ? 'moviesseries' : category;

export type BankQuestion = Item & { id: Id; category: Category; suitsDuel: boolean };

const isChoice = (item: Item): item is Choice => 'right' in item;

const LONGEST_IN_A_DUEL = 90;

/** Duels are quick: read it at a glance, press once. */
const suitsDuel = (item: Item) =>
  isChoice(item) &&
  !item.alsoRight &&
  !item.reveal &&
  !item.sound &&
  textOf(item.ask, 'en').length <= LONGEST_IN_A_DUEL;

/** As it is written: what cannot be read is missing among the items and named among the slips. */
export const readCategory = (category: Category) =>
  readQuestions(readFileSync(join(__dirname, 'categories', files[category]), 'utf8'));

const questionsOf = (category: Category): BankQuestion[] => {
  const { items, slips } = readCategory(category);
  for (const { line, slug, slip } of slips) {
    console.warn(`${files[category]}:${line} ${slug} is left out: ${slip}`);
  }
  return items.map(({ item }) => ({
    ...item,
    id: idOf(item.slug),
    category,
    suitsDuel: suitsDuel(item),
  }));
};

export const bank: BankQuestion[] = categoryNames.flatMap(questionsOf);

const byId = new Map(bank.map((question) => [question.id, question]));

export const bankQuestion = (id: Id) => byId.get(id);
