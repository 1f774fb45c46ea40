/*
 * Brings quizzes from two sources into one shape, so that lists, records and boards need not ask
 * where a quiz comes from. Those of the bank are put together once, when the module loads: the
 * questions of each category are dealt out to its topics, the rest go into a mixed quiz, and the
 * result is kept by category and by id. Those of players are read from the world on each call and
 * wrapped in the same shape, provided they are published. Texts and questions are functions of the
 * language, so one quiz serves viewers in either.
 */
import { personWithId, serviceAccount } from '../accounts/players';
import { picture } from '../core/addresses';
import type { World } from '../areas';
import type { By, Id, Language, Media } from '../core/records';
import type { Choice, Level } from '../questions/item';
import { idOf, questionFor } from '../questions/questionFor';
import { choicesOf, type PracticeCategory } from './categories';
import type { PracticeQuestion, WrittenQuiz } from './state';
import { levelTexts, mixed } from './texts';
import { topics, type Topic } from './topics';

/** A quiz as everybody sees it, whoever has made it. */
export type PracticeQuiz = {
  _id: Id;
  category: PracticeCategory;
  /**
   * More than a name to show: the questions are enciphered with this userId when they are sent
   * out.
   */
  author: By;
  /**
   * For the whole quiz, not for one question.
   */
  seconds: number;
  thumbnail?: Media;
  /**
   * Kept beside the questions so that a list can show it without building them in some language.
   */
  questionCount: number;
  /** People of the world have played it too. */
  hasCompany: boolean;
  /**
   * A quiz of the bank answers in the language asked for; one by a player has a single text and
   * gives it for any language.
   */
  textsIn: (language: Language) => { title: string; description: string };
  /**
   * The order has to be the same on each call, and the bank sorts its items once for that reason
   * rather than here.
   */
  questionsIn: (language: Language) => PracticeQuestion[];
};

/**
 * The order of the keys matters as well as the numbers: it is the scale from easy to hard on which
 * quizzes are sorted and described.
 */
const secondsPerQuestion: Record<Level, number> = { beginner: 20, intermediate: 25, advance: 30 };
/**
 * Object.keys keeps the order in which the keys are written, so beginner is 0, intermediate 1 and
 * advance 2.
 */
const levels = Object.keys(secondsPerQuestion) as Level[];

/**
 * Turns an item of the bank into the shape that players' quizzes are stored in, so both can be
 * scored and shown by the same code.
 */
const practised = (item: Choice, language: Language): PracticeQuestion => {
  // Takes questionTypes out, as a practice question has no such field, and correctOptions, which
  // is put back below with nothing but the ids.
  const { questionTypes, correctOptions, ...question } = questionFor(item, language);
  return {
    ...question,
    correctOptions: correctOptions.map(({ optionId }) => ({ optionId })),
    isAudioMediaOptions: question.overallOptionTypes.includes('audio'),
  };
};

/** A picture from the quiz itself tells it from its neighbours. */
const thumbnailOf = (category: PracticeCategory, items: Choice[]): Media => {
  // The items come in sorted by difficulty, so this is the picture of the easiest question that
  // has one.
  const own = items.find((item) => item.picture)?.picture;
  // Used when no question has a picture. 'movies and series' becomes 'moviesseries' in the file
  // name; names without ' and ' stay as they are.
  const ofCategory = `vornelle/league/${category.replace(' and ', '')}.webp`;
  return { cfUrl: picture(own ? `questions/${own}` : ofCategory) };
};

/**
 * A number from 0 to 2, by the place of the level in levels.
 */
const difficulty = (item: Choice) => levels.indexOf(item.level);
const byDifficulty = (one: Choice, other: Choice) => difficulty(one) - difficulty(other);
/**
 * Divides by the number of items, so the list must not be empty or the result is NaN. Both uses
 * come after quizzes that are too short have been dropped.
 */
const meanDifficulty = (items: Choice[]) =>
  items.reduce((sum, item) => sum + difficulty(item), 0) / items.length;

/** Nearly all quizzes mix the three; it tells which side they lean to. */
const levelOf = (items: Choice[]): Level => {
  // Two beginner, two intermediate and one advance question give (0 + 0 + 1 + 1 + 2) / 5 = 0.8,
  // which is no longer below the first limit and so counts as intermediate.
  const mean = meanDifficulty(items);
  if (mean < 0.8) return 'beginner';
  // The upper limit belongs to the harder side: a mean of exactly 1.2 is already advance.
  return mean < 1.2 ? 'intermediate' : 'advance';
};

/**
 * Wraps one topic and its questions as a quiz. The id is made of category and name alone, so
 * corrected titles or added questions leave it, and the attempts kept under it, in place. The
 * category has to be part of it because names such as 'riddles' occur in several categories.
 */
