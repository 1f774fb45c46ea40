/*
 * Lays out the quiz sections of the home page in a fixed order: suggested quizzes, league, prized
 * quizzes, winners, quizathons and a placeholder. It holds no state: lists and press handlers
 * arrive as props, partly from the store through HomeQuizzes and partly from the page. Each
 * section keeps its own PagePart even when it has nothing to draw, so a list that arrives late
 * fills its slot and the order of the slots stays the same.
 */
import { StyleSheet } from 'react-native';
import { conditionalString } from '@/core/config/conditionalString';
import type { League, Mcq } from '@/core/services/records/mcq';
import { useCustomTranslation } from '@/core/services/translation';
import type { LeaguePress } from '@/quiz/parts/card/RenderLeagueCardItem';
import { PrizedQuizzes, type QuizzesPress } from '@/quiz/parts/PrizedQuizzes';
import { textKeys } from '@/texts/textKeys';
import { PagePart } from '@/widgets/page/PageParts';
import type { OwnLists } from '../../services/homeFeed';
import { FeedPlaceholder } from './FeedPlaceholder';
import { HomeWinnerCarousal } from './HomeWinnerCarousal';
import { LeagueSection } from './LeagueSection';
import { QuizathonSection } from './QuizathonSection';
import type { QuizathonPress } from './useHomePresses';

type Props = OwnLists & {
  suggestedPrizedQuizzes: readonly Mcq[];
  /**
   * Only the first entry is drawn. An empty list gives undefined, which LeagueSection answers with
   * nothing.
   */
  activeLeague: readonly League[];
  activePrizedQuizzes: readonly Mcq[];
  /** Some sections are still being loaded. */
  isComing: boolean;
  onQuizzesItemOrButtonPress: (press: QuizzesPress) => void;
  onLeagueItemOrButtonPress: (press: LeaguePress) => void;
  onQuizathonPress: (press: QuizathonPress) => void;
  navigateToComponentLearnMore: () => void;
};

/**
 * The quizzes to play. They come from the top down, each in the place that was kept below the last:
 * nothing moves that could be under a finger.
 */
export function HomeFeed(props: Props) {
  // An empty list of winners is held back below, because the carousel needs at least one.
  // Quizathons are only checked for being there, so an empty list still mounts their section.
  const { suggestedPrizedQuizzes, activeLeague, activePrizedQuizzes, winners, quizathons } = props;
  // One handler serves both quiz lists, which differ in the flow they are given.
  const { isComing, onQuizzesItemOrButtonPress } = props;
  const { translationFn } = useCustomTranslation();
  // Renamed because the flow names are the same as those of the lists above.
  const { suggestedPrizedQuizzes: suggested, activePrizedQuizzes: prized } = conditionalString;
  return (
    <>
      <PagePart style={styles.section}>
        <PrizedQuizzes
          sectionTitle={translationFn(textKeys.quizzesYouMightBeInterested)}
          quizzes={suggestedPrizedQuizzes}
          flow={suggested}
          onQuizzesItemOrButtonPress={onQuizzesItemOrButtonPress}
        />
      </PagePart>
      <PagePart style={styles.section}>
        <LeagueSection
          league={activeLeague[0]}
          onLeagueItemOrButtonPress={props.onLeagueItemOrButtonPress}
          navigateToComponentLearnMore={props.navigateToComponentLearnMore}
        />
      </PagePart>
      <PagePart style={styles.section}>
        <PrizedQuizzes
          showViewAll
          sectionTitle={translationFn(textKeys.activePrizedQuizzes)}
          quizzes={activePrizedQuizzes}
          flow={prized}
          onQuizzesItemOrButtonPress={onQuizzesItemOrButtonPress}
        />
      </PagePart>
      <PagePart style={styles.section}>
        {winners?.length ? <HomeWinnerCarousal winners={winners} /> : null}
      </PagePart>
      <PagePart style={styles.section}>
        {quizathons ? (
          <QuizathonSection quizathons={quizathons} onQuizathonPress={props.onQuizathonPress} />
        ) : null}
      </PagePart>
      <PagePart style={styles.section}>{isComing ? <FeedPlaceholder /> : null}</PagePart>
    </>
  );
}

const styles = StyleSheet.create({ section: { gap: 32 } });
