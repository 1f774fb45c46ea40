/*
 * Answers the request for a player's finished quiz with everything at once: the quiz, all its
 * questions with solutions, the player's answers, marks and rank. It looks up the quiz and then
 * the attempt, and goes on only if that attempt is final, because the right options and
 * explanations are sent here in the open. The marks are counted from the same list of answers that
 * is sent along, so the two agree.
 */
import { ok } from '../core/answers';
import { signedIn } from '../core/calls';
import { id } from '../core/readers';
import { answered, attemptOf } from './attempts';
import { standingsIn } from './board';
import { practiceQuizWith } from './quizzes';
import { practiceRecord } from './records';

/** The questions of a quiz that the player is through with, beside their answers. */
export const responseDetail = signedIn.get(
  'v1 user/mcq/response/detail/get',
  { mcqid: id },
  (call) => {
    const { world, user, language, query } = call;
    const quiz = practiceQuizWith(world, query.mcqid);
    // Covers an unknown id as well as a quiz that its author has not published yet.
    if (!quiz) return undefined;
    // Looked up for the signed-in user, so nobody can ask for the answers of another player.
    const attempt = attemptOf(world, quiz._id, user._id);
    // The question mark also catches a player who has not begun: no attempt and an unfinished one
    // get the same status. This has to stay before anything that contains solutions.
    if (!attempt?.isFinal) return { status: 'quiz_not_over' };
    const questions = quiz.questionsIn(language);
    // Pairs each answered question with its response and whether it is right. The questions must
    // be those of this quiz, as the rows are matched to them.
    const responses = answered(questions, attempt);
    // The same standings that the board shows, so the rank here and the rank there cannot differ.
    const standings = standingsIn(call, quiz);
    // Despite its name, mcqQuestionnaireId holds the whole record of the quiz. The rank is the
    // place in the standings counted from 1; findIndex gives -1 for a player who is not among
    // them, and the rank is then 0. In allQuestions the spread comes first, so the fields after it
    // have the last word, and correctOptions and answerExplanation come along with it.
    return ok({
      mcqQuestionnaireId: practiceRecord(call, quiz),
      prizeAmountInWallet: 0,
      prizeAmountInZelks: 0,
      usedLifelineNames: [],
      rankInfo: {
        userResponseRank: standings.findIndex(({ userId }) => userId === user._id) + 1,
        totalResponseCount: standings.length,
      },
      marksScored: responses.filter(({ isCorrect }) => isCorrect).length,
      fullMarks: quiz.questionCount,
      allQuestions: questions.map((question) => ({
        ...question,
        questionTypes: [],
        classificationType: 'basic',
        selectedOptionType: question.overallOptionTypes[0],
      })),
      userResponses: responses.map(({ question, response, isCorrect }) => ({
        questionId: question.questionId,
        isAnswerCorrect: isCorrect,
        userSelectedOptions: response.optionIds.map((optionId) => ({ optionId })),
      })),
    });
  },
);
