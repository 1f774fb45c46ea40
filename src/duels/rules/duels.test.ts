/*
 * Tests the rules of duels as plain functions: the card and its phase, the two sides, the result,
 * the outcome and the standing after a question. One duel and one request serve as the base, and
 * the tests spread changes over copies of them, so the shared records stay as they are. Time is
 * passed in as a fixed `now`, which keeps the phases independent of the clock.
 */
import type { BoardRow } from '@/core/services/records/board';
import type { ChallengeRequest, Duel } from '@/core/services/records/mcq';
import { getDuelCard } from './duelCard';
import { getOutcome, readResult } from './duelResult';
import { getSides } from './duelSides';
import { getStanding } from './standing';

const now = Date.parse('2026-05-01T10:00:00Z');
const soon = '2026-05-01T10:01:00Z';
const past = '2026-05-01T09:59:00Z';

/**
 * The player u1 has sent the challenge at 900 and u2 has taken it at 1100. Only u2 has a
 * background of their own, so both the own one and the shared one get tested. The status is
 * neither active nor completed, which leaves the phase at waiting.
 */
const duel = {
  _id: 'd1',
  status: 'submitted',
  endDate: soon,
  questionCategory: 'tech',
  createdBy: { userId: 'u1', userName: 'Asha' },
  opponentUser: { userId: 'u2', userName: 'Ravi' },
  userInfo: { _id: 'u1', name: 'Asha' },
  opponentInfo: { _id: 'u2', name: 'Ravi' },
  duelInfo: {
    requesterVnr: 900,
    opponentVnr: 1100,
    opponentChallengeScreenBackgroundUrl: 'own.png',
  },
  backgroundUrl: 'both.png',
} as Duel;

const request = {
  requestId: 'r1',
  requesterInfo: { name: 'Ravi' },
  status: 'pending',
  endDate: soon,
} as ChallengeRequest;

test.each<[string, Partial<Duel>, string]>([
  ['before its start', {}, 'waiting'],
  ['while it is played', { status: 'active' }, 'running'],
  ['past its end, whatever its status says', { status: 'active', endDate: past }, 'finished'],
  ['over before its end', { status: 'completed' }, 'finished'],
])('a duel %s', (_, change, phase) => {
  // The duel has no userMcqResponse, so there is no new rating to compare and the change is 0.
  expect(getDuelCard({ ...duel, ...change }, 'u1', now)).toMatchObject({
    phase,
    other: { name: 'Ravi' },
    category: 'tech',
    ratingChange: 0,
  });
});

test('a request shows who sent it, and ends', () => {
  expect(getDuelCard(request, 'u1', now)).toMatchObject({
    phase: 'requested',
    other: { name: 'Ravi' },
  });
  expect(getDuelCard({ ...request, endDate: past }, 'u1', now).phase).toBe('finished');
  // Without an end the request is never past, so its status alone decides.
  expect(getDuelCard({ ...request, endDate: undefined }, 'u1', now).phase).toBe('requested');
});

test('each player sees the duel from their own side', () => {
  expect(getSides(duel, 'u1')).toMatchObject({
    own: { name: 'Asha', rating: 900 },
    other: { name: 'Ravi', rating: 1100 },
    backgroundUrl: 'both.png',
  });
  expect(getSides(duel, 'u2')).toMatchObject({
    own: { name: 'Ravi', rating: 1100 },
    other: { name: 'Asha', rating: 900 },
    backgroundUrl: 'own.png',
  });
});

