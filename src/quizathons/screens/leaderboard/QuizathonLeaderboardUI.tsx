import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { QuizathonRow } from '@/core/services/records/quizathon';
import { useCustomTranslation } from '@/core/services/translation';
import { column } from '@/core/theme/column';
import { useColors } from '@/core/theme/useColors';
import { useInsets } from '@/platform/Insets';
import { CardBanner } from '@/quiz/parts/card/CardBanner';
import { textKeys } from '@/texts/textKeys';
import type { EndlessPages } from '@/widgets/EndlessList';
import { TopBar } from '@/widgets/TopBar';
import { LeaderboardTitle } from '../../parts/LeaderboardTitle';
import { LeaderboardList } from './LeaderboardList';

type Props = {
  leaderboard: EndlessPages<QuizathonRow>;
  /** The address of the event's picture. */
  banner: string | undefined;
  onBackPress: () => void;
};

export function QuizathonLeaderboardUI({ leaderboard, banner, onBackPress }: Props) {
  const { translationFn } = useCustomTranslation();
  const { top } = useInsets();
  const [headerHeight, setHeaderHeight] = useState(Infinity);
  const [isScrolled, setIsScrolled] = useState(false);
  return (
    <View
      testID="quizathonLeaderboard"
      style={{ flex: 1, backgroundColor: useColors().backgroundThemePrimary }}
    >
      <TopBar
        title={translationFn(textKeys.overallLeaderboard)}
        hideTextAndBG={!isScrolled}
        onBackPress={onBackPress}
      />
      <LeaderboardList
        leaderboard={leaderboard}
        leaderboardType="user"
        onOffset={(offset) => setIsScrolled(offset > headerHeight - 60)}
        header={
          <View
            onLayout={({ nativeEvent }) => setHeaderHeight(nativeEvent.layout.height)}
            style={[styles.header, { paddingTop: top }]}
          >
            <CardBanner address={banner} />
            <View style={styles.title}>
              <LeaderboardTitle type="user" />
            </View>
          </View>
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({
  header: { ...column, gap: 16, paddingBottom: 12 },
  title: { paddingHorizontal: 16 },
});
