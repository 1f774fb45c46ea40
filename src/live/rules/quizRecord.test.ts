/*
 * Checks the functions that update a quiz's record during live play: the end of play, a knockout,
 * a league's category, and an arena's registrants, places and start. Apart from the league test,
 * the cases begin with the one shared quiz or a spread copy of it and look at the record that is
 * returned. The quiz starts with 2 participants and no response, so a player counted once gives 3.
 */
import type { Arena, Mcq } from '@/core/services/records/mcq';
import {
  withArenaStart,
  withKnockout,
  withArenaPlaces,
  withPlayedCategory,
  withPlayEnded,
  withRegistrants,
  withResponse,
} from './quizRecord';

const quiz = {
  _id: '6745b68e8f120e9c4b2a66e2',
  mcqType: 'general',
  status: 'active',
  hasUserRegistered: false,
  hasUserResponded: false,
  registrationCount: 4,
  participantCount: 2,
} as Mcq;

describe('the end of play', () => {
  test('closes the response and counts the player once', () => {
    // The end is applied twice on purpose. The first call sets hasUserResponded and raises the
    // count from 2 to 3; the second finds the flag set and leaves the count alone.
    const ended = withPlayEnded(withPlayEnded(quiz));
    expect(ended).toMatchObject({ hasUserResponded: true, participantCount: 3, status: 'active' });
    expect(ended.userMcqResponse?.isEditable).toBe(false);
  });

  test('completes an arena', () => {
    expect(withPlayEnded({ ...quiz, mcqType: 'arena' }).status).toBe('completed');
  });

  test('knocks a player out and keeps the answers', () => {
    const answered = withResponse(quiz, {});
    // This changes only the copy that withResponse made, so the shared quiz stays as it is for the
    // other tests.
    answered.userMcqResponse = {
      isEditable: true,
      lifelineRedeemInfo: { usedLifelineCount: 1, isFlipTheQuestionRedeemed: false },
      questionIdToResponseInfoObject: {
        q: { userResponse: { userSelectedOptions: [], timeTaken: 9 } },
      },
    };
    // A knockout adds its flag beside the answers and lifelines. isEditable stays true here,
    // because only the end of play turns it off.
    expect(withKnockout(answered)).toEqual({
      ...answered,
      hasUserResponded: true,
      participantCount: 3,
      userMcqResponse: { ...answered.userMcqResponse, isUserKnockedOut: true },
    });
  });
});

test('a play of a league counts with its category, once', () => {
  const first = withPlayedCategory({}, 'sports');
  const second = withPlayedCategory(first, 'tech');
  // The repeated 'tech' gives the league back unchanged, so two categories and a count of 2
  // remain.
  expect(withPlayedCategory(second, 'tech')).toEqual({
    participatedCategories: ['sports', 'tech'],
    mcqParticipatedCount: 2,
  });
});

describe('an arena', () => {
  const arena = (participationFeeInInr: number) => ({ ...quiz, participationFeeInInr }) as Arena;

  // The pool is four fifths of all fees: 3 players at 50 pay 150, which leaves 120. Fractions stay
  // in the pool, as in 3 x 5.5 x 0.8 = 13.2.
  test.each([
    [3, 50, 120],
    [4, 25, 80],
    [3, 1, 2.4],
    [3, 5.5, 13.2],
    [0, 50, 0],
    [2, 0, 0],
  ])('with %d players at a fee of %d holds %d', (players, fee, pool) => {
    expect(withRegistrants(arena(fee), players)).toMatchObject({
      registrationCount: players,
      currentPrizePoolInInr: pool,
    });
  });

  // Here the pool is rounded to the nearest whole: 11.2 gives 11, 16.8 gives 17 and 5.6 gives 6.
  test.each([
    [2, 7, 11],
    [3, 7, 17],
    [1, 7, 6],
  ])('with %d players at a fee of %d Zelks holds %d', (players, fee, pool) => {
    const inZelks = { ...arena(fee), allowedPaymentPlatforms: ['jx_zelk'] } as Arena;
    expect(withRegistrants(inZelks, players).currentPrizePoolInInr).toBe(pool);
  });

  // The reachable pool is rounded up instead: 3 places at a fee of 1 make 2.4, which becomes 3.
  test.each([
    [25, 50, 1000],
    [30, 25, 600],
    [25, 5.5, 110],
    [3, 1, 3],
  ])('with %d places at a fee of %d can reach %d', (places, fee, pool) => {
    expect(withArenaPlaces(arena(fee), places)).toMatchObject({
      maxAllowedRegistrations: places,
      overallPrizePoolInInr: pool,
    });
  });

  test.each([0, undefined])('keeps its places when %p are reported', (places) => {
    const before = arena(50);
    // toBe asks for the very same object, not an equal copy.
    expect(withArenaPlaces(before, places)).toBe(before);
  });

  test('starts at the time that the service gives', () => {
    const times = { startDate: '2026-01-31T10:00:00.000Z', endDate: '2026-01-31T10:05:00.000Z' };
    expect(withArenaStart(quiz, times)).toEqual({ ...quiz, ...times, hasArenaQuizStarted: true });
  });
});
