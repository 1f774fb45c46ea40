import type { Item } from './item';
import { textOf } from './questionFor';

/** Words that say nothing about what a question is about. */
const common = new Set(
  `a an and are as at be by did do does for from has have how in into is it its many of on one or
  put match order first called name named these this that the their them there to was were what when
  where which who whose why with you your film films`.split(/\s+/),
);

const wordsIn = (text: string) =>
  new Set(
    text
      .toLowerCase()
      .split(/[^a-z0-9]+/)
      .filter((word) => word !== '' && !common.has(word)),
  );

/** What the player has to find, as one text. */
const solutionOf = (item: Item): string => {
  if ('order' in item) return item.order.map((thing) => textOf(thing, 'en')).join();
  if ('pairs' in item) return item.pairs.map(([left]) => textOf(left, 'en')).join();
  if ('scale' in item) return String(item.correct);
  if ('row' in item) return item.row.map(([word]) => word).join(' ');
  const { right } = item;
  return textOf(typeof right === 'string' || Array.isArray(right) ? right : right.text, 'en');
};

const isNear = (one: Set<string>, other: Set<string>, share: number) => {
  const shared = [...one].filter((word) => other.has(word)).length;
  return shared >= 2 && shared >= share * Math.min(one.size, other.size);
};

/**
 * Pairs of questions that ask for the same fact: nearly the same words, or half of them and the same
 * answer.
 */
export const findRepeats = <Written extends { item: Item }>(all: Written[]) => {
  const known = all.map((written) => ({
    written,
    words: wordsIn(textOf(written.item.ask, 'en')),
    solution: solutionOf(written.item).toLowerCase(),
  }));
  return known.flatMap((one, index) =>
    known
      .slice(0, index)
      .filter(
        (other) =>
          one.written.item.slug === other.written.item.slug ||
          (one.solution === other.solution && isNear(one.words, other.words, 0.5)) ||
          (Math.min(one.words.size, other.words.size) > 3 && isNear(one.words, other.words, 0.85)),
      )
      .map((other) => [other.written, one.written] as const),
  );
};
