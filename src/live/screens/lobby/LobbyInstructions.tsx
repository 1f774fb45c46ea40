/*
 * Lists the instructions, terms and lifeline notes that mcqConfig holds as text keys.
 * LobbyInstructions chooses the lists, Card puts a heading over a box, and Lines turns the keys
 * into translated rows. Nothing depends on the quiz.
 */
import { memo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useCustomTranslation } from '@/core/services/translation';
import { stylesFor } from '@/core/theme/stylesFor';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { textKeys, type TextKey } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { mcqConfig } from '../../rules/mcqConfig';

/**
 * Without props, memo spares it the renders of its parent; the hooks inside can still cause one of
 * their own.
 */
export const LobbyInstructions = memo(function LobbyInstructions() {
  const styles = instructionStyles(useColors());
  return (
    <>
      <Card heading={textKeys.importantInstructions}>
        <Lines texts={mcqConfig.vnInstructions} bullet="•" />
        <View style={styles.divider} />
        <Lines texts={mcqConfig.vnTermsAndCondition} />
      </Card>
      <Card heading={textKeys.notes}>
        <Lines texts={mcqConfig.lifelineNotes} bullet="•" />
      </Card>
    </>
  );
});

function Card({ heading, children }: { heading: TextKey; children: ReactNode }) {
  const colors = useColors();
  const styles = instructionStyles(colors);
  const { translationFn } = useCustomTranslation();
  return (
    <View style={styles.section}>
      <AppText role="heading" style={textStyles(colors).headlineBold}>
        {translationFn(heading)}
      </AppText>
      <View style={styles.card}>{children}</View>
    </View>
  );
}

/**
 * Rows are told apart by entry.key, so a list must not hold the same text twice. They have no
 * common wrapper and so lie directly in the Card's box, whose gap spaces them and the divider
 * alike. The bullet is hidden from screen readers, which then read just the sentence.
 */
function Lines({ texts, bullet }: { texts: readonly TextKey[]; bullet?: string }) {
  const colors = useColors();
  const styles = instructionStyles(colors);
  const text = textStyles(colors).bodyMedium;
  const { translationFn } = useCustomTranslation();
  return texts.map((entry) => (
    <View key={entry.key} style={styles.line}>
      {bullet ? (
        <AppText aria-hidden style={text}>
          {bullet}
        </AppText>
      ) : null}
      <AppText style={[text, styles.text]}>{translationFn(entry)}</AppText>
    </View>
  ));
}

const instructionStyles = stylesFor((colors) =>
  StyleSheet.create({
    section: { gap: 10 },
    card: {
      gap: 10,
      padding: 16,
      borderRadius: 18,
      backgroundColor: colors.backgroundThemeSecondary,
    },
    divider: { height: 1, backgroundColor: colors.separatorLessOpaque },
    line: { flexDirection: 'row', gap: 8 },
    text: { flex: 1, lineHeight: 20 },
  }),
);
