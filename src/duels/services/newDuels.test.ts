/*
 * Hands made duels to newDuels.take and checks where the player ends up. Tests of take set the
 * open screens with begin, note wishes on this phone with duelWish.note, and then read the route
 * names and the offered signal. A duel that matches no wish changes nothing; for one that does,
 * the current screen decides between opening and offering it. The test of the last result skips
 * that path and calls openDuel directly.
 */
import type { RouteName } from '@/core/config/routes';
import { uncheckedNavigation as navigation } from '@/core/navigation/navigation';
import { appState } from '@/core/services/appState';
import type { Duel } from '@/core/services/records/mcq';
import { quizzesSlice } from '@/core/store/quizzes';
import { leaveDuel, openDuel } from './duelRoads';
import { duelWish } from './duelWish';
import { newDuels } from './newDuels';

/**
 * Ids must differ from test to test: duelWish keeps the duels that it has begun in a module-wide
 * set, and fulfil returns false for an id in it.
 */
let count = 0;
const makeDuel = () =>
  ({
    _id: `d${(count += 1)}`,
    questionCategory: 'sports',
    createdBy: { userId: 'u1', userName: 'Asha' },
    opponentUser: { userId: 'u2', userName: 'Ravi' },
  }) as Duel;
/** Of each the player hears once. */
let duel = makeDuel();

const names = () => navigation.getRoutes().map(({ name }) => name);
const begin = (...routes: RouteName[]) =>
  navigation.reset(routes.map((name) => ({ name })) as [{ name: RouteName }]);

beforeEach(() => {
  duel = makeDuel();
  newDuels.offered.set(undefined);
  appState.set({ userInfo: { userId: 'u1', token: 't', name: 'Asha' } });
});

// The last two columns are the open routes during the duel and after leaveDuel. The duel takes the
// place of the search screen but lies on top of the duel home, and both lead back to
// ChallengeHomeController.
test.each<[string, RouteName, string[], string[]]>([
  [
    'the search',
    'ChallengeSearchController',
    ['Home', 'ChallengeMatchedController'],
    ['Home', 'ChallengeHomeController'],
  ],
  [
    'the duel home',
    'ChallengeHomeController',
    ['Home', 'ChallengeHomeController', 'ChallengeMatchedController'],
    ['Home', 'ChallengeHomeController'],
  ],
])('whoever waits on %s goes to the duel at once', async (_, screen, during, after) => {
  begin('Home', screen);
  await duelWish.note('sports');
  await newDuels.take(duel);
  expect(names()).toEqual(during);
  expect(quizzesSlice.get().quizById[duel._id]).toEqual(duel);
  leaveDuel();
  expect(names()).toEqual(after);
});

test('whoever does something else by then is asked first, and goes on with it afterwards', async () => {
  begin('Home', 'Settings');
  await duelWish.note('u2');
  await newDuels.take(duel);
  expect(names()).toEqual(['Home', 'Settings']);
  expect(newDuels.offered.get()).toBe(duel);
});

test('the next duel takes the place of the last result', () => {
  const result = { mcqId: '', flow: 'completed', mcqInfo: { newVnr: 1 } };
  navigation.reset([
    { name: 'Home' },
    { name: 'Settings' },
    { name: 'ChallengeMatchedController', params: { data: result } },
  ]);
  openDuel(duel);
  // A second press.
  openDuel(duel);
  expect(names()).toEqual(['Home', 'Settings', 'ChallengeMatchedController']);
  expect(navigation.getCurrentRoute().params.data).toMatchObject({ mcqId: duel._id });
  leaveDuel();
  expect(names()).toEqual(['Home', 'Settings']);
});

test('a phone on which nobody has asked for the duel stays where it is', async () => {
  begin('Home', 'ChallengeHomeController');
  await duelWish.note('tech');
  await duelWish.note('u3');
  // Neither tech nor u3 is among u1, u2 and sports, so fulfil returns false before the screen
  // counts, though the duel home is a waiting room.
  await newDuels.take(duel);
  expect(names()).toEqual(['Home', 'ChallengeHomeController']);
  expect(newDuels.offered.get()).toBeUndefined();
});
