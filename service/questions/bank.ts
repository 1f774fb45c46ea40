import type { Id } from '../core/records';
import { culture } from './categories/culture';
import { entertainment } from './categories/entertainment';
import { moviesAndSeries } from './categories/moviesAndSeries';
import { sports } from './categories/sports';
import { tech } from './categories/tech';
import { travel } from './categories/travel';
import { trivia } from './categories/trivia';
import type { Choice, Item } from './item';
import { idOf, textOf } from './questionFor';

const categories = {
  culture,
  entertainment,
  'movies and series': moviesAndSeries,
  sports,
  tech,
  travel,
  trivia,
};

export type Category = keyof typeof categories;
export const categoryNames = Object.keys(categories) as Category[];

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

export const bank: BankQuestion[] = categoryNames.flatMap((category) =>
  categories[category].map((item) => ({
    ...item,
    id: idOf(item.slug),
    category,
    suitsDuel: suitsDuel(item),
  })),
);

const byId = new Map(bank.map((question) => [question.id, question]));

export const bankQuestion = (id: Id) => byId.get(id);
