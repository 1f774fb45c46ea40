import { personWithId, serviceAccount } from '../accounts/players';
import { picture } from '../core/addresses';
import type { World } from '../areas';
import type { By, Id, Language, Media } from '../core/records';
import type { Choice, Level } from '../questions/item';
import { idOf, questionFor } from '../questions/questionFor';
import { choicesOf, type PracticeCategory } from './categories';
import type { PracticeQuestion, WrittenQuiz } from './state';
import { categoryTexts, levelTexts } from './texts';

/** A quiz as everybody sees it, whoever has made it. */
export type PracticeQuiz = {
  _id: Id;
  category: PracticeCategory;
  author: By;
  seconds: number;
  thumbnail?: Media;
  questionCount: number;
  /** People of the world have played it too. */
  hasCompany: boolean;
  textsIn: (language: Language) => { title: string; description: string };
  questionsIn: (language: Language) => PracticeQuestion[];
};

const SIZE = 8;
const secondsPerQuestion: Record<Level, number> = { beginner: 20, intermediate: 25, advance: 30 };
const levels = Object.keys(secondsPerQuestion) as Level[];

const practised = (item: Choice, language: Language): PracticeQuestion => {
  const { questionTypes, correctOptions, ...question } = questionFor(item, language);
  return {
    ...question,
    correctOptions: correctOptions.map(({ optionId }) => ({ optionId })),
    isAudioMediaOptions: question.overallOptionTypes.includes('audio'),
  };
};

/** Ids look random: in their order, pictures, sounds and subjects are mixed. */
const mixed = (items: Choice[]) =>
  [...items].sort((one, other) => (idOf(one.slug) < idOf(other.slug) ? -1 : 1));

/** All about as long: none is left with the last two questions. */
const cut = (items: Choice[]): Choice[][] => {
  const count = Math.ceil(items.length / SIZE);
  const at = (part: number) => Math.round((part * items.length) / count);
  return Array.from({ length: count }, (_, part) => items.slice(at(part), at(part + 1)));
};

/** A picture from the quiz itself tells it from its neighbours. */
const thumbnailOf = (category: PracticeCategory, items: Choice[]): Media => {
  const own = items.find((item) => item.picture)?.picture;
  const ofCategory = `vornelle/league/${category.replace(' and ', '')}.webp`;
  return { cfUrl: picture(own ? `questions/${own}` : ofCategory) };
};

const fromBank = (category: PracticeCategory, level: Level): PracticeQuiz[] => {
  const items = mixed(choicesOf.get(category) ?? []).filter((item) => item.level === level);
  const parts = cut(items);
  return parts.map((part, index) => ({
    _id: idOf(`practice ${category} ${level} ${index + 1}`),
    category,
    author: serviceAccount,
    seconds: part.length * secondsPerQuestion[level],
    thumbnail: thumbnailOf(category, part),
    questionCount: part.length,
    hasCompany: true,
    textsIn: (language) => {
      const { title, description } = levelTexts[level];
      const number = parts.length > 1 ? ` ${index + 1}` : '';
      return {
        title: `${categoryTexts[category][language]}: ${title[language]}${number}`,
        description: description[language],
      };
    },
    questionsIn: (language) => part.map((item) => practised(item, language)),
  }));
};

/** Easy ones first. */
const library = new Map(
  [...choicesOf.keys()].map((category) => [
    category,
    levels.flatMap((level) => fromBank(category, level)),
  ]),
);
const byId = new Map([...library.values()].flat().map((quiz) => [quiz._id, quiz]));

const fromPlayer = (world: World, written: WrittenQuiz): PracticeQuiz => {
  const { _id, authorId, title, description, questions } = written;
  const { name } = personWithId(world, authorId);
  return {
    _id,
    category: written.category,
    author: { userId: authorId, userName: name },
    seconds: written.seconds,
    thumbnail: written.thumbnail,
    questionCount: questions.length,
    hasCompany: false,
    textsIn: () => ({ title, description }),
    questionsIn: () => questions,
  };
};

/** One that is not published yet is there for nobody. */
export const practiceQuizWith = (world: World, id: Id): PracticeQuiz | undefined => {
  const written = world.practice.written.get(id);
  return written?.publishedAt ? fromPlayer(world, written) : byId.get(id);
};

/** The newest of players, then those that are always there. */
export const practiceQuizzesIn = (world: World, category: PracticeCategory): PracticeQuiz[] => {
  const written = [...world.practice.written.values()]
    .filter((quiz) => quiz.publishedAt && quiz.category === category)
    .sort((one, other) => (other.publishedAt ?? 0) - (one.publishedAt ?? 0));
  return [...written.map((quiz) => fromPlayer(world, quiz)), ...(library.get(category) ?? [])];
};
