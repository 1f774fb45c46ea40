/*
 * Answers the duel calls of the app. Calls that would start a duel first make sure that the player
 * isn't in one; then the helpers for requests, search and open duels make the change. Search,
 * challenge and accept answer with a bare ok, so a running duel is read through the ongoing call,
 * while the assignment of a person returns the duel itself. Requests, online marks and chosen
 * characters are shared through the world. The two local calls let somebody of the world ask or
 * accept on demand.
 */
import { ok, refuse, type Answer } from '../core/answers';
import type { Moment } from '../core/area';
import { local, signedIn } from '../core/calls';
import { id, oneOf, optional, record, text } from '../core/readers';
import type { Id } from '../core/records';
import { categoryNames } from '../questions/bank';
import { quizRecord } from '../quizzes/quizRecord';
import { board, boardQuery } from '../quizzes/results/boardRoutes';
import { answerRequest, challengePlayer, expectAnswer } from './company';
import { characterNamed, characters } from './characters';
import { anyCategory, openDuel, runningDuel } from './openDuel';
import { findPerson } from './people';
import {
  acceptRequest,
  canBegin,
  declineRequest,
  dropRequestsOf,
  isAvailable,
  isFree,
  openRequests,
  requestRecord,
  sendRequest,
} from './requests';
import { searchOpponent } from './search';
import { duelTexts } from './texts';

const beOnline = signedIn.put('v1 user/mcq/duel/online/mark', {}, ({ world, user }) => {
  // The key alone counts: status asks with `has`, and the search goes through the keys. Marking
  // twice changes nothing.
  world.duels.online.set(user._id, true);
  return ok();
});

const beOffline = signedIn.put('v1 user/mcq/duel/offline/mark', {}, ({ world, user }) => {
  // Deleting a player who isn't there does nothing, so the call can be repeated. It leaves the
  // player's requests alone.
  world.duels.online.delete(user._id);
  return ok();
});

const status = signedIn.get('v1 user/mcq/duel/status/get', {}, ({ world, user }) =>
  ok({ isUserOnline: world.duels.online.has(user._id) }),
);

/**
 * When it is left out, search, assignment and challenge draw a category with `anyCategory`; the
 * local request hands the gap on to `challengePlayer`.
 */
const wish = { questionCategory: optional(oneOf(...categoryNames)) };

const notAllowed = refuse('duel_participation_not_allowed', duelTexts.alreadyInDuel);

const search = signedIn.post('v1 user/mcq/duel/opponent/search', wish, (call) => {
  // `searchOpponent` tests only the other side, and it may match the player at once, so this has
  // to come first.
  if (!isFree(call, call.user._id)) return notAllowed;
  // Either a waiting search is accepted or a new request is sent; the answer is the same ok for
  // both.
  searchOpponent(call, call.user, call.body.questionCategory ?? anyCategory(call.random));
  return ok();
});

const cancelSearch = signedIn.post('v1 user/mcq/duel/opponent/search/cancel', {}, (call) => {
  dropRequestsOf(call, call.user._id);
  return ok();
});

/** Ends the search with one of the people of the world, unless a player was found a moment before. */
const assignPerson = signedIn.post('v1 user/mcq/duel/opponent/bot/assign', wish, (call) => {
  const { world, user, now, random } = call;
  const found = runningDuel(world, user._id, now);
  // Handing back the running duel keeps a second one from being opened beside it.
  if (found) return ok(quizRecord(call, found));
  // Done before `openDuel`, so that the player doesn't enter the duel with a search still waiting.
  dropRequestsOf(call, user._id);
  const pair = { requesterId: user._id, opponentId: findPerson(call, user) };
  return ok(
    quizRecord(call, openDuel(call, pair, call.body.questionCategory ?? anyCategory(random))),
  );
});

const notFound = refuse('not_found');

/** People of the world are around only where they are sociable, and then not always. */
const canAnswer = (moment: Moment, userId: Id) =>
  moment.world.quizzes.people.includes(userId)
    ? moment.settings.isSociable && isFree(moment, userId) && moment.random() < 0.75
    : isAvailable(moment, userId);

