import type { Moment } from '../core/area';
import type { Id } from '../core/records';
import { isPlanned, later } from '../core/schedule';
import { minute, second } from '../core/times';
import type { Category } from '../questions/bank';
import { quizzesOf } from '../quizzes/entries';
import { kindOf } from '../quizzes/kinds';
import { anyCategory } from './openDuel';
import { findPerson } from './people';
import {
  acceptRequest,
  canBegin,
  isAvailable,
  isFree,
  openRequests,
  sendRequest,
} from './requests';
import type { DuelRequest } from './state';

// Where hardly anybody else is signed in, the people of the world keep a player company.

const between = (from: number, to: number, random: () => number) => from + (to - from) * random();

/** Somebody of the world takes up a request, but leaves players the time to be quicker. */
export const expectAnswer = (moment: Moment, { _id, isSearch, to }: DuelRequest) => {
  const { settings, now, random } = moment;
  if (!settings.isSociable) return;
  const first = isSearch && to.length > 0 ? 25 : 5;
  later(moment, now + between(first, first + 15, random) * second, 'answerRequest', _id);
};

export const answerRequest = (moment: Moment, requestId: Id) => {
  const request = openRequests(moment).find(({ _id }) => _id === requestId);
  const sender = moment.world.accounts.players.get(request?.from ?? '');
  if (!request || !sender || !canBegin(moment, sender._id)) return;
  const opponentId = request.isSearch ? findPerson(moment, sender) : request.to[0];
  if (isFree(moment, opponentId)) acceptRequest(moment, request, opponentId);
};

/** One of the people asks a player for a duel. */
export const challengePlayer = (moment: Moment, playerId: Id, category?: Category) => {
  const { players } = moment.world.accounts;
  const player = players.get(playerId);
  const person = player && players.get(findPerson(moment, player));
  if (!person) return undefined;
  return sendRequest(moment, person, {
    to: [playerId],
    category: category ?? anyCategory(moment.random),
  });
};

/** Nobody is asked who is in a live quiz, or about to be. */
const hasTime = (moment: Moment, playerId: Id) => {
  const { world, now } = moment;
  const isBusy = quizzesOf(world, playerId).some(
    ({ quiz }) =>
      !kindOf(moment, quiz).isOpenEnded && quiz.startsAt < now + 3 * minute && now < quiz.endsAt,
  );
  const isAsked = openRequests(moment).some(
    ({ from, to }) => from === playerId || to.includes(playerId),
  );
  return isAvailable(moment, playerId) && !isBusy && !isAsked;
};

export const visitPlayer = (moment: Moment) => {
  const { world, random, settings } = moment;
  if (!settings.isSociable) return;
  const players = [...world.duels.online.keys()].filter((id) => hasTime(moment, id));
  if (players.length > 0) {
    challengePlayer(moment, players[Math.floor(random() * players.length)]);
  }
};

/** Plans one visit at a time: after a night without the service there are none to catch up with. */
export const planVisit = (moment: Moment) => {
  const { settings, now, random } = moment;
  if (!settings.isSociable || isPlanned(moment, 'visitPlayer', '')) return;
  later(moment, now + between(4, 9, random) * minute, 'visitPlayer', '');
};
