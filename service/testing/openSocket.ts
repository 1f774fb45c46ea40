import { io, type Socket } from 'socket.io-client';
import type { Address, Client, Reply } from './client';

/** Keeps what a socket hears, so that a test cannot come too late for it. */
const listenTo = (socket: Socket) => {
  type Heard = { event: string; payload: Reply['data'] };
  const kept: Heard[] = [];
  const waiting: { event: string; resolve: (payload: Reply['data']) => void }[] = [];
  const take = (heard: Heard) => {
    const place = waiting.findIndex(({ event }) => event === heard.event);
    if (place < 0) kept.push(heard);
    else waiting.splice(place, 1)[0].resolve(heard.payload);
  };
  socket.onAny((event: string, payload) => take({ event, payload }));
  socket.on('disconnect', (payload) => take({ event: 'disconnect', payload }));
  return (event: string) =>
    new Promise<Reply['data']>((resolve) => {
      const place = kept.findIndex((heard) => heard.event === event);
      if (place < 0) waiting.push({ event, resolve });
      else resolve(kept.splice(place, 1)[0].payload);
    });
};

const opened: Socket[] = [];
// Also when the test has failed: an open connection keeps the whole run waiting.
afterEach(() => opened.splice(0).forEach((socket) => socket.close()));

/** Begins a connection with a player's credentials, which the service may refuse. It ends with the test. */
export function connectSocket(service: Address, client: Client, space: string, auth: object = {}) {
  const { userId, userName } = client.by;
  const socket = io(service.url + space, {
    transports: ['websocket'],
    forceNew: true,
    reconnectionDelay: 20,
    auth: { userId, userName, token: client.token, deviceId: 'phone', ...auth },
  });
  opened.push(socket);
  return socket;
}

/** A connection as the app opens it: `/connect` for the whole app, `/mcq/new` for a live quiz. */
export const openSocket = async (
  service: Address,
  client: Client,
  space: '/connect' | '/mcq/new',
  auth: object = {},
) => {
  const socket = connectSocket(service, client, space, auth);
  /** Resolves with the next payload of an event. */
  const hear = listenTo(socket);
  await new Promise((resolve, reject) => {
    socket.once('connect', () => resolve(undefined));
    socket.once('connect_error', reject);
  });
  return { socket, hear };
};
