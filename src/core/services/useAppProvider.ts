/*
 * Joins the whole app state, its setters, the translator and the shared handles into one object
 * for components, which are drawn anew when the state or the texts change.
 */
import { useSyncExternalStore } from 'react';
import { appState, type Language } from './appState';
import { askForLoginBottomSheetWithRef } from './askForLoginBottomSheetWithRef';
import { snackbarRef } from './snackbarRef';
import { changeLanguage, useCustomTranslation } from './translation';

/**
 * Made once outside the hook, so each setter stays the same function from one drawing to the next.
 */
const setters = {
  setUserInfo: (userInfo: ReturnType<typeof appState.get>['userInfo']) =>
    appState.set({ userInfo }),
  setUserDeviceMetaInfo: (
    userDeviceMetaInfo: ReturnType<typeof appState.get>['userDeviceMetaInfo'],
  ) => appState.set({ userDeviceMetaInfo }),
  setDarkMode: (darkMode: boolean) => appState.set({ darkMode }),
  // The state names the new language at once; the returned promise settles after the texts were
  // loaded or could not be.
  updateLanguage: (language: Language) => {
    appState.set({ language });
    return changeLanguage(language);
  },
};

/** The app context of every screen: who plays, the device's settings, texts and the handles. */
export function useAppProvider() {
  const state = useSyncExternalStore(appState.subscribe, appState.get, appState.get);
  const { translationFn } = useCustomTranslation();
  return { ...state, ...setters, translationFn, snackbarRef, askForLoginBottomSheetWithRef };
}
