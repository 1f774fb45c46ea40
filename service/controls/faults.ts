import { setTimeout as sleep } from 'node:timers/promises';
import type { FastifyInstance } from 'fastify';

/** Trouble that a test orders for the calls whose path, or the socket events whose name, holds `match`. */
export type Fault = {
  match: string;
  /** How many calls it strikes; 1 when not given. The app sends a read that fails once more by itself. */
  times?: number;
  delayMs?: number;
  /** Answers with this HTTP status in place of the call. */
  status?: number;
  /** Answers with this envelope in place of the call. */
  refusal?: Record<string, unknown>;
  /** The connection breaks before the service has done anything. */
  noAnswer?: boolean;
  /** The call is carried out, but its answer gets lost on the way. */
  answerLost?: boolean;
};

export const createFaults = () => {
  let faults: (Fault & { times: number })[] = [];
  let slowness = 0;
  return {
    /** From now on each answer takes so many milliseconds longer to arrive, as on a slow line. */
    slowDown: (ms: number) => {
      slowness = ms;
    },
    /** Every answer waits for this. */
    arrival: () => (slowness > 0 ? sleep(slowness) : undefined),
    order: (fault: Fault) => {
      faults.push({ ...fault, times: fault.times ?? 1 });
    },
    clear: () => {
      faults = [];
    },
    next: (name: string): Fault | undefined => {
      const fault = faults.find(({ match, times }) => times > 0 && name.includes(match));
      if (fault) fault.times -= 1;
      return fault;
    },
  };
};

export type Faults = ReturnType<typeof createFaults>;

export const strikeCalls = (http: FastifyInstance, faults: Faults) => {
  const lost = new WeakSet<object>();

  http.addHook('onRequest', async (request, reply) => {
    if (request.method === 'OPTIONS' || request.url.startsWith('/dev/')) return;
    const fault = faults.next(request.url);
    if (!fault) return;
    if (fault.delayMs) await sleep(fault.delayMs);
    if (fault.answerLost) lost.add(request);
    if (fault.noAnswer) {
      reply.hijack();
      request.raw.socket.destroy();
    } else if (fault.status || fault.refusal) {
      const code = fault.status ?? 200;
      await reply.code(code).send({ code, status: 'failure', ...fault.refusal });
    }
  });

  http.addHook('onSend', async (request, _reply, payload) => {
    if (lost.has(request)) request.raw.socket.destroy();
    else if (request.url.includes('/api/')) await faults.arrival();
    return payload;
  });
};
