import type { Clock } from './clock';
import { pick, type Random } from './random';
import type { PlayedService, Reply } from './service';

type Kind = {
  /** Milliseconds that a request takes there and back. */
  takes: [least: number, most: number];
  /** The share of requests that get lost on the way there, and of replies on the way back. */
  lostThere?: number;
  lostBack?: number;
  /** The share of requests that come to nothing, and what they are answered with. */
  stumbles?: number;
  says?: readonly Reply[];
  /** The share of time in which nothing comes through, and how many milliseconds that takes each time. */
  gone?: number;
  goneFor?: [least: number, most: number];
  /** Then it is the service that is gone, and something before it says so. */
  isServiceGone?: boolean;
  /** The player puts the phone away for a while, where it sleeps, and its clock is set. */
  isPutAway?: boolean;
};

const says = (status: number, text: string, type = 'application/json'): Reply => ({
  status,
  headers: { 'content-type': type },
  text,
});
const failure = '{"status":"failure"}';
const stumbles = [says(200, failure), says(200, failure), says(500, failure)];
const gatewayPages = [
  says(403, '{"message":"Forbidden"}'),
  says(404, '{"message":"no Route matched with those values"}'),
  says(408, '{"message":"Request Timeout"}'),
  says(502, '<html><h1>502 Bad Gateway</h1></html>', 'text/html'),
];

export const lines = {
  good: { takes: [20, 200] },
  slow: { takes: [800, 6_000] },
  lossy: { takes: [50, 1_500], lostThere: 0.12, lostBack: 0.12 },
  silent: { takes: [50, 800], lostBack: 0.3 },
  stumbling: { takes: [50, 500], lostBack: 0.05, stumbles: 0.15 },
  gone: { takes: [50, 600], lostThere: 0.03, lostBack: 0.03, gone: 0.25 },
  gateway: { takes: [50, 500], lostBack: 0.05, stumbles: 0.15, says: gatewayPages },
  down: { takes: [50, 500], gone: 0.4, goneFor: [60_000, 300_000], isServiceGone: true },
  pocket: { takes: [50, 600], lostThere: 0.03, lostBack: 0.03, isPutAway: true },
  wild: { takes: [50, 8_000], lostThere: 0.1, lostBack: 0.1, stumbles: 0.05, gone: 0.1 },
} satisfies Record<string, Kind>;

export type LineName = keyof typeof lines;

type Request = {
  method?: string;
  headers?: Record<string, string>;
  body?: string | FormData;
  signal?: AbortSignal;
};

type Parts = {
  clock: Clock;
  random: Random;
  service: Pick<PlayedService, 'ask'>;
  tell: (words: string) => void;
};

export type Line = ReturnType<typeof createLine>;

