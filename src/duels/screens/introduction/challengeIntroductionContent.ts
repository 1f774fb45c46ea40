import { textKeys } from '@/texts/textKeys';

/** What the page tells about duels. */
export const challengeIntroductionContent = {
  howItWorks: {
    header: textKeys.howChallengeWorks,
    steps: ([1, 2, 3, 4] as const).map((step) => ({
      title: textKeys[`challengeWorkingTitle${step}`],
      description: textKeys[`challengeWorkingDescription${step}`],
    })),
  },
  faqs: ([1, 2, 3, 4, 5, 6, 7] as const).map((number) => ({
    question: textKeys[`challengeFaq${number}Title`],
    answer: textKeys[`challengeFaq${number}Description`],
  })),
};
