import { textKeys } from '@/texts/textKeys';

/** What the page tells about lifeline packs. */
export const lifelineIntroductionContent = {
  usingBenefits: ([1, 2, 3, 4] as const).map(
    (number) => textKeys[`lifelinePackUsingBenefit${number}`],
  ),
  faqs: ([1, 2, 3, 4, 5, 6, 7] as const).map((number) => ({
    question: textKeys[`lifelinePackFaq${number}Title`],
    answer: textKeys[`lifelinePackFaq${number}Description`],
  })),
};
