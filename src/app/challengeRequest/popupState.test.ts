/*
 * Runs each list of actions through `popupReducer`, from `nothingOffered` on, and checks what
 * `getOffer` shows at the end. The reducer keeps no clock and no state of its own: the actions
 * carry the moment, so a minute or a postponed quiz needs no timers, and rows cannot affect each
 * other. Places are given directly here, without `getPlace`, which works them out from the route.
 */
import type { Duel, DuelResult } from '@/core/services/records/mcq';
import { getOffer, nothingOffered, popupReducer, type Place, type PopupAction } from './popupState';

const quiz = { mcqId: 'a1', mcqTitle: 'Rivers' };
const request = (requestId: string, endDate?: string) => ({
  requestId,
  requestedBy: { userId: 'u2', userName: 'Ravi' },
  questionCategory: 'sports',
  status: 'pending',
  endDate,
});
/**
 * Two minutes are 120,000 ms; with the 10,000 of `DECISION` the offer ends at 130,000, the moment
 * that the table uses.
 */
const duel = { _id: 'd1', endDate: '1970-01-01T00:02:00Z' } as Duel;
const result = { newVnr: 884 } as DuelResult;

/**
 * Asked at 0, so a request without an end outlasts 59,999 and goes at 60,000.
 */
const asked = (id: string, endDate?: string): PopupAction => ({
  type: 'duelRequested',
  request: request(id, endDate),
  now: 0,
});
const at = (now: number): PopupAction => ({ type: 'timePassed', now });
/**
 * An `openId` removes the call to that very quiz or duel; without one the calls stay and wait.
 */
const go = (place: Place, openId?: string): PopupAction => ({ type: 'moved', place, openId });
/**
 * The call has `Infinity` as its end until `quizEndsAt` gives another.
 */
const quizStarts: PopupAction = { type: 'quizStarts', quiz };
const quizEndsAt = (endsAt: number): PopupAction => ({ type: 'quizRead', quiz, endsAt });
const duelMade: PopupAction = { type: 'duelMade', duel };
const duelDecided: PopupAction = { type: 'duelDecided', result };
const accept: PopupAction = { type: 'accept' };
const hide: PopupAction = { type: 'hide' };
/**
 * Both answers name r1, so they must leave r2 alone once that has taken its place.
 */
const expired: PopupAction = { type: 'expired', requestId: 'r1' };
const unanswered: PopupAction = { type: 'unanswered', requestId: 'r1' };

const live = { phase: 'quizIsLive', quiz };
const made = { phase: 'duelIsMade', duel };
const accepted = { phase: 'accepted' };
const requested = { phase: 'requested' };

// Where the last column is undefined, nothing may show. A request is lost when the player goes to
// a lobby or a play, and does not return, while calls wait. In the postponed quiz the first end
// leaves 300,000 in `heard` and hiding removes the call; only a later end, such as 900,000, calls
// again, and a second 300,000 does not.
test.each<[string, PopupAction[], object | undefined]>([
  ['a request is offered', [asked('r1')], { phase: 'requested', request: request('r1') }],
  ['a newer request takes its place', [asked('r1'), asked('r2')], { request: request('r2') }],
  ['a request covers no quiz that begins', [quizStarts, asked('r1')], live],
  ['and waits below it', [asked('r1'), quizStarts, hide], requested],
  ['an accepted request waits for its duel', [asked('r1'), accept], accepted],
  ['the duel ends the waiting', [asked('r1'), accept, go('busy'), go('free')], undefined],
  ['an accepted request that is over goes', [asked('r1'), accept, expired], undefined],
  ['without an answer it can be accepted again', [asked('r1'), accept, unanswered], requested],
  [
    'the answer to an older request changes nothing',
    [asked('r1'), accept, asked('r2'), accept, expired],
    { phase: 'accepted', request: request('r2') },
  ],
  [
    'a new request does not wait for the answer to the old one',
    [asked('r1'), accept, asked('r2')],
    requested,
  ],
  [
    'a late answer does not bring the popup back',
    [asked('r1'), accept, hide, unanswered],
    undefined,
  ],
  [
    'a request goes with its own time',
    [asked('r1', '1970-01-01T00:00:20Z'), at(20_000)],
    undefined,
  ],
  ['one without an end goes after a minute', [asked('r1'), at(59_999), at(60_000)], undefined],
  ['one that is accepted waits for its duel', [asked('r1'), accept, at(90_000)], accepted],

  ['whoever plays is not asked, nor later', [go('busy'), asked('r1'), go('free')], undefined],
  ['nor is whoever waits in a lobby', [go('lobby'), asked('r1'), go('free')], undefined],

  ['a quiz calls nobody out of a play', [go('busy', 'd1'), quizStarts], undefined],
  ['nor out of the lobby of another one', [go('lobby', 'a2'), quizStarts], undefined],
  ['it calls once they are free', [go('lobby', 'a2'), quizStarts, go('busy'), go('free')], live],
  ['also from a result', [go('busy', 'd1'), quizStarts, go('result')], live],
  [
    'for as long as it can be joined',
    [go('busy'), quizStarts, quizEndsAt(300_000), at(299_999), go('free')],
    live,
  ],
  [
    'and not for longer',
    [go('busy'), quizStarts, quizEndsAt(300_000), at(300_000), go('free')],
    undefined,
  ],
  ['it goes when the quiz opens', [quizStarts, go('lobby', 'a1'), go('free')], undefined],
  ['who is in its lobby is not called', [go('lobby', 'a1'), quizStarts, go('free')], undefined],
  [
    'the second word of it is no second call',
    [quizStarts, quizEndsAt(300_000), hide, quizStarts, quizEndsAt(300_000)],
    undefined,
  ],
  [
    'one that was postponed since calls again',
    [quizStarts, quizEndsAt(300_000), hide, quizStarts, quizEndsAt(900_000)],
    live,
  ],

  ['a duel of an earlier wish is offered', [duelMade], made],
  ['also in a lobby', [go('lobby', 'a1'), duelMade], made],
  ['not in a play, and goes with its time', [go('busy'), duelMade, at(130_000)], undefined],
  [
    'one without an end stays',
    [{ type: 'duelMade', duel: { _id: 'd2' } as Duel }, at(900_000)],
    { phase: 'duelIsMade', duel: { _id: 'd2' } },
  ],
  ['its result waits', [go('busy'), duelMade, duelDecided, at(900_000), go('free')], { result }],
  ['who is in the duel needs no offer', [go('busy', 'd1'), duelMade, go('free')], undefined],
  [
    'nothing is left for the next player',
    [quizStarts, duelMade, { type: 'playerChanged' }],
    undefined,
  ],
])('%s', (_, actions, offer) => {
  // No step changes the state it is given, so all rows can start from the same `nothingOffered`.
  const shown = getOffer(actions.reduce(popupReducer, nothingOffered));
  // `toMatchObject` lets rows leave out fields such as `endsAt`, but it cannot expect undefined,
  // hence the two ways.
  if (offer) expect(shown).toMatchObject(offer);
  else expect(shown).toBeUndefined();
});
