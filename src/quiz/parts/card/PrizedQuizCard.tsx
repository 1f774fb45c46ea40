/*
 * Draws a quiz as a card with its banner beside prize, title and time, and a row of actions below.
 * A press on the card, on a look-up button or on the quiz's button goes out through the same
 * callback, always with the quiz; either action or data tells which it was. Whether the quiz is
 * over decides what the lower row offers, and place decides whether the card tells the start or
 * the length. Feedback has a callback of its own.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { homeImages } from '@/assets/images/home';
import { formatDuration } from '@/core/kit/dates';
import type { Mcq } from '@/core/services/records/mcq';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { ProPassExclusiveChip } from '@/pass/parts/ProPassExclusiveChip';
import { Picture } from '@/platform/Picture';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { Icon } from '@/widgets/Icon';
import { PopupMenu } from '@/widgets/PopupMenu';
import { usePageWidth } from '@/widgets/usePageWidth';
import { isQuizOver } from '../../rules/isQuizOver';
import { QuizActionButton, type QuizButtonPress } from '../button/QuizActionButton';
import { LookUpButton } from '../LookUpButton';
import { useQuizMoments } from '../useQuizMoments';
import { CardBanner } from './CardBanner';
import { CardFrame } from './CardFrame';
import { PrizePool } from './PrizePool';
import { QuizCounts } from './QuizCounts';
import { StartTime } from './StartTime';

/** From the card itself or a button of its own; else `data` is what the quiz's button asks for. */
export type PrizedQuizPress = { item: Mcq } & (
  | { action: 'detail' | 'leaderboard' | 'response'; data?: undefined }
  | { action?: undefined; data: QuizButtonPress }
);

type Props = {
  item: Mcq;
  /** Both should stay the same: the cards are drawn anew with them. */
  onQuizzesItemOrButtonPress: (press: PrizedQuizPress) => void;
  /** Without it nobody is asked for an opinion. */
  openFeedback?: (quiz: Mcq) => void;
  /** Among the quizzes of an event day and hour stand above the card. */
  place?: 'list' | 'event';
};

/** A quiz with prizes, as wide as the page. */
export const PrizedQuizCard = memo(function QuizCard(props: Props) {
  // The default for place holds in this function alone. Actions gets the props as they came, so
  // there a missing place is still undefined.
  const { item: quiz, onQuizzesItemOrButtonPress, openFeedback, place = 'list' } = props;
  const { bodySemiBold } = textStyles(useColors());
  const isKnockout = quiz.mcqType === 'knockout';
  useQuizMoments(quiz);
  // The width leaves 32 of the page free: a page of 360 gives a card of 328.
  return (
    <CardFrame
      testID={`prizedQuiz.${quiz._id}`}
      label={quiz.title}
      width={usePageWidth() - 32}
      onPress={() => onQuizzesItemOrButtonPress({ action: 'detail', item: quiz })}
    >
      <View style={styles.body}>
        <View style={styles.row}>
          <View style={styles.bannerPlace}>
            <View style={styles.banner}>
              <ProPassExclusiveChip mcqType={quiz.mcqType} />
              <CardBanner address={quiz.thumbnailImage?.cfUrl} />
            </View>
            {isKnockout ? (
              <Picture source={homeImages.imgKnockoutChip} style={styles.chip} />
            ) : null}
          </View>
          <View style={styles.lines}>
            <View style={styles.prize}>
              <PrizePool quiz={quiz} />
              {quiz.hasUserResponded && openFeedback ? (
                <FeedbackMenu id={quiz._id} onChoose={() => openFeedback(quiz)} />
              ) : null}
            </View>
            <AppText aria-hidden numberOfLines={2} style={[bodySemiBold, styles.title]}>
              {quiz.title}
            </AppText>
            {place === 'list' ? (
              <StartTime startDate={quiz.startDate} />
            ) : (
              <QuizLength quiz={quiz} />
            )}
          </View>
        </View>
        <Actions {...props} />
      </View>
    </CardFrame>
  );
});

