import type { ReactElement } from 'react';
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
};

/** All places, page by page. */
export const LeaderboardList = ({ leaderboard, leaderboardType, ...list }: Props) => (
  <EndlessList
    {...list}
    testID="quizathonBoard"
    pages={{ ...leaderboard, items: leaderboard.items.map(withRank) }}
    rowHeight={LEADERBOARD_ROW_HEIGHT}
    contentContainerStyle={{ paddingBottom: 24 }}
    renderItem={({ item, rank }) => (
      <RenderQuizathonLeaderboardItem item={item} rank={rank} leaderboardType={leaderboardType} />
    )}
  />
);
