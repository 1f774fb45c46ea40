/*
 * Admits sockets to the main and the quiz space and answers the events of quiz sockets. The
 * handshake settles who the player is and which quiz is meant, and keeps that in `socket.data`.
 * Each event, and each joining or leaving, builds a new seat from it and hands that to what the
 * areas have registered. Ordered faults and terseness can delay, replace or swallow an answer on
 * its way back.
 */
import { setTimeout as sleep } from 'node:timers/promises';
import { identify } from '../accounts/sessions';
import type { Faults } from '../controls/faults';
import type { Terseness } from '../controls/terse';
import { addressed } from './addresses';
import type { Answer } from './answers';
import { languageOf, originOf } from './caller';
import { describe } from './describe';
import type { Stage } from './httpServer';
import { mainSpace, quizSpace, type Io, type OpenSocket } from './outside';
import { createQuizPulse } from './quizPulse';
import type { QuizSeat } from './quizSocket';

/**
 * Handshake fields come from the client and may be of any type; what is not a string counts as
 * empty.
 */
const textOf = (value: unknown) => (typeof value === 'string' ? value : '');

/** Lets a socket in when its token is right; otherwise the client gets `connect_error`. */
const guard = (io: Io, space: string, { world }: Stage) => {
  io.of(space).use((socket, next) => {
    const { token, userId, deviceId, mcqId } = socket.handshake.auth;
    const known = identify(world, { token, userId, deviceId: textOf(deviceId) || undefined });
    if (!known) return next(new Error('unauthorized'));
    socket.data = {
      userId: known.user._id,
      deviceId: textOf(deviceId),
      quizId: space === quizSpace ? textOf(mcqId) : undefined,
      origin: originOf(socket.handshake.headers.host),
    };
    next();
  });
};

/**
 * An answer with a `code` of its own keeps it, because it is spread after the 200. Of the message,
 * only the wording in the seat's language is sent.
 */
const envelope = ({ message, ...answer }: Answer, seat: QuizSeat) =>
  addressed({ code: 200, ...answer, message: message?.[seat.language] }, seat.origin);

/**
 * The player is looked up anew each time, so a change to the account shows at the next event. For
 * a player who is no longer there the result is undefined, and `take` then skips the action.
 */
const seatOf = (stage: Stage, socket: OpenSocket): QuizSeat | undefined => {
  const user = stage.world.accounts.players.get(socket.data.userId);
  const { auth } = socket.handshake;
  return (
    user && {
      ...stage.enter(),
      user,
      quizId: socket.data.quizId ?? '',
      opening: auth,
      deviceId: socket.data.deviceId,
      language: languageOf(auth.language),
      socketId: socket.id,
      origin: socket.data.origin,
    }
  );
};

/** Runs something for the player of a socket; a fault of ours must not end the connection. */
const take = <T>(stage: Stage, socket: OpenSocket, action: (seat: QuizSeat) => T) => {
  // The action has to be synchronous: the rejection of a promise it returned would slip past this
  // `catch`, and `leave` would run before it had settled.
  try {
    const seat = seatOf(stage, socket);
    return seat && action(seat);
  } catch (error) {
    stage.log(`A socket event failed. ${describe(error)}`);
    return undefined;
  } finally {
    stage.leave();
  }
};

/** What a test or a developer has ordered. */
type Controls = { faults: Faults; terseness: Terseness };

const listen = (stage: Stage, socket: OpenSocket, { faults, terseness }: Controls) => {
  const { areas } = stage.enter();
  // Collected once per connection. If two areas register the same event name, the later area wins.
  const known = new Map(
    areas.flatMap(({ quizSocket }) => Object.entries(quizSocket?.events ?? {})),
  );
  // A client may name an event by a number too, which is the name of nothing.
  socket.onAny(async (name: string | number, ...sent: unknown[]) => {
    const event = String(name);
    const answer = known.get(event);
    const last = sent.at(-1);
    const acknowledge = typeof last === 'function' ? last : () => undefined;
    // The first argument that is not the acknowledgement. An event sent without one gives
    // undefined, which becomes `{}` for the handler.
    const [payload] = sent.filter((part) => part !== acknowledge);
    if (terseness.fallsOver(event, last)) return socket.disconnect(true);
    const fault = faults.next(event);
    if (fault?.delayMs) await sleep(fault.delayMs);
    // The delay has passed by now, so it also holds back a refusal. In both cases here the handler
    // does not run and the world stays as it was.
    if (!answer || fault?.noAnswer) return;
    if (fault?.refusal) return acknowledge(fault.refusal);
    const reply = take(stage, socket, (seat) => {
      const given = answer(seat, { ...Object(payload) });
      return given && envelope(given, seat);
    });
    // Unlike `noAnswer`, `answerLost` is looked at after the handler has run: its changes stay,
    // and only the reply is missing.
    if (!reply || fault?.answerLost) return;
    const said = await terseness.acknowledge(event, payload, reply, socket.data.userId);
    await faults.arrival();
    acknowledge(said);
  });
};

export const serveSockets = (io: Io, stage: Stage, controls: Controls) => {
  guard(io, mainSpace, stage);
  guard(io, quizSpace, stage);
  const startPulse = createQuizPulse(io, stage);
  io.of(quizSpace).on('connection', (socket) => {
    const moment = stage.enter();
    const { areas } = moment;
    startPulse(moment);
    listen(stage, socket, controls);
    const tell = (name: 'joined' | 'left') => {
      // One `take` for each area, so an area that throws does not keep the next ones from hearing
      // of it.
      for (const { quizSocket } of areas) take(stage, socket, (seat) => quizSocket?.[name]?.(seat));
    };
    tell('joined');
    socket.on('disconnect', () => tell('left'));
  });
};
