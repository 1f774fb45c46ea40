/*
 * Hands single socket messages to `followDuel` and compares the stack of screens before and after,
 * with the top screen last. The table covers what happens at once; the tests below it cover a
 * payment that delays the duel, a wish that has grown old, and what is left in the stores. Stack,
 * wish and stores are shared, so each test resets the stack and starts with a new wish.
 */
import type { RouteName } from '@/core/config/routes';
import { serverClock } from '@/core/kit/serverClock';
import { uncheckedNavigation as navigation } from '@/core/navigation/navigation';
import { generalSlice } from '@/core/store/general';
import { quizzesSlice } from '@/core/store/quizzes';
import { duelWish } from '@/duels/services/duelWish';
import { paymentsUnderWay } from '@/wallet/services/payment/paymentsUnderWay';
import { followDuel } from './duelScreens';

// `followDuel` takes nobody to a new duel without a fresh wish, so the rows that expect one would
// not move.
beforeEach(duelWish.note);

const duel = { _id: 'd1', title: 'Duel' };

// A new duel is nested one level down, as `data.data`, while a result is read from `data` itself.
// From `Splash` or `ChallengeMatchedController` a duel opens nothing, as both are busy routes.
test.each<[string, string, object, RouteName[], string[]]>([
  [
    'a duel opens on top of Home',
    'duel_mcq_created',
    { data: duel },
    ['Home'],
    ['Home', 'ChallengeMatchedController'],
  ],
  [
    'a duel takes the place of any other screen',
    'duel_mcq_created',
    { data: duel },
    ['Home', 'ChallengeSearchController'],
    ['Home', 'ChallengeMatchedController'],
  ],
  [
    'a second word of a duel does nothing',
    'duel_mcq_created',
    { data: duel },
    ['Home', 'ChallengeMatchedController'],
    ['Home', 'ChallengeMatchedController'],
  ],
  [
    'a duel leads nobody past an update',
    'duel_mcq_created',
    { data: duel },
    ['Splash'],
    ['Splash'],
  ],
  ['a duel without a record does nothing', 'duel_mcq_created', { data: null }, ['Home'], ['Home']],
  [
    'a result takes the place of the play and of the duel home below it',
    'duel_vnr_updated',
    { newVnr: 916 },
    ['Home', 'ChallengeHomeController', 'ChallengeParticipationController'],
    ['Home', 'ChallengeMatchedController'],
  ],
  [
    'a result leaves other screens below the play alone',
    'duel_vnr_updated',
    { newVnr: 916 },
    ['Home', 'ChallengeParticipationController'],
    ['Home', 'ChallengeMatchedController'],
  ],
  [
    'a result is nothing to somebody who does not play',
    'duel_vnr_updated',
    { newVnr: 916 },
    ['Home', 'Settings'],
    ['Home', 'Settings'],
  ],
])('%s', (_, event, data, before, after) => {
  navigation.reset(before.map((name) => ({ name })) as [{ name: RouteName }]);
  followDuel({ event, mode: 'socket', data: data as Record<string, unknown> });
  expect(navigation.getRoutes().map(({ name }) => name)).toEqual(after);
});

test('a duel leaves a payment in peace, and is joined after it', async () => {
  navigation.reset([{ name: 'Home' }, { name: 'Settings' }]);
  const end = paymentsUnderWay.begin();
  // Still ahead when the payment is over; a duel whose end has passed would not be joined.
  const endDate = new Date(Date.now() + 60_000).toISOString();
  followDuel({ event: 'duel_mcq_created', mode: 'socket', data: { data: { ...duel, endDate } } });
  await Promise.resolve();
  expect(navigation.getCurrentRoute().name).toBe('Settings');
  end();
  // `joinAfterPaying` goes on in a later microtask, once `whenOver` has resolved, so the test must
  // yield before it looks.
  await Promise.resolve();
  await Promise.resolve();
  const names = navigation.getRoutes().map(({ name }) => name);
  expect(names).toEqual(['Home', 'Settings', 'ChallengeMatchedController']);
});

test('a phone on which nobody has asked for a duel stays where it is', () => {
  navigation.reset([{ name: 'Home' }]);
  // An hour passes for the wish noted before the test, and the clock then stands still.
  const elapsed = jest
    .spyOn(serverClock, 'elapsed')
    .mockReturnValue(serverClock.elapsed() + 3_600_000);
  const created = { event: 'duel_mcq_created', mode: 'socket', data: { data: duel } } as const;
  followDuel(created);
  expect(navigation.getCurrentRoute().name).toBe('Home');
  // Noted at the moved clock, the wish is new again, and the same message now opens the duel.
  duelWish.note();
  followDuel(created);
  expect(navigation.getCurrentRoute().name).toBe('ChallengeMatchedController');
  elapsed.mockRestore();
});

test('the end of a duel changes the rating of a player who is elsewhere', () => {
  generalSlice.updateVNRRating(900);
  navigation.reset([{ name: 'prizedQuizzesList' }]);
  // The rating is stored before the screen is considered; a result opens only from the play.
  followDuel({ event: 'duel_vnr_updated', mode: 'socket', data: { newVnr: 1004 } });
  expect(generalSlice.get().vnrRating).toBe(1004);
});

test('the matched screen finds the duel in the store', () => {
  navigation.reset([{ name: 'Home' }]);
  followDuel({ event: 'duel_mcq_created', mode: 'socket', data: { data: duel } });
  expect(navigation.getCurrentRoute().params.data).toEqual({ mcqId: 'd1', mcqInfo: duel });
  expect(quizzesSlice.get().quizById.d1).toEqual(duel);
});
