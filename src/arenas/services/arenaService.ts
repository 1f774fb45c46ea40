import { author, doPost, doPut } from '@/core/services/http';
import type { Arena } from '@/core/services/records/mcq';
import { keyHeaders } from '@/core/services/requestKey';
import { environment } from '@/platform/environment';
import type { RegisterData, RegisterRequest } from '@/quiz/services/prizedQuiz/quizRegistration';
import type { ArenaCreateRequest } from '../rules/arenaForm';

const mcq = `${environment.SOCIAL_URL}user/mcq/`;

/** Quizzes that players set up for others. */
export const arenaService = {
  /** The new arena, or the one that the player has open already. */
  createQuizArena: (request: ArenaCreateRequest, key: string) =>
    doPost<Arena & { activeArenaMinimalDetail?: Arena }>(
      `${mcq}arena/quiz/create`,
      { ...request, createdBy: author() },
      keyHeaders(key),
    ),

  quizArenaRegister: (request: RegisterRequest, key: string) =>
    doPost<RegisterData>(
      `${mcq}arena/quiz/register`,
      { ...request, createdBy: author() },
      keyHeaders(key),
    ),

  /** Only as long as its host has not paid. */
  deleteQuizArena: (mcqQuestionnaireId: string) =>
    doPut(`${mcq}delete`, { mcqQuestionnaireId, updatedBy: author() }),
};
