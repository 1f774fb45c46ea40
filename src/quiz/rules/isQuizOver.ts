import { serverClock } from '@/core/kit/serverClock';
import type { Mcq } from '@/core/services/records/mcq';
import { getMcqRunningStatus } from './getMcqRunningStatus';

/** A record that was loaded while the quiz ran still calls it active. */
export const isQuizOver = (quiz: Partial<Mcq>, now = serverClock.now()) =>
  quiz.status === 'completed' ||
  (quiz.status === 'active' && getMcqRunningStatus(quiz, now) === 'completed');
