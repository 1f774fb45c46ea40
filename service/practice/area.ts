/*
 * Ties practice into the service with its state and its calls, and drops a player's attempts and
 * written quizzes when `accountDeleted` is heard.
 */
import type { AreaWith } from '../core/area';
import { forgetAttempts } from './attempts';
import { authorCalls } from './authorRoutes';
import { playCalls } from './playRoutes';
import { responseDetail } from './responseDetail';
import { emptyPractice } from './state';

export const practiceArea: AreaWith<typeof emptyPractice> = {
  state: emptyPractice,
  calls: [...playCalls, responseDetail, ...authorCalls],
  hears: { accountDeleted: ({ world }, { userId }) => forgetAttempts(world, userId) },
};
