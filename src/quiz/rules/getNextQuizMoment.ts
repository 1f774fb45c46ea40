import type { Mcq } from '@/core/services/records/mcq';

export type Schedule = Pick<
  Partial<Mcq>,
  'startDate' | 'endDate' | 'isWaitingLobbyEnabled' | 'waitingLobbyTimeInSeconds'
>;

/** When the buttons of a quiz change next: its lobby opens, it starts, it is over. */
export function getNextQuizMoment(quiz: Schedule, now: number): number | undefined {
  const start = Date.parse(quiz.startDate ?? '');
  const end = Date.parse(quiz.endDate ?? '');
  const lobby = quiz.isWaitingLobbyEnabled
    ? start - (quiz.waitingLobbyTimeInSeconds ?? 0) * 1000
    : NaN;
  return [lobby, start, end + 1].find((moment) => moment > now);
}
