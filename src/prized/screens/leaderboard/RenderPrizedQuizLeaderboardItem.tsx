/*
 * Draws one line of the leaderboard: rank, photo, name, score and prize. The same component serves
 * the list and the player's own row above it, where isCurrentUser changes colours, sizes, test id
 * and the way of arriving. ArrivingRow wraps the line and decides whether it moves. The score
 * depends on the quiz type and is grouped in the Indian manner, so 1234567 reads 12,34,567.
 */
import { memo } from 'react';
import { View } from 'react-native';
import type { Mcq } from '@/core/services/records/mcq';
import { useCustomTranslation } from '@/core/services/translation';
import { useColors } from '@/core/theme/useColors';
import { PrizeAmount } from '@/quiz/parts/card/PrizeAmount';
import { RankedPhoto } from '@/quiz/parts/RankedPhoto';
import type { RankPrize } from '@/quiz/rules/prizedQuizManager';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { getScore, getShownPrize, type LeaderboardRow } from '../../rules/leaderboardRow';
import { ArrivingRow, type HaveArrived } from './ArrivingRow';
import { prizedQuizLeaderboardUIStyles } from './prizedQuizLeaderboardUIStyles';

type Props = {
  row: LeaderboardRow;
  /** From 1. */
  rank: number;
  /**
   * Missing for places that win nothing.
   */
  prize?: RankPrize;
  quiz: Partial<Mcq>;
  haveArrived: HaveArrived;
  /** The player's own row above the list. */
  isCurrentUser?: boolean;
};

/**
 * memo compares the props one by one by identity, so a row is spared a new rendering only while
 * its parent passes the same row, prize, quiz and haveArrived objects. Building any of them inline
 * in the parent would undo this.
 */
export const RenderPrizedQuizLeaderboardItem = memo(function LeaderboardItem(props: Props) {
  const { row, rank, quiz, haveArrived, isCurrentUser = false } = props;
  const styles = prizedQuizLeaderboardUIStyles(useColors());
  // Is false for other players, which a style array ignores.
  const ink = isCurrentUser && styles.ownText;
  // Rank 1 takes index 0, gold. From rank 4 on the index is past the end, and undefined leaves the
  // plain row. The own row uses its own style below, whatever its rank.
  const medalRow = [styles.goldRow, styles.silverRow, styles.bronzeRow][rank - 1];
  return (
    <ArrivingRow haveArrived={haveArrived} rank={isCurrentUser ? 'own' : rank}>
      <View
        testID={isCurrentUser ? 'leaderboard.ownRow' : 'leaderboard.row'}
        style={[styles.row, isCurrentUser ? styles.ownRow : medalRow]}
      >
        <AppText numberOfLines={1} style={[styles.rank, ink]}>{`#${rank}`}</AppText>
        <RankedPhoto
          photo={row.userInfo?.profileThumbnailPhoto?.imageUrl}
          rank={rank}
          size={isCurrentUser ? 38 : 30}
        />
        <AppText numberOfLines={2} style={[styles.name, ink]}>
          {row.userInfo?.name}
        </AppText>
        <AppText style={[styles.score, ink]}>
          {getScore(row, quiz.mcqType).toLocaleString('en-IN')}
        </AppText>
        <Prize {...props} />
      </View>
    </ArrivingRow>
  );
});

/**
 * Has three outcomes: the knockout mark, an empty space, or an amount. It receives all props of
 * the row, because getShownPrize needs the row and the quiz type as well as the prize.
 */
function Prize({ row, prize, quiz, isCurrentUser }: Props) {
  const styles = prizedQuizLeaderboardUIStyles(useColors());
  const { translationFn } = useCustomTranslation();
  const shown = getShownPrize(row, prize, quiz.mcqType);
  // Has to come before the test of totalPrize, since the string has no such field.
  if (shown === 'knockout') {
    return (
      <View style={styles.prize}>
        <AppText style={[styles.knockout, isCurrentUser && styles.ownText]}>
          {translationFn(textKeys.knockout)}
        </AppText>
      </View>
    );
  }
  // An empty box and not null: it keeps the column 84 wide, so the scores of rows with and without
  // a prize stay in line. A total of 0 ends here too.
  if (!shown?.totalPrize) return <View style={styles.prize} />;
  // The own row's box may grow from 84 to 124, while those in the list stay at 84.
  return (
    <View style={isCurrentUser ? styles.ownPrize : styles.prize}>
      <PrizeAmount
        cash={shown.cash}
        zelks={shown.zelks}
        style={isCurrentUser ? styles.ownAmount : styles.amount}
      />
    </View>
  );
}
