/*
 * Runs the one lasting connection against fake socket clients. `follow` is called once for the
 * whole file, so the service's state lives on between tests, and signing out before each test
 * resets it. `signIn` changes the player, `receive` plays an event of the service into a client,
 * and `comeBack` plays the player's return. The length of `clients` tells how many connections
 * were opened.
 */
import { io } from 'socket.io-client';
import { generalSlice } from '@/core/store/general';
import { connection } from '@/platform/connection';
import { appState } from './appState';
import { mainSocketService, type SocketRelayEvent } from './mainSocket';
import { signInRenewal } from './signInRenewal';

jest.mock('@/platform/connection', () => ({ connection: { onReturn: jest.fn(() => () => {}) } }));
jest.mock('socket.io-client', () => ({ io: jest.fn() }));

type Handler = (payload: unknown) => void;

/** A client that keeps its handlers over its own reconnections, as the real one does. */
function createClient() {
  const handlers = new Map<string, Handler[]>();
  return {
    connected: true,
    /** Whether the client tries again by itself. */
    active: true,
    on: (event: string, handler: Handler) =>
      void handlers.set(event, [...(handlers.get(event) ?? []), handler]),
    connect: jest.fn().mockReturnThis(),
    disconnect: jest.fn().mockReturnThis(),
    // Calls the handlers synchronously and leaves `connected` and `active` as they are; a test
    // that needs them changed sets them itself.
    receive: (event: string, payload?: unknown) =>
      handlers.get(event)?.forEach((handler) => handler(payload)),
  };
}

const clients: ReturnType<typeof createClient>[] = [];
jest.mocked(io).mockImplementation(() => {
  clients.push(createClient());
  return clients.at(-1) as unknown as ReturnType<typeof io>;
});

const asha = { userId: 'u1', token: 't1', name: 'Asha' };
const relayed: SocketRelayEvent[] = [];
/**
 * The service imports the socket client dynamically before it opens a connection; a timeout of 0
 * lets that import and what follows it finish.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve, 0));

async function signIn(userInfo: typeof asha | Record<string, never> | null) {
  appState.set({ userInfo });
  await settle();
}

mainSocketService.onEvent((relay) => relayed.push(relay));
mainSocketService.follow();
/**
 * `follow` hands its handler to the mocked `onReturn`; it is taken from there, so it has to be
 * fetched after `follow` has run.
 */
const comeBack = jest.mocked(connection.onReturn).mock.calls[0][0];

beforeEach(async () => {
  // Signing out empties the owner and drops the socket, so the next sign-in opens a new client,
  // even for the same player.
  await signIn(null);
  clients.length = 0;
  relayed.length = 0;
});

test('nobody signed in: no connection, also when the network returns', async () => {
  await signIn({});
  comeBack('short');
  await settle();
  expect(clients).toHaveLength(0);
});

test('one connection a player: a changed photo keeps it, another player gets a new one', async () => {
  await signIn(asha);
  // The owner is made of user id, token and name only, so a new photo does not count as another
  // player.
  await signIn({ ...asha, profilePhoto: { imageId: 'p', imageUrl: 'p' } } as typeof asha);
  expect(clients).toHaveLength(1);
  await signIn({ userId: 'u2', token: 't2', name: 'Ravi' });
  expect(clients).toHaveLength(2);
  expect(clients[0].disconnect).toHaveBeenCalled();
  expect(jest.mocked(io).mock.lastCall?.[1]).toMatchObject({ auth: { userId: 'u2', token: 't2' } });
});

test('a player who changes while the client is read gets the only connection', async () => {
  appState.set({ userInfo: asha });
  // No `settle` in between: an opening begun for the first player finds another owner after its
  // import and gives up.
  appState.set({ userInfo: { ...asha, userId: 'u2' } });
  await settle();
  expect(clients).toHaveLength(1);
  expect(jest.mocked(io).mock.lastCall?.[1]).toMatchObject({ auth: { userId: 'u2' } });
});

