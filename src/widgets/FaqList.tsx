/*
 * Draws numbered questions in a card and shows the answer below those that are open. Which ones
 * are open is the caller's to keep: a press merely reports the place of the question, so the
 * caller decides whether several may be open at once. Texts arrive as keys and are translated
 * while drawing.
 */
import { StyleSheet, View } from 'react-native';
import { useCustomTranslation } from '@/core/services/translation';
import { stylesFor } from '@/core/theme/stylesFor';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { textKeys, type TextKey } from '@/texts/textKeys';
import { AppText } from './AppText';
import { Icon } from './Icon';
import { Tappable } from './Tappable';

/**
 * The key of the question also identifies its row, so a question may stand in a list just once.
 * The same goes for the points within an answer.
 */
export type Faq = { question: TextKey; answer: TextKey; answerInBulletPoints?: readonly TextKey[] };

type Props = {
  faqs: readonly Faq[];
  /** The places of those that show their answer, from 0. */
  open: readonly number[];
  /**
   * Called for an open question as for a closed one, so the caller has to toggle. The place counts
   * from 0, unlike the number on the screen: place 0 is shown as "1." and has the test id `faq.1`.
   */
  onPress: (at: number) => void;
};

/** Questions that open to their answers. */
export function FaqList({ faqs, open, onPress }: Props) {
  const colors = useColors();
  const styles = faqListStyles(colors);
  const { translationFn } = useCustomTranslation();
  // The line is drawn above each question from the second on, which leaves none at the top or
  // bottom of the card.
  return (
    <View style={styles.section}>
      <AppText role="heading" style={textStyles(colors).largeHeadlineBold}>
        {translationFn(textKeys.faq)}
      </AppText>
      <View style={styles.list}>
        {faqs.map((faq, at) => (
          <View key={faq.question.key} style={at > 0 && styles.border}>
            <Question
              faq={faq}
              number={at + 1}
              isOpen={open.includes(at)}
              onPress={() => onPress(at)}
            />
          </View>
        ))}
      </View>
    </View>
  );
}

type QuestionProps = { faq: Faq; number: number; isOpen: boolean; onPress: () => void };

function Question({ faq, number, isOpen, onPress }: QuestionProps) {
  // The empty list stands in for missing points, so that the answer can be drawn the same way with
  // or without them.
  const { question, answer, answerInBulletPoints = [] } = faq;
  const colors = useColors();
  const styles = faqListStyles(colors);
  const { bodySemiBold, bodyMedium, labelsSecondary } = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  const answerStyle = [bodyMedium, labelsSecondary, styles.text];
  // The answer lies inside the pressable part too, so a press on it counts as one on the question.
  return (
    <Tappable
      testID={`faq.${number}`}
      aria-expanded={isOpen}
      onPress={onPress}
      style={styles.question}
    >
      <View style={styles.questionLine}>
        <AppText style={[bodySemiBold, styles.words, styles.text]}>
          {`${number}. ${translationFn(question)}`}
        </AppText>
        <Icon name={isOpen ? 'remove' : 'add'} size={15} />
      </View>
      {isOpen ? (
        <View style={styles.answer}>
          <AppText style={answerStyle}>{translationFn(answer)}</AppText>
          {answerInBulletPoints.map((point) => (
            <AppText key={point.key} style={answerStyle}>{`•  ${translationFn(point)}`}</AppText>
          ))}
        </View>
      ) : null}
    </Tappable>
  );
}

/**
 * The 27 at the end of an answer is the icon's 15 and the gap of 12 before it, so the answer ends
 * where the words of the question do. A change to either has to be made here as well.
 */
const faqListStyles = stylesFor((colors) =>
  StyleSheet.create({
    section: { gap: 20 },
    list: {
      paddingHorizontal: 16,
      borderRadius: 20,
      backgroundColor: colors.backgroundThemeSecondary,
    },
    border: { borderTopWidth: StyleSheet.hairlineWidth, borderColor: colors.separatorNonOpaque },
    question: { paddingVertical: 14 },
    questionLine: { flexDirection: 'row', alignItems: 'center', gap: 12 },
    words: { flex: 1 },
    text: { lineHeight: 20 },
    answer: { gap: 6, paddingTop: 8, paddingEnd: 27 },
  }),
);
