/*
 * Lays out the league page: a strip of tabs, the content of the chosen tab and a foot with the
 * next step. The tab, the pool and the data belong to the caller, and presses go back to it
 * through the props. While there is no league, `AbsentState` takes the place of tabs and content,
 * and the foot is left out. `Tab` and `Foot` are rendered only with a league, which is what
 * `TabProps` states in types.
 */
import { View } from 'react-native';
import type { LoadedPhase } from '@/core/kit/createPages';
import type { BoardRow } from '@/core/services/records/board';
import type { League } from '@/core/services/records/mcq';
import { useCustomTranslation } from '@/core/services/translation';
import { useColors } from '@/core/theme/useColors';
import { QuizActionButton } from '@/quiz/parts/button/QuizActionButton';
import { QuizButtonSheets } from '@/quiz/parts/button/QuizButtonSheets';
import type { QuizSheets } from '@/quiz/parts/button/useQuizButton';
import type { LeaguePress } from '@/quiz/parts/card/RenderLeagueCardItem';
import { PrizeTable, type Pool } from '@/quiz/parts/PrizeTable';
import { useQuizMoments } from '@/quiz/parts/useQuizMoments';
import type { CategoryOption } from '@/quiz/rules/categoryOptions';
import type { OwnRow } from '@/quiz/rules/getOwnRow';
import { isQuizOver } from '@/quiz/rules/isQuizOver';
import type { Placed } from '@/quiz/rules/withPlaces';
import { textKeys } from '@/texts/textKeys';
import { AbsentState } from '@/widgets/AbsentState';
import type { EndlessPages } from '@/widgets/EndlessList';
import { Page } from '@/widgets/page/Page';
import { PageBody } from '@/widgets/page/PageBody';
import { PageFoot } from '@/widgets/page/PageFoot';
import { PageScroll } from '@/widgets/page/PageScroll';
import { PrimaryButton } from '@/widgets/PrimaryButton';
import { TabStrip } from '@/widgets/TabStrip';
import { LeagueAboutSection } from './LeagueAboutSection';
import { leagueDetailStyles } from './leagueDetailStyles';
import { LeagueLeaderboardSection } from './LeagueLeaderboardSection';

/**
 * A new tab needs an entry here and in `tabs`, a text key of the same name and a branch in `Tab`,
 * where whatever is neither "leaderboard" nor "about" ends up as the prize table.
 */
export type LeagueTab = 'about' | 'leaderboard' | 'distribution';

/**
 * The order is that of the strip. `as const` keeps the literal types, so the values can be used to
 * look up `textKeys` and fit `onSelectedTabChange`.
 */
const tabs = ['about', 'leaderboard', 'distribution'] as const;

type Props = {
  /**
   * Absent until loaded. `phase` then tells `AbsentState` what to show.
   */
  quizLeagueDetail?: League;
  categories: readonly CategoryOption[];
  phase: LoadedPhase;
  onRetry: () => void;
  tabSelected: LeagueTab;
  onSelectedTabChange: (tab: LeagueTab) => void;
  leaderBoard: EndlessPages<Placed<BoardRow>>;
  ownRow?: OwnRow;
  pool: Pool;
  onPoolChange: (pool: Pool) => void;
  onShare: () => void;
  onBackPress: () => void;
  /**
   * Serves both buttons of the foot, which send presses of different shapes.
   */
  onLeagueItemOrButtonPress: (press: LeaguePress) => void;
  sheets: QuizSheets;
};

export function LeagueDetailUI(props: Props) {
  const { quizLeagueDetail: league, phase, tabSelected } = props;
  const styles = leagueDetailStyles(useColors());
  const { translationFn } = useCustomTranslation();
  const title = translationFn(textKeys.quizLeague);
  // The sheets stand outside the choice between league and `AbsentState`, so they stay mounted
  // whichever of the two is shown.
  return (
    <Page
      testID="leagueDetail"
      bar={{
        title: league ? `${title} - ${league.title}` : title,
        onBackPress: props.onBackPress,
      }}
      foot={league ? <Foot {...props} quizLeagueDetail={league} /> : null}
    >
      {league ? (
        <PageBody scrollsInside>
          <View style={styles.head}>
            <TabStrip
              testID="leagueDetail.tab"
              tabs={tabs.map((value) => ({ value, label: translationFn(textKeys[value]) }))}
              selected={tabSelected}
              onSelect={props.onSelectedTabChange}
            />
          </View>
          <Tab {...props} quizLeagueDetail={league} />
        </PageBody>
      ) : (
        <AbsentState phase={phase} onRetry={props.onRetry} style={styles.body} />
      )}
      <QuizButtonSheets {...props.sheets} />
    </Page>
  );
}

/**
 * Makes the league required, so that the parts below need no check of their own.
 */
type TabProps = Props & { quizLeagueDetail: League };

function Tab(props: TabProps) {
  const { quizLeagueDetail: league, tabSelected, categories, onShare } = props;
  const styles = leagueDetailStyles(useColors());
  // The leaderboard is made of endless pages and is returned before `PageScroll`, so it is not
  // nested in a second scrolling view.
  if (tabSelected === 'leaderboard') {
    return <LeagueLeaderboardSection leaderBoard={props.leaderBoard} ownRow={props.ownRow} />;
  }
  // The key gives "about" and "distribution" a scroll view each. Without it React would keep one
  // for both, and a player far down in the first would land in the middle of the second.
  return (
    <PageScroll key={tabSelected} contentContainerStyle={styles.content}>
      {tabSelected === 'about' ? (
        <LeagueAboutSection league={league} categories={categories} onShare={onShare} />
      ) : (
        <View style={styles.card}>
          <PrizeTable
            testID="leagueDetail"
            quiz={league}
            pool={props.pool}
            onPoolChange={props.onPoolChange}
          />
        </View>
      )}
    </PageScroll>
  );
}

/** The button for the next step: register, play or see who has won. */
function Foot({ quizLeagueDetail: league, onLeagueItemOrButtonPress }: TabProps) {
  const colors = useColors();
  const { translationFn } = useCustomTranslation();
  // `isQuizOver` is asked during rendering, so the button for the winners takes over only when the
  // foot renders again.
  useQuizMoments(league);
  // After the end the press carries `action: 'leaderboard'` and no `data`. Before it,
  // `QuizActionButton` supplies the `data`, which is passed on together with the league.
  return (
    <PageFoot>
      {isQuizOver(league) ? (
        <PrimaryButton
          testID="leagueDetail.winners"
          look="outlined"
          color={colors.labelsViolet}
          title={translationFn(textKeys.viewAllWinners)}
          onPress={() => onLeagueItemOrButtonPress({ action: 'leaderboard', league })}
        />
      ) : (
        <QuizActionButton
          size="large"
          testID="leagueDetail.button"
          mcqInfo={league}
          onPressHandler={(data) => onLeagueItemOrButtonPress({ data, league })}
          customOptions={{
            defaultColor: colors.labelsPrimary,
            textColor: colors.backgroundPrimary,
          }}
        />
      )}
    </PageFoot>
  );
}
