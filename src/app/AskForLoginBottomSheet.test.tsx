/*
 * Checks how the login sheet ends without a press on its buttons: through navigation, or through a
 * sign-in that happens while it is open. The tests work on the real appState and navigation, which
 * they share, so each one first sets the state it needs.
 */
import { act, render, screen } from '@testing-library/react-native';
import { routes } from '@/core/config/routes';
import { navigation } from '@/core/navigation/navigation';
import { appState } from '@/core/services/appState';
import { askForLoginBottomSheetWithRef } from '@/core/services/askForLoginBottomSheetWithRef';
import { BottomSheetHost } from '@/widgets/BottomSheetHost';
import { AskForLoginBottomSheet } from './AskForLoginBottomSheet';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  ['a link opens another screen', () => navigation.push(routes.passDetail)],
  [
    'the player is signed in meanwhile',
    () => appState.set({ userInfo: { userId: 'u1', token: 't1', name: 'Asha' } }),
  ],
])('the question whether to log in goes when %s', (_, happen) => {
  // Begins as a visitor, whatever an earlier test has left in the state.
  appState.set({ userInfo: {} });
  render(
    <>
      <AskForLoginBottomSheet />
      <BottomSheetHost />
    </>,
  );
  act(() => askForLoginBottomSheetWithRef.showBottomSheet());
  expect(screen.getByTestId('askForLogin.login')).toBeOnTheScreen();
  act(happen);
  // The sheet may take a moment to close, so fake time runs on before the test looks for it.
  act(() => jest.advanceTimersByTime(500));
  expect(screen.queryByTestId('askForLogin.login')).toBeNull();
});

test('who turns out to be signed in while being asked gets where they wanted', () => {
  appState.set({ userInfo: {} });
  navigation.reset([{ name: routes.home }]);
  render(<AskForLoginBottomSheet />);
  const navigationParams = { screenName: routes.prizedQuizRegistration, mcqId: 'a1' };
  act(() => askForLoginBottomSheetWithRef.showBottomSheet({ navigationParams }));
  // The sheet is still open at this point, which goOn requires before it opens the wanted screen.
  act(() => appState.set({ userInfo: { userId: 'u1', token: 't1', name: 'Asha' } }));
  // The target is turned into a route: screenName becomes its name, and mcqId arrives under
  // params.data.
  expect(navigation.getCurrentRoute()).toMatchObject({
    name: routes.prizedQuizRegistration,
    params: { data: { mcqId: 'a1' } },
  });
});
