import type { Clock } from './clock';
import type { Line } from './line';
import { createEars, type End, type Listener, type Options, type Sockets } from './sockets';

/** Between two attempts to connect. */
const PAUSE = 5_000;

type Parts = {
  clock: Clock;
  line: Line;
  sockets: Sockets;
  /** The way into the app. */
  enter: (work: () => void) => void;
};

/** The phone's end of the lasting connections: `io` as the client of Socket.IO has it, as far as the app uses it. */
export function createSocketClient({ clock, line, sockets, enter }: Parts) {
  const clients = new Set<() => void>();

  function io(address: string, options: Options) {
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

    function lose(reason: string) {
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
      const taken = sockets.open(name, options, line, {
        hear: (event, payload) =>
          enter(() => {
            if (!isCurrent()) return;
            if (event === 'connect') begin(String(payload));
            else ears.tell(event, payload);
          }),
        end: (reason) =>
          enter(() => {
            if (!isCurrent()) return;
            const next = (attempt += 1);
            // What the service has ended stays so, until the app wants it back.
            client.active = reason !== 'io server disconnect';
            lose(reason);
            if (client.active) clock.after(PAUSE, () => next === attempt && reach(next));
          }),
      });
      if (!(taken instanceof Error)) service = taken;
      else
        enter(() => {
          client.active = false;
          ears.tell('connect_error', taken);
        });
    }
    clients.add(client.disconnect);
    void reach(attempt);
    return client;
  }

  return {
    io,
    /** The app is closed. */
    hangUp: () => clients.forEach((disconnect) => disconnect()),
  };
}
