/*
 * Draws a block for each leaderboard it is given: a title, the rows and a button to the full
 * board. It filters and cuts nothing itself, so which boards appear, and how many rows they have,
 * is settled by whoever fills `boards`. A board with no rows would still get its title and button.
 */
import { View } from 'react-native';
import { useCustomTranslation } from '@/core/services/translation';
import { useColors } from '@/core/theme/useColors';
import { textKeys } from '@/texts/textKeys';
import { PrimaryButton } from '@/widgets/PrimaryButton';
import { SectionTitle } from '@/widgets/SectionTitle';
import { LeaderboardTitle } from '../../parts/LeaderboardTitle';
import { RenderQuizathonLeaderboardItem } from '../../parts/RenderQuizathonLeaderboardItem';
import type { LeaderboardType } from '../../rules/leaderboards';
import { quizathonDetailStyle } from './quizathonDetailStyle';
import type { Standings } from './useStandings';

type Props = {
  /**
   * Taken from `Standings`, so the shape follows the hook that supplies it.
   */
  boards: Standings['boards'];
  /**
   * Gets the type of the board whose button was pressed, since one handler serves them all.
   */
  onViewAllPress: (type: LeaderboardType) => void;
};

/** The first rows of each leaderboard that has any. */
export function LeaderboardSection({ boards, onViewAllPress }: Props) {
  const colors = useColors();
  const styles = quizathonDetailStyle(colors);
  const { translationFn } = useCustomTranslation();
  // Leaves out the section title too when there is nothing to list. It must stay below the hooks,
  // which have to run in the same order on every render.
  if (boards.length === 0) return null;
  // The rank is the place in the list, so the rows must come sorted and start with the best: the
  // third row gets rank 3, even if it ties with the second. The index serves as the key too, which
  // means a row has no identity beyond its place.
  return (
    <View testID="quizathonDetail.leaderboards" style={styles.boards}>
      <SectionTitle text={translationFn(textKeys.leaderboard)} />
      {boards.map(({ type, rows }) => (
        <View key={type} testID={`quizathonDetail.board.${type}`} style={styles.board}>
          <View style={styles.boardTitle}>
            <LeaderboardTitle type={type} />
          </View>
          {rows.map((row, at) => (
            <RenderQuizathonLeaderboardItem
              key={at}
              item={row}
              rank={at + 1}
              leaderboardType={type}
            />
          ))}
          <PrimaryButton
            testID={`quizathonDetail.board.${type}.viewAll`}
            size="small"
            color={colors.labelsPrimary}
            title={translationFn(textKeys.viewAll)}
            onPress={() => onViewAllPress(type)}
            style={styles.boardButton}
          />
        </View>
      ))}
    </View>
  );
}
