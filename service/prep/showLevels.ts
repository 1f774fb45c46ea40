import { fingerprint } from '../core/ids';
import type { Id, Media } from '../core/records';
import { bank, type BankQuestion } from '../questions/bank';
import type { Level as Difficulty } from '../questions/item';
import { questionFor } from '../questions/questionFor';

type Translated = { hi: string };

export type ShowQuestion = {
  questionId: Id;
  questionString: string;
  questionTranslation: Translated;
  options: { optionId: Id; optionString: string; optionTranslation: Translated }[];
  correctOptions: { optionId: Id }[];
  supportingMedias?: Media[];
  audio?: Media;
  answerExplanation: string;
  answerExplanationTranslation: Translated;
};

export type ShowLevel = {
  _id: Id;
  quizLevel: number;
  /** One a rung, from easy to hard. */
  questions: ShowQuestion[];
  /** Takes the place of another, whichever that is. */
  flipQuestion: ShowQuestion;
};

/** As many as the sets open. */
const LEVELS = 25;

/** The rungs of a level, from the lowest. */
const rungs: [Difficulty, number][] = [
  ['beginner', 4],
  ['intermediate', 6],
  ['advance', 6],
];

const isText = (answer: unknown) => typeof answer === 'string' || Array.isArray(answer);

/** Four answers in words, of which one is right. */
const suitsShow = (question: BankQuestion) =>
  'right' in question &&
  !question.alsoRight &&
  !question.reveal &&
  question.wrong.length === 3 &&
  [question.right, ...question.wrong].every(isText);

const showQuestion = (question: BankQuestion): ShowQuestion => {
  const english = questionFor(question, 'en');
  const hindi = questionFor(question, 'hi');
  return {
    questionId: english.questionId,
    questionString: english.questionString,
    questionTranslation: { hi: hindi.questionString },
    options: english.options.map(({ optionId, optionString }, index) => ({
      optionId,
      optionString,
      optionTranslation: { hi: hindi.options[index].optionString },
    })),
    correctOptions: english.correctOptions.map(({ optionId }) => ({ optionId })),
    supportingMedias: english.supportingMedias,
    audio: english.audio,
    answerExplanation: english.answerExplanation,
    answerExplanationTranslation: { hi: hindi.answerExplanation },
  };
};

/** Mixed by their ids: the same questions stand in the same level after every start. */
const deckOf = (difficulty: Difficulty) =>
  bank
    .filter((question) => question.level === difficulty && suitsShow(question))
    .map((question) => ({ question, place: fingerprint(`show ${question.id}`) }))
    .sort((one, other) => (one.place < other.place ? -1 : 1))
    .map(({ question }) => question);

const makeLevels = (): ShowLevel[] => {
  const decks = { beginner: deckOf('beginner'), intermediate: deckOf('intermediate') };
  const all = { ...decks, advance: deckOf('advance') };
  return Array.from({ length: LEVELS }, (_, index) => ({
    _id: fingerprint(`show level ${index + 1}`).slice(0, 24),
    quizLevel: index + 1,
    questions: rungs.flatMap(([difficulty, count]) =>
      all[difficulty].splice(0, count).map(showQuestion),
    ),
    flipQuestion: showQuestion(all.intermediate.splice(0, 1)[0]),
  }));
};

export const showLevels = makeLevels();
