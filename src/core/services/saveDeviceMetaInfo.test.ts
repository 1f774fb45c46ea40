/*
 * Checks that saveDeviceMetaInfo merges a change into the stored settings and into the app's state
 * separately, and that overlapping calls do not undo each other.
 */
import { appState } from './appState';
import { saveDeviceMetaInfo } from './saveDeviceMetaInfo';
import { storageService } from './storage';

const stored = storageService.getUserDeviceMetaInfo;

test('a theme chosen in an old tab leaves what another tab has kept since', async () => {
  appState.set({ userDeviceMetaInfo: { language: 'en' } });
  await storageService.updateUserDeviceMetaInfo({ language: 'hi', userId: 'u2' });
  // The app's state has no userId while the stored settings name u2, so isOwnMap is false and the
  // flag is not written.
  await storageService.setDataInUserActionBasedInfo('lastSeenVNR', 900);
  await saveDeviceMetaInfo({ darkMode: true });
  expect(await stored()).toEqual({ language: 'hi', userId: 'u2', darkMode: true });
  expect(appState.get().userDeviceMetaInfo).toEqual({ language: 'en', darkMode: true });
  // The other tab's player has seen no rating yet.
  expect(await storageService.getUserActionBasedInfo()).toBeNull();
});

test('settings that change at the same time are all kept', async () => {
  await storageService.removeUserDeviceMetaInfo();
  appState.set({ userDeviceMetaInfo: null });
  // Both calls start before either has written, so the second must read the record only after the
  // first has stored its language.
  await Promise.all([
    saveDeviceMetaInfo({ language: 'hi' }),
    saveDeviceMetaInfo({ isOnboardingGuidedTourSeen: true }),
  ]);
  expect(await stored()).toEqual({ language: 'hi', isOnboardingGuidedTourSeen: true });
});
