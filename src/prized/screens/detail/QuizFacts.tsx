/*
 * Sets out six facts in three lines of two: date and questions, time and participants, duration
 * and registrations. QuizFacts turns each value into text, with an empty text for one that is not
 * worth showing, and Fact draws it with its icon.
 */
import { View } from 'react-native';
import type { IconName } from '@/assets/icons';
import { convertToDDMMYYYY, formatDateTime, formatDuration } from '@/core/kit/dates';
import { sentenceCase } from '@/core/kit/text';
import type { Mcq } from '@/core/services/records/mcq';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { textKeys, type TextKey } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { Icon } from '@/widgets/Icon';
import { prizedQuizDetailUIStyles } from './prizedQuizDetailUIStyles';

/** When the quiz is, how long it takes, and how many people are in it. */
export function QuizFacts({ quiz }: { quiz: Mcq }) {
  const colors = useColors();
  const styles = prizedQuizDetailUIStyles(colors);
  const { translationFn } = useCustomTranslation();
  // With a name translated as 'participants', 12 gives 'Participants: 12' and 0 gives an empty
  // text, which takes the icon away too. A missing count also fails the comparison and is left
  // out.
  const count = (name: TextKey, number: number) =>
    number > 0 ? `${sentenceCase(translationFn(name))}: ${number}` : '';
  // A missing number of questions is shown as 0, so that fact is there in any case. A missing
  // duration is left empty, while one of 0 seconds would still be formatted.
  const { startDate, allottedTimeInSeconds: seconds, questionCount = 0 } = quiz;
  return (
    <View style={styles.facts}>
      <View style={styles.spread}>
        <Fact icon="calendarMonth" text={convertToDDMMYYYY(startDate) ?? ''} />
        <Fact icon="quiz" text={`${questionCount} ${translationFn(textKeys.questions)}`} />
      </View>
      <View style={styles.spread}>
        <Fact icon="schedule" text={formatDateTime(startDate).time} />
        <Fact icon="people" text={count(textKeys.participants, quiz.participantCount)} />
      </View>
      <View style={styles.spread}>
        <Fact icon="history" text={seconds === undefined ? '' : formatDuration(seconds)} />
        <Fact icon="groups" text={count(textKeys.registrations, quiz.registrationCount)} />
      </View>
    </View>
  );
}

/** Keeps its half of the line also when there is nothing to say. */
function Fact({ icon, text }: { icon: IconName; text: string }) {
  const colors = useColors();
  const styles = prizedQuizDetailUIStyles(colors);
  // Returning null for an empty text would let the other fact stretch over the whole line, since
  // styles.fact gives each of them flex: 1.
  return (
    <View style={styles.fact}>
      {text ? <Icon name={icon} size={20} color={colors.iconsSecondary} /> : null}
      <AppText style={[textStyles(colors).bodySemiBold, styles.factText]}>{text}</AppText>
    </View>
  );
}
