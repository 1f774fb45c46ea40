import type { Arena } from '@/core/services/records/mcq';
import { prizedQuizService } from '@/quiz/services/prizedQuizService';

const { getAllAuthorCreatedQuizzes, getAllPrizedQuizzes, getAllRegisteredQuizzes } =
  prizedQuizService;

/** An empty filter lets everything through. */
export type ArenaFilters = {
  /** All arenas, those that the player has set up, or those that they have entered. */
  arena: '' | 'my' | 'register';
  /** How the fee is paid. */
  pps: '' | 'zelk' | 'cash';
  /** The category of the questions. */
  qc: string;
};

/** One page of the arenas that pass the filters, the newest first. */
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

/** A search by code has one page only. */
export async function findArenaByCode(code: string) {
  const reply = await prizedQuizService.getQuizArenaCodeSearch(code);
  // Without data it must stay the very reply that `isNoAnswer` knows: no connection is no wrong code.
  return reply.data ? { ...reply, total: reply.data.length } : reply;
}
