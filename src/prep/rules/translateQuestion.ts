type Translated = { hi?: string };

type Option = { optionString?: string; optionTranslation?: Translated };

type Readable = {
  questionString?: string;
  questionTranslation?: Translated;
  options?: Option[];
  answerExplanation?: string;
  answerExplanationTranslation?: Translated;
};

/** A question of any game as a player reads it. What has no Hindi text stays English, or empty. */
export function translateQuestion<Question extends Readable>(
  question: Question,
  language: string,
): Question {
  const read = (translated: Translated | undefined, text = '') =>
    (language === 'hi' && translated?.hi) || text;
  return {
    ...question,
    questionString: read(question.questionTranslation, question.questionString),
    answerExplanation: read(question.answerExplanationTranslation, question.answerExplanation),
    options: (question.options ?? []).map((option) => ({
      ...option,
      optionString: read(option.optionTranslation, option.optionString),
    })),
  };
}
