import { inOrder } from '@/core/kit/inOrder';
import { within } from '@/core/kit/within';
import { askAgain, forAWhile, PERSISTENCE } from '@/core/services/askAgain';
import { idempotentRequest } from '@/core/services/idempotentRequest';
import { getArenaCreateRequest, type ArenaForm } from '../rules/arenaForm';
import { arenaService } from './arenaService';

/** By then the service has forgotten it by itself. */
const LIVES = 10 * 60_000;

const dropUntilHeard = (arenaId: string) =>
  askAgain(() => arenaService.deleteQuizArena(arenaId), {
    isWanted: forAWhile(LIVES),
  });

let dropping: Promise<unknown> = Promise.resolve();

/** The service allows one at a time. */
const inTurn = inOrder();

/** Arenas that their host has not paid for yet. */
export const arenaDrafts = {
  /** One that is made for a host who has left by then is given up at once: nobody would pay for it. */
  create: (form: ArenaForm, hasLeft: () => boolean) =>
    inTurn(async () => {
      // The service may take the one before for open, and allow no other beside it.
      await within(PERSISTENCE, dropping);
      const request = getArenaCreateRequest(form);
      const reply = await idempotentRequest('arena', request).send((key) =>
        arenaService.createQuizArena(request, key),
      );
      if (reply.data?._id && hasLeft()) arenaDrafts.drop(reply.data._id);
      return reply;
    }),

  /** Gives one up, until the service has heard it. */
  drop(arenaId: string): void {
    dropping = dropUntilHeard(arenaId);
  },
};
