import type { Mcq } from '@/core/services/records/mcq';
import { getLastPlayStart } from './getLastPlayStart';

export type Schedule = Pick<
  Partial<Mcq>,
  | 'startDate'
  | 'endDate'
  | 'isWaitingLobbyEnabled'
  | 'waitingLobbyTimeInSeconds'
  | 'allottedTimeInSeconds'
> & { mcqType?: string };

/** When the buttons of a quiz change next: its lobby opens, it starts, a league takes no more plays, it is over. */
export function getNextQuizMoment(quiz: Schedule, now: number): number | undefined {
  const start = Date.parse(quiz.startDate ?? '');
  const end = Date.parse(quiz.endDate ?? '');
  const lobby = quiz.isWaitingLobbyEnabled
    ? start - (quiz.waitingLobbyTimeInSeconds ?? 0) * 1000
    : NaN;
  return [lobby, start, getLastPlayStart(quiz) + 1, end + 1].find((moment) => moment > now);
}
