/*
 * Carries a chosen language into the app: it is applied through the app provider, then saved as
 * device meta info, and then the screen gives way to Home.
 */
import { routes } from '@/core/config/routes';
import { useOneAtATime } from '@/core/kit/useOneAtATime';
import { navigation } from '@/core/navigation/navigation';
import type { Language } from '@/core/services/appState';
import { saveDeviceMetaInfo } from '@/core/services/saveDeviceMetaInfo';
import { useAppProvider } from '@/core/services/useAppProvider';
import { InAllLanguages } from '@/widgets/letterRoom';
import { ChooseLanguageUI } from './ChooseLanguageUI';

export function ChooseLanguageController() {
  const { updateLanguage } = useAppProvider();

  const [choose, savingLanguage] = useOneAtATime(async (language: Language) => {
    await updateLanguage(language);
    await saveDeviceMetaInfo({ language, isUserChooseLanguageOnStartup: true });
    // Replaces this screen, so going back from Home does not lead here. If either await above
    // rejects, this line is not reached and the picker stays.
    navigation.replace(routes.home);
  });
  return (
    <InAllLanguages>
      <ChooseLanguageUI onSelectLanguage={choose} savingLanguage={savingLanguage} />
    </InAllLanguages>
  );
}
