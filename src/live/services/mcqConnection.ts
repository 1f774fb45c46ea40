import type { Socket } from 'socket.io-client';
import { socketEvents } from '@/core/config/socketEvents';
import { withoutEmpties } from '@/core/kit/withoutEmpties';
import { appState, type UserInfo } from '@/core/services/appState';
import type { ApiResponse } from '@/core/services/http';
import { logger } from '@/core/services/logger';
import { signInRenewal } from '@/core/services/signInRenewal';
import { socketOptions } from '@/core/services/socketOptions';
import { connection } from '@/platform/connection';
import { environment } from '@/platform/environment';
import { startStopwatch } from '@/platform/stopwatch';
import { relayedEvents, type McqEvent } from './mcqEvents';

export type Seat = { mcqId: string; dailySeriesMcqId?: string };

/** How long an acknowledgement may take before the same is asked over HTTP too. */
export const SOCKET_PATIENCE = 2_000;

type Listener = { seat: Seat; hear: (news: McqEvent) => void };
const listeners = new Set<Listener>();
let socket: Socket | undefined;
/** For which player and quiz the connection is open. */
let occupied: { userId: string; token: string; seat: Seat } | undefined;
/** How long an acknowledgement has been awaited, if nothing else has come since either. */
let getSilence: (() => number) | undefined;
let forgetReturn = () => {};
/** The latest notice that the player is here on another phone too, until they have chosen one. */
let otherSession: McqEvent | undefined;

/** Two quizzes can run at once, the second opened over the first: the upper one has the connection. */
const isFor = ({ mcqId, dailySeriesMcqId }: Seat) =>
  occupied?.seat.mcqId === mcqId && occupied.seat.dailySeriesMcqId === dailySeriesMcqId;

const { vornelle_another_session_active, vornelle_end_active_session } = socketEvents.prized;

function tell(news: McqEvent) {
  // A new connection is told anew.
  if (news.event === 'connect') otherSession = undefined;
  if (news.event === vornelle_another_session_active) otherSession = news;
  const concerned = [...listeners].filter(({ seat }) => isFor(seat));
  concerned.forEach(({ hear }) => {
    // Thrown into the client, an error would end the connection for good.
    try {
      hear(news);
    } catch (error) {
      logger.error('ERROR ::: found in mcqConnection in a listener', news.event, error);
    }
  });
}

function listen(to: Socket, user: UserInfo) {
  signInRenewal.watch(to, user, () => to === socket);
  // Events of a connection that was replaced are dropped.
  const on = (event: string, take: (payload: unknown) => void) =>
    to.on(event, (payload: unknown) => {
      getSilence = undefined;
      if (to === socket) take(payload);
    });
  on(socketEvents.connect, () => tell({ event: 'connect' }));
  on(socketEvents.disconnect, (reason) => {
    logger.info('Quiz socket: disconnected', reason);
    tell({ event: 'disconnect' });
  });
  on(socketEvents.connect_error, (error) => logger.info('Quiz socket: no connection', error));
  relayedEvents.forEach((event) =>
    on(event, (data) => tell({ event, data: withoutEmpties(data) } as McqEvent)),
  );
  to.io.on('ping', () => {
    getSilence = undefined;
  });
}

async function connect(seat: Seat) {
  const wanted = occupied;
  const { io } = await import('socket.io-client');
  const user = appState.getUser();
  // Another quiz may have taken the place while the code was read.
  if (!user || wanted !== occupied || socket) return;
  const options = socketOptions(user);
  socket = io(`${environment.SOCIAL_BASE_URL}/mcq/new`, {
    ...options,
    reconnectionDelay: 5000,
    reconnectionDelayMax: 5000,
    auth: { ...options.auth, ...seat, language: appState.get().language },
  });
  listen(socket, user);
}

function tryToConnect(seat: Seat) {
  connect(seat).catch((error) => logger.error('Quiz socket: not opened', error));
}

function leave() {
  forgetReturn();
  socket?.disconnect();
  socket = undefined;
  occupied = undefined;
  getSilence = undefined;
  otherSession = undefined;
}

/** The one connection to a live quiz. It outlives the change from the lobby to the play. */
export const mcqConnection = {
  /** Keeps a connection that is already this player's to this quiz; any other makes way. */
  open(seat: Seat): void {
    const { userId, token } = appState.getUser() ?? {};
    if (isFor(seat) && occupied?.userId === userId && occupied?.token === token) return;
    leave();
    if (!userId || !token) return;
    occupied = { userId, token, seat };
    tryToConnect(seat);
    forgetReturn = connection.onReturn((absence) => {
      if (!socket) tryToConnect(seat);
      // Now instead of after a pause; and what died while the phone slept still looks connected.
      else if (!socket.connected || absence === 'long') socket.disconnect().connect();
    });
  },

  /** Does nothing when another quiz has the connection by now. */
  close({ mcqId }: Seat): void {
    if (occupied?.seat.mcqId === mcqId) leave();
  },

  isConnected: (seat: Seat) => Boolean(socket?.connected) && isFor(seat),

  /** For the play: the notice may have come while the lobby made way for it. */
  getOtherSession: (seat: Seat) => (isFor(seat) ? otherSession : undefined),

  /** Tells nothing of another quiz. */
  onEvent(seat: Seat, hear: Listener['hear']): () => void {
    const listener = { seat, hear };
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },

  /** Dropped while there is no connection. */
  send(event: string, payload: object): void {
    if (event === vornelle_end_active_session) otherSession = undefined;
    // The service acknowledges, and nobody waits for that.
    if (socket?.connected) socket.emit(event, payload, () => undefined);
  },

  /**
   * The acknowledgement, however late. Nothing when the connection is down or another quiz's, or owes the answer
   * to an earlier question.
   */
  async ask<Data>(
    seat: Seat,
    event: string,
    payload: object,
  ): Promise<ApiResponse<Data> | undefined> {
    if (!socket?.connected || !isFor(seat)) return undefined;
    if (getSilence && getSilence() >= SOCKET_PATIENCE) return undefined;
    const asked = socket;
    getSilence ??= startStopwatch();
    try {
      const reply = await asked.emitWithAck(event, payload);
      if (asked === socket) getSilence = undefined;
      return withoutEmpties(reply);
    } catch {
      // The connection has ended.
      return undefined;
    }
  },
};
