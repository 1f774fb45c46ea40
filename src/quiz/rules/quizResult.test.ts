import { getQuizResult } from './quizResult';

const none = { place: undefined, ratingChange: 0, rupees: 0, zelks: 0 };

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
])('%j shows %j', (response, result) => {
  expect(getQuizResult(response)).toEqual(result);
});

test.each([undefined, {}, { vnr: 1200, newVnr: 1200 }, { newVnr: 1200 }, { prizeAmountInInr: 0 }])(
  '%j has nothing to tell',
  (response) => expect(getQuizResult(response)).toBeUndefined(),
);
