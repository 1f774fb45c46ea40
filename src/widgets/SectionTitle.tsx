/*
 * Draws a section's title as a heading in upper case, in the caption style and secondary label
 * colour of the theme, with its letters spaced only while the language is `en`.
 */
import { StyleSheet } from 'react-native';
import { useAppProvider } from '@/core/services/useAppProvider';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { AppText } from './AppText';

/** The small spaced capitals over a section. */
export function SectionTitle({ text }: { text: string }) {
  const { captionBold, labelsSecondary } = textStyles(useColors());
  const { language } = useAppProvider();
  return (
    <AppText
      role="heading"
      style={[captionBold, labelsSecondary, styles.title, language === 'en' && styles.spaced]}
    >
      {text}
    </AppText>
  );
}

/**
 * `flexShrink` lets a long title give way to what shares its line.
 */
const styles = StyleSheet.create({
  title: { flexShrink: 1, textTransform: 'uppercase' },
  // Letters of Hindi hang together.
  spaced: { letterSpacing: 2 },
});
