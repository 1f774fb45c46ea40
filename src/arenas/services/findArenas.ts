import type { Arena } from '@/core/services/records/mcq';
import { prizedQuizService } from '@/quiz/services/prizedQuizService';

const { getAllAuthorCreatedQuizzes, getAllPrizedQuizzes, getAllRegisteredQuizzes } =
  prizedQuizService;

/** Empty: any. */
export type ArenaFilters = {
  /** All arenas, the player's own, or those that they are in. */
  arena: '' | 'my' | 'register';
  /** How the fee is paid. */
  pps: '' | 'zelk' | 'cash';
  /** The category. */
  qc: string;
};

/** So many to a page, the newest first. */
export function findArenas({ arena, pps, qc }: ArenaFilters, page: number) {
  const wanted = {
    page,
    arenaPayload: { mtyp: 'arena', pps: pps || 'all', qc: qc || 'all' },
    sort: '-createdAt',
  };
  if (arena === 'register') return getAllRegisteredQuizzes<Arena>(wanted);
  return arena === 'my'
    ? getAllAuthorCreatedQuizzes<Arena>(wanted)
    : getAllPrizedQuizzes<Arena>(wanted);
}

/** What the service finds by a code is all there is. */
export async function findArenaByCode(code: string) {
  const reply = await prizedQuizService.getQuizArenaCodeSearch(code);
  return { ...reply, total: reply.data?.length ?? 0 };
}
