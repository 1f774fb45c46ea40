import type { Socket } from 'socket.io-client';
import { socketEvents } from '@/core/config/socketEvents';
import { createSignal } from '@/core/kit/createSignal';
import { isFilled } from '@/core/kit/isFilled';
import { nextChance } from '@/core/kit/nextChance';
import { serverClock } from '@/core/kit/serverClock';
import { withoutEmpties } from '@/core/kit/withoutEmpties';
import { generalSlice } from '@/core/store/general';
import { connection } from '@/platform/connection';
import { environment } from '@/platform/environment';
import { appState, type UserInfo } from './appState';
import { logger } from './logger';
import { signInRenewal } from './signInRenewal';
import { socketOptions } from './socketOptions';

type Payload = Record<string, unknown>;

/** An event of the service, passed on as it came. */
export type SocketRelayEvent = { event: string; mode: 'socket'; data: Payload };

/** Between two attempts to connect, in milliseconds. */
const PAUSE = 5000;
/** So long those who are back wait for a connection. */
const MOMENT = 2000;
/** A service that has refused a connection, or ended it at once, so often in a row will not have it. */
const MOST_REFUSALS = 5;

const { bellNotification, duel, prized } = socketEvents;
const relayed = [
  bellNotification.new_notifications_count,
  duel.duel_opponent_request_received,
  duel.duel_mcq_created,
  duel.duel_vnr_updated,
  prized.registered_prized_mcq_is_live,
];

/** Whose return it is: the line itself may have come back without the player having done anything. */
type Returned = 'player' | 'line';

const listeners = new Set<(relay: SocketRelayEvent) => void>();
const returns = createSignal<Returned>('line');
/** For those who are back. */
let waiting: ReturnType<typeof setTimeout> | undefined;
let socket: Socket | undefined;
/** Whose connection is open or being opened; empty while nobody is signed in. */
let owner = '';

function tellReturn(returned: Returned) {
  clearTimeout(waiting);
  waiting = undefined;
  if (owner) returns.set(returned);
}

function listen(to: Socket, user: UserInfo) {
  let refusals = 0;
  let connectedAt = -Infinity;
  /** A lost connection is tried again by the client itself, one that the service has ended only here. */
  async function comeBack() {
    if (to.active || refusals >= MOST_REFUSALS) return;
    await nextChance(PAUSE);
    if (to === socket) to.connect();
  }
  signInRenewal.watch(to, user, () => to === socket);
  to.on(socketEvents.connect, () => {
    connectedAt = serverClock.elapsed();
    tellReturn(waiting ? 'player' : 'line');
  });
  to.on(socketEvents.connect_error, (error) => {
    logger.info('Main socket: no connection', error);
    if (!to.active) refusals += 1;
    void comeBack();
  });
  to.on(socketEvents.disconnect, (reason) => {
    logger.info('Main socket: disconnected', reason);
    if (serverClock.elapsed() - connectedAt > PAUSE) refusals = 0;
    else if (!to.active) refusals += 1;
    void comeBack();
  });
  to.on(bellNotification.new_notifications_count, (payload?: Payload) => {
    if (isFilled(payload) && typeof payload.count === 'number') {
      generalSlice.updateBellNotificationCount(payload.count);
    }
  });
  relayed.forEach((event) =>
    to.on(event, (data?: Payload) => {
      if (!isFilled(data)) return;
      const relay = { event, mode: 'socket', data: withoutEmpties(data) } as const;
      [...listeners].forEach((listener) => {
        // Thrown into the client, an error would end the connection for good.
        try {
          listener(relay);
        } catch (error) {
          logger.error('ERROR ::: found in mainSocket in a listener', event, error);
        }
      });
    }),
  );
}

async function open() {
  const wanted = owner;
  const { io } = await import('socket.io-client');
  const user = appState.getUser();
  // The player may have changed while the code was read.
  if (!user || wanted !== owner || socket) return;
  socket = io(`${environment.SOCIAL_BASE_URL}/connect`, {
    ...socketOptions(user),
    reconnectionDelay: PAUSE,
    reconnectionDelayMax: PAUSE,
  });
  listen(socket, user);
}

function disconnectSocket() {
  const former = socket;
  socket = undefined;
  former?.disconnect();
}

const connect = () =>
  open().catch((error) => logger.error('ERROR ::: found in mainSocket in open', error));

function followPlayer() {
  const user = appState.getUser();
  const next = user?.token ? JSON.stringify([user.userId, user.token, user.name]) : '';
  if (next === owner) return;
  owner = next;
  disconnectSocket();
  if (owner) void connect();
}

/** The app's one lasting connection to the service, open while a player is signed in. */
export const mainSocketService = {
  follow(): void {
    appState.subscribe(followPlayer);
    connection.onReturn((absence) => {
      if (owner && !socket) void connect();
      // Now instead of after a pause; and what died while the phone slept still looks connected.
      else if (socket && (!socket.connected || absence === 'long')) socket.disconnect().connect();
      if (socket?.connected) return tellReturn('player');
      clearTimeout(waiting);
      waiting = setTimeout(tellReturn, MOMENT, 'player');
    });
    followPlayer();
  },

  /** Whether news of the service reaches the player. */
  isConnected: () => Boolean(socket?.connected),

  onEvent(listener: (relay: SocketRelayEvent) => void): () => void {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },

  /**
   * Told when the player or the network is back, and whenever the connection stands, which may have been dead
   * while the phone saw a network: what the service has said meanwhile has to be read.
   */
  onReturn: (listener: (returned: Returned) => void) =>
    returns.subscribe(() => listener(returns.get())),
};