function QuizLength({ quiz }: { quiz: Mcq }) {
  const colors = useColors();
  const { captionRegular, labelsSecondary } = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  // The defaults stand in for missing fields, so a quiz without them shows 0 questions and the
  // duration of 0 seconds.
  const { questionCount = 0, allottedTimeInSeconds = 0 } = quiz;
  return (
    <View style={styles.length}>
      <AppText style={[captionRegular, labelsSecondary]}>
        {`${questionCount} ${translationFn(textKeys.questions)}`}
      </AppText>
      <AppText style={[captionRegular, labelsSecondary]}>
        {formatDuration(allottedTimeInSeconds)}
      </AppText>
    </View>
  );
}

/**
 * Drawn for a quiz that the player has responded to, and only if the card was given openFeedback.
 * The one title serves both as the label of the button and as the text of the menu's single item.
 */
function FeedbackMenu({ id, onChoose }: { id: string; onChoose: () => void }) {
  const { translationFn } = useCustomTranslation();
  const title = translationFn(textKeys.submitFeedback);
  return (
    <PopupMenu
      testID={`prizedQuiz.${id}.menu`}
      label={title}
      hitSlop={12}
      items={[{ title, icon: 'feedback', onPress: onChoose }]}
    >
      <Icon name="moreVert" size={22} />
    </PopupMenu>
  );
}

/** What the player can do with the quiz now, or look up once it is over. */
function Actions({ item, onQuizzesItemOrButtonPress: press, place }: Props) {
  // The row has two halves. The left one holds the button for the answers or else the counts; the
  // right one holds the leaderboard or else the quiz's own button.
  const colors = useColors();
  const id = `prizedQuiz.${item._id}`;
  // Asked once for both halves, so that they cannot disagree within one draw.
  const isOver = isQuizOver(item);
  // On an event's page the player must have responded; elsewhere, also with place undefined, being
  // registered is enough. Someone who registered but did not respond thus gets the response button
  // in the list once the quiz is over, and the counts in an event.
  const hasAnswers = place === 'event' ? item.hasUserResponded : item.hasUserRegistered;
  return (
    <View style={styles.row}>
      {isOver && hasAnswers ? (
        <LookUpButton
          testID={`${id}.response`}
          text={textKeys.response}
          outline={colors.labelsPrimary}
          onPress={() => press({ action: 'response', item })}
        />
      ) : (
        <View style={styles.counts}>
          <QuizCounts quiz={item} isOver={isOver} />
        </View>
      )}
      {isOver ? (
        <LookUpButton
          testID={`${id}.leaderboard`}
          text={textKeys.leaderboard}
          onPress={() => press({ action: 'leaderboard', item })}
        />
      ) : (
        <View style={styles.button}>
          <QuizActionButton
            testID={`${id}.button`}
            mcqInfo={item}
            onPressHandler={(data) => press({ data, item })}
            customOptions={{
              defaultColor: colors.labelsPrimary,
              textColor: colors.backgroundPrimary,
            }}
          />
        </View>
      )}
    </View>
  );
}

/**
 * The chip sticks out of the banner's corner by 10, so it lies in bannerPlace: inside banner the
 * hidden overflow would cut it off. The title's height is two lines of 17, which keeps what
 * follows at the same height under a title of one line. On a page of 360 the body has 302 inside
 * border and padding; the button takes about 178 of it and, after the gap of 12, the counts get
 * about 112.
 */
const styles = StyleSheet.create({
  body: { gap: 12, padding: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  bannerPlace: { width: '48%' },
  banner: { overflow: 'hidden', borderRadius: 10 },
  chip: { position: 'absolute', top: -10, right: -10, width: 38, height: 38 },
  lines: { flex: 1, gap: 4 },
  prize: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { height: 34, lineHeight: 17 },
  length: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    columnGap: 8,
  },
  counts: { flex: 1, gap: 5 },
  // So that two prices have room in one line.
  button: { width: '59%' },
});
