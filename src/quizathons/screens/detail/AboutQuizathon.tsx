/*
 * Draws the card with the dates, the number of quizzes and the description of an event. The whole
 * card is one press target that flips a local flag, and that flag sets the length of the text, the
 * words below it and the icon together.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { formatDateTime } from '@/core/kit/dates';
import type { Quizathon } from '@/core/services/records/quizathon';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { Icon } from '@/widgets/Icon';
import { Tappable } from '@/widgets/Tappable';
import { quizathonDetailStyle } from './quizathonDetailStyle';

/** When it is, how many quizzes it has, and what it is about. A press shows all of the text. */
export function AboutQuizathon({ quizathon }: { quizathon: Quizathon }) {
  const colors = useColors();
  const styles = quizathonDetailStyle(colors);
  const text = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  // Kept here and not by the page, so the card starts closed whenever it is mounted anew.
  const [isOpen, setIsOpen] = useState(false);
  // Each value is text or a number. An empty date text is filtered out below together with its
  // heading, while a count of 0 stays, because the filter compares strictly with the empty string.
  // A missing count is shown as 0.
  const facts = [
    { name: textKeys.startDate, value: formatDateTime(quizathon.startDate).date },
    { name: textKeys.endDate, value: formatDateTime(quizathon.endDate).date },
    { name: textKeys.quizzes, value: quizathon.totalAssociatedMcqCount ?? 0 },
  ];
  // `numberOfLines` of undefined lifts the limit, so the open card shows the full description and
  // the closed one at most two lines.
  return (
    <Tappable
      testID="quizathonDetail.about"
      aria-expanded={isOpen}
      onPress={() => setIsOpen(!isOpen)}
      style={styles.card}
    >
      <View style={styles.facts}>
        {facts
          .filter(({ value }) => value !== '')
          .map(({ name, value }) => (
            <View key={name.key} style={styles.fact}>
              <AppText style={[text.caption2Medium, text.labelsSecondary, styles.capitals]}>
                {translationFn(name)}
              </AppText>
              <AppText style={text.bodyBold}>{value}</AppText>
            </View>
          ))}
      </View>
      <AppText numberOfLines={isOpen ? undefined : 2} style={[text.bodyMedium, styles.words]}>
        {quizathon.description}
      </AppText>
      <View style={styles.more}>
        <AppText style={text.captionBold}>
          {translationFn(isOpen ? textKeys.lessDetail : textKeys.moreDetail)}
        </AppText>
        <Icon name={isOpen ? 'expandLess' : 'expandMore'} size={18} />
      </View>
    </Tappable>
  );
}
