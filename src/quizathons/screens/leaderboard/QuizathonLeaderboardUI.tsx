/*
 * Shows the overall leaderboard under the picture of the event, with a bar whose title stays
 * hidden while that picture is in view. The header reports its height once it is laid out, the
 * list reports how far it is scrolled, and the two together decide whether the bar shows its text
 * and background.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { QuizathonRow } from '@/core/services/records/quizathon';
import { useCustomTranslation } from '@/core/services/translation';
import { column } from '@/core/theme/column';
import { CardBanner } from '@/quiz/parts/card/CardBanner';
import type { Placed } from '@/quiz/rules/withPlaces';
import { textKeys } from '@/texts/textKeys';
import type { EndlessPages } from '@/widgets/EndlessList';
import { Page } from '@/widgets/page/Page';
import { LeaderboardTitle } from '../../parts/LeaderboardTitle';
import { LeaderboardList } from './LeaderboardList';

type Props = {
  leaderboard: EndlessPages<Placed<QuizathonRow>>;
  /** The address of the event's picture. */
  banner: string | undefined;
  onBackPress: () => void;
};

export function QuizathonLeaderboardUI({ leaderboard, banner, onBackPress }: Props) {
  const { translationFn } = useCustomTranslation();
  // Until the header is measured no offset exceeds Infinity - 60, so the bar cannot show its title
  // too early.
  const [headerHeight, setHeaderHeight] = useState(Infinity);
  // Kept as a yes or no instead of the offset itself, so scrolling draws the screen anew only when
  // the answer flips. With a header of 300 the title appears beyond an offset of 240.
  const [isScrolled, setIsScrolled] = useState(false);
  return (
    <Page
      testID="quizathonLeaderboard"
      startsBesideBar
      bar={{
        title: translationFn(textKeys.overallLeaderboard),
        hideTextAndBG: !isScrolled,
        onBackPress,
      }}
    >
      <LeaderboardList
        leaderboard={leaderboard}
        leaderboardType="user"
        contentContainerStyle={styles.list}
        onOffset={(offset) => setIsScrolled(offset > headerHeight - 60)}
        header={
          <View
            onLayout={({ nativeEvent }) => setHeaderHeight(nativeEvent.layout.height)}
            style={styles.header}
          >
            <CardBanner address={banner} />
            <View style={styles.title}>
              <LeaderboardTitle type="user" />
            </View>
          </View>
        }
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  /** The picture of the event reaches up behind the bar. */
  list: { paddingTop: 0 },
  header: { ...column, gap: 16, paddingBottom: 12 },
  title: { paddingHorizontal: 16 },
});
