import { useRef, useState, type ComponentRef } from 'react';
import { ScrollView, View, type LayoutChangeEvent } from 'react-native';
import type { Quizathon } from '@/core/services/records/quizathon';
import { useCustomTranslation } from '@/core/services/translation';
import { useColors } from '@/core/theme/useColors';
import { PassBanner } from '@/pass/parts/PassBanner';
import { useInsets } from '@/platform/Insets';
import { useReducedMotion } from '@/platform/useReducedMotion';
import { textKeys } from '@/texts/textKeys';
import { TabStrip } from '@/widgets/TabStrip';
import { AboutQuizathon } from './AboutQuizathon';
import { BannerAndPrize } from './BannerAndPrize';
import { LeaderboardSection } from './LeaderboardSection';
import { quizathonDetailStyle } from './quizathonDetailStyle';
import type { DetailProps } from './QuizathonDetailUI';
import { QuizSection } from './QuizSection';
import { SupporterRow } from './SupporterRow';
import { WinnersSection } from './WinnersSection';

const tabs = ['detail', 'quizzes', 'leaderboard'] as const;

type Props = DetailProps & {
  quizathon: Quizathon;
  /** Told whether the picture at the top has gone out of sight. */
  onScrolled: (isScrolled: boolean) => void;
};

/** One long page; the tabs lead to its parts. */
export function DetailBody(props: Props) {
  const { quizathon, standings, onScrolled } = props;
  const styles = quizathonDetailStyle(useColors());
  const { translationFn } = useCustomTranslation();
  const { place, selectedTab, scrollView, onSelect } = useParts();
  const [bannerHeight, setBannerHeight] = useState(Infinity);
  return (
    <ScrollView
      ref={scrollView}
      testID="quizathonDetail.body"
      showsVerticalScrollIndicator={false}
      scrollEventThrottle={32}
      onScroll={({ nativeEvent }) => onScrolled(nativeEvent.contentOffset.y > bannerHeight - 60)}
      contentContainerStyle={styles.content}
    >
      <View onLayout={({ nativeEvent }) => setBannerHeight(nativeEvent.layout.height)}>
        <BannerAndPrize
          quizathon={quizathon}
          hasCertificate={
            !quizathon.certificateMedia && props.certificates.some(({ isEnabled }) => isEnabled)
          }
          onPress={props.onViewPrizePress}
        />
      </View>
      <View style={styles.inset}>
        <TabStrip
          testID="quizathonDetail.tab"
          tabs={tabs.map((value) => ({ value, label: translationFn(textKeys[value]) }))}
          selected={selectedTab}
          onSelect={onSelect}
        />
      </View>
      <WinnersSection winners={standings.winners} />
      <AboutQuizathon quizathon={quizathon} />
      <SupporterRow
        testID="quizathonDetail.sponsors"
        title={translationFn(textKeys.sponsors)}
        supporters={quizathon.sponsors}
        onPress={props.onSupporterPress}
        onViewAllPress={props.onViewAllSponsorPress}
      />
      <SupporterRow
        testID="quizathonDetail.organisers"
        title={translationFn(textKeys.organisers)}
        supporters={quizathon.organisers}
        onPress={props.onSupporterPress}
        onViewAllPress={props.onViewAllOrganiserPress}
      />
      <View style={styles.inset}>
        <PassBanner />
      </View>
      <View onLayout={place('quizzes')}>
        <QuizSection
          {...props.quizzes}
          onQuizzesItemOrButtonPress={props.onQuizzesItemOrButtonPress}
        />
      </View>
      <View onLayout={place('leaderboard')}>
        <LeaderboardSection
          boards={standings.boards}
          onViewAllPress={props.onViewAllLeaderboardPress}
        />
      </View>
    </ScrollView>
  );
}

type Tab = (typeof tabs)[number];

/** Where the parts of the page lie, and the way to them. */
function useParts() {
  const { top } = useInsets();
  const isStill = useReducedMotion();
  const scrollView = useRef<ComponentRef<typeof ScrollView>>(null);
  const places = useRef<Partial<Record<Tab, number>>>({});
  const [selectedTab, setSelectedTab] = useState<Tab>('detail');
  return {
    scrollView,
    selectedTab,
    place: (tab: Tab) => (event: LayoutChangeEvent) => {
      places.current[tab] = event.nativeEvent.layout.y;
    },
    onSelect(tab: Tab) {
      setSelectedTab(tab);
      // The bar lies over the page.
      const y = Math.max(0, (places.current[tab] ?? 0) - 64 - top);
      scrollView.current?.scrollTo({ y, animated: !isStill });
    },
  };
}
