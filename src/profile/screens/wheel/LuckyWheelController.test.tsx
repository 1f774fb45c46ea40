/*
 * Plays one long story through the wheel screen: a claim whose answer is lost, a second try that
 * succeeds, then a change of player. The faked service remembers whose prize it has booked, so it
 * can call the wheel already spun while the screen still has a win to show. Time and the return to
 * the app are faked too.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { routes } from '@/core/config/routes';
import { navigation } from '@/core/navigation/navigation';
import { RouteContext } from '@/core/navigation/useRoute';
import { appState } from '@/core/services/appState';
import { connection } from '@/platform/connection';
import { luckyWheelService } from '../../services/luckyWheelService';
import { LuckyWheelController } from './LuckyWheelController';

jest.mock('@/widgets/Celebration', () => ({ Celebration: () => null }));

/**
 * Keeps the registered listeners so that the test can fire them itself; the function returned
 * below takes one out again.
 */
const listeners = new Set<Parameters<typeof connection.onReturn>[0]>();
jest.spyOn(connection, 'onReturn').mockImplementation((listener) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
});

/** The player looks at the app again, after a while in another one. */
const lookAgain = () =>
  act(async () => {
    // Moves the clock without running timers, like time spent in another app. The 100 ms
    // afterwards let work started by the listeners go on.
    jest.setSystemTime(Date.now() + 3_000);
    listeners.forEach((listener) => listener('short'));
    await jest.advanceTimersByTimeAsync(100);
  });
const pass = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(1_000 * seconds));
const signIn = (userId: string) => appState.set({ userInfo: { userId, token: 't', name: 'Asha' } });

const option = { _id: 'o', type: 'zelk', title: '25 Zelks' } as const;
const spin = { index: 0, claim: { allottedOption: 'f0', spinnerId: 's' } };
const success = { code: 200, status: 'success' };
const alreadySpun = { code: 200, status: 'already_spun_the_wheel' };

test('what a spin has won stays, whatever the wheel says of it since, until another player comes', async () => {
  jest.useFakeTimers();
  signIn('a');
  /** The service has booked the prize of these players. */
  const booked = new Set<string>();
  // Asked at each call, so both fakes follow whoever is signed in at that moment.
  const player = () => appState.getUser()?.userId ?? '';
  jest
    .spyOn(luckyWheelService, 'getLuckyWheel')
    .mockImplementation(async () =>
      booked.has(player()) ? alreadySpun : { ...success, data: { options: [option], spin } },
    );
  let isLineGood = false;
  jest.spyOn(luckyWheelService, 'postClaimLuckyWheel').mockImplementation(async () => {
    // Booked before the answer is chosen, so the claim counts even when the reply is a failure.
    booked.add(player());
    return isLineGood ? success : { code: 500, status: 'failure' };
  });
  navigation.reset([{ name: routes.luckyWheel }]);
  render(
    <RouteContext value={navigation.getCurrentRoute()}>
      <LuckyWheelController />
    </RouteContext>,
  );
  await pass(1);
  fireEvent.press(screen.getByTestId('wheel.spin'));
  // The answer to the claim gets lost, and the player looks away.
  await pass(12);
  await lookAgain();
  isLineGood = true;
  fireEvent.press(screen.getByTestId('wheel.spin'));
  await pass(2);
  await lookAgain();
  // The first claim was booked, so the wheel now answers that it was already spun. The screen must
  // not show that as claimed while this second try is under way.
  expect(screen.queryByTestId('wheel.claimed')).toBeNull();
  await pass(8);
  expect(screen.getByTestId('wheel.won')).toHaveTextContent(/25 Zelks/);
  await lookAgain();
  expect(screen.getByTestId('wheel.won')).toHaveTextContent(/25 Zelks/);

  // No prize is booked for 'b', so the wheel offers a fresh spin, and what 'a' has won must be
  // gone.
  act(() => signIn('b'));
  await pass(1);
  expect(screen.queryByTestId('wheel.won')).toBeNull();
  expect(screen.getByTestId('wheel.spin')).toBeVisible();
});
