import type { Iso } from '@/core/services/records/common';
import type { Mcq } from '@/core/services/records/mcq';

export type RunningStatus = 'lobbyActive' | 'inactive' | 'active' | 'completed';

type Schedule = Partial<
  Pick<
    Mcq,
    'startDate' | 'endDate' | 'status' | 'isWaitingLobbyEnabled' | 'waitingLobbyTimeInSeconds'
  >
>;

/** Where a quiz stands by its times; by the service's word when they cannot be read. */
export function getMcqRunningStatus(
  mcq: Schedule,
  now: number,
): RunningStatus | Mcq['status'] | undefined {
  const start = getInstant(mcq.startDate);
  const end = getInstant(mcq.endDate);
  if (now < start) {
    const lobbyTime = (mcq.waitingLobbyTimeInSeconds ?? 0) * 1000;
    return mcq.isWaitingLobbyEnabled && start - now <= lobbyTime ? 'lobbyActive' : 'inactive';
  }
  if (start <= now && now <= end) return 'active';
  return now > end ? 'completed' : mcq.status;
}

/** No time compares with NaN. */
const getInstant = (date: Iso | null | undefined) => (date ? new Date(date).getTime() : NaN);
