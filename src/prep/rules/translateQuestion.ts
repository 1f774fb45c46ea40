type Translated = { hi?: string };

type Option = { optionString: string; optionTranslation?: Translated };

type Readable = {
  questionString: string;
  questionTranslation?: Translated;
  options: Option[];
  answerExplanation?: string;
  answerExplanationTranslation?: Translated;
};

const inHindi = (translated: Translated | undefined, text = '') => translated?.hi || text;

/** A question of any game as a player reads it. What has no Hindi text stays English. */
export function translateQuestion<Question extends Readable>(
  question: Question,
  language: string,
): Question {
  if (language !== 'hi') return question;
  return {
    ...question,
    questionString: inHindi(question.questionTranslation, question.questionString),
    answerExplanation: inHindi(question.answerExplanationTranslation, question.answerExplanation),
    options: question.options.map((option) => ({
      ...option,
      optionString: inHindi(option.optionTranslation, option.optionString),
    })),
  };
}
