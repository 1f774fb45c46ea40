/*
 * Holds the open event streams of browsers in one set in memory. A request adds its response to
 * the set, `push` writes to those whose token fits, and a closed response takes itself out. A
 * message for which nobody listens is logged and kept nowhere.
 */
import type { ServerResponse } from 'node:http';
import type { FastifyInstance } from 'fastify';
import { addressed } from '../core/addresses';
import { originOf } from '../core/caller';
import { isOwnRequest } from '../core/ownRequests';
import type { PushMessage } from '../core/outside';

type Listener = { token: string; origin: string; response: ServerResponse };

/** Brings push messages to browsers, which no push service knows: each listens under its own token. */
export const createPushStreams = (log: (line: string) => void) => {
  const listeners = new Set<Listener>();
  return {
    isListening: (token: string) => [...listeners].some((one) => one.token === token),
    push: (token: string, message: PushMessage) => {
      log(`Push message: ${message.flow}`);
      for (const { token: own, origin, response } of listeners) {
        if (own !== token) continue;
        // Addresses are filled in per listener, as two browsers may have come by different hosts.
        response.write(`data: ${JSON.stringify(addressed(message, origin))}\n\n`);
      }
    },
    serve: (http: FastifyInstance) => {
      http.get<{ Params: { token: string } }>('/dev/push/:token', (request, reply) => {
        if (!isOwnRequest(request)) return reply.callNotFound();
        const response = reply.raw;
        const origin = originOf(request.headers.host);
        const listener = { token: request.params.token, origin, response };
        // From here on Fastify leaves the response alone, so the refusal above must come first.
        reply.hijack();
        response.writeHead(200, {
          'content-type': 'text/event-stream',
          'cache-control': 'no-cache',
          'access-control-allow-origin': '*',
        });
        // A line that begins with a colon is a comment to the browser; writing it sends the
        // headers off before any message.
        response.write(': listening\n\n');
        listeners.add(listener);
        response.on('close', () => listeners.delete(listener));
      });
    },
  };
};
