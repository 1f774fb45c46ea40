/*
 * Draws a paged leaderboard as an endless list in which each row shows the rank it carries. The
 * pages reach the list with their items passed through `byPlace`, everything else about them
 * unchanged. The header, the scroll handler and the container style go straight to the list, so
 * each screen decides on its own head.
 */
import type { ReactElement } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { byPlace, type Placed } from '@/quiz/rules/withPlaces';
import { EndlessList, type EndlessPages } from '@/widgets/EndlessList';
import {
  LEADERBOARD_ROW_HEIGHT,
  RenderQuizathonLeaderboardItem,
} from '../../parts/RenderQuizathonLeaderboardItem';
import type { LeaderboardRow, LeaderboardType } from '../../rules/leaderboards';

type Props = {
  leaderboard: EndlessPages<Placed<LeaderboardRow>>;
  leaderboardType: LeaderboardType;
  header: ReactElement;
  onOffset?: (offset: number) => void;
  contentContainerStyle?: StyleProp<ViewStyle>;
};

/** A whole leaderboard, which loads as the player scrolls. */
export const LeaderboardList = ({ leaderboard, leaderboardType, ...list }: Props) => (
  <EndlessList
    {...list}
    testID="quizathonBoard"
    pages={{ ...leaderboard, items: byPlace(leaderboard.items) }}
    rowHeight={LEADERBOARD_ROW_HEIGHT}
    renderItem={({ row }) => (
      <RenderQuizathonLeaderboardItem
        item={row}
        rank={row.rank}
        leaderboardType={leaderboardType}
      />
    )}
  />
);
