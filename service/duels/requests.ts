import { byOf, languageOfPlayer, personOf } from '../accounts/players';
import type { Player } from '../accounts/state';
import type { Moment } from '../core/area';
import { newId } from '../core/ids';
import type { Id } from '../core/records';
import { iso, minute } from '../core/times';
import { quizzesOf } from '../quizzes/entries';
import { quizRecord } from '../quizzes/quizRecord';
import type { Quiz } from '../quizzes/state';
import { openDuel, runningDuel } from './openDuel';
import type { DuelRequest } from './state';

const validFor = minute;

export const isFree = ({ world, now }: Moment, userId: Id) => !runningDuel(world, userId, now);

/** As long as a duel takes, with the time until it starts. */
const duelLasts = 3 * minute;

/** Plays a live quiz, or waits in the lobby of one that would begin during a duel. */
const isInQuiz = ({ world, now, outside }: Moment, userId: Id) =>
  quizzesOf(world, userId).some(({ quiz, entry }) => {
    if (quiz.startsAt >= now + duelLasts || quiz.endsAt <= now) return false;
    const isConnected = outside.quizConnections(quiz._id).some((one) => one.userId === userId);
    // With the socket down, answers come over HTTP.
    return isConnected || entry.answers.some(({ at }) => at > now - minute);
  });

/** Whether a duel can take somebody away now who has asked for one a moment ago. */
export const isReady = (moment: Moment, userId: Id) =>
  isFree(moment, userId) && !isInQuiz(moment, userId);

/** People of the world always are. */
const isThere = ({ world, outside }: Moment, userId: Id) =>
  world.quizzes.people.includes(userId) || outside.connectionCount(userId) > 0;

/**
 * Whether somebody who has asked for a duel can play it now. One that they would not hear of would be lost
 * for them; they may be back while the request still holds.
 */
export const canBegin = (moment: Moment, userId: Id) =>
  isThere(moment, userId) && isReady(moment, userId);

/** Somebody who can be asked now: they want to be, and the question would reach them. */
export const isAvailable = (moment: Moment, userId: Id) =>
  moment.world.duels.online.has(userId) && canBegin(moment, userId);

export const openRequests = ({ world, now }: Moment): DuelRequest[] =>
  [...world.duels.requests.values()].filter(({ endsAt }) => endsAt > now);

/** As the list and the popup over any screen read it; they differ in the names of some fields. */
export const requestRecord = (request: DuelRequest, sender: Player) => ({
  requestId: request._id,
  requestedBy: byOf(sender),
  requesterInfo: personOf(sender),
  profileThumbnailPhoto: sender.profileThumbnailPhoto,
  vnr: sender.rating,
  userVnr: sender.rating,
  questionCategory: request.category,
  status: 'pending',
  endDate: iso(request.endsAt),
});

/** Withdraws what these players have asked for, and clears away what is past its time. */
export const dropRequestsOf = ({ world, now }: Moment, ...userIds: Id[]) => {
  const { requests } = world.duels;
  for (const { _id, from, endsAt } of requests.values()) {
    if (userIds.includes(from) || endsAt <= now) requests.delete(_id);
  }
};

type Wish = Pick<DuelRequest, 'to' | 'category'> & { isSearch?: boolean };

/** Asks others for a duel. Whoever asks anew has given up what they asked before. */
export const sendRequest = (
  moment: Moment,
  sender: Player,
  { to, category, isSearch = false }: Wish,
): DuelRequest => {
  const { world, now, random, outside } = moment;
  dropRequestsOf(moment, sender._id);
  const endsAt = now + validFor;
  const request = { _id: newId(random), from: sender._id, to, category, endsAt, isSearch };
  world.duels.requests.set(request._id, request);
  for (const userId of to) {
    outside.toUser(userId, 'duel_opponent_request_received', requestRecord(request, sender));
  }
  return request;
};

/** Takes back what one of them was asked, so that the others can still accept. */
export const declineRequest = ({ world }: Moment, request: DuelRequest, userId: Id) => {
  request.to = request.to.filter((id) => id !== userId);
  if (request.to.length === 0 && !request.isSearch) world.duels.requests.delete(request._id);
};

/** The request becomes a duel, and both sides hear of it. */
export const acceptRequest = (moment: Moment, request: DuelRequest, opponentId: Id): Quiz => {
  const { world, outside } = moment;
  const pair = { requesterId: request.from, opponentId };
  dropRequestsOf(moment, request.from, opponentId);
  const duel = openDuel(moment, pair, request.category);
  for (const userId of [request.from, opponentId]) {
    const user = world.accounts.players.get(userId);
    const data = quizRecord({ ...moment, language: languageOfPlayer(world, userId), user }, duel);
    outside.toUser(userId, 'duel_mcq_created', { data });
  }
  return duel;
};
