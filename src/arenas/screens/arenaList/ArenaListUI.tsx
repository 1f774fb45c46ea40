/*
 * Lays out the arena list from its props and keeps no state of its own. The bar holds the menu for
 * the kind of arena, the list's header holds the other controls, and both report to the same
 * onFilterChanged.
 */
import { StyleSheet, View } from 'react-native';
import type { Arena } from '@/core/services/records/mcq';
import { useCustomTranslation } from '@/core/services/translation';
import { column } from '@/core/theme/column';
import { textKeys } from '@/texts/textKeys';
import { EndlessList, type EndlessPages } from '@/widgets/EndlessList';
import { FilterMenu } from '@/widgets/FilterMenu';
import { Page } from '@/widgets/page/Page';
import { ArenaCardComponent } from '../../parts/ArenaCardComponent';
import { BalanceTopBar } from '../../parts/BalanceTopBar';
import type { ArenaFilters } from '../../services/findArenas';
import { ArenaListHeader } from './ArenaListHeader';
import { useArenaFilters } from './useArenaFilters';

/**
 * Shared with ArenaListHeader, which gets all of these props unchanged.
 */
export type ArenaListProps = {
  /** Visitors see the arenas, but no balances and filters. */
  isPlayer: boolean;
  arenas: EndlessPages<Arena>;
  /**
   * The plain category values, which are given their display names only in useArenaFilters.
   */
  categories: readonly string[];
  selectedFilter: ArenaFilters;
  /**
   * Gets just the keys that have changed; the controller merges them into the rest.
   */
  onFilterChanged: (change: Partial<ArenaFilters>) => void;
  /** Empty while no code is searched for. */
  arenaCodeSearched: string;
  /**
   * May be called with blank text, since the header doesn't check it.
   */
  onArenaCodeSearch: (code: string) => void;
  /**
   * Brings back the list for the filters that were set before the search.
   */
  resetSearch: () => void;
  onCreatePress: () => void;
  onBackPress: () => void;
};

export function ArenaListUI(props: ArenaListProps) {
  const { isPlayer, arenas, arenaCodeSearched, selectedFilter, onFilterChanged } = props;
  const { translationFn } = useCustomTranslation();
  // Only the list for the bar is needed here; the header calls the hook again for its two menus.
  const { arenasFiltersList } = useArenaFilters(props.categories);
  // Without a player both extra slots of the bar stay undefined. Each card is also given the
  // searched code, which is empty when the list comes from the filters.
  return (
    <Page
      testID="arenaList"
      bar={{
        title: translationFn(textKeys.quizArenas),
        onBackPress: props.onBackPress,
        customComponent: isPlayer ? (
          <FilterMenu
            testID="arenaList.arena"
            title={null}
            filtersList={arenasFiltersList}
            selectedFilter={
              arenasFiltersList.find(({ value }) => value === selectedFilter.arena) ?? {}
            }
            onFilterChanged={({ value = '' }) =>
              onFilterChanged({ arena: value as ArenaFilters['arena'] })
            }
          />
        ) : undefined,
        customBottomComponent: isPlayer ? <BalanceTopBar /> : undefined,
      }}
    >
      <EndlessList
        testID="arenaList.list"
        pages={arenas}
        header={<ArenaListHeader {...props} />}
        renderItem={(arena) => (
          <View style={styles.row}>
            <ArenaCardComponent arena={arena} arenaCode={arenaCodeSearched} />
          </View>
        )}
      />
    </Page>
  );
}

/**
 * Has the same side padding of 16 as the header, so that cards and controls line up.
 */
const styles = StyleSheet.create({
  row: { ...column, paddingHorizontal: 16, paddingBottom: 16 },
});
