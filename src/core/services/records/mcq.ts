import type { By, Id, Iso, Media, Person } from './common';
import type { LifelineRedeemInfo, QuestionResponses } from './question';

export type McqType =
  | 'general'
  | 'closed'
  | 'pass_exclusive'
  | 'knockout'
  | 'arena'
  | 'duel'
  | 'daily_prized_quiz_series';

export type PaymentPlatform = 'jx_zelk' | 'razorpay' | 'jx_wallet';

/** A quiz of any kind but practice. Money is in rupees; in an arena paid in Zelks it counts Zelks. */
export type Mcq = {
  _id: Id;
  title: string;
  description?: string;
  mcqType: McqType;
  isPrized: boolean;
  /** Announced, open or running, over, called off. */
  status: 'submitted' | 'active' | 'completed' | 'cancelled';
  quizathonId?: Id;
  organiser?: { name: string; logo: Media };
  level?: 'beginner' | 'intermediate' | 'advance';
  questionCategory?: string;
  channelInfo?: { title: string; bannerImage: Media };
  createdBy?: By;
  createdAt: Iso;
  thumbnailImage?: Media;
  feedShareUrl: string;

  /** Of an arena that has not started: the deadline for its host. */
  startDate: Iso;
  /** A duel may come without one. */
  endDate: Iso;
  allottedTimeInSeconds: number;
  questionCount: number;
  isWaitingLobbyEnabled: boolean;
  waitingLobbyTimeInSeconds: number;

  participationFeeInInr: number;
  allowedPaymentPlatforms: PaymentPlatform[];
  /** With all places taken. */
  overallPrizePoolInInr: number;
  /** Of an arena: with the places taken so far. */
  currentPrizePoolInInr?: number;
  /** Percent for each rank: "1": 40, "4-10": 2. */
  prizePoolDistributionInfo?: Record<string, number>;
  winnersType?: 'topOne' | 'custom';
  isWinnersPrizeInZelksEnabled?: boolean;
  winnerPrizeInZelksPercent?: number;
  minWinnerPrizeThresholdInInrForZelks?: number;
  prizeDescription?: string;
  termsAndConditions?: string;

  isRegistrationLimited: boolean;
  maxAllowedRegistrations?: number;
  registrationCount: number;
  participantCount: number;
  /** The range of ratings counts only when both ends are above 0. */
  minAllowedVnr?: number;
  maxAllowedVnr?: number;
  mutualConnectionsRegistrationInfo?: { connections: Person[] };
  /** Of a finished quiz: "<questionId>:lifelineUsedCount", ":answeredCorrectlyCount" … */
  participationMetrics?: { questionsAnalytics: Record<string, number> };

  hasUserRegistered: boolean;
  /** Finished, or knocked out. */
  hasUserResponded: boolean;
  userMcqResponse?: McqResponse;

  /** Enciphered; only in the minimal detail, and only for a registered player. */
  questions?: string;
  flipQuestions?: string;
  lobbyInfo?: { profiles: Person[]; totalUserCount: number };
  stickersUrls?: { lobby: string[]; passLobby: string[] };

  isLifeLineOptionsEnabled: boolean;
  isLifeLineOptionsPaid: boolean;
  lifeLineOptionsPaidAmountInZelks: number;
  allowedLifelineCount: number;
};

export type McqResponse = {
  /** False once the player has finished. */
  isEditable: boolean;
  isUserKnockedOut?: boolean;
  lifelineRedeemInfo: LifelineRedeemInfo;
  questionIdToResponseInfoObject: QuestionResponses;
  /** "2_5": the part before "_" is the place. */
  position?: string;
  /** Rating before and after. */
  vnr?: number;
  newVnr?: number;
  /** The whole prize, its part in Zelks included. */
  prizeAmountInInr?: number;
  prizeAmountInZelks?: number;
};

export type Arena = Mcq & {
  inviteType: 'private' | 'public';
  lobbyJoiningCode?: string;
  hasArenaQuizStarted: boolean;
};

export type CategoryScore = { category: string; score: number };

export type League = Mcq & {
  allowedCategories: string[];
  maxParticipationPerUserCount: number;
  winners?: { prizeAmount: number; userInfo: Person }[];
  mcqParticipatedCount?: number;
  participatedCategories?: string[];
  /** One for each play, in order. */
  categoriesParticipatedScores?: CategoryScore[];
  categoryWiseScoreBreakup?: Record<string, number>;
  overallScore?: number;
  participationToken?: string;
};

/** One play of a league: a category that the player has chosen. */
export type LeaguePlay = { _id: Id; mcqId: Id; startDate: Iso };

export type Duel = Mcq & {
  opponentUser?: By;
  /** The one who asked for the duel. */
  userInfo?: Person;
  opponentInfo?: Person & { questionCategory?: string };
  duelInfo?: {
    requesterVnr: number;
    opponentVnr: number;
    requesterChallengeScreenBackgroundUrl?: string;
    opponentChallengeScreenBackgroundUrl?: string;
  };
  backgroundUrl?: string;
  /** The other player's rating, for cards. */
  vnr?: number;
};

export type ChallengeRequest = {
  requestId: Id;
  requestedBy: By;
  requesterInfo?: Person;
  vnr?: number;
  profileThumbnailPhoto?: Person['profileThumbnailPhoto'];
  userVnr?: number;
  questionCategory: string;
  status: string;
  /** Absent when it holds until it is answered. */
  endDate?: Iso;
};

export type DuelResult = {
  isUserWinner: boolean;
  oldVnr?: number;
  newVnr: number;
  opponentOldVnr?: number;
  opponentNewVnr: number;
  opponentUserName: string;
  questionCategory: string;
  backgroundUrl?: string;
};
