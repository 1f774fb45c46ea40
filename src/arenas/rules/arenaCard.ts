import type { Arena } from '@/core/services/records/mcq';

export type ArenaAction =
  | 'register'
  | 'slotsFilled'
  | 'participate'
  | 'leaderboard'
  | 'private'
  | 'cancelled'
  /** It runs without the player. */
  | 'started'
  | 'none';

const isExpired = ({ endDate }: Arena, now: number) => now > Date.parse(endDate);

/** Whether the card is drawn pale: the arena is over or cancelled. */
export const isFaded = (arena: Arena, now: number) =>
  isExpired(arena, now) || arena.status === 'cancelled';

export const hasArenaEnded = (arena: Arena, now: number) =>
  isExpired(arena, now) || arena.status === 'completed';

/** What a player can do with an arena, or why there is nothing. A private one wants its code. */
export function getArenaAction(arena: Arena, code: string, now: number): ArenaAction {
  const { hasUserRegistered: isIn, hasArenaQuizStarted: hasStarted } = arena;
  const isPrivate = arena.inviteType === 'private';
  const isCancelled = arena.status === 'cancelled';
  const isOver = hasArenaEnded(arena, now);
  if (!isIn && !hasStarted && !isOver && (!isPrivate || code)) {
    if (arena.registrationCount === arena.maxAllowedRegistrations) return 'slotsFilled';
    if (!isCancelled) return 'register';
  }
  if (isCancelled) return 'cancelled';
  if (isIn && !isOver) return 'participate';
  if (isIn) return hasStarted ? 'leaderboard' : 'cancelled';
  // With its code the player could have got in.
  if (isPrivate && !code) return 'private';
  return isOver ? 'none' : 'started';
}
