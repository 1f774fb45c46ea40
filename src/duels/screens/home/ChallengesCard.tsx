/*
 * Draws a duel or a request as a card and reports its buttons as a DuelPress. The outer component
 * decides how the card learns the time, then getDuelCard turns record, user and time into a phase.
 * That phase governs the rest: what stands at the right of the name, and whether the lower row
 * offers a new challenge or the buttons for an open record.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatDateTime } from '@/core/kit/dates';
import { serverClock } from '@/core/kit/serverClock';
import type { Iso } from '@/core/services/records/common';
import { useCustomTranslation } from '@/core/services/translation';
import { useUser } from '@/core/services/useUser';
import { stylesFor } from '@/core/theme/stylesFor';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { RankedPhoto } from '@/quiz/parts/RankedPhoto';
import { VNRRatingChip } from '@/quiz/parts/rating/VNRRatingChip';
import { useCategoryName } from '@/quiz/parts/useCategories';
import { getBadgeForRating } from '@/quiz/rules/vnrBadges';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { PrimaryButton } from '@/widgets/PrimaryButton';
import { useTimeTo } from '@/widgets/useTimeTo';
import { getDuelCard, isRequest, type DuelCard, type DuelRecord } from '../../rules/duelCard';
import type { DuelPress } from './duelPress';

/**
 * The card is memoised with a shallow comparison, so it skips a render only if both the record and
 * the handler keep their identity.
 */
type Props = { challenge: DuelRecord; onActionButtonClick: (press: DuelPress) => void };

/** A duel or the request for one. */
export const ChallengesCard = memo(function ChallengesCard(props: Props) {
  const { status, endDate } = props.challenge;
  // A completed record, or one without an end, reads the clock once per render and needs no timer.
  // The ticking case is a component of its own because useTimeTo is a hook and may not be called
  // conditionally. Passing endDate on separately keeps the type narrowed to a present value.
  if (status === 'completed' || !endDate) return <Card {...props} now={serverClock.now()} />;
  return <TickingCard {...props} endDate={endDate} />;
});

/** What is open now may be over while the player looks at it. */
const TickingCard = ({ endDate, ...props }: Props & { endDate: Iso }) => (
  <Card {...props} now={useTimeTo(Date.parse(endDate))} />
);

/**
 * A new `now` has the card worked out again, so its phase can change while it is on screen,
 * without fresh data from the server.
 */
function Card({ challenge, onActionButtonClick, now }: Props & { now: number }) {
  const userId = useUser()?.userId;
  const card = getDuelCard(challenge, userId, now);
  // `other` can be missing, hence the optional chaining; photo and name are then drawn without a
  // value. In the phases 'requested' and 'waiting' a rating chip stands at the right, in 'running'
  // a label, and in 'finished' the change of rating.
  const { other, category, phase } = card;
  const colors = useColors();
  const styles = cardStyles(colors);
  const text = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  const nameOf = useCategoryName();
  return (
    <View testID={`duelCard.${phase}`} style={styles.card}>
      <View style={styles.row}>
        <RankedPhoto photo={other?.profilePhoto?.imageUrl} size={44} />
        <View style={styles.who}>
          <AppText numberOfLines={1} style={text.subHeadlineBold}>
            {other?.name}
          </AppText>
          {category ? (
            <AppText style={[text.captionMedium, text.labelsSecondary]}>{nameOf(category)}</AppText>
          ) : null}
        </View>
        {phase === 'running' ? (
          <AppText style={[text.captionBold, text.labelsSecondary]}>
            {translationFn(textKeys.happeningNow)}
          </AppText>
        ) : null}
        {phase === 'finished' ? <RatingChange {...card} /> : null}
        {phase === 'requested' || phase === 'waiting' ? (
          <VNRRatingChip rating={card.rating} vnrBadge={getBadgeForRating(card.rating)} />
        ) : null}
      </View>
      <View style={styles.row}>
        {phase === 'finished' ? (
          <>
            <AppText style={[text.captionMedium, text.labelsSecondary, styles.who]}>
              {getEnd(card)}
            </AppText>
            <PrimaryButton
              testID="duelCard.challenge"
              title={translationFn(textKeys.challengeAgain)}
              color={colors.labelsPrimary}
              titleColor={colors.backgroundThemePrimary}
              onPress={() =>
                onActionButtonClick({
                  action: 'challenge',
                  opponentInfo: { userId: other?._id ?? '', userName: other?.name ?? '' },
                  questionCategory: category,
                })
              }
            />
          </>
        ) : (
          <OpenButtons challenge={challenge} onActionButtonClick={onActionButtonClick} />
        )}
      </View>
    </View>
  );
}

