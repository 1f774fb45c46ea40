import { existsSync, readdirSync } from 'node:fs';
import { join } from 'node:path';
import { bank, type BankQuestion } from './bank';
import { questionFor } from './questionFor';

const mediaFolder = join(__dirname, '..', 'media', 'questions');

const english = (question: BankQuestion) => questionFor(question, 'en');
const hindi = (question: BankQuestion) => questionFor(question, 'hi');

/** Names the slips instead of counting them. */
const slipsOf = (isWrong: (question: BankQuestion) => boolean) =>
  bank.filter(isWrong).map(({ slug }) => slug);

const hasDoubles = (list: string[]) => new Set(list).size !== list.length;

const textsOf = (question: ReturnType<typeof english>) => [
  question.questionString,
  question.answerExplanation,
  ...question.options.map(({ optionString }) => optionString),
  ...(question.matchUpCategories ?? []),
];

const filesOf = (question: BankQuestion) => {
  const { supportingMedias = [], audio, options } = english(question);
  return [
    ...supportingMedias,
    audio,
    ...options.flatMap(({ optionSupportingMedia, optionAudio }) => [
      optionSupportingMedia,
      optionAudio,
    ]),
  ].flatMap((media) => (media ? [media.cfUrl.replace(/^.*\/questions\//, '')] : []));
};

test('every question has an id of its own that a cipher key can be cut from', () => {
  const ids = bank.flatMap((question) => [
    question.id,
    ...english(question).options.map(({ optionId }) => optionId),
  ]);
  expect(hasDoubles(ids)).toBe(false);
  expect(ids.filter((id) => !/^[0-9a-f]{24}$/.test(id))).toEqual([]);
  // Keys take the first eight digits of the id alone.
  expect(hasDoubles(bank.map(({ id }) => id.slice(0, 8)))).toBe(false);
});

test('every text is there in both languages, and the Hindi one is Hindi', () => {
  const isEnglish = (text: string) => text.trim() !== '' && !/[\u0900-\u097f]/.test(text);
  // Numbers, signs and short forms such as "Ctrl + Z" are the same in both.
  const isHindi = (text: string) =>
    /[\u0900-\u097f]/.test(text) || /^[^a-z]*$|^Ctrl|^[A-Z][a-z]$/.test(text);
  expect(slipsOf((question) => !textsOf(english(question)).every(isEnglish))).toEqual([]);
  expect(slipsOf((question) => !textsOf(hindi(question)).every(isHindi))).toEqual([]);
});

test('options differ, and the right ones are among them', () => {
  const isMixedUp = (question: BankQuestion) =>
    [english(question), hindi(question)].some(({ questionTypes, options, correctOptions }) => {
      const isChoice = !questionTypes.some((type) => !type.endsWith('_reveal'));
      const ids = options.map(({ optionId }) => optionId);
      return (
        hasDoubles(options.map(({ optionString }) => optionString.toLowerCase())) ||
        (isChoice && options.length !== 4) ||
        (isChoice && !correctOptions.every(({ optionId }) => ids.includes(optionId))) ||
        (isChoice && correctOptions.length > 2)
      );
    });
  expect(slipsOf(isMixedUp)).toEqual([]);
});

test('answers of one question are all texts, all pictures or all sounds', () => {
  const isUneven = (question: BankQuestion) => {
    const { options, overallOptionTypes } = english(question);
    const kinds = options.map(({ optionSupportingMedia, optionAudio }) =>
      optionSupportingMedia ? 'image' : optionAudio ? 'audio' : 'text',
    );
    return kinds.some((kind) => kind !== overallOptionTypes[0]);
  };
  expect(slipsOf(isUneven)).toEqual([]);
});

test('the right order names every option once, keeps the order of its keys as JSON, and has to be found', () => {
  const isBroken = (question: BankQuestion) => {
    if (!('order' in question || 'pairs' in question)) return false;
    return [english(question), hindi(question)].some((record) => {
      const key: Record<string, string> = JSON.parse(record.correctOptions[0].optionString);
      const ids = record.options.map(({ optionId }) => optionId);
      const categories = record.matchUpCategories ?? ids.map((_, index) => String(index + 1));
      return (
        Object.keys(key).join() !== categories.join() ||
        [...Object.values(key)].sort().join() !== [...ids].sort().join() ||
        Object.values(key).join() === ids.join()
      );
    });
  };
  expect(slipsOf(isBroken)).toEqual([]);
});

test('a slider can hit the right answer and does not start on it', () => {
  // The thumb travels about 280 points: a single value needs a few of them.
  const isUnfair = (question: BankQuestion) => {
    if (!('scale' in question)) return false;
    const [min, max] = question.scale;
    const [from, to] = english(question).correctOptions[0].optionString.split('-').map(Number);
    return !(
      0 <= min &&
      min < from &&
      from <= to &&
      to <= max &&
      (max - min) / (to - from + 1) <= 60
    );
  };
  expect(slipsOf(isUnfair)).toEqual([]);
});

test('a sentence can be built from the words given, in Hindi word for word too', () => {
  const words = (text = '') => text.split(', ');
  const cannotBeBuilt = (question: BankQuestion) => {
    if (!('row' in question)) return false;
    const [shown] = english(question).options;
    const [hindiShown] = hindi(question).options;
    const sentence = english(question).correctOptions[0].optionString;
    const tiles = words(shown.optionString);
    const hindiTiles = words(hindiShown.optionString);
    return (
      !sentence.split(' ').every((word) => tiles.includes(word)) ||
      tiles.join(' ').startsWith(sentence) ||
      hasDoubles(tiles) ||
      hasDoubles(hindiTiles) ||
      [...tiles, ...hindiTiles].some((tile) => /[\s,]/.test(tile)) ||
      hindiTiles.length !== tiles.length ||
      hindiShown.originalOptionString !== shown.optionString ||
      hindi(question).correctOptions[0].optionString !== sentence
    );
  };
  expect(slipsOf(cannotBeBuilt)).toEqual([]);
});

test('every picture and sound that is named is there, and none lies about unused', () => {
  const used = new Set(bank.flatMap(filesOf));
  expect([...used].filter((file) => !existsSync(join(mediaFolder, file)))).toEqual([]);
  expect(readdirSync(mediaFolder).filter((file) => !used.has(file))).toEqual([]);
  expect(slipsOf(({ picture, sound }) => Boolean(picture && sound))).toEqual([]);
  expect(
    slipsOf(
      (question) => 'reveal' in question && question.reveal === 'picture' && !question.picture,
    ),
  ).toEqual([]);
});

test('every category can fill duels and leagues at every level', () => {
  const categories = [...new Set(bank.map(({ category }) => category))];
  expect(categories).toHaveLength(7);
  for (const category of categories) {
    const questions = bank.filter((question) => question.category === category);
    expect(questions.length).toBeGreaterThanOrEqual(20);
    expect(questions.filter(({ suitsDuel }) => suitsDuel).length).toBeGreaterThanOrEqual(12);
    expect(new Set(questions.map(({ level }) => level)).size).toBe(3);
  }
});
