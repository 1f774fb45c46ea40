/*
 * Offers English and Hindi in a ChoiceSheet that starts at the language in use; changeLanguage
 * gets the code, such as 'hi', when Save is pressed and not at each choice.
 */
import type { Language } from '@/core/services/appState';
import { useAppProvider } from '@/core/services/useAppProvider';
import { textKeys } from '@/texts/textKeys';
import { ChoiceSheet } from './ChoiceSheet';

type Props = { changeLanguage: (language: Language) => void };

export function ChangeLanguageBottomSheetUI({ changeLanguage }: Props) {
  const { language, translationFn } = useAppProvider();
  return (
    <ChoiceSheet<Language>
      title={translationFn(textKeys.changeLanguage)}
      options={[
        { value: 'en', title: translationFn(textKeys.english) },
        { value: 'hi', title: translationFn(textKeys.hindi) },
      ]}
      current={language}
      onSave={changeLanguage}
    />
  );
}
