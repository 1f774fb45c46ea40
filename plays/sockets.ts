import type { Clock } from './clock';
import type { Line } from './line';

type Listener = (...values: unknown[]) => void;
type Reason = string;
type Options = { auth: Record<string, string> };

/** Nobody hears sooner that a connection is dead. */
const NOTICE = 25_000;
const PAUSE = 5_000;

const copy = (value: unknown) =>
  value === undefined ? undefined : JSON.parse(JSON.stringify(value));

function createEars() {
  const ears = new Map<string, Listener[]>();
  return {
    on: (event: string, listener: Listener) =>
      void ears.set(event, [...(ears.get(event) ?? []), listener]),
    tell: (event: string, ...values: unknown[]) =>
      ears.get(event)?.forEach((listener) => listener(...values)),
  };
}

/** How one end reaches the other. */
type End = {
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

export type Sockets = ReturnType<typeof createSockets>;

/**
 * Both ends of the lasting connections. A message waits while the line is gone, unless the connection dies in that
 * time: the two ends find that out later, and not together.
 */
export function createSockets(clock: Clock) {
  const spaces = new Map<string, Space>();
  const spaceOf = (name: string) => {
    const space = spaces.get(name) ?? new Space();
    spaces.set(name, space);
    return space;
  };
  let count = 0;
  const clients = new Map<Line, Set<() => void>>();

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
    let isDead = false;

    /** In the order in which it was said. */
    const road = () => {
      let last = Promise.resolve();
      return (work: () => void) => {
        const trip = line.travel();
        last = last
          .then(() => trip)
          .then(async () => {
            if (line.isGone() && line.random() < 0.5) isDead = true;
            while (line.isGone() && !isDead) await line.after(300);
            if (isDead) hangUp();
            else work();
          });
      };
    };
    let isHungUp = false;
    const hangUp = () => {
      if (isHungUp) return;
      isHungUp = true;
      clock.after(line.random() * NOTICE, () => end('ping timeout'));
      clock.after(line.random() * NOTICE, () => client.end('ping timeout'));
    };
    line.onBreak(() => {
      isDead = true;
      hangUp();
    });
    const down = road();
    const up = road();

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

  /** The phone's end, as the client of Socket.IO has it. `enter` is the way into the app. */
  const connect =
    (line: Line, enter: (work: () => void) => () => void) =>
    (address: string, options: Options) => {
      const name = new URL(address, 'http://localhost:8787').pathname;
      const ears = createEars();
      const unanswered = new Set<(error: Error) => void>();
      /** Said while there was no connection. */
      let unsaid: (() => void)[] = [];
      let service: End | undefined;
      /** What a later attempt has replaced means nothing any more. */
      let attempt = 0;

      const client = {
        id: '',
        connected: false,
        active: true,
        // Tells of signs of life, which the plays do without.
        io: { on: () => undefined },
        on(event: string, listener: Listener) {
          ears.on(event, listener);
          return client;
        },
        connect() {
          client.active = true;
          if (!client.connected) void reach((attempt += 1));
          return client;
        },
        disconnect() {
          attempt += 1;
          client.active = false;
          lose('io client disconnect');
          return client;
        },
        emit(event: string, payload: unknown, answer: Listener = () => undefined) {
          const say = () => service?.hear(event, payload, answer);
          if (client.connected) say();
          else unsaid.push(say);
          return client;
        },
        emitWithAck: (event: string, payload: unknown) =>
          new Promise((resolve, reject) => {
            unanswered.add(reject);
            client.emit(event, payload, (reply) => {
              unanswered.delete(reject);
              resolve(reply);
            });
          }),
      };

      function lose(reason: Reason) {
        const wasConnected = client.connected;
        client.connected = false;
        service?.end(reason);
        service = undefined;
        unanswered.forEach((reject) => reject(new Error('socket has been disconnected')));
        unanswered.clear();
        if (wasConnected) ears.tell('disconnect', reason);
      }

      function begin(id: string) {
        Object.assign(client, { connected: true, id });
        ears.tell('connect');
        const waiting = unsaid;
        unsaid = [];
        waiting.forEach((say) => say());
      }

      async function reach(own: number): Promise<void> {
        const isCurrent = () => own === attempt;
        await line.travel();
        if (!isCurrent()) return;
        if (line.losesConnections()) {
          await line.after(PAUSE);
          return isCurrent() ? reach(own) : undefined;
        }
        const taken = open(name, options, line, {
          hear: (event, payload) =>
            enter(() => {
              if (!isCurrent()) return;
              if (event === 'connect') begin(String(payload));
              else ears.tell(event, payload);
            })(),
          end: (reason) =>
            enter(() => {
              if (!isCurrent()) return;
              const next = (attempt += 1);
              // What the service has ended stays so, until the app wants it back.
              client.active = reason !== 'io server disconnect';
              lose(reason);
              if (client.active) clock.after(PAUSE, () => next === attempt && reach(next));
            })(),
        });
        if (!(taken instanceof Error)) service = taken;
        else
          enter(() => {
            client.active = false;
            ears.tell('connect_error', taken);
          })();
      }
      clients.set(line, (clients.get(line) ?? new Set()).add(client.disconnect));
      void reach(attempt);
      return client;
    };

  return {
    Server,
    connect,
    /** The app at that end is closed. */
    hangUp(line: Line) {
      clients.get(line)?.forEach((disconnect) => disconnect());
      clients.delete(line);
    },
  };
}