/** For a line of the story: ids cut short, without what every record says, and without secrets, which differ. */
const brief = (json = '') =>
  json
    .replace(/"((created|updated)(By|At)|token|apiKey)":(\{[^}]*\}|"[^"]*"),?/g, '')
    .replace(/([a-f0-9]{4})[a-f0-9]{20}/g, '$1')
    .replace(/"/g, '')
    .slice(0, 160);

/** What lies between a phone and the service. */
export function createLine({ clock, random, service, tell }: Parts) {
  let kind: Kind = lines.good;
  /** Times of which nothing comes through, as far as they have been drawn. */
  let goneFrom = Infinity;
  let goneUntil = 0;
  const listeners = new Set<(isThere: boolean) => void>();
  const connections = new Set<() => void>();

  function drawNext() {
    const { gone, goneFor: [least, most] = [2_000, 22_000], isServiceGone } = kind;
    if (!gone) return;
    const length = least + random() * (most - least);
    const pause = (length / gone) * (1 - gone) * 2 * random();
    // Phones notice some of it.
    const isNoticed = !isServiceGone && random() < 0.5;
    const own = kind;
    goneFrom = clock.now() + pause;
    goneUntil = goneFrom + length;
    clock.after(pause, () => {
      if (own !== kind) return;
      if (isNoticed) notify(false);
      if (isServiceGone) breakConnections();
    });
    clock.after(pause + length, () => {
      if (own !== kind) return;
      if (isNoticed) notify(true);
      drawNext();
    });
  }
  const notify = (isThere: boolean) => {
    tell(isThere ? 'the network is back' : 'the network is gone');
    listeners.forEach((listener) => listener(isThere));
  };

  function breakConnections() {
    tell('its connections die without a word');
    connections.forEach((die) => die());
    connections.clear();
  }

  const isGone = () => clock.now() >= goneFrom && clock.now() < goneUntil;
  const after = (ms: number) => new Promise<void>((resolve) => clock.after(ms, resolve));
  const travel = () => after((kind.takes[0] + random() * (kind.takes[1] - kind.takes[0])) / 2);
  const happens = (share = 0) => random() < share;

  return {
    travel,
    isGone,
    isPutAway: () => kind.isPutAway === true,
    after,
    losesConnections: () => isGone() || happens(kind.lostThere),
    random,

    become(name: LineName) {
      if (isGone()) notify(true);
      kind = lines[name];
      goneFrom = Infinity;
      drawNext();
    },

    /** The phone hears when the network goes or comes, though not always. */
    onNetwork: (listener: (isThere: boolean) => void) => void listeners.add(listener),
    forgetListeners: () => listeners.clear(),

    /** The lasting connections die without a word: the phone sees its network all the time. */
    breakConnections,
    onBreak: (die: () => void) => void connections.add(die),

    /** `fetch`, for a phone at this end. */
    carry: (url: string, { method = 'GET', headers, body, signal }: Request = {}) =>
      new Promise((resolve, reject) => {
        const { pathname, search } = new URL(url, 'http://localhost:8787');
        const name = `${method} ${pathname.replace(/^\/v\d\/api\//, '')}`;
        const say = (words: string) => {
          if (method !== 'GET')
            tell(`${name} ${typeof body === 'string' ? brief(body) : ''} ${words}`);
        };
        const fail = (why: string) => reject(new TypeError(why));
        signal?.addEventListener('abort', () => fail('aborted'));
        /** Some requests fail, others end in silence. */
        const lose = (words: string) => {
          say(words);
          if (happens(0.6)) void after(300 + random() * 3_000).then(() => fail('lost'));
        };
        const answer = ({
          status,
          headers: given,
          text,
        }: Awaited<ReturnType<typeof service.ask>>) =>
          resolve({
            status,
            ok: status < 300,
            headers: { get: (key: string) => String(given[key.toLowerCase()] ?? '') || null },
            text: async () => text,
          });

        // Drawn first, so that each request takes as much chance as any other.
        const isLost = happens(kind.lostThere);
        const isStumbling = happens(kind.stumbles);
        const isReplyLost = happens(kind.lostBack);
        const trouble = pick(random, kind.says ?? stumbles);
        void (async () => {
          await travel();
          const isDown = isGone() && kind.isServiceGone;
          if (isDown || isStumbling) {
            const page = isDown ? says(503, failure) : trouble;
            say(`only answers ${page.status} ${page.text}`);
            await travel();
            return answer(page);
          }
          if (isGone() || isLost) return lose('gets lost');
          const form = body instanceof FormData ? new Response(body) : undefined;
          const type = form?.headers.get('content-type');
          const reply = await service.ask({
            method: method as 'GET',
            url: pathname + search,
            headers: { ...headers, ...(type && { 'Content-Type': type }) },
            payload: form ? Buffer.from(await clock.stand(form.arrayBuffer())) : (body as string),
          });
          const words = `-> ${reply.status === 200 ? '' : reply.status} ${brief(reply.text)}`;
          await travel();
          if ((isGone() && !kind.isServiceGone) || isReplyLost)
            return lose(`${words} gets lost on the way back`);
          say(words);
          answer(reply);
        })();
      }),
  };
}
