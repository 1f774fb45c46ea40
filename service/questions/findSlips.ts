/*
 * Checks one question that has already been read and returns a sentence for each rule it breaks,
 * or an empty list. The name, the languages, the lengths, the rules of its kind and its media
 * files are looked at in turn, and the results are joined, so one slip does not hide those of
 * another check. The kind is told by which property the item has. Apart from the look for media
 * files on disk, the checks use the item alone.
 */
import { existsSync } from 'node:fs';
import { join } from 'node:path';
import { mediaFolder } from '../core/media';
import type { Answer, Both, Choice, Estimate, Item, Jumble } from './item';

const limits = {
  /** Read at a glance, beside a running clock. */
  question: 90,
  /** It appears letter by letter, so a longer one costs points. */
  riddle: 140,
  option: 28,
  explanation: 125,
};

const isPlain = (answer: Answer): answer is Both =>
  typeof answer === 'string' || Array.isArray(answer);
const textsOf = (both: Both): [en: string, hi: string] =>
  typeof both === 'string' ? [both, both] : both;
const optionText = (answer: Answer) => textsOf(isPlain(answer) ? answer : answer.text);

/**
 * Compares without regard to case and returns the later text as it was written. A repeated empty
 * text comes back as '', which the callers take for no repeat; languageSlips names empty texts
 * instead.
 */
const repeated = (texts: string[]) => {
  const plain = texts.map((text) => text.toLowerCase());
  return texts.find((_, index) => plain.indexOf(plain[index]) < index);
};

/** Every text that a player reads, in both languages. */
const allTexts = (item: Item): Both[] => {
  const common = [item.ask, item.why];
  if ('order' in item) return [...common, ...item.order];
  if ('pairs' in item) return [...common, ...item.pairs.flat()];
  if ('scale' in item) return common;
  if ('row' in item) return [...common, ...item.row, ...item.others];
  return [...common, ...answersOf(item).map(optionText)];
};

const answersOf = ({ right, alsoRight = [], wrong }: Choice) => [right, ...alsoRight, ...wrong];

// Numbers, signs and short forms such as "Ctrl + Z" are the same in both.
const readsAsHindi = (text: string) =>
  /[\u0900-\u097f]/.test(text) || /^[^a-z]+$|^Ctrl|^[A-Z][a-z]$/.test(text);

/**
 * A text given alone stands for both languages. "1947" passes because it has no small Latin
 * letters, while "Jaipur" alone is reported: as Hindi it has neither Devanagari nor one of the
 * permitted short forms.
 */
const languageSlips = (item: Item) =>
  allTexts(item).flatMap((both) => {
    const [en, hi] = textsOf(both);
    if (!en || /[\u0900-\u097f]/.test(en)) return `the English of "${hi}" is missing`;
    return readsAsHindi(hi) ? [] : `the Hindi of "${en}" is missing`;
  });

const lengthSlips = (item: Item) => {
  const isRiddle = 'reveal' in item && item.reveal === 'text';
  // Length counts UTF-16 units, so Devanagari vowel signs count too: "पुणे" has 4.
  const tooLong = (both: Both, most: number) =>
    textsOf(both).flatMap((text) =>
      text.length > most ? `"${text}" has ${text.length} letters, ${most} are the most` : [],
    );
  // Only plain answers and things to put in order are held to the option limit; labels of pictures
  // and sounds are not.
  const options =
    'right' in item ? answersOf(item).filter(isPlain) : 'order' in item ? item.order : [];
  return [
    ...tooLong(item.ask, isRiddle ? limits.riddle : limits.question),
    ...tooLong(item.why, limits.explanation),
    ...options.flatMap((option) => tooLong(option, limits.option)),
  ];
};

/** A right answer that looks fuller than all others gives itself away. */
const standsOut = (right: string, wrong: string[]) => {
  const longest = Math.max(...wrong.map(({ length }) => length));
  // Both margins must be passed. Beside a longest wrong text of 5 letters, the fixed margin
  // decides and 11 are too many; beside one of 20, the factor decides and 29 are.
  return right.length > longest + 5 && right.length > longest * 1.4;
};

