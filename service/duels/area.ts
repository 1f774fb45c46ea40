/*
 * Hands duels to the rest of the service as one area: starting state, calls, quiz kind, timed
 * jobs, regular upkeep and seed. It also adds the duel events to the shared event maps, so that
 * sending them is type-checked.
 */
import type { AreaWith, Moment } from '../core/area';
import type { Id } from '../core/records';
import { answerRequest, planVisit, visitPlayer } from './company';
import { endDuel } from './endDuel';
import { duelKind } from './kind';
import { dropRequestsOf } from './requests';
import { duelCalls } from './routes';
import { seedDuels } from './seeds';
import { emptyDuels } from './state';

declare module '../core/socketEvents' {
  interface MainEvents {
    duel_opponent_request_received: object;
    /** The duel stands inside `data`; in the two events around this one the record comes bare. */
    duel_mcq_created: { data: object };
    duel_vnr_updated: object;
  }
  interface QuizEvents {
    duel_opponent_question_answered: {
      userId: Id;
      questionId: Id;
      selectedOptions: { optionId: Id }[];
      redeemedLifeLine?: string;
      score: number;
    };
  }
}

/**
 * Withdraws only what this player asked for, plus anything expired. Requests from others that name
 * them stay until their own time is up.
 */
const forgetDuelist = (moment: Moment, { userId }: { userId: Id }) => {
  const { online, characters } = moment.world.duels;
  dropRequestsOf(moment, userId);
  online.delete(userId);
  characters.delete(userId);
};

export const duelArea: AreaWith<typeof emptyDuels> = {
  state: emptyDuels,
  calls: duelCalls,
  quizKinds: { duel: duelKind },
  jobs: { endDuel, answerRequest, visitPlayer },
  upkeep: planVisit,
  hears: { accountDeleted: forgetDuelist },
  seed: seedDuels,
};
