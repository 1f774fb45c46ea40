import type { Person } from '@/core/services/records/common';
import type { ChallengeRequest, Duel } from '@/core/services/records/mcq';

export type DuelRecord = Duel | ChallengeRequest;

export type DuelCard = {
  /** waiting: both players are there, and it begins in a moment. */
  phase: 'requested' | 'waiting' | 'running' | 'finished';
  other?: Person;
  category?: string;
  /** The other player's. */
  rating: number;
  /** What the duel has brought the player. */
  ratingChange: number;
  endDate?: string;
};

export const isRequest = (record: DuelRecord): record is ChallengeRequest => 'requestId' in record;

/** What has no end holds on. */
const isPast = ({ endDate }: DuelRecord, now: number) =>
  endDate !== undefined && Date.parse(endDate) <= now;

/** Once its time is over a duel is finished, whatever its status says. */
export function getDuelPhase(record: DuelRecord, now: number): DuelCard['phase'] {
  if (record.status === 'completed' || isPast(record, now)) return 'finished';
  if (record.status === 'active') return 'running';
  return isRequest(record) ? 'requested' : 'waiting';
}

function findOther(record: DuelRecord, userId?: string) {
  if (isRequest(record)) return record.requesterInfo;
  return record.opponentInfo?._id === userId ? record.userInfo : record.opponentInfo;
}

/** A duel or a request as its card shows it to one of the players. */
export function getDuelCard(record: DuelRecord, userId: string | undefined, now: number): DuelCard {
  const { vnr, newVnr } = (!isRequest(record) && record.userMcqResponse) || {};
  return {
    phase: getDuelPhase(record, now),
    other: findOther(record, userId),
    category: record.questionCategory,
    rating: record.vnr ?? 0,
    ratingChange: newVnr === undefined || vnr === undefined ? 0 : newVnr - vnr,
    endDate: record.endDate,
  };
}
