/*
 * Turns the question sheet of each paper into numbered levels of equal size, with every text in
 * English and Hindi. The sheets are read once, when the module loads, and the finished levels are
 * kept by paper type. The routes look up levels and questions here by id and mark answers against
 * `correctOptions`, so these objects are shared by all requests and must not be changed.
 */
import { fingerprint } from '../core/ids';
import type { Id } from '../core/records';
import type { Choice, Item } from '../questions/item';
import { questionFor } from '../questions/questionFor';
import { papers, QUESTIONS, RIGHT, WRONG, type Paper } from './examPapers';
import { readSheet } from './readSheet';
import type { SetType } from './sets';

type Translated = { hi: string };

export type ExamQuestion = {
  questionId: Id;
  questionString: string;
  questionTranslation: Translated;
  marks: number;
  negativeMarking: number;
  options: { optionId: Id; optionString: string; optionTranslation: Translated }[];
  correctOptions: { optionId: Id }[];
  answerExplanation: string;
  answerExplanationTranslation: Translated;
};

export type ExamLevel = { _id: Id; quizLevel: number; questions: ExamQuestion[] };

const isChoice = (item: Item): item is Choice => 'right' in item;

/**
 * Ids and correct options come from the English form; Hindi adds texts only. Options are paired by
 * index, so both forms must list them in the same order.
 */
const examQuestion = (item: Choice): ExamQuestion => {
  const english = questionFor(item, 'en');
  const hindi = questionFor(item, 'hi');
  return {
    questionId: english.questionId,
    questionString: english.questionString,
    questionTranslation: { hi: hindi.questionString },
    marks: RIGHT,
    negativeMarking: WRONG,
    options: english.options.map(({ optionId, optionString }, index) => ({
      optionId,
      optionString,
      optionTranslation: { hi: hindi.options[index].optionString },
    })),
    correctOptions: english.correctOptions.map(({ optionId }) => ({ optionId })),
    answerExplanation: english.answerExplanation,
    answerExplanationTranslation: { hi: hindi.answerExplanation },
  };
};

/** In the order of the file: what is added at its end makes new levels, and changes none. */
const levelsIn = ({ type, file }: Paper): ExamLevel[] => {
  const questions = readSheet(file).filter(isChoice).map(examQuestion);
  // Rounding down leaves an incomplete level out: 60 questions make two levels, and the last 10
  // wait until the sheet has 75. The `_id` depends on type and number alone, so it survives an
  // edited question.
  return Array.from({ length: Math.floor(questions.length / QUESTIONS) }, (_, index) => ({
    _id: fingerprint(`${type} level ${index + 1}`).slice(0, 24),
    quizLevel: index + 1,
    questions: questions.slice(index * QUESTIONS, (index + 1) * QUESTIONS),
  }));
};

const levels = new Map(papers.map((paper) => [paper.type, levelsIn(paper)]));

/**
 * A type without a paper has no levels, and callers get an empty list instead of an error.
 */
export const examLevelsOf = (type: SetType): ExamLevel[] => levels.get(type) ?? [];
