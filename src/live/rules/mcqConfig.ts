import type { Lifeline } from '@/core/services/records/question';
import { environment } from '@/platform/environment';
import { textKeys, type TextKey } from '@/texts/textKeys';

/** A lifeline as live play keeps it. */
export type LifelineInfo = {
  label: Lifeline;
  text: TextKey | string;
  info: TextKey;
  /** The price of one use in Zelks. */
  amount: number;
  /** Used up for the whole quiz. */
  isRedeemed: boolean;
  /** The player could pay for it. */
  isEligible: boolean;
  /** Cannot be used on this question. */
  isLocked: boolean;
  /** Cannot be used any more in this quiz, or the time for answers is over. */
  isDisabled: boolean;
};

const untouched = {
  amount: 0,
  isRedeemed: false,
  isEligible: true,
  isLocked: true,
  isDisabled: false,
};

const lifelines: readonly LifelineInfo[] = [
  {
    label: 'fifty_fifty',
    text: textKeys.fiftyFifty,
    info: textKeys.fiftyFiftyLifelineInfo,
    ...untouched,
  },
  {
    label: 'flip_the_question',
    text: textKeys.flip,
    info: textKeys.flipLifelineInfo,
    ...untouched,
  },
  { label: 'bonus_shot', text: textKeys.bonus, info: textKeys.bonusLifelineInfo, ...untouched },
];

/** The constants of live play. */
export const mcqConfig = {
  config: {
    /** Pictures beside the count of players who have answered. */
    userAnsweredProfileImageDisplayThreshold: 4,
    charRevealTimeInMilliSeconds: 40,
    /** Seconds at the end of each question in which its result is shown. */
    totalAnimationDuration: 9,
    /** Percent of the width that a full score fills. */
    maxProgress: 86,
    maxScore: 1000,
    totalImageRevealPixelCount: 16,
    defaultMaleUserImage: `${environment.CONTENT_URL}/vornelle/avatars/vn_male_avatar_1.png`,
  },

  lifelines,

  /** Instructions of the lobby, in order. */
  vnInstructions: [
    textKeys.prizedQuizParticipationInstruction1,
    textKeys.prizedQuizParticipationInstruction2,
    textKeys.prizedQuizParticipationInstruction3,
    textKeys.prizedQuizParticipationInstruction4,
    textKeys.prizedQuizParticipationInstruction5,
  ],

  vnTermsAndCondition: [
    textKeys.prizedQuizParticipationTermAndCondition1,
    textKeys.prizedQuizParticipationTermAndCondition2,
    textKeys.prizedQuizParticipationTermAndCondition3,
    textKeys.prizedQuizParticipationTermAndCondition4,
    textKeys.prizedQuizParticipationTermAndCondition5,
    textKeys.prizedQuizParticipationTermAndCondition6,
  ],

  lifelineNotes: [
    textKeys.prizedQuizLifelineUsageInstruction1,
    textKeys.prizedQuizLifelineUsageInstruction2,
    textKeys.prizedQuizLifelineUsageInstruction3,
    textKeys.prizedQuizLifelineUsageInstruction4,
    textKeys.prizedQuizLifelineUsageInstruction5,
  ],

  /**
   * How much of the answer time each hundred points lasts, from the top, when the operators have
   * set nothing else.
   */
  defaultScoreChangePercentage: [0.1, 0.1, 0.1, 0.1, 0.1, 0.1, 0.1, 0.1, 0.1, 0.1],

  paidQuizLevels: {
    beginner: { level: 'beginner', value: textKeys.beginnerBrainiac },
    intermediate: { level: 'intermediate', value: textKeys.rookieResearcher },
    advance: { level: 'advance', value: textKeys.quizMaster },
  },
} as const;
