/*
 * Draws the current league as a titled section with a "learn more" link, or nothing when there is
 * no league or its end date has passed. The league card passes its presses to the handler from the
 * props, and the link has a handler of its own. Being memoised, the section skips renders of the
 * feed as long as its three props keep their identity.
 */
import { memo } from 'react';
import { hasCurrentTimePassedUTC } from '@/core/kit/dates';
import type { League } from '@/core/services/records/mcq';
import { useCustomTranslation } from '@/core/services/translation';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { RenderLeagueCardItem, type LeaguePress } from '@/quiz/parts/card/RenderLeagueCardItem';
import { useQuizMoments } from '@/quiz/parts/useQuizMoments';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { Section } from '@/widgets/Section';
import { Tappable } from '@/widgets/Tappable';

type Props = {
  league: League | undefined;
  onLeagueItemOrButtonPress: (press: LeaguePress) => void;
  navigateToComponentLearnMore: () => void;
};

/** The league that runs now; nothing once it is over. */
export const LeagueSection = memo(function LeagueSection(props: Props) {
  const { league, onLeagueItemOrButtonPress, navigateToComponentLearnMore } = props;
  const { bodySemiBold } = textStyles(useColors());
  const { translationFn } = useCustomTranslation();
  // Must stay above the early return, as hooks have to run in the same order on each render; it is
  // therefore also called with undefined.
  useQuizMoments(league);
  if (!league || hasCurrentTimePassedUTC(league.endDate)) return null;
  return (
    <Section
      testID="home.league"
      title={translationFn(textKeys.activeQuizLeague)}
      link={
        <Tappable
          testID="home.league.learnMore"
          hitSlop={12}
          onPress={navigateToComponentLearnMore}
        >
          <AppText style={bodySemiBold}>{translationFn(textKeys.learnMore)}</AppText>
        </Tappable>
      }
    >
      <RenderLeagueCardItem item={league} onLeagueItemOrButtonPress={onLeagueItemOrButtonPress} />
    </Section>
  );
});
