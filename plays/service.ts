import type { FastifyInstance, InjectOptions } from 'fastify';
import type { Service, ServiceOptions } from '../service/startService';
import type { Clock } from './clock';
import { pack, requireReal } from './engine';
import type { Random } from './random';
import type { Sockets } from './sockets';

export type Reply = { status: number; headers: Record<string, unknown>; text: string };
export type PlayedService = Awaited<ReturnType<typeof openService>>;

/** The local quiz service, in this process and by the clock of the plays. It begins anew with each. */
export async function openService(clock: Clock, random: Random, sockets: Sockets) {
  const run = await pack<{ startService: (options: ServiceOptions) => Promise<Service> }>(
    'service/startService.ts',
  );
  let http: FastifyInstance | undefined;
  /** Nobody calls it over a port. */
  const open = (...options: never[]) => {
    const made: FastifyInstance = requireReal('fastify')(...options);
    made.listen = (async () => 'http://127.0.0.1:8787') as never;
    http = made;
    return made;
  };
  const sleep = (ms: number) => new Promise<void>((resolve) => clock.after(ms, resolve));
  const played: Record<string, unknown> = {
    fastify: { __esModule: true, default: open },
    'socket.io': { Server: sockets.Server },
    'node:timers/promises': { setTimeout: sleep },
  };
  const { exports } = run({ clock, random, load: (name) => played[name] ?? requireReal(name) });
  const complaints: string[] = [];
  const service = await exports.startService({
    controls: true,
    // It also says which pushes and codes it sends.
    log: (line) => void (/ failed\.|cannot read/.test(line) && complaints.push(line)),
  });

  async function ask(request: InjectOptions): Promise<Reply> {
    if (!http) throw new Error('The service has no door.');
    const headers = { host: 'localhost:8787', ...request.headers };
    const reply = await clock.stand(http.inject({ ...request, headers }));
    return { status: reply.statusCode, headers: reply.headers, text: reply.payload };
  }

  return {
    ...service,
    /** What has gone wrong in it, by its log. */
    complaints,
    ask,
    /** Its helpers for tests, which no line disturbs. */
    async lever<Data>(url: string, payload?: object): Promise<Data> {
      const { text } = await ask({ method: payload ? 'POST' : 'GET', url, payload });
      return JSON.parse(text).data;
    },
  };
}
