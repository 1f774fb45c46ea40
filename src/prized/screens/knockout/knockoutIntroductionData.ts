/*
 * Builds the picture addresses and text keys of an introduction to knockout quizzes by counting
 * through numbered names. The entries hold keys, not translated words, so whoever shows them still
 * has to translate.
 */
import { environment } from '@/platform/environment';
import { textKeys } from '@/texts/textKeys';

/**
 * A step adds its number and the ending, so step 2 loads learn_more_knockout2.png.
 */
const pictures = `${environment.CONTENT_URL}/vornelle/knockout/learn_more_knockout`;

/** What the page tells about knockout quizzes. */
export const knockoutIntroductionData = {
  howItWorks: ([1, 2, 3] as const).map((step) => ({
    imageUrl: `${pictures}${step}.png`,
    title: textKeys[`knockoutWorkingTitle${step}`],
    description: textKeys[`knockoutWorkingDescription${step}`],
  })),
  usingBenefits: ([1, 2, 3, 4] as const).map((number) => textKeys[`knockoutUsingBenefit${number}`]),
  faqs: ([1, 2, 3, 4, 5, 6, 7] as const).map((number) => ({
    question: textKeys[`knockoutFaq${number}Title`],
    answer: textKeys[`knockoutFaq${number}Description`],
  })),
};
