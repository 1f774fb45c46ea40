/*
 * Drives the whole create screen by test IDs, with fetch replaced by canned replies. The first
 * test checks that the draft keeps what the form asked for; the second checks when an unpaid draft
 * is deleted. The order of the presses matters, because each button appears only after the step
 * before it.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { navigation } from '@/core/navigation/navigation';
import { RouteContext } from '@/core/navigation/useRoute';
import { appState } from '@/core/services/appState';
import { generalSlice } from '@/core/store/general';
import { BottomSheetHost } from '@/widgets/BottomSheetHost';
import { ArenaCreateController } from './ArenaCreateController';

// Jest hoists these mocks above the imports, so they are in force before the controller is loaded.
jest.mock('@/assets/lottie', () => ({ animations: {} }));
jest.mock('@/platform/LottieView', () => ({ LottieView: () => null }));

/**
 * The button may appear only after a reply, hence the long wait. The 50 ms inside act let the
 * promises and state updates that the press has started settle.
 */
const press = async (id: string) => {
  const button = await screen.findByTestId(id, {}, { timeout: 4_000 });
  await act(async () => {
    fireEvent.press(button);
    await new Promise((resolve) => setTimeout(resolve, 50));
  });
};

test('the host pays the fee that they have set, although the reply names nothing but the arena', async () => {
  appState.set({ userInfo: { userId: 'u1', token: 't', name: 'Asha' } });
  // Only the create call gets data, and that is a bare id.
  global.fetch = jest.fn(async (url: string) => {
    const data = url.includes('quiz/create') ? { _id: 'a1' } : undefined;
    return new Response(JSON.stringify({ code: 200, status: 'created', data }));
  }) as never;
  render(
    <RouteContext value={navigation.getCurrentRoute()}>
      <ArenaCreateController />
      <BottomSheetHost />
    </RouteContext>,
  );
  await press('arenaCreate.create');
  await press('confirmationDialog.confirm');
  // With nothing but the id in the reply, the fee must come from the form that was merged into the
  // draft.
  expect(screen.getByTestId('arenaPayment.fee')).toHaveTextContent('5 zelks');
  expect(screen.getByText('Capacity: 25')).toBeOnTheScreen();
});

test('an arena that its host has left, and that nobody has paid for, is given up', async () => {
  // Enough for the fee, so that the create button leads to the confirmation and not to buying
  // Zelks.
  generalSlice.updateZelksAmount(100);
  const calls: string[] = [];
  // A promise runs its executor at once, so refuse is the real resolver before the first fetch.
  // Until it is called, the order stays unanswered.
  let refuse = () => {};
  const refusal = new Promise<void>((resolve) => (refuse = resolve));
  global.fetch = jest.fn(async (url: string) => {
    calls.push(url);
    const isOrder = url.includes('quiz/register');
    if (isOrder) await refusal;
    const status = isOrder ? 'insufficient_balance' : 'success';
    const answers = { 'zelk/balance': 100, 'quiz/create': { _id: 'a2' } };
    const data = Object.entries(answers).find(([path]) => url.includes(path))?.[1];
    return new Response(JSON.stringify({ code: 200, status, data }));
  }) as never;
  const { unmount } = render(
    <RouteContext value={navigation.getCurrentRoute()}>
      <ArenaCreateController />
      <BottomSheetHost />
    </RouteContext>,
  );
  for (const id of ['arenaCreate.create', 'confirmationDialog.confirm', 'payment.pay']) {
    await press(id);
  }
  unmount();
  const isDropped = () => calls.some((url) => url.endsWith('mcq/delete'));
  // The order is still open here, so the payment might yet succeed and the arena must not be
  // deleted. Only the refusal allows that.
  expect(isDropped()).toBe(false);
  refuse();
  await waitFor(() => expect(isDropped()).toBe(true));
});
