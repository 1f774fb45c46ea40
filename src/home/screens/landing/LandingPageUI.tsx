/*
 * Draws the landing: the page of the chosen tab fills the screen, and the two bars are laid over
 * its ends. The page is mounted at once, the bars only when the turn 'rest' has come. Room for the
 * bars is handed down by context either way, so the page does not shift when they appear. The hint
 * and the guided tour are split out of this module and go through `LatePart`, the tour until the
 * device's record says it was seen. State and handlers come in as props; nothing is kept here.
 */
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { ScreenContent } from '@/core/navigation/ScreenContent';
import { useRoute } from '@/core/navigation/useRoute';
import { useAppProvider } from '@/core/services/useAppProvider';
import { useColors } from '@/core/theme/useColors';
import { textKeys } from '@/texts/textKeys';
import { FailedState } from '@/widgets/FailedState';
import { LatePart } from '@/widgets/LatePart';
import { LoaderScreen } from '@/widgets/LoaderScreen';
import { PageRoomContext, usePageRoom } from '@/widgets/page/usePageRoom';
import { useFirstTurns, useHasTurnCome } from '../../parts/firstTurns';
import type { HintOfTheDay } from './HintOfTheDayModal';
import { LandingBottomNavigation, NAVIGATION_HEIGHT } from './LandingBottomNavigation';
import { LandingTopBar, TOP_BAR_HEIGHT } from './LandingTopBar';
import type { Tab } from './tabs';
import type { TopBarAction } from './useTopBarPress';

type Props = {
  tabs: readonly Tab[];
  /**
   * Must lie within `tabs`, as the entry at it is read without a check. The visitors' list from
   * `getTabs` is shorter than the players', so an index must be chosen for the list it goes with.
   */
  navigationIndex: number;
  onBottomNavSelection: (index: number) => void;
  onTopBarActionPress: (action: TopBarAction) => void;
  hint: HintOfTheDay & { isBehindLogo: boolean };
};

/** The page of the chosen tab, between the bars that lie over its ends. */
export function LandingPageUI(props: Props) {
  // The page is keyed by its tab's label, so a change of tab mounts a fresh page and the state of
  // the former one is dropped.
  const { tabs, navigationIndex, onBottomNavSelection, onTopBarActionPress, hint } = props;
  const { backgroundThemePrimary } = useColors();
  const { userDeviceMetaInfo } = useAppProvider();
  useFirstTurns();
  const hasBars = useHasTurnCome('rest');
  return (
    <View testID="landing" style={[styles.screen, { backgroundColor: backgroundThemePrimary }]}>
      {hasBars ? (
        <LandingTopBar
          onTopBarActionPress={onTopBarActionPress}
          hasHintOfTheDay={hint.hintOfTheDayYouTubeVideoId !== ''}
          isHintBehindLogo={hint.isBehindLogo}
        />
      ) : null}
      <View style={styles.page}>
        <PageRoomContext value={useRoomBetweenBars()}>
          <TabPage key={tabs[navigationIndex].label.key} tab={tabs[navigationIndex]} />
        </PageRoomContext>
      </View>
      {hasBars ? (
        <LandingBottomNavigation
          navigationOptions={tabs}
          navigationIndex={navigationIndex}
          onBottomNavSelection={onBottomNavSelection}
        />
      ) : null}
      <LatePart
        name="hint of the day"
        load={loadHint}
        isNeeded={hint.hintOfTheDayModalShow}
        given={hint}
      />
      {userDeviceMetaInfo?.isOnboardingGuidedTourSeen ? null : (
        <LatePart name="guided tour" load={loadTour} isNeeded given={{ tabCount: tabs.length }} />
      )}
    </View>
  );
}

/** What the pages of the landing keep clear, as those of a `Page` do. */
function useRoomBetweenBars() {
  const { top, bottom } = usePageRoom();
  // With 24 taken at the top by the phone, a page keeps 24 + 52 + 8 = 84 clear. The memo keeps the
  // same object until a side changes; a new one on each render would redraw all readers of the
  // context.
  return useMemo(
    () => ({ top: top + TOP_BAR_HEIGHT + 8, bottom: bottom + NAVIGATION_HEIGHT + 20 }),
    [top, bottom],
  );
}

/**
 * A failed load offers a retry in place of the page, while the tab itself stays chosen.
 */
function TabPage({ tab }: { tab: Tab }) {
  const { translationFn } = useAppProvider();
  return (
    <ScreenContent
      route={useRoute()}
      entry={tab.page}
      renderWaiting={({ failed, retry }) =>
        failed ? (
          <FailedState
            text={translationFn(textKeys.noConnection)}
            onRetry={retry}
            style={styles.screen}
          />
        ) : (
          <LoaderScreen isLoading />
        )
      }
    />
  );
}

/**
 * Kept outside the component, so that `LatePart` is given the same function on each render. The
 * type of the hint is imported as a type only, which leaves its module out of the first load.
 */
const loadHint = () => import('./HintOfTheDayModal').then((part) => part.HintOfTheDayModal);
const loadTour = () =>
  import('./tour/OnboardingGuidedTour').then((part) => part.OnboardingGuidedTour);

const styles = StyleSheet.create({
  // Holds the page: on a phone it would lie below this ground, too.
  screen: { flex: 1, isolation: 'isolate' },
  // Below the bar, which comes first for the keyboard and the screen reader.
  page: { flex: 1, zIndex: -1 },
});
