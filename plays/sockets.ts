import type { Clock } from './clock';
import type { Line } from './line';

export type Listener = (...values: unknown[]) => void;
type Reason = string;
export type Options = { auth: Record<string, string> };

/** It may take so long until somebody notices that a connection is dead. */
const NOTICE = 25_000;

const copy = (value: unknown) =>
  value === undefined ? undefined : JSON.parse(JSON.stringify(value));

/** Whoever listens, by event. */
export function createEars() {
  const ears = new Map<string, Listener[]>();
  return {
    on: (event: string, listener: Listener) =>
      void ears.set(event, [...(ears.get(event) ?? []), listener]),
    tell: (event: string, ...values: unknown[]) =>
      ears.get(event)?.forEach((listener) => listener(...values)),
  };
}

/** How one end reaches the other. */
export type End = {
  hear: (event: string, payload: unknown, answer: Listener) => void;
  end: (reason: Reason) => void;
};

/** One name under which the service takes connections. */
class Space {
  sockets = new Map<string, { disconnect: () => void }>();
  guards: Listener[] = [];
  greeters: Listener[] = [];
  use = (guard: Listener) => void this.guards.push(guard);
  on = (_event: string, greeter: Listener) => void this.greeters.push(greeter);
}

/** What is said on one connection, in its order. It waits while the line is gone, unless the connection dies then. */
function createWire(line: Line, onDeath: () => void) {
  let isDead = false;
  const die = () => {
    if (!isDead) onDeath();
    isDead = true;
  };
  line.onBreak(die);
  return () => {
    let last = Promise.resolve();
    return (work: () => void) => {
      const trip = line.travel();
      last = last
        .then(() => trip)
        .then(async () => {
          if (line.isGone() && line.random() < 0.5) die();
          while (line.isGone() && !isDead) await line.after(300);
          if (!isDead) work();
        });
    };
  };
}

export type Sockets = ReturnType<typeof createSockets>;

/** The service's end of the lasting connections: the server of Socket.IO, as far as the service uses it. */
export function createSockets(clock: Clock) {
  const spaces = new Map<string, Space>();
  const spaceOf = (name: string) => {
    const space = spaces.get(name) ?? new Space();
    spaces.set(name, space);
    return space;
  };
  let count = 0;

  class Server {
    of = spaceOf;
    attach = () => undefined;
    close = async () => undefined;
    disconnectSockets = () =>
      spaces.forEach(({ sockets }) => sockets.forEach((socket) => socket.disconnect()));
  }

  /** One connection that the service has taken; an error when it refuses. */
  function open(name: string, { auth }: Options, line: Line, client: End): End | Error {
    const space = spaceOf(name);
    const ears = createEars();
    const anything: Listener[] = [];
    count += 1;
    const id = `socket ${count}`;
    let isOpen = true;

    // The two ends find it out later, and not together.
    const openRoad = createWire(line, () => {
      clock.after(line.random() * NOTICE, () => end('ping timeout'));
      clock.after(line.random() * NOTICE, () => client.end('ping timeout'));
    });
    const down = openRoad();
    const up = openRoad();

    function end(reason: Reason) {
      if (!isOpen) return;
      isOpen = false;
      space.sockets.delete(id);
      ears.tell('disconnect', reason);
    }
    const socket = {
      id,
      data: {},
      handshake: { auth, headers: { host: 'localhost:8787' } },
      on: ears.on,
      onAny: (listener: Listener) => void anything.push(listener),
      emit(event: string, payload: unknown) {
        const said = copy(payload);
        down(() => client.hear(event, said, () => undefined));
      },
      disconnect() {
        end('server namespace disconnect');
        down(() => client.end('io server disconnect'));
      },
      conn: {
        close() {
          end('transport close');
          down(() => client.end('transport close'));
        },
      },
    };
    let refusal: Error | undefined;
    space.guards.forEach((guard) => guard(socket, (error?: Error) => (refusal ??= error)));
    if (refusal) return refusal;
    space.sockets.set(id, socket);
    down(() => client.hear('connect', id, () => undefined));
    space.greeters.forEach((greet) => greet(socket));
    return {
      hear: (event, payload, answer) => {
        const said = copy(payload);
        up(() => {
          if (!isOpen) return;
          const reply: Listener = (answered) => {
            const words = copy(answered);
            down(() => answer(words));
          };
          anything.forEach((listener) => listener(event, said, reply));
        });
      },
      end: () => void line.travel().then(() => end('transport close')),
    };
  }

  return { Server, open };
}
