/*
 * Ties arenas into the service: their state, calls, jobs, upkeep and seeds, and what they do when
 * somebody joins a quiz. It also adds their names to the shared types for money and socket events.
 */
import type { AreaWith } from '../core/area';
import type { Iso, Person } from '../core/records';
import { dropDraft } from './arena';
import { closeArena } from './cancelArena';
import { keepArenasOpen, startHosted } from './company';
import { arenaKind } from './kind';
import { welcome } from './registrants';
import { arenaCalls } from './routes';
import { seedArenas } from './seeds';
import { emptyArenas } from './state';

declare module '../money/state' {
  interface WalletFlows {
    arenas:
      | 'arena_winner_prize'
      | 'arena_host_cancellation_refund'
      | 'arena_mcq_auto_cancellation_refund';
  }
  // The automatic refund is spelled differently here than in the wallet: `cancelled`, not
  // `cancellation`.
  interface ZelkFlows {
    arenas:
      'arena_winner_prize' | 'arena_host_cancellation_refund' | 'arena_mcq_auto_cancelled_refund';
  }
}

declare module '../core/socketEvents' {
  interface QuizEvents {
    arena_mcq_registrants_updated: { registrantCount: number; profiles: Person[] };
    arena_mcq_about_to_start: { startDate: Iso; endDate: Iso };
    arena_registration_slot_increased: { newMaxAllowedRegistrations: number };
  }
}

/**
 * `later` finds jobs by name, so the keys under `jobs` must match the texts passed to it, such as
 * 'dropDraft'.
 */
export const arenaArea: AreaWith<typeof emptyArenas> = {
  state: emptyArenas,
  calls: arenaCalls,
  quizKinds: { arena: arenaKind },
  jobs: { dropDraft, closeArena, startHosted },
  upkeep: keepArenasOpen,
  hears: { quizJoined: welcome },
  seed: seedArenas,
};
