/*
 * Renders the language screen and checks what a choice leaves behind in the stored settings, the
 * app state, the route and the translations. It also checks the room given to the letters of the
 * Hindi heading.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { routes } from '@/core/config/routes';
import { navigation } from '@/core/navigation/navigation';
import { appState } from '@/core/services/appState';
import { storageService } from '@/core/services/storage';
import { translationFn } from '@/core/services/translation';
import { textKeys } from '@/texts/textKeys';
import { ChooseLanguageController } from './ChooseLanguageController';

test('the chosen language joins the settings of the device, and Home opens in it once', async () => {
  appState.set({ userDeviceMetaInfo: { darkMode: true } });
  navigation.reset([{ name: routes.chooseLanguage }]);
  const store = jest.spyOn(storageService, 'updateUserDeviceMetaInfo');
  render(<ChooseLanguageController />);

  const proceed = screen.getByTestId('chooseLanguage.continue');
  // Nothing is chosen yet, so this press must store nothing. Of the two presses after the choice
  // only one may count, which the single call expected below confirms.
  fireEvent.press(proceed);
  fireEvent.press(screen.getByTestId('chooseLanguage.en'));
  fireEvent.press(screen.getByTestId('chooseLanguage.hi'));
  fireEvent.press(proceed);
  fireEvent.press(proceed);

  await waitFor(() => expect(navigation.getRoutes().map(({ name }) => name)).toEqual(['Home']));
  // The dark mode was set before the choice, so finding it here shows that the language is added
  // to the settings and does not replace them.
  const settings = { darkMode: true, language: 'hi', isUserChooseLanguageOnStartup: true };
  expect(store).toHaveBeenCalledTimes(1);
  expect(await storageService.getUserDeviceMetaInfo()).toEqual(settings);
  expect(appState.get()).toMatchObject({ language: 'hi', userDeviceMetaInfo: settings });
  expect(translationFn(textKeys.login)).toBe('लॉगिन');
});

test('both languages have room for their letters before one is chosen', () => {
  appState.set({ language: 'en' });
  render(<ChooseLanguageController />);
  // The Hindi heading is there although the app is in English. Its style may be a nested list, so
  // it is flattened before the padding is read.
  const { style } = screen.getByText('अपनी भाषा चुनें').props;
  expect(StyleSheet.flatten(style).paddingBottom).toBeGreaterThan(0);
});
