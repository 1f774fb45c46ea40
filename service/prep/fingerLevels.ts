/*
 * Builds the 25 levels of put-in-order questions once, when the module loads. Ordering items from
 * the bank and from the sheet are sorted from easy to hard, turned into questions in English and
 * Hindi, and cut into slices of four. The order hangs on difficulty and fingerprint alone, so the
 * same items give the same levels after a restart.
 */
import { fingerprint } from '../core/ids';
import type { Id } from '../core/records';
import { bank } from '../questions/bank';
import type { Level as Difficulty, Item, Ordering } from '../questions/item';
import { questionFor } from '../questions/questionFor';
import { readSheet } from './readSheet';

type Option = { optionId: Id; optionString: string; optionTranslation: { hi: string } };

export type FingerQuestion = {
  questionId: Id;
  questionString: string;
  questionTranslation: { hi: string };
  options: Option[];
  /** In their right order. */
  correctOptions: Option[];
};

export type FingerLevel = { _id: Id; quizLevel: number; questions: FingerQuestion[] };

/** As many as the sets open. */
const LEVELS = 25;
/**
 * 25 × 4 = 100 questions are used; if the deck has more, the surplus at its hard end is left over.
 */
const QUESTIONS = 4;

const isOrdering = (item: Item): item is Ordering => 'order' in item && item.order.length === 4;

/**
 * Hindi options are matched by index, so questionFor must list both languages in the same order.
 */
const fingerQuestion = (item: Ordering): FingerQuestion => {
  const english = questionFor(item, 'en');
  const hindi = questionFor(item, 'hi');
  const options = english.options.map(({ optionId, optionString }, index) => ({
    optionId,
    optionString,
    optionTranslation: { hi: hindi.options[index].optionString },
  }));
  // The right answer comes as the JSON text of an object whose values are option ids.
  // Object.values gives whole-number keys in ascending order, however the text lists them.
  const order: Id[] = Object.values(JSON.parse(english.correctOptions[0].optionString));
  return {
    questionId: english.questionId,
    questionString: english.questionString,
    questionTranslation: { hi: hindi.questionString },
    options,
    correctOptions: order.flatMap((id) => options.filter(({ optionId }) => optionId === id)),
  };
};

const difficulties: Difficulty[] = ['beginner', 'intermediate', 'advance'];

/** From easy to hard, and mixed by their ids among those that are equally hard. */
const deck = () =>
  [...bank, ...readSheet('fastest-finger.txt')]
    .filter(isOrdering)
    .map((item) => ({
      item,
      place: `${difficulties.indexOf(item.level)} ${fingerprint(`finger ${item.slug}`)}`,
    }))
    .sort((one, other) => (one.place < other.place ? -1 : 1))
    .map(({ item }) => fingerQuestion(item));

/**
 * Level 1 takes places 0 to 3, level 25 takes 96 to 99. An id hangs on the level's number alone,
 * so it outlasts a change of questions.
 */
const makeLevels = (): FingerLevel[] => {
  const questions = deck();
  return Array.from({ length: LEVELS }, (_, index) => ({
    _id: fingerprint(`finger level ${index + 1}`).slice(0, 24),
    quizLevel: index + 1,
    questions: questions.slice(index * QUESTIONS, (index + 1) * QUESTIONS),
  }));
};

export const fingerLevels = makeLevels();
