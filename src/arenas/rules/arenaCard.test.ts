/*
 * Checks which action a card offers and when it fades. Each case lays small changes over one open
 * public arena and compares the result at a fixed time.
 */
import type { Arena } from '@/core/services/records/mcq';
import { getArenaAction, isFaded } from './arenaCard';

/**
 * A fixed time keeps the results independent of the clock: the base arena ends an hour later, the
 * one that is over ended an hour before.
 */
const now = Date.parse('2026-01-10T10:00:00.000Z');
const over = { endDate: '2026-01-10T09:00:00.000Z' };
const arena = {
  inviteType: 'public',
  status: 'active',
  endDate: '2026-01-10T11:00:00.000Z',
  registrationCount: 5,
  maxAllowedRegistrations: 25,
  hasUserRegistered: false,
  hasArenaQuizStarted: false,
} as Arena;
const full = { registrationCount: 25 };
const isIn = { hasUserRegistered: true };
const hasStarted = { hasArenaQuizStarted: true };
const isPrivate = { inviteType: 'private' } as const;
const isCancelled = { status: 'cancelled' } as const;

// Columns are the title, the changes, the typed code and the expected action. The combined rows
// pin the order of the checks: a full arena that is called off still says "slotsFilled" to a
// player outside it.
test.each<[string, Partial<Arena>, string, string]>([
  ['open', {}, '', 'register'],
  ['private without its code', isPrivate, '', 'private'],
  ['private with its code', isPrivate, 'ABC123', 'register'],
  ['full', full, '', 'slotsFilled'],
  ['full and called off', { ...full, ...isCancelled }, '', 'slotsFilled'],
  ['called off', isCancelled, '', 'cancelled'],
  ['started without the player', hasStarted, '', 'started'],
  ['started without an invited player', { ...isPrivate, ...hasStarted }, 'ABC123', 'started'],
  ['registered', isIn, '', 'participate'],
  ['registered, full and started', { ...isIn, ...full, ...hasStarted }, '', 'participate'],
  ['registered and called off', { ...isIn, ...isCancelled }, '', 'cancelled'],
  ['played', { ...isIn, ...hasStarted, ...over }, '', 'leaderboard'],
  [
    'played through before its end',
    { ...isIn, ...hasStarted, status: 'completed' },
    '',
    'leaderboard',
  ],
  ['never started', { ...isIn, ...over }, '', 'cancelled'],
  ['over for somebody else', over, '', 'none'],
])('%s', (_, change, code, action) => {
  // Changes are spread last, so they win over the base arena.
  expect(getArenaAction({ ...arena, ...change }, code, now)).toBe(action);
});

// A completed status alone ends the play but leaves the card unfaded until its end date has
// passed.
test('a card fades with the end of its time, not with the end of play', () => {
  expect(isFaded({ ...arena, status: 'completed' }, now)).toBe(false);
  expect(isFaded({ ...arena, ...over }, now)).toBe(true);
  expect(isFaded({ ...arena, ...isCancelled }, now)).toBe(true);
});
