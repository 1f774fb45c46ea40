/*
 * Runs opponent searches on fake timers against a mocked duel service, and follows them by service
 * calls, phase and current route. A test starts one with search(), moves time with
 * advanceTimersByTimeAsync and steers what the service answers. Searches and cancellations share
 * one queue in the module, so a search has to be stopped and its cancellation let through before
 * the next test. Stopping reads the current route, so tests that leave the screen navigate first
 * and call stop afterwards.
 */
import { createLifetime } from '@/core/kit/createLifetime';
import { serverClock } from '@/core/kit/serverClock';
import { uncheckedNavigation as navigation } from '@/core/navigation/navigation';
import type { Duel } from '@/core/services/records/mcq';
import { duelService } from './duelService';
import { duelWish } from './duelWish';
import { newDuels } from './newDuels';
import { createOpponentSearch } from './opponentSearch';

/**
 * Jest lifts jest.mock above the imports and lets its factory use such outer variables only if
 * their names begin with mock. The set is read when a search subscribes, by which time it exists.
 */
const mockReturns = new Set<() => void>();
const comeBack = () => mockReturns.forEach((tell) => tell());
jest.mock('@/platform/connection', () => ({
  connection: {
    onReturn: (tell: () => void) => {
      mockReturns.add(tell);
      return () => mockReturns.delete(tell);
    },
  },
}));

const success = { code: 200, status: 'success' };
const silence = { code: 503, status: 'failure' };
/**
 * An hour ahead, so that it stays later than the startedAt of each search here; findNewDuel passes
 * over a duel that starts before that moment.
 */
const startDate = new Date(Date.now() + 3_600_000).toISOString();
/** A duel need not name its end. */
const duel = { _id: 'd1', startDate } as never;

const asks = jest.spyOn(duelService, 'searchOpponent');
const assigns = jest.spyOn(duelService, 'assignBotOpponent');
const running = jest.spyOn(duelService, 'getUserAllChallenges');
const isMeasured = jest.spyOn(serverClock, 'isMeasured');
const top = () => navigation.getCurrentRoute().name;

let stop = () => {};
/** The screen closes. */
const refused = jest.fn(() => stop());

function search() {
  const opened = createOpponentSearch('sports', createLifetime(), refused);
  stop = opened.start();
  return opened;
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  // The service's time follows the fake clock, so advancing the timers also brings the end of the
  // search nearer.
  jest.spyOn(serverClock, 'now').mockImplementation(() => Date.now());
  isMeasured.mockReturnValue(true);
  asks.mockResolvedValue(success);
  assigns.mockResolvedValue({ ...success, data: duel });
  running.mockResolvedValue({ ...success, data: { duels: [] } });
  jest.spyOn(duelService, 'cancelSearchOpponent').mockResolvedValue(success);
  navigation.reset([{ name: 'Home' }, { name: 'ChallengeSearchController' }]);
});
afterEach(async () => {
  stop();
  // The next search waits until this one is cancelled.
  await jest.advanceTimersByTimeAsync(4000);
  jest.useRealTimers();
});

test('after a minute somebody of the house is asked for once, whoever notices first', async () => {
  search();
  await jest.advanceTimersByTimeAsync(59_000);
  expect(assigns).not.toHaveBeenCalled();
  // The phone slept over the end.
  jest.setSystemTime(Date.now() + 5000);
  // Setting the clock fires no timers: the time is now 59 + 5 seconds, and the return of the
  // connection runs the check. Assigning changes the phase before it waits for anything, so a
  // second check cannot assign again.
  comeBack();
  comeBack();
  await jest.advanceTimersByTimeAsync(2000);
  expect(assigns).toHaveBeenCalledTimes(1);
  expect(top()).toBe('ChallengeMatchedController');
});

