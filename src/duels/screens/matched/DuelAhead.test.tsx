/*
 * Checks on a fake clock when the play is built and when it takes the place of the screen before
 * the duel. The duel starts 10 seconds after the setup, and its detail is answered at once. No
 * navigator is rendered: the component gets its route through `RouteContext`, and the tests read
 * the navigation state directly.
 */
import { act, render } from '@testing-library/react-native';
import { serverClock } from '@/core/kit/serverClock';
import { uncheckedNavigation as navigation } from '@/core/navigation/navigation';
import { RouteContext } from '@/core/navigation/useRoute';
import type { Duel } from '@/core/services/records/mcq';
import { quizzesSlice } from '@/core/store/quizzes';
import { prizedQuizService } from '@/quiz/services/prizedQuizService';
import { DuelAhead } from './DuelAhead';

jest.mock('@/live/parts/play/preparePlay', () => ({ preparePlay: () => undefined }));

/**
 * Moves the fake timers and lets promises settle between them. `act` applies the state updates
 * before the next line looks.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const names = () => navigation.getRoutes().map(({ name }) => name);
const measure = jest.spyOn(serverClock, 'measure');
const ahead = () => navigation.getState().preloadedRoutes.map(({ name }) => name);

beforeEach(async () => {
  jest.useFakeTimers();
  measure.mockResolvedValue(true);
  // Follows the faked `Date`, so that advancing the timers also brings the start nearer.
  jest.spyOn(serverClock, 'now').mockImplementation(() => Date.now());
  const by = { userId: 'u1', userName: 'Asha' };
  const startDate = new Date(Date.now() + 10_000).toISOString();
  const duel = { _id: 'd1', createdBy: by, opponentUser: by, startDate } as Duel;
  jest.spyOn(prizedQuizService, 'getQuizMinimalDetail').mockResolvedValue({
    code: 200,
    status: 'success',
    // It may leave out what the duel's own record says.
    data: { _id: 'd1', questionCount: 5 } as Duel,
  });
  // `Home` lies below, which lets the tests tell a replaced screen from one pushed on top.
  navigation.reset([{ name: 'Home' }, { name: 'ChallengeMatchedController' }]);
  render(
    <RouteContext value={navigation.getCurrentRoute()}>
      <DuelAhead duel={duel} />
    </RouteContext>,
  );
  await pass(0);
});
afterEach(() => jest.useRealTimers());

test('the play is built while the players look at each other, and opens on the second', async () => {
  await pass(2000);
  expect(ahead()).toEqual(['ChallengeParticipationController']);
  // Remembered to prove at the end that the very screen built ahead is opened, and not a second
  // one.
  const [{ key }] = navigation.getState().preloadedRoutes;
  // What the duel home below does when its list comes late.
  quizzesSlice.clearChallengesList();
  // This makes 9 seconds in all, one short of the start. The next 2 seconds pass it.
  await pass(7000);
  expect(names()).toEqual(['Home', 'ChallengeMatchedController']);
  await pass(2000);
  expect(names()).toEqual(['Home', 'ChallengeParticipationController']);
  expect(navigation.getCurrentRoute().key).toBe(key);
  expect(quizzesSlice.get().quizById.d1).toMatchObject({ questionCount: 5 });
});

test('a screen that a link has opened meanwhile stays; the duel goes on when the player is back', async () => {
  await act(async () => navigation.push('PrizedQuizDetail'));
  // Well past the start at 10 seconds, but another route is on top, so the duel must hold back.
  await pass(13_000);
  expect(names()).toEqual(['Home', 'ChallengeMatchedController', 'PrizedQuizDetail']);
  await act(async () => navigation.pop());
  await pass(1000);
  expect(names()).toEqual(['Home', 'ChallengeParticipationController']);
});

test('on a phone that has slept, the duel begins soon after the service tells the time again', async () => {
  // As long as the clock counts as jumped and cannot be measured, even 100 seconds must not open a
  // duel due after 10.
  const hasJumped = jest.spyOn(serverClock, 'hasJumped').mockReturnValue(true);
  measure.mockResolvedValue(false);
  await pass(100_000);
  expect(names()).toEqual(['Home', 'ChallengeMatchedController']);
  // A measurement that succeeds also ends the jump, so both change together.
  measure.mockImplementation(async () => {
    hasJumped.mockReturnValue(false);
    return true;
  });
  await pass(6_000);
  expect(names()).toEqual(['Home', 'ChallengeParticipationController']);
  hasJumped.mockRestore();
});
