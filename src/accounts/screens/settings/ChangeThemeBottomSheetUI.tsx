/*
 * Offers light and dark mode in a ChoiceSheet, which works with strings: the darkMode flag becomes
 * one of two names on the way in, and on Save dark gives changeDarkMode(true) and light gives
 * changeDarkMode(false).
 */
import { conditionalString } from '@/core/config/conditionalString';
import { useAppProvider } from '@/core/services/useAppProvider';
import { textKeys } from '@/texts/textKeys';
import { ChoiceSheet } from './ChoiceSheet';

const { dark, light } = conditionalString;

type Props = { changeDarkMode: (darkMode: boolean) => void };

export function ChangeThemeBottomSheetUI({ changeDarkMode }: Props) {
  const { darkMode, translationFn } = useAppProvider();
  return (
    <ChoiceSheet
      title={translationFn(textKeys.changeTheme)}
      options={[
        { value: light, title: translationFn(textKeys.lightMode), icon: 'lightMode' },
        { value: dark, title: translationFn(textKeys.darkMode), icon: 'darkMode' },
      ]}
      current={darkMode ? dark : light}
      onSave={(theme) => changeDarkMode(theme === dark)}
    />
  );
}