test('a player who is found meanwhile wins: the late answer changes no screen', async () => {
  let answer = (_: object) => {};
  assigns.mockReturnValue(new Promise((resolve) => (answer = resolve as typeof answer)));
  search();
  await jest.advanceTimersByTimeAsync(61_000);
  navigation.replace('ChallengeMatchedController', { data: { mcqId: 'human' } });
  // stop puts a new state in place, so the pending assignment belongs to no current search. The
  // duel route on top also keeps stop from cancelling.
  stop();
  answer({ ...success, data: duel });
  await jest.advanceTimersByTimeAsync(10_000);
  expect(navigation.getCurrentRoute().params.data).toEqual({ mcqId: 'human' });
});

test('somebody of the house who comes late is there all the same', async () => {
  let answer = (_: object) => {};
  assigns.mockReturnValue(new Promise((resolve) => (answer = resolve as typeof answer)));
  const { get } = search();
  // The search ends at 60 seconds and the wait for somebody of the house 8 seconds later, so at 70
  // the phase is unmatched while the request is still open.
  await jest.advanceTimersByTimeAsync(70_000);
  expect(get().phase).toBe('unmatched');
  answer({ ...success, data: duel });
  await jest.advanceTimersByTimeAsync(0);
  expect(top()).toBe('ChallengeMatchedController');
});

test('when nobody can be had the player may try again, and has a whole minute', async () => {
  assigns.mockResolvedValue(success);
  const { get, tryAgain } = search();
  await jest.advanceTimersByTimeAsync(61_000);
  expect(get().phase).toBe('unmatched');
  tryAgain();
  expect(get()).toEqual({ phase: 'searching', startedAt: Date.now() });
  assigns.mockResolvedValue({ ...success, data: duel });
  // 59 seconds after the second start and 120 after the first: the phase is still searching, since
  // tryAgain counts from its own startedAt.
  await jest.advanceTimersByTimeAsync(59_000);
  expect(asks).toHaveBeenCalledTimes(2);
  expect(get().phase).toBe('searching');
  await jest.advanceTimersByTimeAsync(2000);
  expect(top()).toBe('ChallengeMatchedController');
});

test('a service that fails is asked again, one that refuses says why', async () => {
  asks.mockResolvedValueOnce(silence);
  search();
  await jest.advanceTimersByTimeAsync(1500);
  expect(asks).toHaveBeenCalledTimes(2);
  stop();

  const refusal = { code: 200, status: 'duel_participation_not_allowed', message: 'Finish it.' };
  asks.mockResolvedValue(refusal);
  search();
  await jest.advanceTimersByTimeAsync(0);
  expect(refused).toHaveBeenCalledWith('Finish it.');
  // refused has stopped the search, and with it the check that would assign at 60 seconds.
  await jest.advanceTimersByTimeAsync(70_000);
  expect(assigns).not.toHaveBeenCalled();
});

test('the search is given up after it has been asked for, and not on the way to a duel', async () => {
  const cancels = jest.mocked(duelService.cancelSearchOpponent);
  let answer = (_: object) => {};
  asks.mockReturnValue(new Promise((resolve) => (answer = resolve as typeof answer)));
  search();
  await jest.advanceTimersByTimeAsync(0);
  navigation.pop();
  stop();
  await jest.advanceTimersByTimeAsync(0);
  // The cancellation waits in the queue behind the search request, which has no answer yet.
  expect(cancels).not.toHaveBeenCalled();
  answer(success);
  await jest.advanceTimersByTimeAsync(0);
  expect(cancels).toHaveBeenCalledTimes(1);

  search();
  navigation.push('ChallengeMatchedController');
  stop();
  await jest.advanceTimersByTimeAsync(0);
  expect(cancels).toHaveBeenCalledTimes(1);
});

