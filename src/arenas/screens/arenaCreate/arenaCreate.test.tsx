import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { navigation } from '@/core/navigation/navigation';
import { RouteContext } from '@/core/navigation/useRoute';
import { appState } from '@/core/services/appState';
import { BottomSheetHost } from '@/widgets/BottomSheetHost';
import { ArenaCreateController } from './ArenaCreateController';

jest.mock('@/assets/lottie', () => ({ animations: {} }));
jest.mock('@/platform/LottieView', () => ({ LottieView: () => null }));

const press = (id: string) =>
  act(async () => {
    fireEvent.press(screen.getByTestId(id));
    await new Promise((resolve) => setTimeout(resolve, 50));
  });

test('the host pays the fee that they have set, although the reply names nothing but the arena', async () => {
  appState.set({ userInfo: { userId: 'u1', token: 't', name: 'Asha' } });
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
  expect(screen.getByTestId('arenaPayment.fee')).toHaveTextContent('5 zelks');
  expect(screen.getByText('Capacity: 25')).toBeOnTheScreen();
});
