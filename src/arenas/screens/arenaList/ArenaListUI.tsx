import { StyleSheet, View } from 'react-native';
import type { Arena } from '@/core/services/records/mcq';
import { useCustomTranslation } from '@/core/services/translation';
import { column } from '@/core/theme/column';
import { stylesFor } from '@/core/theme/stylesFor';
import { useColors } from '@/core/theme/useColors';
import { textKeys } from '@/texts/textKeys';
import { EndlessList, type EndlessPages } from '@/widgets/EndlessList';
import { FilterMenu } from '@/widgets/FilterMenu';
import { TopBar } from '@/widgets/TopBar';
import { ArenaCardComponent } from '../../parts/ArenaCardComponent';
import { BalanceTopBar } from '../../parts/BalanceTopBar';
import type { ArenaFilters } from '../../services/findArenas';
import { ArenaListHeader } from './ArenaListHeader';
import { useArenaFilters } from './useArenaFilters';

export type ArenaListProps = {
  /** Visitors see the arenas, and nothing that needs an account. */
  isPlayer: boolean;
  arenas: EndlessPages<Arena>;
  categories: readonly string[];
  selectedFilter: ArenaFilters;
  onFilterChanged: (change: Partial<ArenaFilters>) => void;
  /** Empty: no search is shown. */
  arenaCodeSearched: string;
  onArenaCodeSearch: (code: string) => void;
  resetSearch: () => void;
  onCreatePress: () => void;
  onBackPress: () => void;
};

export function ArenaListUI(props: ArenaListProps) {
  const { isPlayer, arenas, arenaCodeSearched, selectedFilter, onFilterChanged } = props;
  const styles = arenaListStyles(useColors());
  const { translationFn } = useCustomTranslation();
  const { arenasFiltersList } = useArenaFilters(props.categories);
  return (
    <View testID="arenaList" style={styles.screen}>
      <TopBar
        title={translationFn(textKeys.quizArenas)}
        onBackPress={props.onBackPress}
        customComponent={
          isPlayer ? (
            <FilterMenu
              testID="arenaList.arena"
              title=" "
              filtersList={arenasFiltersList}
              selectedFilter={
                arenasFiltersList.find(({ value }) => value === selectedFilter.arena) ?? {}
              }
              onFilterChanged={({ value = '' }) =>
                onFilterChanged({ arena: value as ArenaFilters['arena'] })
              }
            />
          ) : undefined
        }
        customBottomComponent={isPlayer ? <BalanceTopBar /> : undefined}
      />
      <EndlessList
        testID="arenaList.list"
        pages={arenas}
        header={<ArenaListHeader {...props} />}
        contentContainerStyle={styles.content}
        renderItem={(arena) => (
          <View style={styles.row}>
            <ArenaCardComponent arena={arena} arenaCode={arenaCodeSearched} />
          </View>
        )}
      />
    </View>
  );
}

const arenaListStyles = stylesFor((colors) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: colors.backgroundThemePrimary },
    content: { paddingBottom: 24 },
    row: { ...column, paddingHorizontal: 16, paddingBottom: 16 },
  }),
);
