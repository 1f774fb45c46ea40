/*
 * Shapes quizzes for the app. A plain record describes the quiz and, for a signed-in viewer, how
 * far that viewer has come; it serves where the questions are not needed. The playable record is
 * the same one with the questions added in enciphered form. Marks and answers are not stored in
 * either: they are worked out from the attempt and the questions each time a record is made.
 */
import type { Player } from '../accounts/state';
import { addressed, here } from '../core/addresses';
import type { Viewer } from '../core/area';
import { encipher } from '../core/ciphers';
import { answered, attemptOf, marksOf } from './attempts';
import { participantCountOf } from './board';
import type { PracticeQuiz } from './quizzes';
import type { Attempt, PracticeQuestion, Response } from './state';

/**
 * One answered question as the app shows it, worth 1 mark or 0. The chosen options are found by
 * filtering the question's own options, so they come in the order of the question, with their
 * texts, and an id that is not among them is left out.
 */
const responseRecord = (question: PracticeQuestion, response: Response, isCorrect: boolean) => ({
  questionId: question.questionId,
  questionString: question.questionString,
  marksScored: isCorrect ? 1 : 0,
  skipped: response.skipped,
  isAnswerCorrect: isCorrect,
  timeTaken: response.timeTaken,
  userSelectedOptions: question.options
    .filter(({ optionId }) => response.optionIds.includes(optionId))
    .map(({ optionId, optionString }) => ({ optionId, optionString })),
  correctOptions: question.correctOptions,
});

/**
 * Sums up an attempt for its player. Marks and rows are both derived from the questions and the
 * attempt, so they cannot drift apart, and isEditable turns false as soon as the attempt is final.
 */
const attemptRecord = (questions: PracticeQuestion[], attempt: Attempt) => ({
  isEditable: !attempt.isFinal,
  marksScored: marksOf(questions, attempt),
  totalTimeTakenInSeconds: attempt.totalTimeTakenInSeconds,
  userResponses: answered(questions, attempt).map(({ question, response, isCorrect }) =>
    responseRecord(question, response, isCorrect),
  ),
});

/**
 * Needs no signed-in user. Texts follow the viewer's language, while counts and ids do not depend
 * on it.
 */
export const practiceRecord = (viewer: Viewer, quiz: PracticeQuiz) => {
  const { world, language, user } = viewer;
  // Without a user the id is undefined, and the two fields that use the attempt are then left out
  // below.
  const attempt = attemptOf(world, quiz._id, user?._id);
  // For a signed-out viewer the last spread adds nothing. For a signed-in one who has not begun,
  // hasUserResponded is false and userMcqResponse is undefined, so the app can tell the two cases
  // apart.
  return {
    _id: quiz._id,
    ...quiz.textsIn(language),
    thumbnailImage: quiz.thumbnail,
    createdBy: quiz.author,
    allottedTimeInSeconds: quiz.seconds,
    hasEndDate: false,
    questionCount: quiz.questionCount,
    participantCount: participantCountOf(viewer, quiz),
    feedShareUrl: here(`/quiz/${quiz._id}?action=mcq-detail&version=v1`),
    isPrized: false,
    mcqType: 'practice',
    ...(user && {
      hasUserResponded: attempt !== undefined,
      userMcqResponse: attempt && attemptRecord(quiz.questionsIn(language), attempt),
    }),
  };
};

/**
 * Playing takes more than viewing: a signed-in user, to whom the attempt belongs, and the origin
 * that is handed to addressed.
 */
type AtPlay = Viewer & { user: Player; origin: string };

/** With the questions, which are enciphered for their author's id. */
export const playableRecord = (player: AtPlay, quiz: PracticeQuiz) => {
  // The explanations are taken out here, before anything is sent, so they do not reach a player
  // who is still answering. The detail of a finished quiz is where they are shown.
  const questions = quiz
    .questionsIn(player.language)
    .map(({ answerExplanation, ...question }) => question);
  // The order counts: addressed works on the questions while they are still plain data, and only
  // its result is enciphered. The key is the author's id, which the same record gives in
  // createdBy, so changing one without the other would leave the app with questions it cannot
  // read.
  return {
    ...practiceRecord(player, quiz),
    questions: encipher(addressed(questions, player.origin), quiz.author.userId),
  };
};
