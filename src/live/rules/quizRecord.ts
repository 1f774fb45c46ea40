import type { Iso } from '@/core/services/records/common';
import type { Arena, League, Mcq, McqResponse } from '@/core/services/records/mcq';
import type { Question } from '@/core/services/records/question';
import { isPaidInZelks } from '@/quiz/rules/isPaidInZelks';

/** A quiz as live play keeps it: any kind, with what the device has added. */
export type LiveQuiz = Mcq &
  Partial<Arena> &
  Partial<League> & { decryptedQuestions?: Question[]; decryptedFlipQuestions?: Question[] };

/**
 * Everything in the quiz that its play is built from, as text. It stays the same when players join or leave,
 * and when the quiz is merely read again.
 */
export const getPlayTerms = (quiz: LiveQuiz): string =>
  JSON.stringify([
    quiz.questionCount,
    quiz.startDate,
    quiz.endDate,
    Boolean(quiz.questions),
    quiz.prizePoolDistributionInfo,
    quiz.isLifeLineOptionsEnabled,
    quiz.isLifeLineOptionsPaid,
    quiz.lifeLineOptionsPaidAmountInZelks,
    quiz.allowedLifelineCount,
  ]);

/** Changes what the player has answered so far. */
export function withResponse<Quiz extends Mcq>(quiz: Quiz, change: Partial<McqResponse>): Quiz {
  const untouched: McqResponse = {
    isEditable: !quiz.hasUserResponded,
    lifelineRedeemInfo: { usedLifelineCount: 0, isFlipTheQuestionRedeemed: false },
    questionIdToResponseInfoObject: {},
  };
  return { ...quiz, userMcqResponse: { ...untouched, ...quiz.userMcqResponse, ...change } };
}

/** Counts the player among the participants, once: the end may be told more than once. */
const withParticipation = <Quiz extends Mcq>(quiz: Quiz): Quiz =>
  quiz.hasUserResponded
    ? quiz
    : { ...quiz, hasUserResponded: true, participantCount: (quiz.participantCount || 0) + 1 };

export function withPlayEnded<Quiz extends Mcq>(quiz: Quiz): Quiz {
  const ended = withParticipation(withResponse(quiz, { isEditable: false }));
  return quiz.mcqType === 'arena' ? { ...ended, status: 'completed' } : ended;
}

export const withKnockout = <Quiz extends Mcq>(quiz: Quiz): Quiz =>
  withParticipation(withResponse(quiz, { isUserKnockedOut: true }));

/** The quiz as it was read anew. That may leave out what is known, and its questions may have other times. */
export const withReading = (before: LiveQuiz, read: LiveQuiz): LiveQuiz => ({
  ...before,
  questions: undefined,
  flipQuestions: undefined,
  decryptedQuestions: undefined,
  decryptedFlipQuestions: undefined,
  ...read,
});

/** The same during its play: that the player has finished it may be known here first. */
export function withReadingInPlay(before: LiveQuiz, read: LiveQuiz): LiveQuiz {
  const { hasUserResponded, userMcqResponse, participantCount, status } = before;
  const isOnlyKnownHere = hasUserResponded && !read.hasUserResponded && read.status !== 'cancelled';
  return {
    ...withReading(before, read),
    ...(isOnlyKnownHere && { hasUserResponded, userMcqResponse, participantCount, status }),
  };
}

/** A play of a league counts from its start, so also when it is left. The service may have counted it before. */
export const withPlayedCategory = <Quiz extends Partial<League>>(
  league: Quiz,
  category: string,
): Quiz => {
  const { participatedCategories: played = [], mcqParticipatedCount = 0 } = league;
  if (played.includes(category)) return league;
  return {
    ...league,
    participatedCategories: [...played, category],
    mcqParticipatedCount: mcqParticipatedCount + 1,
  };
};

/**
 * Four fifths of the fees. Counted in paise: 3 x 0.8 would be 2.4000000000000004. There are no parts of a
 * Zelk, and the service pays the nearest whole one.
 */
function getArenaPrizePool(arena: Mcq, places: number) {
  const pool = (places * Math.round((arena.participationFeeInInr ?? 0) * 100) * 4) / 500;
  return isPaidInZelks(arena) ? Math.round(pool) : pool;
}

export const withRegistrants = <Quiz extends Mcq>(arena: Quiz, registrationCount: number) => ({
  ...arena,
  registrationCount,
  currentPrizePoolInInr: getArenaPrizePool(arena, registrationCount),
});

export const withArenaPlaces = <Quiz extends Mcq>(arena: Quiz, places: number | undefined): Quiz =>
  places && places > 0
    ? {
        ...arena,
        maxAllowedRegistrations: places,
        overallPrizePoolInInr: Math.ceil(getArenaPrizePool(arena, places)),
      }
    : arena;

export const withArenaStart = <Quiz extends Mcq>(
  arena: Quiz,
  { startDate, endDate }: { startDate: Iso; endDate: Iso },
) => ({ ...arena, hasArenaQuizStarted: true, startDate, endDate });
