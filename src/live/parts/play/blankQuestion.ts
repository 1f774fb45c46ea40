import { prepareQuestion } from '../../rules/questionInPlay';

/** Keeps the place of the first question. Most have four options. */
export const blankQuestion = prepareQuestion(
  {
    question: {
      questionId: '',
      questionString: '',
      questionTypes: [],
      overallOptionTypes: ['text'],
      options: ['1', '2', '3', '4'].map((optionId) => ({ optionId, optionString: '' })),
      correctOptions: [],
      allottedTimeInSeconds: 0,
      questionStartTime: '',
      questionEndTime: '',
    },
    correctOptions: [],
  },
  { startsAt: 0, answersEndAt: 0, endsAt: 0, answerTime: 0, appearsAt: 0 },
);
