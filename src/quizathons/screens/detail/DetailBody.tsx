/*
 * Lays out the event as one scrolling page and links the tabs to places in it. `useDrawnQuizzes`
 * gives the quizzes drawn so far and is told of each scroll event, so the list grows as the player
 * moves down. `useScrollTabs` records where parts begin and scrolls to them, first asking for all
 * quizzes when the leaderboards aren't on the page yet.
 */
import { useRef, useState, type ComponentRef } from 'react';
import { View, type LayoutChangeEvent, type ScrollView } from 'react-native';
import { hasCurrentTimePassedUTC } from '@/core/kit/dates';
import type { Quizathon } from '@/core/services/records/quizathon';
import { useCustomTranslation } from '@/core/services/translation';
import { useColors } from '@/core/theme/useColors';
import { PassBanner } from '@/pass/parts/PassBanner';
import { useReducedMotion } from '@/platform/useReducedMotion';
import { textKeys } from '@/texts/textKeys';
import { PageScroll } from '@/widgets/page/PageScroll';
import { usePageRoom } from '@/widgets/page/usePageRoom';
import { TabStrip } from '@/widgets/TabStrip';
import { BAR_HEIGHT } from '@/widgets/TopBar';
import { AboutQuizathon } from './AboutQuizathon';
import { BannerAndPrize } from './BannerAndPrize';
import { LeaderboardSection } from './LeaderboardSection';
import { quizathonDetailStyle } from './quizathonDetailStyle';
import type { DetailProps } from './QuizathonDetailUI';
import { QuizSection } from './QuizSection';
import { SupporterRow } from './SupporterRow';
import { useDrawnQuizzes } from './useDrawnQuizzes';
import { WinnersSection } from './WinnersSection';

/**
 * Each name is at once the value of a tab, a key of `textKeys` and a member of `Tab`, so a new one
 * needs a text as well.
 */
const tabs = ['detail', 'quizzes', 'leaderboard'] as const;

/**
 * Makes `quizathon` required, which `DetailProps` leaves optional: the body is drawn only once
 * there is an event.
 */
type Props = DetailProps & {
  quizathon: Quizathon;
  /** Called with whether the picture at the top has been scrolled out of sight. */
  onScrolled: (isScrolled: boolean) => void;
};

/** One long page; the tabs lead to its parts. */
export function DetailBody(props: Props) {
  const { quizathon, standings, onScrolled } = props;
  const styles = quizathonDetailStyle(useColors());
  const { translationFn } = useCustomTranslation();
  const quizzes = useDrawnQuizzes(props.quizzes);
  const { place, selectedTab, scrollView, onSelect } = useScrollTabs(quizzes);
  // Infinity until the banner has been measured, so no scroll position counts as past it before
  // then.
  const [bannerHeight, setBannerHeight] = useState(Infinity);
  // The prize pill glows only if some certificate is enabled and the event has no
  // `certificateMedia` yet. The leaderboards wait for `isWhole`, because quizzes drawn later would
  // push them down.
  return (
    <PageScroll
      ref={scrollView}
      testID="quizathonDetail.body"
      scrollEventThrottle={32}
      onScroll={({ nativeEvent }) => {
        // Switches 60 before the end of the banner: with a height of 300 the answer turns true
        // just above 240.
        onScrolled(nativeEvent.contentOffset.y > bannerHeight - 60);
        quizzes.drawOn(nativeEvent);
      }}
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
      {hasCurrentTimePassedUTC(quizathon.startDate ?? '') ? (
        <WinnersSection winners={standings.winners} />
      ) : null}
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
          groups={quizzes.drawn}
          onQuizzesItemOrButtonPress={props.onQuizzesItemOrButtonPress}
        />
      </View>
      {quizzes.isWhole ? (
        <View onLayout={place('leaderboard')}>
          <LeaderboardSection
            boards={standings.boards}
            onViewAllPress={props.onViewAllLeaderboardPress}
          />
        </View>
      ) : null}
    </PageScroll>
  );
}

type Tab = (typeof tabs)[number];

/** Remembers where the parts of the page begin, and scrolls to them. */
function useScrollTabs({ isWhole, drawAll }: ReturnType<typeof useDrawnQuizzes>) {
  const { top } = usePageRoom();
  const isStill = useReducedMotion();
  const scrollView = useRef<ComponentRef<typeof ScrollView>>(null);
  // Measured from the parent, so the views that use `place` should stay direct children of the
  // scrolled content. A ref is enough, as a new position needs no redraw.
  const places = useRef<Partial<Record<Tab, number>>>({});
  // The tab to scroll to as soon as its part has been laid out.
  const awaited = useRef<Tab>(undefined);
  const [selectedTab, setSelectedTab] = useState<Tab>('detail');
  // A part at 900 under a bar of 50 and a `top` of 40 is scrolled to 810. `detail` is never
  // measured and counts as 0, which the lower bound turns into the top of the page.
  function scrollTo(tab: Tab) {
    // The bar lies over the top of what is scrolled to.
    const y = Math.max(0, (places.current[tab] ?? 0) - BAR_HEIGHT - top);
    scrollView.current?.scrollTo({ y, animated: !isStill });
  }
  return {
    scrollView,
    selectedTab,
    // Runs again whenever the layout of the part changes, so the stored place follows content
    // growing above it. It scrolls only if this tab is awaited.
    place: (tab: Tab) => (event: LayoutChangeEvent) => {
      places.current[tab] = event.nativeEvent.layout.y;
      if (awaited.current !== tab) return;
      // Cleared before scrolling, or each later layout change would pull the player back here.
      awaited.current = undefined;
      scrollTo(tab);
    },
    // The selection changes only by a press, not by scrolling.
    onSelect(tab: Tab) {
      setSelectedTab(tab);
      // The leaderboards come below the last quiz.
      awaited.current = tab === 'leaderboard' && !isWhole ? tab : undefined;
      // `drawAll` leads to `isWhole`, which mounts the leaderboards; their first layout then does
      // the scroll. Choosing another tab in the meantime has already cleared the wait, so the page
      // won't jump.
      if (awaited.current) drawAll();
      else scrollTo(tab);
    },
  };
}
