/*
 * Tests the settings screen through its controller, with the service's replies set by answerCalls.
 * The first test edits the profile of a player whose record is missing or nearly empty and looks
 * at what is sent. The second opens the screen after changes made elsewhere and waits until
 * appState has them.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { routes } from '@/core/config/routes';
import { uncheckedNavigation as navigation } from '@/core/navigation/navigation';
import { RouteContext } from '@/core/navigation/useRoute';
import { appState } from '@/core/services/appState';
import { credentials } from '@/identity/services/credentials';
import { answerCalls } from '@/identity/testing/answerCalls';
import { BottomSheetHost } from '@/widgets/BottomSheetHost';
import { SettingsController } from './SettingsController';

jest.mock('@/assets/lottie', () => ({ animations: {} }));

/**
 * The routes are reset before the render, because the context takes its value from the current
 * route, which is then settings with home below it.
 */
const openSettings = () => {
  navigation.reset([{ name: routes.home }, { name: routes.settings }]);
  return render(
    <RouteContext value={navigation.getCurrentRoute()}>
      <SettingsController />
      <BottomSheetHost />
    </RouteContext>,
  );
};

const asha = { userId: 'u1', token: 't1', name: 'Asha', email: 'asha@example.com' };

// None of these replies holds a name or an e-mail, so what the sheet shows has to come from the
// signed-in user, whom useProfile puts under the record.
test.each([
  ['an empty record', { status: 'success', data: {} }],
  ['no record', { status: 'not_found' }],
  ['a short record', { status: 'success', data: { _id: 'u1' } }],
])('of a player with %s, only what is known is shown and sent', async (_, profile) => {
  appState.set({ userInfo: asha, userDeviceMetaInfo: {} });
  const saved = { status: 'success', data: { _id: 'u1' } };
  const calls = answerCalls({ '/parent': profile, 'profile/info': saved });
  openSettings();
  fireEvent.press(await screen.findByTestId('settings.edit'));
  expect(screen.getByTestId('settings.name')).toHaveTextContent('Asha');
  expect(screen.getByTestId('settings.email')).toHaveTextContent('asha@example.com');

  fireEvent.press(await screen.findByTestId('settings.editSheet.birthday'));
  fireEvent.press(screen.getByTestId('datePicker.1'));
  fireEvent.press(screen.getByTestId('settings.save'));
  // Saving goes on after the press, so the last call is polled. Before the first call at(-1) gives
  // undefined, and the optional chaining turns that into another try.
  await waitFor(() => expect(calls.at(-1)?.name).toBe('profile/info'));
  expect(calls.at(-1)?.body).toMatchObject({ dob: expect.any(String) });
  // The record had no interests and the player chose none, so the key must be missing from the
  // request.
  expect(calls.at(-1)?.body).not.toHaveProperty('interest');
});

test('what the player has changed elsewhere is known in the whole app', async () => {
  appState.set({
    userInfo: { ...asha, email: undefined },
    userDeviceMetaInfo: { userId: asha.userId },
  });
  const credential = { username: '9876543210', password: 'secret' };
  jest.spyOn(credentials, 'read').mockResolvedValue(credential);
  const imageUrl = 'https://pictures/new.png';
  const profile = { name: 'Asha K', email: asha.email, profilePhoto: { imageId: 'p', imageUrl } };
  answerCalls({
    '/parent': { status: 'success', data: profile },
    'email/verification/check': { status: 'success' },
    'mobile/verification/check': { status: 'pending' },
    '/parent/in': { status: 'success', data: { ...asha, ...profile, emailVerified: true } },
  });
  openSettings();
  // The e-mail was taken out of the signed-in user above, and emailVerified stands in the reply to
  // '/parent/in' alone. Finding both in appState shows that the new sign-in was taken over, though
  // the mobile check is still pending.
  await waitFor(() =>
    expect(appState.getUser()).toMatchObject({ ...profile, emailVerified: true }),
  );
});
