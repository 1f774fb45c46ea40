/*
 * Builds the solutions page of a finished quiz: questions with the right options marked, the
 * player's own answers, rank, winnings and the counts for each question. Ranks and counts are
 * computed from the standings on request, while the winnings come from the outcome stored on the
 * entry. The same data goes to people who did not answer, with zeros where they have no result.
 */
import { ok } from '../../core/answers';
import type { Viewer } from '../../core/area';
import { signedIn } from '../../core/calls';
import { id } from '../../core/readers';
import type { Id, Language } from '../../core/records';
import { bankQuestion } from '../../questions/bank';
import { questionFor } from '../../questions/questionFor';
import { entryOf } from '../entries';
import { quizRecord, statusOf } from '../quizRecord';
import type { Entry, Quiz } from '../state';
import { questionsAnalytics } from './analytics';
import { selectedOptions } from './responseRecord';
import { contendersOf, standingsOf } from './standings';

const reviewed = (questionId: Id, classificationType: 'basic' | 'flip', language: Language) => {
  const item = bankQuestion(questionId);
  // An empty list lets `flatMap` leave out a question that the bank does not have, without a gap.
  if (!item) return [];
  const question = questionFor(item, language);
  const right = new Set(question.correctOptions.map(({ optionId }) => optionId));
  const options = question.options.map((option) => ({
    ...option,
    isCorrectOption: right.has(option.optionId),
  }));
  const [selectedOptionType] = question.overallOptionTypes;
  return [{ ...question, options, classificationType, selectedOptionType }];
};

/** A question that was flipped in stands after the one that it came for. */
const allQuestions = ({ questionIds }: Quiz, entry: Entry | undefined, language: Language) =>
  questionIds.flatMap((questionId, index) => {
    const answer = entry?.answers.find((one) => one.index === index);
    // An answer keeps the index of its place in the quiz but the id of the question really
    // answered, so a differing id shows a flip.
    const isFlipped = answer && answer.questionId !== questionId;
    return [
      ...reviewed(questionId, 'basic', language),
      ...(isFlipped ? reviewed(answer.questionId, 'flip', language) : []),
    ];
  });

const reviewOf = (viewer: Viewer, quiz: Quiz, entry: Entry | undefined) => {
  const { user, language } = viewer;
  const standings = standingsOf(viewer, quiz);
  // Somebody without a place gets -1 here, which becomes rank 0 and 0 marks below.
  const place = standings.findIndex(({ userId }) => userId === user?._id);
  // Without an outcome, as before settling or for somebody who never took part, both parts of the
  // prize are 0.
  const { prize = 0, zelks = 0 } = entry?.outcome ?? {};
  const analytics = questionsAnalytics(quiz, contendersOf(viewer, quiz));
  // The wallet part is what remains after Zelks: a prize of 125 with 32 Zelks shows 93. Full marks
  // are 1000 a question, so 2000 for two.
  return {
    mcqQuestionnaireId: {
      ...quizRecord(viewer, quiz),
      participationMetrics: { questionsAnalytics: analytics },
    },
    prizeAmountInWallet: prize - zelks,
    prizeAmountInZelks: zelks,
    usedLifelineNames: entry?.lifelines.map(({ name }) => name) ?? [],
    rankInfo: { userResponseRank: place + 1, totalResponseCount: standings.length },
    marksScored: standings[place]?.marks ?? 0,
    fullMarks: 1000 * quiz.questionIds.length,
    allQuestions: allQuestions(quiz, entry, language),
    userResponses: (entry?.answers ?? []).map((answer) => ({
      questionId: answer.questionId,
      isAnswerCorrect: answer.isRight,
      userSelectedOptions: selectedOptions(answer),
    })),
  };
};

/** Solutions are for afterwards. Who did not take part may read them too, under another status. */
export const responseDetail = signedIn.get(
  'v1 user/mcq/response/detail/get',
  { mcqid: id },
  (call) => {
    const quiz = call.world.quizzes.byId.get(call.query.mcqid);
    if (!quiz) return undefined;
    // The status goes out without data, so no right option is shown while answers can still count.
    if (statusOf(quiz, call.now) !== 'completed') return { status: 'quiz_not_over' };
    const entry = entryOf(call.world, quiz._id, call.user._id);
    const data = reviewOf(call, quiz, entry);
    // A registered player who never answered counts as not having taken part, just like one
    // without an entry.
    return entry?.answers.length ? ok(data) : { status: 'not_participated', data };
  },
);
