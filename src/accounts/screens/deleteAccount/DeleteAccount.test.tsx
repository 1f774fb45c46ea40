/*
 * Checks that a deletion already confirmed goes no further once another screen covers the delete
 * screen. It renders the real controller with the sheet host and counts the calls that go out.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { routes } from '@/core/config/routes';
import { uncheckedNavigation as navigation } from '@/core/navigation/navigation';
import { RouteContext } from '@/core/navigation/useRoute';
import { appState } from '@/core/services/appState';
import { answerCalls } from '@/identity/testing/answerCalls';
import { BottomSheetHost } from '@/widgets/BottomSheetHost';
import { DeleteAccountController } from './DeleteAccountController';

jest.mock('../../services/googleAccount', () => ({ googleAccount: { forget: jest.fn() } }));

test('nothing is deleted while the player is in the quiz that has called them away', async () => {
  jest.useFakeTimers();
  // Moves the faked clock inside act, so that state changes caused by timers and promises are
  // rendered before the next step.
  const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
  const calls = answerCalls({});
  appState.set({ userInfo: { userId: 'u1', token: 't1', name: 'Asha' } });
  navigation.reset([{ name: routes.home }, { name: routes.deleteAccount }]);
  render(
    <RouteContext value={navigation.getCurrentRoute()}>
      <DeleteAccountController />
      <BottomSheetHost />
    </RouteContext>,
  );
  // Picks the fourth reason, opens the dialog and confirms. The order matters: Delete is disabled
  // until a reason is chosen.
  for (const id of ['reason.3', 'delete', 'dialog.delete']) {
    fireEvent.press(screen.getByTestId(`deleteAccount.${id}`));
    await pass(500);
  }
  expect(calls).toHaveLength(1);
  // The lobby now lies above the delete screen, while the deletion is still under way.
  act(() => navigation.push(routes.prizedQuizLobby, { data: { mcqId: 'q1' } }));
  // A whole minute passes on the faked clock, and the count must still be one.
  await pass(60_000);
  expect(calls).toHaveLength(1);
  jest.useRealTimers();
});
