/*
 * Saves the language a player picks, then leaves for home. The steps run in order: the language is
 * switched, the choice goes into the app's state, then into storage, and only after that does the
 * screen change.
 */
import { routes } from '@/core/config/routes';
import { useOneAtATime } from '@/core/kit/useOneAtATime';
import { navigation } from '@/core/navigation/navigation';
import { appState, type Language } from '@/core/services/appState';
import { useStorageService } from '@/core/services/storage';
import { useAppProvider } from '@/core/services/useAppProvider';
import { ChooseLanguageUI } from './ChooseLanguageUI';

export function ChooseLanguageController() {
  const { updateLanguage, setUserDeviceMetaInfo } = useAppProvider();
  const { updateUserDeviceMetaInfo } = useStorageService();

  const [choose, savingLanguage] = useOneAtATime(async (language: Language) => {
    await updateLanguage(language);
    // Read after the wait, so that changes made to the record meanwhile are kept.
    const { userDeviceMetaInfo } = appState.get();
    const settings = { ...userDeviceMetaInfo, language, isUserChooseLanguageOnStartup: true };
    // The app writes this record whole: a choice that only the device knew would be lost again.
    setUserDeviceMetaInfo(settings);
    await updateUserDeviceMetaInfo(settings);
    // Replaced, not pushed, so back does not return to the choice.
    navigation.replace(routes.home);
  });
  return <ChooseLanguageUI onSelectLanguage={choose} savingLanguage={savingLanguage} />;
}