const choiceSlips = (item: Choice) => {
  const answers = answersOf(item);
  const { right, alsoRight = [], wrong } = item;
  const rights = [right, ...alsoRight];
  // Judged by the English texts alone; it is what lets a question have two options instead of
  // four.
  const isTrueOrFalse = answers
    .map((one) => optionText(one)[0])
    .every((text) => /^(True|False)$/.test(text));
  const kinds = new Set(
    answers.map((one) => (isPlain(one) ? 'text' : 'picture' in one ? 'picture' : 'sound')),
  );
  return [
    ...(answers.length === 4 || (answers.length === 2 && isTrueOrFalse)
      ? []
      : [`it has ${answers.length} options; there have to be four, or "True" and "False"`]),
    ...(rights.length > 2 ? ['two right answers are the most'] : []),
    ...(kinds.size > 1 ? ['options are all texts, all pictures or all sounds'] : []),
    ...(wrong.length === 0 ? ['no option is wrong'] : []),
    ...[0, 1].flatMap((language) => {
      // Each language is checked by itself, as two options may differ in English and still be the
      // same in Hindi. A repeat ends the check of that language before lengths are compared.
      const texts = answers.map((one) => optionText(one)[language]);
      const twice = repeated(texts);
      if (twice) return `the option "${twice}" is there twice`;
      const giveaway = rights
        .filter(isPlain)
        .map((one) => optionText(one)[language])
        .find((text) =>
          standsOut(
            text,
            wrong.map((one) => optionText(one)[language]),
          ),
        );
      return giveaway ? `the right answer "${giveaway}" is by far the longest` : [];
    }),
  ];
};

const listSlips = (things: Both[], name: string) => [
  ...(things.length === 4 || things.length === 3 ? [] : [`it needs four ${name}`]),
  ...[0, 1].flatMap((language) => {
    const twice = repeated(things.map((thing) => textsOf(thing)[language]));
    return twice ? `"${twice}" is there twice` : [];
  }),
];

/** The thumb of the slider travels about 280 points: a single value needs a few of them. */
const estimateSlips = ({ scale: [min, max], correct }: Estimate) => {
  // A single number is treated as a range that starts and ends there. The lower end has to be
  // above the minimum, while the upper may equal the maximum: on a scale from 5 to 30, 5 is
  // refused and 30 passes.
  const [from, to] = typeof correct === 'number' ? [correct, correct] : correct;
  if (from > to || from <= min || to > max)
    return [`${from} to ${to} does not lie within the scale`];
  // Length of the scale per accepted value. 50 between 1 and 999 gives 998 / 1 and is refused; 40
  // to 49 between 0 and 500 gives 500 / 10 = 50 and passes.
  return (max - min) / (to - from + 1) > 60
    ? ['hardly anybody can hit it: accept a wider range or shorten the scale']
    : [];
};

const jumbleSlips = ({ row, others }: Jumble) => {
  const tiles = [...row, ...others];
  // The reader fills in '' where a Hindi word is lacking, which is how a gap is noticed here.
  // Commas are refused because jumbleParts joins the tiles with ", ".
  return [
    ...(tiles.some((tile) => tile.some((word) => !word || word.includes(',')))
      ? ['each English word needs one Hindi word in the same place, without commas']
      : []),
    ...(others.length === 0 ? ['it needs other words that do not belong there'] : []),
    ...[0, 1].flatMap((language) => {
      const twice = repeated(tiles.map((tile) => tile[language]));
      return twice ? `the word "${twice}" is there twice` : [];
    }),
  ];
};

export const filesOf = (item: Item) => [
  ...(item.picture ? [item.picture] : []),
  ...(item.sound ? [item.sound] : []),
  ...('right' in item
    ? answersOf(item).flatMap((one) =>
        isPlain(one) ? [] : 'picture' in one ? one.picture : one.sound,
      )
    : []),
];

const mediaSlips = (item: Item) => [
  ...(item.picture && item.sound ? ['it has a picture and a sound; one is the most'] : []),
  ...filesOf(item).flatMap((file) =>
    existsSync(join(mediaFolder, 'questions', file)) ? [] : `there is no file ${file}`,
  ),
];

const kindSlips = (item: Item) => {
  if ('order' in item) return listSlips(item.order, 'things to put in order');
  if ('pairs' in item) {
    // Left and right are checked apart: a text may stand on both sides, but not twice on one.
    return [0, 1].flatMap((side) =>
      listSlips(
        item.pairs.map((pair) => pair[side]),
        'pairs',
      ),
    );
  }
  if ('scale' in item) return estimateSlips(item);
  return 'row' in item ? jumbleSlips(item) : choiceSlips(item);
};

/** What is wrong with a question, in words for whoever wrote it. */
export const findSlips = (item: Item): string[] => [
  ...(/^[a-z0-9]+(-[a-z0-9]+)*$/.test(item.slug)
    ? []
    : ['its name is made of small letters and "-"']),
  ...languageSlips(item),
  ...lengthSlips(item),
  ...kindSlips(item),
  ...mediaSlips(item),
];