test.each([
  ['that the service hears of is forgotten', success, false],
  ['may still find somebody while the service has not heard of its end', silence, true],
])('a search %s', async (_, answer, isMet) => {
  // Silence leaves the wish for sports on the phone, where fulfil can match it; after an answer
  // giveUp forgets the wish.
  jest.mocked(duelService.cancelSearchOpponent).mockResolvedValue(answer);
  search();
  await jest.advanceTimersByTimeAsync(0);
  navigation.pop();
  stop();
  await jest.advanceTimersByTimeAsync(10_000);
  // This duel has no _id, and a fulfil that returns true marks even undefined as known: a further
  // row that expects true would need a duel with an id.
  expect(await duelWish.fulfil({ questionCategory: 'sports' } as Duel)).toBe(isMet);
});

test('who has left is not searched for again, however the line was', async () => {
  asks.mockResolvedValue(silence);
  search();
  await jest.advanceTimersByTimeAsync(500);
  expect(asks).toHaveBeenCalledTimes(1);
  navigation.pop();
  stop();
  // The search that follows waits for its turn, and is given up before it comes.
  search();
  stop();
  await jest.advanceTimersByTimeAsync(10_000);
  expect(asks).toHaveBeenCalledTimes(1);
});

test('a duel against the house that is made as the player leaves is offered to them', async () => {
  let answer = (_: object) => {};
  assigns.mockReturnValue(new Promise((resolve) => (answer = resolve as typeof answer)));
  search();
  await jest.advanceTimersByTimeAsync(61_000);
  navigation.pop();
  stop();
  await jest.advanceTimersByTimeAsync(1000);
  // giveUp is still waiting for the assignment, so it lists the duels only after this answer is in
  // place.
  running.mockResolvedValue({ ...success, data: { duels: [duel] } });
  // The answer itself gets lost.
  answer(silence);
  await jest.advanceTimersByTimeAsync(1000);
  expect(newDuels.offered.get()).toEqual(duel);
  expect(top()).toBe('Home');
});

test('a phone that wakes up without the time asks for it until it can end the search', async () => {
  const hasJumped = jest.spyOn(serverClock, 'hasJumped').mockReturnValue(true);
  const measure = jest.spyOn(serverClock, 'measure').mockResolvedValue(false);
  search();
  // Only after search(), whose startedAt needs a measured clock. Once 60 seconds are over, each
  // check asks for the time instead of assigning, as long as hasJumped holds.
  isMeasured.mockReturnValue(false);
  await jest.advanceTimersByTimeAsync(65_000);
  expect(assigns).not.toHaveBeenCalled();
  measure.mockImplementation(async () => {
    hasJumped.mockReturnValue(false);
    return true;
  });
  await jest.advanceTimersByTimeAsync(2000);
  expect(assigns).toHaveBeenCalledTimes(1);
  hasJumped.mockRestore();
});

test('a match whose news got lost is found in time', async () => {
  search();
  await jest.advanceTimersByTimeAsync(10_000);
  running.mockResolvedValue({ ...success, data: { duels: [duel] } });
  // Duels are listed every 4 seconds, so the tick at 12 seconds finds this one.
  await jest.advanceTimersByTimeAsync(4000);
  expect(top()).toBe('ChallengeMatchedController');
});

test('nothing is counted before the time of the service is known', async () => {
  isMeasured.mockReturnValue(false);
  const measure = jest.spyOn(serverClock, 'measure').mockResolvedValue(false);
  const { get } = search();
  await jest.advanceTimersByTimeAsync(90_000);
  // Without startedAt the end of the search counts as infinitely far, and the request itself waits
  // for the time, so 90 seconds bring neither.
  expect(get()).toEqual({ phase: 'searching' });
  expect([asks, assigns].map(({ mock }) => mock.calls.length)).toEqual([0, 0]);
  measure.mockResolvedValue(true);
  isMeasured.mockReturnValue(true);
  comeBack();
  await jest.advanceTimersByTimeAsync(100);
  expect(get().startedAt).toBeGreaterThanOrEqual(Date.now() - 100);
  expect(asks).toHaveBeenCalledTimes(1);
});
