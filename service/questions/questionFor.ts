/*
 * Turns a written item into the question for one language, with its options arranged and its
 * solution beside them. questionFor fills in what all kinds share, and partsOf picks the builder
 * by the property that the item has. Ids are made from the slug and a position, not from the
 * texts, so both languages have the same ids and a corrected text keeps them.
 */
import { picture as address } from '../core/addresses';
import { fingerprint } from '../core/ids';
import type { Id, Language } from '../core/records';
import type { Answer, Both, Choice, Estimate, Item, Jumble, Ordering, Pairing } from './item';
import type { Option, OptionType, Question, QuestionType } from './question';

/**
 * Questions pass their slug, options the slug and a position. A change to this prefix or to those
 * names changes the ids.
 */
export const idOf = (name: string): Id => fingerprint(`question ${name}`).slice(0, 24);

export const textOf = (both: Both, language: Language) =>
  typeof both === 'string' ? both : both[language === 'hi' ? 1 : 0];

/** Nothing to look at, and nothing to listen to. */
export const isPlain = (answer: Answer): answer is Both =>
  typeof answer === 'string' || Array.isArray(answer);

const media = (file: string) => ({ cfUrl: address(`questions/${file}`) });

/** Ids look random: sorted by them, options give nothing away and stay where they are. */
const mixed = (options: Option[]) =>
  [...options].sort((one, other) => (one.optionId < other.optionId ? -1 : 1));

const optionTypeOf = (answer: Answer): OptionType => {
  if (isPlain(answer)) return 'text';
  return 'picture' in answer ? 'image' : 'audio';
};

const choiceParts = (
  { slug, right, alsoRight = [], wrong, reveal }: Choice,
  language: Language,
) => {
  // The index counts right answers first, then wrong ones. With one further right answer the ids
  // run 0, 1 for the right and 2 onwards for the wrong, so adding a right answer later shifts the
  // ids of the wrong ones.
  const optionOf = (answer: Answer, index: number): Option => ({
    optionId: idOf(`${slug} ${index}`),
    optionString: textOf(isPlain(answer) ? answer : answer.text, language),
    ...(!isPlain(answer) &&
      ('picture' in answer
        ? { optionSupportingMedia: media(answer.picture) }
        : { optionAudio: media(answer.sound) })),
  });
  // The right answers have to lead here, as correctOptions is cut from the front. That works after
  // mixing too, because mixed sorts a copy.
  const options = [right, ...alsoRight, ...wrong].map(optionOf);
  const type = reveal && ({ text: 'text_reveal', picture: 'image_reveal' } as const)[reveal];
  // The type of the first right answer speaks for all options; choiceSlips reports a question that
  // mixes kinds.
  return {
    questionTypes: type ? [type] : [],
    overallOptionTypes: [optionTypeOf(right)],
    options: mixed(options),
    correctOptions: options.slice(0, 1 + alsoRight.length),
  };
};

/** By chance the ids may have put them right: nobody shall win by leaving them as they are. */
const unsolved = (options: Option[], solution: Option[]) =>
  options.every((option, index) => option === solution[index])
    ? [...options.slice(1), options[0]]
    : options;

/** Their right order travels as JSON text: some name → option id, read in the order of its keys. */
const orderParts = (slug: string, type: QuestionType, texts: string[], names: string[]) => {
  const options = texts.map((optionString, index) => ({
    optionId: idOf(`${slug} ${index}`),
    optionString,
  }));
  // For an ordering the key reads {"1": id of the first thing, "2": id of the second}. Equal names
  // would overwrite each other, which is one reason why listSlips reports repeats.
  const key = Object.fromEntries(names.map((name, index) => [name, options[index].optionId]));
  // The comparison in unsolved is by identity, so both lists have to hold the same option objects.
  // If mixing gives a, b, c again, the player gets b, c, a.
  return {
    questionTypes: [type],
    options: unsolved(mixed(options), options),
    correctOptions: [{ optionId: idOf(`${slug} order`), optionString: JSON.stringify(key) }],
  };
};

const orderingParts = ({ slug, order }: Ordering, language: Language) => {
  const texts = order.map((thing) => textOf(thing, language));
  const places = texts.map((_, index) => String(index + 1));
  return orderParts(slug, 'rearrange_order', texts, places);
};

/**
 * The left texts keep their written order and also serve as names in the key, so the key differs
 * between languages while the option ids do not.
 */
const pairingParts = ({ slug, pairs }: Pairing, language: Language) => {
  const matchUpCategories = pairs.map(([left]) => textOf(left, language));
  const texts = pairs.map(([, right]) => textOf(right, language));
  return { ...orderParts(slug, 'match_up', texts, matchUpCategories), matchUpCategories };
};

/**
 * Needs no language, as there are only numbers. A scale from 5 to 30 with 18 as its answer gives
 * "5-30" and "18-18": a single number is sent as a range as well.
 */
const estimateParts = ({ slug, scale, correct }: Estimate) => {
  const optionId = idOf(`${slug} 0`);
  const [from, to] = typeof correct === 'number' ? [correct, correct] : correct;
  return {
    questionTypes: ['slider' as const],
    options: [{ optionId, optionString: scale.join('-') }],
    correctOptions: [{ optionId, optionString: `${from}-${to}` }],
  };
};

const jumbleParts = ({ slug, row, others }: Jumble, language: Language) => {
  const optionId = idOf(`${slug} 0`);
  // Sorted by the ids of the English words, so that both languages show the tiles in the same
  // order.
  const tiles = [...row, ...others].sort(([one], [other]) => (idOf(one) < idOf(other) ? -1 : 1));
  // If the row already leads in its right order, everything is turned round: Pink, City, Red, Blue
  // becomes Blue, Red, City, Pink.
  if (row.every((word, index) => word === tiles[index])) tiles.reverse();
  const english = tiles.map(([word]) => word).join(', ');
  // The solution is in English for both languages, so Hindi tiles bring the English ones along,
  // matched by place.
  const option =
    language === 'hi'
      ? { optionString: tiles.map(([, word]) => word).join(', '), originalOptionString: english }
      : { optionString: english };
  return {
    questionTypes: ['jumble_word' as const],
    options: [{ optionId, ...option }],
    correctOptions: [{ optionId, optionString: row.map(([word]) => word).join(' ') }],
  };
};

const partsOf = (item: Item, language: Language) => {
  if ('order' in item) return orderingParts(item, language);
  if ('pairs' in item) return pairingParts(item, language);
  if ('scale' in item) return estimateParts(item);
  if ('row' in item) return jumbleParts(item, language);
  return choiceParts(item, language);
};

/** The question as the app plays it; its time on the clock is added by whoever asks it. */
export const questionFor = (item: Item, language: Language): Question => ({
  questionId: idOf(item.slug),
  questionString: textOf(item.ask, language),
  overallOptionTypes: ['text'],
  ...partsOf(item, language),
  ...(item.picture && { supportingMedias: [media(item.picture)] }),
  ...(item.sound && { audio: media(item.sound) }),
  answerExplanation: textOf(item.why, language),
});
