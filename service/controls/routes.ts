/*
 * Lets a test steer the service over HTTP. An entry pairs a path with the readers for its body and
 * a handler, which hands the values to a lever and answers `ok`. Only the push message goes round
 * the levers, straight to `pushTo`.
 */
import { ok } from '../core/answers';
import { local, type Call } from '../core/calls';
import { flag, id, oneOf, optional, record, text, whole, type Reader } from '../core/readers';
import { worldNames } from '../core/seeding';
import { iso } from '../core/times';
import { pushTo } from '../notifications/notify';
import type { Levers } from './levers';

const aMonth = 31 * 24 * 3600 * 1000;
/**
 * Turns down nothing: null or a number becomes `{}`, and an object is copied one level deep.
 */
const envelope: Reader<Record<string, unknown>> = (value) => ({ ...Object(value) });

const message = {
  title: text,
  body: optional(text),
  flow: text,
  clickAction: oneOf('mcq', 'pass'),
  postId: optional(id),
  mcqId: optional(id),
  notificationPreviewUrl: optional(text),
  bannerImageUrl: optional(text),
};

export const controlCalls = (levers: Levers): Call[] => [
  local.post('/dev/clock', { offsetMs: whole(-aMonth, 24 * aMonth) }, ({ body, now }) => {
    // The offset is set, not added: sending 1000 twice leaves it at 1000. `now` is a number taken
    // before the move, so `movedFrom` below is still the old time.
    levers.shiftClock(body.offsetMs);
    return ok({ movedFrom: iso(now), offsetMs: body.offsetMs });
  }),
  local.post('/dev/reset', { world: optional(oneOf(...worldNames)) }, ({ body }) => {
    levers.reset(body.world);
    return ok();
  }),
  local.post(
    '/dev/fault',
    {
      match: text,
      times: optional(whole(1, 1000)),
      delayMs: optional(whole(1, 60_000)),
      status: optional(whole(200, 599)),
      refusal: optional(envelope),
      noAnswer: flag,
      answerLost: flag,
    },
    ({ body }) => {
      levers.orderFault(body);
      return ok();
    },
  ),
  local.post('/dev/cut-sockets', { userId: optional(id) }, ({ body }) => {
    // Without a `userId` this closes the sockets of all players.
    levers.cutSockets(body.userId);
    return ok();
  }),
  local.post('/dev/push', { userId: id, message: record(message) }, (call) => {
    pushTo(call, call.body.userId, call.body.message);
    return ok();
  }),
];
