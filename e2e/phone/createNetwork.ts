import WebSocket from 'ws';
import type { Host, Request, Settings } from './host';

/** Where the app looks for the service when it was built without an address. */
const address = /^(http|ws):\/\/localhost:8787/;

type Network = Pick<Host, 'request' | 'connect'> & {
  /** What is under way gets no answer any more. */
  drop: () => void;
};

/** The phone's network, on which there is nothing but the quiz service. */
export function createNetwork(service: { port: number }, settings: Settings): Network {
  const cuts = new Set<() => void>();
  const find = (url: string) => url.replace(address, `$1://127.0.0.1:${service.port}`);
  const isThere = (url: string) => settings.isOnline && address.test(url);

  async function load({ url, method, headers, body }: Request, signal: AbortSignal) {
    if (!isThere(url)) throw new Error(`Nobody answers at ${url}`);
    const answer = await fetch(find(url), { method, headers, body, signal });
    const bytes = new Uint8Array(await answer.arrayBuffer());
    return {
      status: answer.status,
      url,
      headers: JSON.stringify([...answer.headers]),
      body: bytes,
      text: new TextDecoder().decode(bytes),
    };
  }

  return {
    request(request, tell) {
      const stop = new AbortController();
      const cut = () => stop.abort();
      cuts.add(cut);
      load(request, stop.signal)
        .catch(() => null)
        .then((answer) => {
          cuts.delete(cut);
          tell(answer);
        });
      return cut;
    },

    connect({ url, headers }, listener) {
      const target = isThere(url) ? find(url) : 'ws://127.0.0.1:1';
      const socket = new WebSocket(target, { headers: Object.fromEntries(headers) });
      const cut = () => socket.terminate();
      cuts.add(cut);
      socket.on('open', () => listener.opened());
      socket.on('message', (data) => listener.message(String(data)));
      socket.on('error', ({ message }) => listener.failed(message));
      socket.on('close', (code, reason) => {
        cuts.delete(cut);
        listener.closed(code, String(reason));
      });
      return { send: (text) => socket.send(text), close: () => socket.close() };
    },

    drop: () => cuts.forEach((cut) => cut()),
  };
}
