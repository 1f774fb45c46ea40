import { createSlice } from './createSlice';

/** The player's way through the levels of a preparation game. */
export type LevelInfo = {
  userCurrentLevelInfo: {
    quizLevel?: number;
    correctAnswerCount?: number;
    responseLength?: number;
    questionCount?: number;
    /** Players who have been in this level. */
    participantCount?: number;
  };
  currentQuizLevel: number;
  lastSetAllowedToParticipate: number;
};

const firstLevel: LevelInfo = {
  userCurrentLevelInfo: {},
  currentQuizLevel: 1,
  lastSetAllowedToParticipate: 2,
};

const first = {
  bellNotificationCount: 0,
  zelkAmount: 0,
  walletAmount: 0,
  /** Until the service has said what the player owns, 0 says nothing. */
  isZelkAmountKnown: false,
  isWalletAmountKnown: false,
  promotionalZelkAmount: 0,
  vnrRating: 0,
  /** Until then 0 is no rating. */
  isVnrRatingKnown: false,
  kbcInfo: firstLevel,
  fffInfo: firstLevel,
  sscInfoGA: firstLevel,
  sscInfoQA: firstLevel,
  sscInfoEC: firstLevel,
};

type General = typeof first;

const set =
  <Name extends keyof General>(name: Name) =>
  (state: General, value: General[Name]): General => ({ ...state, [name]: value });

/** Counts and balances of the signed-in player. Amounts are rupees and Zelks. */
export const generalSlice = createSlice(first, {
  updateBellNotificationCount: set('bellNotificationCount'),
  updateZelksAmount: (state: General, zelkAmount: number): General => ({
    ...state,
    zelkAmount,
    isZelkAmountKnown: true,
  }),
  updateWalletAmount: (state: General, walletAmount: number): General => ({
    ...state,
    walletAmount,
    isWalletAmountKnown: true,
  }),
  updatePromotionalZelksAmount: set('promotionalZelkAmount'),
  updateVNRRating: (state: General, vnrRating: number): General => ({
    ...state,
    vnrRating,
    isVnrRatingKnown: true,
  }),
  updateKbcInfo: set('kbcInfo'),
  updateFffInfo: set('fffInfo'),
  updateSscInfoGA: set('sscInfoGA'),
  updateSscInfoQA: set('sscInfoQA'),
  updateSscInfoEC: set('sscInfoEC'),
  /** At sign-out: nothing of one player is left for the next. */
  clearGeneralData: () => first,
});