const challengeAgain = signedIn.post(
  'v1 user/mcq/duel/opponent/challenge/again',
  { opponentInfo: record({ userId: id }), ...wish },
  (call) => {
    const { user, body, random } = call;
    const { userId } = body.opponentInfo;
    if (!isFree(call, user._id)) return notAllowed;
    // `canAnswer` stands last because it may draw a random number: for a free, sociable person 0.6
    // lets the challenge through and 0.8 gives not_found, so the same challenge can fail once and
    // pass the next time.
    if (userId === user._id || !canAnswer(call, userId)) return notFound;
    const category = body.questionCategory ?? anyCategory(random);
    const request = sendRequest(call, user, { to: [userId], category });
    // Players answer through accept or reject; people of the world make no calls, so their answer
    // has to be arranged here.
    if (call.world.quizzes.people.includes(userId)) expectAnswer(call, request);
    return ok();
  },
);

/**
 * Finds an open request by its id, but only for somebody it was sent to. Accept and reject both
 * rely on this and turn undefined into not_found.
 */
const requestFor = (call: Moment & { user: { _id: Id }; body: { requestId: Id } }) =>
  openRequests(call).find(
    ({ _id, to }) => _id === call.body.requestId && to.includes(call.user._id),
  );

const accept = signedIn.put(
  'v1 user/mcq/duel/opponent/request/accept',
  { requestId: id },
  (call): Answer => {
    const request = requestFor(call);
    // Both sides are tested again, since either may have begun another duel after the request was
    // sent.
    if (!request || !isFree(call, call.user._id) || !canBegin(call, request.from)) return notFound;
    acceptRequest(call, request, call.user._id);
    return ok();
  },
);

const reject = signedIn.put(
  'v1 user/mcq/duel/opponent/request/reject',
  { requestId: id },
  (call): Answer => {
    const request = requestFor(call);
    // Being free isn't asked for here: a player in the middle of a duel can still decline.
    if (!request) return notFound;
    declineRequest(call, request, call.user._id);
    return ok();
  },
);

const ongoing = signedIn.get('v1 user/mcq/duel/ongoing/all/get', {}, (call) => {
  const duel = runningDuel(call.world, call.user._id, call.now);
  // The answer is a list, but it holds one duel at most.
  return ok({ duels: duel ? [quizRecord(call, duel)] : [] });
});

const requests = signedIn.get('v1 user/mcq/duel/challenge/requests/active/get', {}, (call) => {
  const received = openRequests(call).filter(({ to }) => to.includes(call.user._id));
  // A request whose sender is no longer among the players is left out, as `requestRecord` needs
  // the sender.
  const shown = received.flatMap((request) => {
    const sender = call.world.accounts.players.get(request.from);
    return sender ? [requestRecord(request, sender)] : [];
  });
  return ok({ requests: shown });
});

const characterList = signedIn.get('v1 user/mcq/duel/avatar/list/get', {}, () =>
  ok({ avatars: characters }),
);

const chooseCharacter = signedIn.post(
  'v1 user/mcq/duel/avatar/select',
  { avatarName: text },
  ({ world, user, body }) => {
    const name = characterNamed(body.avatarName);
    if (!name) return notFound;
    // Stores the name that `characterNamed` gave back, not the text that was sent.
    world.duels.characters.set(user._id, name);
    return ok();
  },
);

/** Somebody of the world asks this player for a duel now. */
const beChallenged = local.post('/dev/duel/request', { userId: id, ...wish }, (call) => {
  const request = challengePlayer(call, call.body.userId, call.body.questionCategory);
  return request ? ok({ requestId: request._id }) : notFound;
});

/** Somebody of the world takes up the search or the request of this player now. */
const beAccepted = local.post('/dev/duel/accept', { userId: id }, (call) => {
  // Should the player have several open requests, the first one is taken.
  const request = openRequests(call).find(({ from }) => from === call.body.userId);
  if (!request) return notFound;
  answerRequest(call, request._id);
  return ok();
});

const leaderboard = signedIn.get('v1 user/mcq/duel/leaderboard/get', boardQuery, (call) =>
  board(call, call.query, call.user),
);

export const duelCalls = [
  leaderboard,
  beOnline,
  beOffline,
  status,
  search,
  cancelSearch,
  assignPerson,
  challengeAgain,
  accept,
  reject,
  ongoing,
  requests,
  characterList,
  chooseCharacter,
  beChallenged,
  beAccepted,
];
