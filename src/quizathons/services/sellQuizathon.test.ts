/*
 * Checks how a sale learns that the player already has places in the event: its `owned` is read
 * from a stubbed service before and after a place appears.
 */
import type { Quizathon } from '@/core/services/records/quizathon';
import { appState } from '@/core/services/appState';
import { readOwnedNumber } from '@/wallet/services/payment/readOwnedNumber';
import { getQuizathonAmounts } from '../rules/registrationAmounts';
import { sellQuizathon } from './sellQuizathon';

test('an event is paid for as soon as any of its quizzes has the player', async () => {
  appState.set({ userInfo: { userId: 'u1', token: 't1', name: 'Asha' } });
  // One hour from now, so both quizzes are still ahead.
  const startDate = new Date(Date.now() + 3_600_000).toISOString();
  // The last one is full.
  const quizzes = ['first', 'full'].map((_id) => ({ _id, startDate, participationFeeInInr: 25 }));
  const placesIn = (...ids: string[]) =>
    quizzes.map((quiz) => ({ ...quiz, hasUserRegistered: ids.includes(quiz._id) }));
  // Kept in an object so that the test can swap the places while the stubbed fetch stays the same.
  const service = { quizzes: placesIn() };
  // The list's url is answered with both quizzes, any other with the quiz whose id it contains.
  global.fetch = jest.fn(async (url: string) => {
    const data = url.includes('prized/all/get')
      ? service.quizzes
      : service.quizzes.find(({ _id }) => url.includes(_id));
    return new Response(JSON.stringify({ code: 200, status: 'success', data }));
  }) as never;

  const amounts = getQuizathonAmounts(placesIn() as never, { held: undefined, now: Date.now() });
  const { owned } = sellQuizathon({ quizathon: { _id: 'event' } as Quizathon, amounts });
  const read = () => owned && readOwnedNumber(owned);
  expect(await read()).toBe(0);
  service.quizzes = placesIn('first');
  // One place of two reads as 1, though the full quiz still has none.
  expect(await read()).toBe(1);
});
