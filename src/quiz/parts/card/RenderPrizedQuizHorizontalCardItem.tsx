/*
 * Draws one quiz as a card for a horizontal row and reports presses to the row's owner. A single
 * `Mcq` record feeds the banner, the prize, the title, the optional slot bar, the times and the
 * button. Both kinds of press leave through one callback: the card sends `action: 'detail'`, while
 * the button sends its own `data` and no `action`. The helpers below the card work out the start
 * time and the places text, and use the same themed styles.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { homeImages } from '@/assets/images/home';
import { formatDateTime } from '@/core/kit/dates';
import { formatSingularPlural, formatString } from '@/core/kit/text';
import type { Mcq } from '@/core/services/records/mcq';
import { useCustomTranslation } from '@/core/services/translation';
import { stylesFor } from '@/core/theme/stylesFor';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { ProPassExclusiveChip } from '@/pass/parts/ProPassExclusiveChip';
import { Picture } from '@/platform/Picture';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { usePageWidth } from '@/widgets/usePageWidth';
import { QuizActionButton, type QuizButtonPress } from '../button/QuizActionButton';
import { useQuizMoments } from '../useQuizMoments';
import { CardBanner } from './CardBanner';
import { CardFrame } from './CardFrame';
import { PrizeLine } from './PrizeLine';
import { getCardSize } from './quizCardSize';
import { SlotBar } from './SlotBar';

/** From the card itself, or from its button, whose own record is `data`. */
export type QuizPress = { quiz: Mcq } & (
  { action: 'detail'; data?: undefined } | { action?: undefined; data: QuizButtonPress }
);

type Props = {
  item: Mcq;
  /**
   * The card is wrapped in `memo`, which compares props by identity: an owner that passes a new
   * function on each render makes the cards draw again each time.
   */
  onQuizzesItemOrButtonPress: (press: QuizPress) => void;
};

/** One quiz with prizes in a row of them. */
export const RenderPrizedQuizHorizontalCardItem = memo(function PrizedQuizCard(props: Props) {
  const { item: quiz, onQuizzesItemOrButtonPress } = props;
  const colors = useColors();
  const styles = prizedQuizHorizontalCardStyle(colors);
  const text = textStyles(colors);
  // The size depends on the page width alone, not on the quiz: a page of 400 points gives a width
  // of 240 and a height of 120 + 195 = 315.
  const size = getCardSize(usePageWidth());
  // Called for its effect alone, as no result is used here. Being a hook, it has to stay above any
  // condition.
  useQuizMoments(quiz);
  return (
    <CardFrame
      testID={`quizCard.${quiz._id}`}
      label={quiz.title}
      onPress={() => onQuizzesItemOrButtonPress({ action: 'detail', quiz })}
      {...size}
    >
      <ProPassExclusiveChip mcqType={quiz.mcqType} />
      {quiz.mcqType === 'knockout' ? (
        <Picture source={homeImages.imgKnockoutChip} style={styles.knockoutChip} />
      ) : null}
      <CardBanner address={quiz.thumbnailImage?.cfUrl} />
      <View style={styles.body}>
        <PrizeLine rupees={quiz.overallPrizePoolInInr} />
        <AppText
          aria-hidden
          numberOfLines={1}
          style={[text.bodySemiBold, text.labelsSecondary, styles.title]}
        >
          {quiz.title}
        </AppText>
        {quiz.isRegistrationLimited ? <SlotBar quiz={quiz} /> : null}
        <TimeAndPlaces quiz={quiz} />
        <QuizActionButton
          testID={`quizCard.${quiz._id}.button`}
          mcqInfo={quiz}
          onPressHandler={(data) => onQuizzesItemOrButtonPress({ data, quiz })}
          customOptions={{
            defaultColor: colors.labelsPrimary,
            textColor: colors.backgroundPrimary,
            gradientStyle: styles.button,
            textStyle: text.captionSemiBold,
          }}
        />
      </View>
    </CardFrame>
  );
});

/**
 * `accessible` joins the date, the time and the places into one stop for a screen reader.
 */
function TimeAndPlaces({ quiz }: { quiz: Mcq }) {
  const colors = useColors();
  const styles = prizedQuizHorizontalCardStyle(colors);
  const { captionRegular, labelsSecondary } = textStyles(colors);
  const line = [captionRegular, labelsSecondary, styles.line];
  // A missing or unreadable `startDate` is passed on as it is, so what stands here in that case is
  // up to `formatDateTime`.
  const { date, time } = formatDateTime(quiz.startDate);
  return (
    <View accessible style={styles.times}>
      <View>
        <AppText style={line}>{date}</AppText>
        <AppText style={line}>{time}</AppText>
      </View>
      <AppText numberOfLines={2} style={[line, styles.places]}>
        {usePlaces(quiz)}
      </AppText>
    </View>
  );
}

/**
 * A hook, since it reads the translations: its call within the JSX above must stay unconditional.
 */
function usePlaces(quiz: Mcq) {
  const { translationFn } = useCustomTranslation();
  // The defaults stand in for `undefined` only. They keep that word out of the text when the
  // record lacks its counts.
  const { registrationCount: count = 0, maxAllowedRegistrations = 0 } = quiz;
  if (quiz.isRegistrationLimited) {
    return formatString(translationFn(textKeys.placeholderSlotsFilledOfPlaceholder), {
      filledSlots: count,
      totalSlots: maxAllowedRegistrations,
    });
  }
  const { registration, registrations } = textKeys;
  const name = formatSingularPlural(
    count,
    translationFn(registration),
    translationFn(registrations),
  );
  // With a count of 0 the text is empty, so an unlimited quiz that nobody has joined shows its
  // date and time alone.
  return count > 0 ? `${count} ${name}` : '';
}

/**
 * The knockout chip hangs over the card's upper right corner and needs its `zIndex`, because the
 * banner is drawn after it. `places` is held to 55% of the row, so a long translation wraps
 * instead of crowding out the date.
 */
const prizedQuizHorizontalCardStyle = stylesFor((colors) =>
  StyleSheet.create({
    knockoutChip: { position: 'absolute', zIndex: 1, top: -15, right: -10, width: 60, height: 60 },
    body: { flex: 1, padding: 12, gap: 8 },
    title: { lineHeight: 20 },
    times: { flexDirection: 'row', justifyContent: 'space-between', gap: 8 },
    line: { lineHeight: 16 },
    places: { flexShrink: 1, maxWidth: '55%', textAlign: 'right' },
    button: { marginTop: 'auto' },
  }),
);
