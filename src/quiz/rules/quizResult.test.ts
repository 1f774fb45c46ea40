/*
 * Checks how a player's response becomes place, rating change and winnings, and when there is
 * nothing to show.
 */
import { getQuizResult } from './quizResult';

const none = { place: undefined, ratingChange: 0, rupees: 0, zelks: 0 };

// Of 150 with 50 in Zelks, 100 remain as rupees; Zelks without a prize in rupees leave 0, not -50.
test.each([
  [{ position: '2_5' }, { ...none, place: '2' }],
  [
    { vnr: 1200, newVnr: 1185 },
    { ...none, ratingChange: -15 },
  ],
  [
    { prizeAmountInInr: 150, prizeAmountInZelks: 50 },
    { ...none, rupees: 100, zelks: 50 },
  ],
  [
    { prizeAmountInInr: 20.3, prizeAmountInZelks: 10 },
    { ...none, rupees: 10.3, zelks: 10 },
  ],
  [{ prizeAmountInZelks: 50 }, { ...none, zelks: 50 }],
  [
    { vnr: 0, newVnr: 16 },
    { ...none, ratingChange: 16 },
  ],
])('%j shows %j', (userMcqResponse, result) => {
  expect(getQuizResult({ userMcqResponse })).toEqual(result);
});

test('the winner of an arena that was paid in Zelks has won Zelks', () => {
  // No part in Zelks is given, so the whole 80 counts as Zelks and 80 - 80 leaves no rupees.
  const result = getQuizResult({
    mcqType: 'arena',
    allowedPaymentPlatforms: ['jx_zelk'],
    userMcqResponse: { prizeAmountInInr: 80 },
  });
  expect(result).toEqual({ ...none, zelks: 80 });
});

test.each([undefined, {}, { vnr: 1200, newVnr: 1200 }, { newVnr: 1200 }, { prizeAmountInInr: 0 }])(
  '%j has nothing to tell',
  (userMcqResponse) => expect(getQuizResult({ userMcqResponse })).toBeUndefined(),
);
