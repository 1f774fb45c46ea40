import type { ReactElement } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { EndlessList, type EndlessPages } from '@/widgets/EndlessList';
import {
  LEADERBOARD_ROW_HEIGHT,
  RenderQuizathonLeaderboardItem,
} from '../../parts/RenderQuizathonLeaderboardItem';
import type { LeaderboardRow, LeaderboardType } from '../../rules/leaderboards';
import { withRank } from '../../rules/withRank';

type Props = {
  leaderboard: EndlessPages<LeaderboardRow>;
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
    pages={{ ...leaderboard, items: leaderboard.items.map(withRank) }}
    rowHeight={LEADERBOARD_ROW_HEIGHT}
    renderItem={({ item, rank }) => (
      <RenderQuizathonLeaderboardItem item={item} rank={rank} leaderboardType={leaderboardType} />
    )}
  />
);
