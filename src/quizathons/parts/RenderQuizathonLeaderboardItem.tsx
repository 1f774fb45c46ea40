/*
 * Draws one line of a leaderboard as rank, picture, name and score. The type of the board decides
 * which half of the row is read: `userInfo` for players, `organiser` for the three other boards.
 * `memo` skips the drawing while the props are the same, which needs `item` to stay the same
 * object between renders.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { column } from '@/core/theme/column';
import { textStyles } from '@/core/theme/textStyles';
import { useColors } from '@/core/theme/useColors';
import { RankedPhoto } from '@/quiz/parts/RankedPhoto';
import { AppText } from '@/widgets/AppText';
import { getScore, type LeaderboardRow, type LeaderboardType } from '../rules/leaderboards';
import { SupporterLogo } from './SupporterLogo';

type Props = {
  /**
   * Each field may be missing, as with a deleted account: such a row keeps its place and its
   * figure, without a name.
   */
  item: LeaderboardRow;
  /** The first is 1. */
  rank: number;
  /**
   * Must be the type that the rows were loaded for, since it also picks the score's field.
   */
  leaderboardType: LeaderboardType;
};

/**
 * Fixed whatever the length of the name, which is cut after two lines. In rows stacked without
 * gaps the fourth starts at 3 × 52 = 156.
 */
export const LEADERBOARD_ROW_HEIGHT = 52;

/** One row of a leaderboard: a player or an organiser. */
export const RenderQuizathonLeaderboardItem = memo(function LeaderboardItem(props: Props) {
  const { item, rank, leaderboardType } = props;
  const { bodyBold, bodySemiBold, labelsSecondary } = textStyles(useColors());
  const isPlayer = leaderboardType === 'user';
  return (
    <View testID="quizathonBoard.row" style={styles.row}>
      <AppText style={[bodyBold, labelsSecondary, styles.rank]}>{`#${rank}`}</AppText>
      {isPlayer ? (
        <RankedPhoto photo={item.userInfo?.profileThumbnailPhoto?.imageUrl} rank={rank} size={32} />
      ) : (
        <SupporterLogo logo={item.organiser?.logo} size={32} />
      )}
      <AppText numberOfLines={2} style={[bodySemiBold, styles.name]}>
        {isPlayer ? item.userInfo?.name : item.organiser?.name}
      </AppText>
      <AppText style={bodyBold}>{getScore(item, leaderboardType)}</AppText>
    </View>
  );
});

const styles = StyleSheet.create({
  row: {
    ...column,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    height: LEADERBOARD_ROW_HEIGHT,
    paddingHorizontal: 16,
  },
  rank: { minWidth: 28 },
  // The longest word makes way too.
  name: { flex: 1, minWidth: 0 },
});
