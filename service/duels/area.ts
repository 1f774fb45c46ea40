import type { AreaWith, Moment } from '../core/area';
import type { Id } from '../core/records';
import { answerRequest, planVisit, visitPlayer } from './company';
import { endDuel } from './endDuel';
import { duelKind } from './kind';
import { dropRequestsOf } from './requests';
import { duelCalls } from './routes';
import { seedDuels } from './seeds';
import { emptyDuels } from './state';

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