test('each event comes once, also after reconnections; empty ones are dropped', async () => {
  await signIn(asha);
  const [client] = clients;
  // Handlers are attached once per client and not at each `connect`; otherwise the event below
  // would be relayed twice.
  for (const event of ['connect', 'disconnect', 'connect']) client.receive(event);
  client.receive('duel_mcq_created', { data: { _id: 'd1' } });
  client.receive('duel_mcq_created', {});
  client.receive('duel_vnr_updated');
  expect(relayed).toEqual([
    { event: 'duel_mcq_created', mode: 'socket', data: { data: { _id: 'd1' } } },
  ]);

  client.receive('new_notifications_count', { count: 4 });
  // Without a number the count stays at 4, while the 0 below is a number and has to be taken over.
  client.receive('new_notifications_count', {});
  expect(generalSlice.get().bellNotificationCount).toBe(4);
  client.receive('new_notifications_count', { count: 0 });
  expect(generalSlice.get().bellNotificationCount).toBe(0);
});

test('back in front, a lost connection is tried at once and a living one left alone', async () => {
  await signIn(asha);
  comeBack('short');
  expect(clients[0].connect).not.toHaveBeenCalled();
  // After a short absence only a socket that is not connected is restarted, and it is the same
  // client that connects again.
  clients[0].connected = false;
  comeBack('short');
  expect(clients[0].connect).toHaveBeenCalledTimes(1);
  expect(clients).toHaveLength(1);
});

test('whoever shows what the service tells hears when a connection stands again that had died', async () => {
  const read = jest.fn();
  mainSocketService.onReturn(read);
  await signIn(asha);
  const [client] = clients;
  client.receive('disconnect', 'ping timeout');
  expect(read).not.toHaveBeenCalled();
  client.receive('connect');
  expect(read).toHaveBeenCalledTimes(1);
  // The player is back: at once with a living connection, else after it, or after a moment without.
  comeBack('short');
  expect(read).toHaveBeenCalledTimes(2);
  jest.useFakeTimers();
  // The fake's `connect` does not set `connected`, so nothing but the service's own timer of 2000
  // ms can tell the listener here.
  client.connected = false;
  comeBack('short');
  expect(read).toHaveBeenCalledTimes(2);
  jest.advanceTimersByTime(10_000);
  expect(read).toHaveBeenCalledTimes(3);
  jest.useRealTimers();
});

describe('a connection that the service', () => {
  beforeEach(async () => {
    await signIn(asha);
    // Only after signing in, because `settle` waits for a real timeout and would hang under fake
    // timers.
    jest.useFakeTimers();
    // An inactive client does not reconnect by itself, which leaves the retry to the service.
    Object.assign(clients[0], { active: false, connected: false });
  });
  afterEach(() => jest.useRealTimers());

  test('has ended is opened again after five seconds', async () => {
    clients[0].receive('disconnect', 'io server disconnect');
    await jest.advanceTimersByTimeAsync(4_999);
    expect(clients[0].connect).not.toHaveBeenCalled();
    await jest.advanceTimersByTimeAsync(1);
    expect(clients[0].connect).toHaveBeenCalledTimes(1);
  });

  test('refuses for an old sign-in makes way for one with the new', async () => {
    signInRenewal.use(async () => {
      // The new token makes a new owner, so the old client is dropped and another opened. The
      // retry still pending for the old one then finds that it is no longer the current socket.
      appState.set({ userInfo: { ...asha, token: 't2' } });
      return true;
    });
    clients[0].receive('connect_error', new Error('unauthorized'));
    await jest.advanceTimersByTimeAsync(5_000);
    expect(clients).toHaveLength(2);
    expect(jest.mocked(io).mock.lastCall?.[1]).toMatchObject({ auth: { token: 't2' } });
    expect(clients[0].connect).not.toHaveBeenCalled();
  });

  test.each([
    ['refuses', ['connect_error']],
    ['takes and ends at once', ['connect', 'disconnect']],
  ])(
    '%s for good is left alone, and tried once more whenever the player is back',
    async (_, events) => {
      const [client] = clients;
      const answer = () => events.forEach((event) => client.receive(event, new Error('no')));
      client.connect.mockImplementation(() => {
        // Answers in a microtask, after `connect` has returned, so the handlers do not run inside
        // the call that caused them.
        void Promise.resolve().then(answer);
        return client;
      });
      answer();
      await jest.advanceTimersByTimeAsync(600_000);
      // The first answer is refusal 1, and each retry brings one more: after the fourth `connect`
      // there are 5 refusals, and the service stops.
      expect(client.connect).toHaveBeenCalledTimes(4);
      // A return connects directly, past the limit, but does not reset the count: the refusal that
      // follows ends it again after one try.
      for (const tries of [5, 6]) {
        comeBack('short');
        await jest.advanceTimersByTimeAsync(600_000);
        expect(client.connect).toHaveBeenCalledTimes(tries);
      }
    },
  );
});
