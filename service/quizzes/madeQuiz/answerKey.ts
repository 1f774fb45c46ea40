import type { Id, Language } from '../../core/records';
import { bankQuestion } from '../../questions/bank';
import type { Question } from '../../questions/question';
import { questionFor } from '../../questions/questionFor';
import type { Quiz } from '../state';

/** What a player has to press, choose or build, as it reads on the screen. */
const rightTexts = ({ questionTypes, options, correctOptions }: Question): string[] => {
  const isOrder = questionTypes.includes('rearrange_order') || questionTypes.includes('match_up');
  if (!isOrder) return correctOptions.map(({ optionString }) => optionString);
  const ids = Object.values<Id>(JSON.parse(correctOptions[0].optionString));
  return ids.map((id) => options.find(({ optionId }) => optionId === id)?.optionString ?? '');
};

/** For tests that have to win, and the code of a closed quiz for whoever wants to get in. */
export const answerKey = (quiz: Quiz, language: Language) => ({
  mcqId: quiz._id,
  title: quiz.title[language],
  lobbyJoiningCode: quiz.code,
  questions: quiz.questionIds.flatMap((questionId) => {
    const item = bankQuestion(questionId);
    const question = item && questionFor(item, language);
    if (!question) return [];
    const { questionString, questionTypes } = question;
    return [{ questionId, questionString, questionTypes, right: rightTexts(question) }];
  }),
});
