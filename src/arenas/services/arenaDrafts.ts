import { within } from '@/core/kit/within';
import { askAgain, forAWhile, PERSISTENCE } from '@/core/services/askAgain';
import { idempotentRequest } from '@/wallet/services/idempotentRequest';
import { getArenaCreateRequest, type ArenaForm } from '../rules/arenaForm';
import { arenaService } from './arenaService';

/** By then the service has forgotten it by itself. */
const LIVES = 10 * 60_000;

const dropUntilHeard = (arenaId: string) =>
  askAgain(() => arenaService.deleteQuizArena(arenaId), {
    isWanted: forAWhile(LIVES),
    pause: 5_000,
  });

let dropping: Promise<unknown> = Promise.resolve();

/** Arenas that their host has not paid for yet. */
export const arenaDrafts = {
  async create(form: ArenaForm) {
    // The service may take the one before for open, and allow no other beside it.
    await within(PERSISTENCE, dropping);
    const request = getArenaCreateRequest(form);
    return idempotentRequest('arena', request).send((key) =>
      arenaService.createQuizArena(request, key),
    );
  },

  /** Gives one up, until the service has heard it. */
  drop(arenaId: string): void {
    dropping = dropUntilHeard(arenaId);
  },
};
