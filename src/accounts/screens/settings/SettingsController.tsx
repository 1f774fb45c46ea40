/*
 * Holds the state of the settings screen and carries out what its UI asks for. One bottom sheet
 * serves all kinds of content, so the kind is set first and the sheet is presented after. The
 * profile comes from useProfile and is passed down with its setter, so a saved edit shows in the
 * rows. Opening sheets and links, changing theme or language and logging out each send an
 * analytics event with the route's name as flow.
 */
import { useState } from 'react';
import { appConfig } from '@/core/config/appConfig';
import { mixpanelEvents } from '@/core/config/mixpanelEvents';
import { routes } from '@/core/config/routes';
import { openUrlInBrowser } from '@/core/kit/openUrlInBrowser';
import { useOneAtATime } from '@/core/kit/useOneAtATime';
import { navigation } from '@/core/navigation/navigation';
import { useRoute } from '@/core/navigation/useRoute';
import { analytics } from '@/core/services/analytics';
import type { Language } from '@/core/services/appState';
import { navigateToComponent } from '@/core/services/navigateToComponent';
import { saveDeviceMetaInfo } from '@/core/services/saveDeviceMetaInfo';
import { useAppProvider } from '@/core/services/useAppProvider';
import { useUser } from '@/core/services/useUser';
import { useBottomSheetRef } from '@/widgets/useBottomSheetRef';
import { authManager } from '../../services/authManager';
import type { SheetKind } from './SettingsSheet';
import { SettingsUI, type LinkKind } from './SettingsUI';
import { useProfile } from './useProfile';

const events = mixpanelEvents.settings;

/**
 * The satisfies check demands an event for each SheetKind, so a new kind without one does not
 * compile.
 */
const sheetEvents = {
  edit: events.SETTINGS_EDIT_BASIC_INFO_CLICK,
  theme: events.SETTINGS_THEME_CHANGE_CLICK,
  language: events.SETTINGS_LANGUAGE_CHANGE_CLICK,
  emailVerification: events.SETTINGS_EDIT_BASIC_INFO_VERIFY_EMAIL,
  mobileNumberVerification: events.SETTINGS_EDIT_BASIC_INFO_VERIFY_MOBILE_NUMBER,
} satisfies Record<SheetKind, string>;

/**
 * Pairs each page with the event for opening it; a new LinkKind needs an entry here to compile.
 */
const links = {
  helpCenter: { url: appConfig.contactUsUrl, event: events.SETTINGS_HELP_CENTER_CLICK },
  termsOfUse: {
    url: appConfig.termsAndConditionsUrl,
    event: events.SETTINGS_TERMS_AND_CONDITIONS_CLICK,
  },
  privacyPolicy: { url: appConfig.privacyPolicyUrl, event: events.SETTINGS_PRIVACY_POLICY_CLICK },
} satisfies Record<LinkKind, object>;

export function SettingsController() {
  const route = useRoute();
  const { setDarkMode, updateLanguage } = useAppProvider();
  const user = useUser();
  const [profileInfo, setProfileInfo] = useProfile(user?.userId);
  // 'theme' is just a starting value, as openBottomSheet sets the wanted kind before it presents
  // the sheet.
  const [sheetKind, setSheetKind] = useState<SheetKind>('theme');
  const bottomSheetModalRef = useBottomSheetRef();
  const flow = { flow: route.name };

  const openBottomSheet = (kind: SheetKind) => {
    setSheetKind(kind);
    bottomSheetModalRef.present();
    analytics.trackEvent(sheetEvents[kind], flow);
  };
  // The event follows the opening: if openUrlInBrowser rejects, no event is sent.
  const openLink = async (kind: LinkKind) => {
    await openUrlInBrowser(links[kind].url);
    analytics.trackEvent(links[kind].event, flow);
  };
  // The theme is switched first, and saveDeviceMetaInfo is not awaited, so the player does not
  // wait for it.
  const changeDarkMode = (darkMode: boolean) => {
    setDarkMode(darkMode);
    void saveDeviceMetaInfo({ darkMode });
    analytics.trackEvent(events.SETTINGS_THEME_CHANGED, flow);
  };
  // Neither call is awaited; the event tells that the change was asked for, not that both have
  // finished.
  const changeLanguage = (language: Language) => {
    void updateLanguage(language);
    void saveDeviceMetaInfo({ language });
    analytics.trackEvent(events.SETTINGS_LANGUAGE_CHANGED, flow);
  };
  const [logoutUser] = useOneAtATime(async () => {
    // Before the sign-out: the event names the player.
    analytics.trackEvent(events.SETTINGS_LOGOUT_CLICK, flow);
    await authManager.logout();
    // Runs after logout has finished; if that throws, the player stays on this screen. Home is put
    // below login, so that the settings are no longer in the stack.
    navigation.reset([{ name: routes.home }, { name: routes.login }]);
  });
  return (
    <SettingsUI
      user={user}
      profileInfo={profileInfo}
      bottomSheetModalRef={bottomSheetModalRef}
      sheetKind={sheetKind}
      openBottomSheet={openBottomSheet}
      openLink={(kind) => void openLink(kind)}
      openScreen={(name) => navigateToComponent(name)}
      changes={{ setProfileInfo, changeDarkMode, changeLanguage }}
      logout={logoutUser}
      onBackPress={() => navigation.dismiss(route.key)}
    />
  );
}
