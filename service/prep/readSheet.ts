import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Item } from '../questions/item';
import { readQuestions } from '../questions/readQuestions';

/** A file of `questions`, whose README says how they are written. What cannot be read is left out. */
export const readSheet = (file: string): Item[] => {
  const { items, slips } = readQuestions(readFileSync(join(__dirname, 'questions', file), 'utf8'));
  for (const { line, slug, slip } of slips) {
    console.warn(`${file}:${line} ${slug} is left out: ${slip}`);
  }
  return items.map(({ item }) => item);
};
