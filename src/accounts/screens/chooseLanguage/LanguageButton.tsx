/*
 * Draws one language as a radio button that holds no state: it compares its own language with the
 * selected one and reports taps to its parent.
 */
import { View } from 'react-native';
import type { Language } from '@/core/services/appState';
import { useColors } from '@/core/theme/useColors';
import { AppText } from '@/widgets/AppText';
import { Tappable } from '@/widgets/Tappable';
import { chooseLanguageUIStyles } from './chooseLanguageUIStyles';

/**
 * Each language is named in its own script. The Record type makes the compiler demand an entry
 * here when Language gains a member.
 */
const names: Record<Language, string> = { en: 'English', hi: 'हिंदी' };

type Props = {
  language: Language;
  selected: Language | undefined;
  onSelect: (language: Language) => void;
};

export function LanguageButton({ language, selected, onSelect }: Props) {
  const styles = chooseLanguageUIStyles(useColors());
  // False while selected is undefined, so neither button starts out checked.
  const isSelected = language === selected;
  return (
    <Tappable
      role="radio"
      aria-checked={isSelected}
      testID={`chooseLanguage.${language}`}
      onPress={() => onSelect(language)}
      style={[styles.language, isSelected && styles.selectedLanguage]}
    >
      <View style={styles.ring}>
        <View style={[styles.dot, isSelected && styles.selectedDot]} />
      </View>
      <AppText style={[styles.name, isSelected && styles.selectedName]}>{names[language]}</AppText>
    </Tappable>
  );
}
