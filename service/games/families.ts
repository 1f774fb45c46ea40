import type { Text } from '../core/records';

export type GameType =
  | 'guess_the_logo'
  | 'true_and_false'
  | 'guess_the_country'
  | 'guess_the_movie'
  | 'guess_the_synonym'
  | 'guess_the_antonym';

export type Family = {
  type: GameType;
  /** What the family is called in addresses and in the books. */
  segment: 'gtl' | 'taf' | 'gtc' | 'gtm' | 'syno' | 'anto';
  /** Its file in `levels`. */
  file: string;
  /** What is asked of each picture; the other families ask by a word or a statement. */
  ask?: Text;
};

export const families: Family[] = [
  {
    type: 'guess_the_logo',
    segment: 'gtl',
    file: 'logos.txt',
    ask: { en: 'What does this logo stand for?', hi: 'यह लोगो किसका है?' },
  },
  { type: 'true_and_false', segment: 'taf', file: 'true-or-false.txt' },
  {
    type: 'guess_the_country',
    segment: 'gtc',
    file: 'countries.txt',
    ask: { en: 'Which country is it?', hi: 'यह कौन-सा देश है?' },
  },
  {
    type: 'guess_the_movie',
    segment: 'gtm',
    file: 'movies.txt',
    ask: { en: 'Which movie is it?', hi: 'यह कौन-सी फिल्म है?' },
  },
  { type: 'guess_the_synonym', segment: 'syno', file: 'synonyms.txt' },
  { type: 'guess_the_antonym', segment: 'anto', file: 'antonyms.txt' },
];