const fromBank = (
  category: PracticeCategory,
  { name, title }: Omit<Topic, 'questions'>,
  unsorted: Choice[],
): PracticeQuiz => {
  // Sorts a copy, so the caller's list keeps its order. The sort is stable: questions of the same
  // level stay as the topic lists them. For the five questions of the example above the time comes
  // to 2 × 20 + 2 × 25 + 30 = 120 seconds.
  const items = [...unsorted].sort(byDifficulty);
  return {
    _id: idOf(`practice ${category} ${name}`),
    category,
    author: serviceAccount,
    seconds: items.reduce((sum, { level }) => sum + secondsPerQuestion[level], 0),
    thumbnail: thumbnailOf(category, items),
    questionCount: items.length,
    hasCompany: true,
    // The description is chosen by the mean level of the questions, so it follows by itself when
    // questions are added to the topic.
    textsIn: (language) => ({
      title: title[language],
      description: levelTexts[levelOf(items)][language],
    }),
    // Built anew on each call from the sorted items, so the questions come in the same order in
    // each language.
    questionsIn: (language) => items.map((item) => practised(item, language)),
  };
};

/** With fewer, the mixed quiz waits for more. */
const FEWEST = 5;

/** Those with the most easy questions first. */
const quizzesOn = (category: PracticeCategory, items: Choice[]): PracticeQuiz[] => {
  // Holds the questions that no topic has claimed so far. Topics take out of it as they are gone
  // through, and what remains is for the mixed quiz.
  const left = new Map(items.map((item) => [item.slug, item]));
  // The topics are handled in the order they are written, so a question named by two topics of one
  // category goes to the earlier one.
  const sorted = topics[category].map((topic) => {
    // A slug that is unknown, or already claimed by an earlier topic, gives an empty list and so
    // drops out without an error. The names must be parted by exactly one space.
    const own = topic.questions.split(' ').flatMap((slug) => left.get(slug) ?? []);
    // Runs after the topic has been collected, and before the next one looks, which is what keeps
    // a question out of two quizzes of the category.
    for (const { slug } of own) left.delete(slug);
    return { topic, own };
  });
  // Has to come after all topics have taken their share. It is treated like any other topic from
  // here on, and is left out too if it is too short.
  const all = [...sorted, { topic: mixed, own: [...left.values()] }];
  // The filter comes before the sort, so no mean is taken of an empty list. Questions of a topic
  // that is dropped here have been claimed already and do not go over to the mixed quiz.
  return all
    .filter(({ own }) => own.length >= FEWEST)
    .sort((one, other) => meanDifficulty(one.own) - meanDifficulty(other.own))
    .map(({ topic, own }) => fromBank(category, topic, own));
};

/**
 * Computed once at load and shared by all worlds, so nothing that depends on a player may be kept
 * in these quizzes.
 */
const library = new Map([...choicesOf].map(([name, items]) => [name, quizzesOn(name, items)]));
/**
 * The same quiz objects a second time, for finding one without knowing its category.
 */
const byId = new Map([...library.values()].flat().map((quiz) => [quiz._id, quiz]));

/**
 * Gives a stored quiz the common shape. It is wrapped on each call, so the author's name is the
 * one that the world holds at that moment.
 */
const fromPlayer = (world: World, written: WrittenQuiz): PracticeQuiz => {
  const { _id, authorId, title, description, questions } = written;
  const { name } = personWithId(world, authorId);
  // hasCompany is false, so unlike a quiz of the bank it is not taken to have been played by
  // people of the world.
  return {
    _id,
    category: written.category,
    author: { userId: authorId, userName: name },
    seconds: written.seconds,
    thumbnail: written.thumbnail,
    questionCount: questions.length,
    hasCompany: false,
    // The language is ignored here and below, because a player writes a quiz only once.
    textsIn: () => ({ title, description }),
    questionsIn: () => questions,
  };
};

/** One that is not published yet is there for nobody. */
export const practiceQuizWith = (world: World, id: Id): PracticeQuiz | undefined => {
  // Players' quizzes are looked up first, then the bank. One without publishedAt falls through to
  // the bank, which does not know its id, so the caller gets undefined just as for an unknown id.
  const written = world.practice.written.get(id);
  return written?.publishedAt ? fromPlayer(world, written) : byId.get(id);
};

/** The newest of players, then those that are always there. */
export const practiceQuizzesIn = (world: World, category: PracticeCategory): PracticeQuiz[] => {
  // The sort may work in place because the spread has already made a new array. The filter lets
  // through only quizzes with a publishedAt, so the zeros are there for the type checker.
  const written = [...world.practice.written.values()]
    .filter((quiz) => quiz.publishedAt && quiz.category === category)
    .sort((one, other) => (other.publishedAt ?? 0) - (one.publishedAt ?? 0));
  // A category without bank quizzes adds an empty list, so the caller gets an array in any case.
  return [...written.map((quiz) => fromPlayer(world, quiz)), ...(library.get(category) ?? [])];
};
