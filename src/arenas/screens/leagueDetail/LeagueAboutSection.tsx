/*
 * Fills the "about" tab of a league: banner, prize pool, schedule, plays so far, categories and an
 * explanation of the steps. The league comes in complete, and sharing is left to the caller.
 * `Schedule` depends on the clock and disappears after the league's end, while the other parts
 * stay. `HowItWorks` takes nothing from the league but the number of chances. It is passed with
 * `||`, so a limit that is missing or 0 is told as 5.
 */
import { View } from 'react-native';
import { serverClock } from '@/core/kit/serverClock';
import { formatString } from '@/core/kit/text';
import type { League } from '@/core/services/records/mcq';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { LeagueBanner } from '@/quiz/parts/card/LeagueBanner';
import { PrizeLine } from '@/quiz/parts/card/PrizeLine';
import { CategoryTiles } from '@/quiz/parts/CategoryTiles';
import { useQuizMoments } from '@/quiz/parts/useQuizMoments';
import type { CategoryOption } from '@/quiz/rules/categoryOptions';
import { getPlaces } from '@/quiz/rules/getPlaces';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { Icon } from '@/widgets/Icon';
import { Tappable } from '@/widgets/Tappable';
import { TimeLeftText } from '@/widgets/TimeLeftText';
import { leagueDetailStyles } from './leagueDetailStyles';

type Props = { league: League; categories: readonly CategoryOption[]; onShare: () => void };

export function LeagueAboutSection({ league, categories, onShare }: Props) {
  const colors = useColors();
  const styles = leagueDetailStyles(colors);
  const { bodyBold, bodyMedium } = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  // Either field may be missing: the heading then counts 00 categories, and the plays begin at 0.
  const { allowedCategories = [], mcqParticipatedCount = 0 } = league;
  const { quizCategories, quizzesPlayed, share } = textKeys;
  // Plays used against plays allowed, such as "2/5".
  const plays = `${mcqParticipatedCount}/${league.maxParticipationPerUserCount ?? ''}`;
  // The number of categories is padded to two digits, so 4 reads "04" and 12 stays "12".
  return (
    <>
      <View style={styles.banner}>
        <LeagueBanner league={league} />
      </View>
      <View style={styles.card}>
        <PrizeLine size="large" rupees={league.overallPrizePoolInInr} />
        <Schedule league={league} />
        <View style={styles.spread}>
          <AppText testID="leagueDetail.plays" style={bodyMedium}>
            {`${translationFn(quizzesPlayed)}: ${plays}`}
          </AppText>
          <Tappable testID="leagueDetail.share" onPress={onShare} style={styles.share}>
            <Icon name="share" size={18} />
            <AppText style={bodyBold}>{translationFn(share)}</AppText>
          </Tappable>
        </View>
      </View>
      <AppText role="heading" style={bodyBold}>
        {`${translationFn(quizCategories)}: ${String(allowedCategories.length).padStart(2, '0')}`}
      </AppText>
      <CategoryTiles categories={categories} />
      <HowItWorks chances={league.maxParticipationPerUserCount || 5} />
    </>
  );
}

/** The time to the league's start, or to its end once it runs, and how many have registered. */
function Schedule({ league }: { league: League }) {
  const colors = useColors();
  const styles = leagueDetailStyles(colors);
  const { bodyBold, bodyMedium } = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  useQuizMoments(league);
  const { startDate, endDate, registrationCount, isRegistrationLimited } = league;
  // One reading of the clock serves both comparisons below, so they cannot disagree about the
  // moment.
  const now = serverClock.now();
  // This return has to stay below the hooks, which React needs in the same order on each render.
  // At the very moment of the end the schedule is still shown.
  if (now > Date.parse(endDate)) return null;
  // Picks both the label and the date to count down to, so the two must change together. From the
  // start on, the countdown runs to the end.
  const isAhead = now < Date.parse(startDate);
  // `getPlaces` sees the whole league only if registration is limited. Otherwise it gets the bare
  // count, so a limit that happens to be in the record cannot reach the text.
  const places = isRegistrationLimited ? league : { registrationCount };
  return (
    <View style={styles.spread}>
      <View style={styles.time}>
        <AppText style={bodyMedium}>
          {`${translationFn(isAhead ? textKeys.startsIn : textKeys.timeLeft)}: `}
        </AppText>
        <TimeLeftText targetDate={isAhead ? startDate : endDate} timerStyles={bodyBold} />
      </View>
      <AppText style={bodyMedium}>
        {`${translationFn(textKeys.registered)}: ${getPlaces(places)}`}
      </AppText>
    </View>
  );
}

/**
 * Holds keys instead of finished texts, because the translation comes from a hook and is only at
 * hand during rendering. The order matters: the numbers 1 to 4 on the screen come from the
 * position in this list.
 */
const steps = [
  { title: textKeys.register, description: textKeys.signUpForTheLeague },
  {
    title: textKeys.pickCategoriesAndPlay,
    description: textKeys.pickCategoriesAndPlayDescription,
  },
  { title: textKeys.climbTheLeaderboard, description: textKeys.climbTheLeaderboardDescription },
  { title: textKeys.winPrizes, description: textKeys.winPrizesDescription },
];

function HowItWorks({ chances }: { chances: number }) {
  const colors = useColors();
  const styles = leagueDetailStyles(colors);
  const { bodyBold, bodyMedium, labelsSecondary } = textStyles(colors);
  const { translationFn } = useCustomTranslation();
  // Each description goes through `formatString` with the same `chances`, so a translation can
  // name the number wherever it needs it. The key of the title serves as React key and stays the
  // same when the language changes.
  return (
    <>
      <AppText role="heading" style={bodyBold}>
        {translationFn(textKeys.howItWorks)}
      </AppText>
      <View style={styles.card}>
        {steps.map(({ title, description }, at) => (
          <View key={title.key} style={styles.step}>
            <AppText
              style={[bodyBold, styles.half]}
            >{`${at + 1}. ${translationFn(title)}`}</AppText>
            <AppText style={[bodyMedium, labelsSecondary, styles.half]}>
              {formatString(translationFn(description), { chances })}
            </AppText>
          </View>
        ))}
      </View>
    </>
  );
}
