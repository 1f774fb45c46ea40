import { memo } from 'react';
import { View } from 'react-native';
import { generalImages } from '@/assets/images/general';
import { serverClock } from '@/core/kit/serverClock';
import type { Mcq } from '@/core/services/records/mcq';
import { useCustomTranslation } from '@/core/services/translation';
import { useColors } from '@/core/theme/useColors';
import { Picture } from '@/platform/Picture';
import { PrizeAmount } from '@/quiz/parts/card/PrizeAmount';
import type { RankPrize } from '@/quiz/rules/prizedQuizManager';
import { textKeys } from '@/texts/textKeys';
import { AppText } from '@/widgets/AppText';
import { getShownPrize, type LeaderboardRow } from '../../rules/leaderboardRow';
import { prizedQuizLeaderboardUIStyles } from './prizedQuizLeaderboardUIStyles';

type Props = {
  row: LeaderboardRow;
  /** From 1. */
  rank: number;
  prize?: RankPrize;
  quiz: Partial<Mcq>;
  /** The player's own row above the list. */
  isCurrentUser?: boolean;
};

export const RenderPrizedQuizLeaderboardItem = memo(function LeaderboardItem(props: Props) {
  const { row, rank, isCurrentUser = false } = props;
  const styles = prizedQuizLeaderboardUIStyles(useColors());
  const photo = row.userInfo?.profileThumbnailPhoto?.imageUrl;
  const score = row.marksScored ?? row.overallScore ?? row.score ?? 0;
  const ink = isCurrentUser && styles.ownText;
  return (
    <View
      testID={isCurrentUser ? 'leaderboard.ownRow' : 'leaderboard.row'}
      style={[styles.row, isCurrentUser && styles.ownRow]}
    >
      <AppText numberOfLines={1} style={[styles.rank, ink]}>{`#${rank}`}</AppText>
      <Picture source={photo ? { uri: photo } : generalImages.imgUser} style={styles.photo} />
      <AppText numberOfLines={1} style={[styles.name, ink]}>
        {row.userInfo?.name}
      </AppText>
      <AppText style={[styles.score, ink]}>{score.toLocaleString('en-IN')}</AppText>
      <View style={styles.prize}>
        <Prize {...props} />
      </View>
    </View>
  );
});

function Prize({ row, prize, quiz, isCurrentUser }: Props) {
  const styles = prizedQuizLeaderboardUIStyles(useColors());
  const { translationFn } = useCustomTranslation();
  const shown = getShownPrize(row, prize, quiz, serverClock.now());
  if (shown === 'knockout')
    return <AppText style={styles.knockout}>{translationFn(textKeys.knockout)}</AppText>;
  if (!shown) return null;
  const style = [styles.amount, isCurrentUser && styles.ownText];
  return <PrizeAmount cash={shown.cash} zelks={shown.zelks} style={style} />;
}
