import type { By } from '@/core/services/records/common';
import type { ChallengeRequest, Duel } from '@/core/services/records/mcq';

/** What the buttons of a card ask for. */
export type DuelPress =
  | { action: 'accept' | 'reject'; request: ChallengeRequest }
  | { action: 'resume'; duel: Duel }
  | { action: 'challenge'; opponentInfo: By; questionCategory?: string };
