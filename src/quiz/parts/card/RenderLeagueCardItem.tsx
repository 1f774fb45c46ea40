/*
 * Draws a league as a card: banner, prize, then a middle part and a button that depend on whether
 * it is over. Before that, Schedule shows the time left and the categories, above the button for
 * playing; afterwards the winners and a button to view them all take their place. Presses on the
 * card and on either button leave through one callback with the league, where action names the
 * first kinds and data comes from QuizActionButton.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { serverClock } from '@/core/kit/serverClock';
import type { League } from '@/core/services/records/mcq';
import { useCustomTranslation } from '@/core/services/translation';
import { stylesFor } from '@/core/theme/stylesFor';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { PrimaryButton } from '@/widgets/PrimaryButton';
import { TimeLeftText } from '@/widgets/TimeLeftText';
import { usePageWidth } from '@/widgets/usePageWidth';
import { isQuizOver } from '../../rules/isQuizOver';
import { QuizActionButton, type QuizButtonPress } from '../button/QuizActionButton';
import { useCategoryName } from '../useCategories';
import { useQuizMoments } from '../useQuizMoments';
import { CardFrame } from './CardFrame';
import { LeagueBanner } from './LeagueBanner';
import { LeagueWinners } from './LeagueWinners';
import { PrizeLine } from './PrizeLine';

/** From the card or its list of winners, or from the button, whose own record is `data`. */
export type LeaguePress = { league: League } & (
  | { action: 'detail' | 'leaderboard'; data?: undefined }
  | { action?: undefined; data: QuizButtonPress }
);

type Props = {
  item: League;
  onLeagueItemOrButtonPress: (press: LeaguePress) => void;
};

/** One league, as wide as the page. */
export const RenderLeagueCardItem = memo(function LeagueCard(props: Props) {
  const { item: league, onLeagueItemOrButtonPress } = props;
  const colors = useColors();
  const styles = leagueListStyles(colors);
  const { translationFn } = useCustomTranslation();
  // Takes off the margin on both sides, though the styles pad the start alone: a page of 360 gives
  // a card of 328, and the 16 left over fall at the end.
  const width = usePageWidth() - 2 * MARGIN;
  useQuizMoments(league);
  // One answer for the whole card, so that its colours, its middle part and its button change
  // together.
  const isOver = isQuizOver(league);
  return (
    <View style={styles.place}>
      <CardFrame
        testID={`leagueCard.${league._id}`}
        label={league.title}
        width={width}
        shadowSize={4}
        shadowColor={isOver ? colors.shadowsSmoothShadow : colors.shadowsVioletOverlayShadow}
        backgroundColor={isOver ? colors.backgroundSecondary : colors.backgroundPrimary}
        onPress={() => onLeagueItemOrButtonPress({ action: 'detail', league })}
      >
        <LeagueBanner league={league} />
        <View style={styles.body}>
          <PrizeLine size="large" rupees={league.overallPrizePoolInInr} />
          {isOver ? <LeagueWinners league={league} /> : <Schedule league={league} />}
          {isOver ? (
            <PrimaryButton
              testID={`leagueCard.${league._id}.winners`}
              look="outlined"
              size="small"
              color={colors.labelsViolet}
              title={translationFn(textKeys.viewAllWinners)}
              onPress={() => onLeagueItemOrButtonPress({ action: 'leaderboard', league })}
              style={styles.button}
            />
          ) : (
            <QuizActionButton
              testID={`leagueCard.${league._id}.button`}
              mcqInfo={league}
              onPressHandler={(data) => onLeagueItemOrButtonPress({ data, league })}
              customOptions={{
                defaultColor: colors.labelsPrimary,
                textColor: colors.backgroundPrimary,
                gradientStyle: styles.button,
              }}
            />
          )}
        </View>
      </CardFrame>
    </View>
  );
});

/** The time to its start, or to its end once it runs, and the categories to play. */
function Schedule({ league }: { league: League }) {
  // Drawn only while the league is not over, so the time shown runs to the start or to the end.
  const colors = useColors();
  const styles = leagueListStyles(colors);
  const { captionRegular, labelsSecondary } = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  const nameOf = useCategoryName();
  const { startDate, endDate, allowedCategories } = league;
  // Compared with the server's clock, as the phone's own may be set wrong. A start that cannot be
  // parsed gives NaN, which makes this false, and the end is taken.
  const isAhead = serverClock.now() < Date.parse(startDate);
  // Worked out when drawn, together with the words before it: with a start at 10:00 and an end at
  // 12:00, a draw at 9:00 names the start and one at 11:00 the end. Without a date to count to,
  // the time is left out and the categories stay.
  const targetDate = isAhead ? startDate : endDate;
  // Pads to two digits: 3 categories give 03 and 12 stay 12. An empty list gives 00, but a missing
  // one gives no number at all.
  const count = allowedCategories ? String(allowedCategories.length).padStart(2, '0') : '';
  return (
    <>
      <View style={styles.row}>
        {targetDate ? (
          <View style={styles.time}>
            <AppText style={captionRegular}>
              {`${translationFn(isAhead ? textKeys.startsIn : textKeys.timeLeft)}: `}
            </AppText>
            <TimeLeftText targetDate={targetDate} timerStyles={captionRegular} />
          </View>
        ) : null}
        <AppText style={captionRegular}>
          {`${translationFn(textKeys.quizCategories)}: ${count}`}
        </AppText>
      </View>
      <AppText style={[captionRegular, labelsSecondary]}>
        {allowedCategories?.map(nameOf).join(', ')}
      </AppText>
    </>
  );
}

/**
 * Shared by the card's width and the padding at its start, which have to change together or the
 * card no longer sits in the middle.
 */
const MARGIN = 16;

/**
 * The button's margin adds to the body's gap of 8, so either button stands 18 below what is above
 * it.
 */
const leagueListStyles = stylesFor(() =>
  StyleSheet.create({
    place: { alignItems: 'flex-start', paddingStart: MARGIN },
    body: { gap: 8, padding: 12 },
    row: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
    time: { flexDirection: 'row' },
    button: { marginTop: 10 },
  }),
);
