/*
 * Holds the filters and the searched code of the arena list and loads the arenas that fit them. A
 * code takes precedence: while there is one, the filters are kept but not used.
 */
import { useState } from 'react';
import { routes } from '@/core/config/routes';
import { navigation } from '@/core/navigation/navigation';
import { useScreenData } from '@/core/navigation/useRoute';
import { isUserLoggedIn } from '@/core/services/http';
import { navigateWithLoginCheckService } from '@/core/services/navigateWithLoginCheck';
import { useUser } from '@/core/services/useUser';
import { useQuizList } from '@/core/store/useQuizList';
import { useCategories } from '@/quiz/parts/useCategories';
import { useBalances } from '@/wallet/parts/useBalances';
import { findArenaByCode, findArenas, type ArenaFilters } from '../../services/findArenas';
import { ArenaListUI } from './ArenaListUI';

const { navigateWithLoginCheck } = navigateWithLoginCheckService;

/** Quizzes that players have set up: to look through, or to find by their code. */
export function ArenaListController() {
  const isPlayer = useUser() !== undefined;
  useBalances();
  const { value: categories = [] } = useCategories();
  // An empty string stands for no restriction, and is also the value of the menus' "all" option.
  const [filters, setFilters] = useState<ArenaFilters>({ arena: '', pps: '', qc: '' });
  // The code in the screen data is only the starting value. It is there when a visitor's search
  // has been sent through the login.
  const [code, setCode] = useState(useScreenData(routes.arenaList).code ?? '');
  // The code ' AB12 ' gives the key 'code AB12', while filters give their JSON, so the two can't
  // be confused.
  const arenas = useQuizList('arenasList', {
    // A searched code replaces the filters.
    key: code ? `code ${code.trim()}` : JSON.stringify(filters),
    load: (page) => (code ? findArenaByCode(code.trim()) : findArenas(filters, page)),
  });

  // Blank input is ignored and doesn't end a search; resetSearch does that.
  function onArenaCodeSearch(typed: string) {
    if (typed.trim() === '') return;
    if (isUserLoggedIn()) setCode(typed);
    else navigateWithLoginCheck(routes.arenaList, { code: typed });
  }

  return (
    <ArenaListUI
      isPlayer={isPlayer}
      arenas={arenas}
      categories={categories.map(({ name }) => name)}
      selectedFilter={filters}
      onFilterChanged={(change) => setFilters({ ...filters, ...change })}
      arenaCodeSearched={code}
      onArenaCodeSearch={onArenaCodeSearch}
      resetSearch={() => setCode('')}
      onCreatePress={() => navigateWithLoginCheck(routes.arenaCreate)}
      onBackPress={() => navigation.pop()}
    />
  );
}