test('a duel whose record shows nobody has the photos of its board', () => {
  const photoOf = (imageUrl: string) => ({ profilePhoto: { imageUrl } });
  const rows = [
    { userInfo: { _id: 'u2', ...photoOf('ravi.png') } },
    { userInfo: { _id: 'u1', ...photoOf('asha.png') } },
  ] as BoardRow[];
  // The ids in createdBy and opponentUser are still there, and by them the photos are found. The
  // rows stand in the opposite order to the players, so matching by position would fail.
  const bare = { ...duel, userInfo: undefined, opponentInfo: undefined };
  expect(getSides(bare, 'u1', rows)).toMatchObject({
    own: { photo: 'asha.png' },
    other: { name: 'Ravi', photo: 'ravi.png' },
  });
  // Now both ids are empty and neither matches u1, so the requester is taken as the other; name
  // and rating fall back to '' and 0.
  const nobody = { ...bare, createdBy: undefined, opponentUser: undefined, duelInfo: undefined };
  expect(getSides(nobody, 'u1').other).toMatchObject({ name: '', rating: 0 });
});

test('the record of a duel tells its result once it is settled', () => {
  expect(readResult(duel, 'u2')).toBeUndefined();
  // Only the part before the underscore counts: "1" makes this player the winner.
  const userMcqResponse = { vnr: 1100, newVnr: 1108, position: '1_2' } as Duel['userMcqResponse'];
  expect(readResult({ ...duel, userMcqResponse }, 'u2')).toMatchObject({
    isUserWinner: true,
    oldVnr: 1100,
    newVnr: 1108,
    opponentUserName: 'Asha',
  });
  // Without a place the ratings tell it.
  const isWinnerWith = (newVnr: number) =>
    readResult({ ...duel, userMcqResponse: { newVnr } as Duel['userMcqResponse'] }, 'u2')
      ?.isUserWinner;
  // With no `vnr` in the response the old rating is u2's 1100 from the duel: 1116 is above it and
  // wins, 1084 is below it and loses.
  expect([1116, 1084].map(isWinnerWith)).toEqual([true, false]);
});

test.each([
  ['won', { isUserWinner: true, newVnr: 916, opponentNewVnr: 884 }],
  ['lost', { newVnr: 884, opponentNewVnr: 916 }],
  // When nobody has scored. The duel's record does not know the other's new rating.
  ['undecided', { newVnr: 900, opponentNewVnr: 900 }],
  ['undecided', { newVnr: 900 }],
  // To a much better player nothing is lost but the duel.
  ['lost', { newVnr: 900, opponentNewVnr: 900, hasScores: true }],
])('a duel is %s', (outcome, result) => {
  // Both start at 900, so a row that leaves out opponentNewVnr counts the opponent's rating as
  // unchanged.
  const before = { isUserWinner: false, oldVnr: 900, opponentOldVnr: 900 };
  expect(getOutcome({ ...before, ...result })).toBe(outcome);
});

const row = (_id: string, marksScored: number) => ({ userInfo: { _id }, marksScored }) as never;
const question = { gain: 300, userScore: 500, opponentScore: 200 };

// The leader's bar is full and the other is a part of it: 800 of 1000 gives 0.8. A draw gives 1 to
// both without dividing, since 0 / 0 would be NaN.
test.each([
  ['the opponent leads', [800, 1000], [0.8, 1], -200],
  ['the player leads, the other has nothing', [800, 0], [1, 0], 800],
  ['a draw', [0, 0], [1, 1], 0],
])('the bars when %s', (_, [own, other], shares, lead) => {
  // The opponent's row comes first, so the player has to be found by id and not by place.
  const standing = getStanding([row('u2', other), row('u1', own)], 'u1', question);
  expect(standing).toMatchObject({ lead, own: { total: own, gain: 300 }, other: { total: other } });
  expect([standing?.own.share, standing?.other.share]).toEqual(shares);
});

test("the opponent's gain comes from their own answer, else from the board", () => {
  const rows = [row('u1', 800), row('u2', 950)];
  const gainOf = (opponentTotal?: number) =>
    getStanding(rows, 'u1', { ...question, opponentTotal })?.other.gain;
  // From 200 before the question, a told total of 900 makes a gain of 700. A total of 0 counts as
  // not told, like a missing one, so the board's 950 is used: 750.
  expect([gainOf(900), gainOf(0), gainOf()]).toEqual([700, 750, 750]);
  expect(getStanding([], 'u1', question)).toBeUndefined();
});