/**
 * Joins date and time with a comma. Without an end date it gives an empty string, so the text
 * element remains and its flex still keeps the button at the right edge.
 */
function getEnd({ endDate }: DuelCard) {
  if (!endDate) return '';
  const { date, time } = formatDateTime(endDate);
  return `${date}, ${time}`;
}

function RatingChange({ ratingChange }: DuelCard) {
  const colors = useColors();
  const { translationFn } = useCustomTranslation();
  const { labelsGreen, labelsRed, labelsSecondary } = colors;
  // A change of 12 is shown as +12 in green, -8 as -8 in red, and 0 as plain 0 in the secondary
  // colour. A negative number brings its own sign, so just the plus has to be added.
  const color = ratingChange > 0 ? labelsGreen : ratingChange < 0 ? labelsRed : labelsSecondary;
  return (
    <AppText style={[textStyles(colors).bodyExtraBold, { color }]}>
      {`${ratingChange > 0 ? '+' : ''}${ratingChange} ${translationFn(textKeys.vnr)}`}
    </AppText>
  );
}

/**
 * Serves the phases other than 'finished'. isRequest tells the two kinds of record apart and
 * narrows the type, so a duel can go out with 'resume' and a request with 'accept' or 'reject'.
 */
function OpenButtons({ challenge, onActionButtonClick }: Props) {
  const { shadesGreen, nonAdaptableDarkText } = useColors();
  const { translationFn } = useCustomTranslation();
  // Shared look of the two buttons that lead into a duel, resume and accept. Reject takes just the
  // flex style and stays outlined.
  const go = { color: shadesGreen, titleColor: nonAdaptableDarkText, style: styles.button };
  if (!isRequest(challenge)) {
    return (
      <PrimaryButton
        {...go}
        testID="duelCard.resume"
        title={translationFn(textKeys.joinNow)}
        onPress={() => onActionButtonClick({ action: 'resume', duel: challenge })}
      />
    );
  }
  return (
    <>
      <PrimaryButton
        testID="duelCard.reject"
        look="outlined"
        title={translationFn(textKeys.reject)}
        onPress={() => onActionButtonClick({ action: 'reject', request: challenge })}
        style={styles.button}
      />
      <PrimaryButton
        {...go}
        testID="duelCard.accept"
        title={translationFn(textKeys.accept)}
        onPress={() => onActionButtonClick({ action: 'accept', request: challenge })}
      />
    </>
  );
}

/**
 * With flex 1 a lone resume button fills the row, while reject and accept split it evenly.
 */
const styles = StyleSheet.create({ button: { flex: 1 } });

/**
 * `who` is used in both rows: around the name and on the end time. Its flex of 1 takes up the free
 * width and pushes what follows to the right edge.
 */
const cardStyles = stylesFor((colors) =>
  StyleSheet.create({
    card: {
      gap: 14,
      padding: 14,
      borderRadius: 20,
      borderWidth: 1,
      borderColor: colors.separatorLessOpaque,
      backgroundColor: colors.backgroundThemeSecondary,
    },
    row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
    who: { flex: 1, gap: 2 },
  }),
);
