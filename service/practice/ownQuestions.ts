/*
 * Reads the questions of the categories that exist for practice only.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Item } from '../questions/item';
import { readQuestions } from '../questions/readQuestions';

/**
 * Each name is also a file name: a new one needs its `.txt` file in `questions`, or reading
 * throws.
 */
export const ownCategories = ['aptitude', 'business', 'coding', 'puzzle'] as const;
export type OwnCategory = (typeof ownCategories)[number];

/** Written as in `questions/categories`, whose README says how. */
export const readOwn = (name: OwnCategory) =>
  readQuestions(readFileSync(join(__dirname, 'questions', `${name}.txt`), 'utf8'));

/**
 * Reads the files from disk anew, and blocking, at each call.
 */
export const readOwnCategories = () =>
  ownCategories.map((name): [OwnCategory, Item[]] => [
    name,
    readOwn(name).items.map(({ item }) => item),
  ]);
