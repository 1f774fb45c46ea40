import type { Text } from './records';

/** What a call answers. The server adds `code` and picks the language of `message`. */
export type Answer = {
  status: string;
  data?: unknown;
  message?: Text;
  /** All items of a list, over all pages. */
  total?: number;
  [beside: string]: unknown;
};

/** Many screens ask only whether there is `data`, so leave it out when there is none to give. */
export const ok = (data?: unknown, beside?: Record<string, unknown>): Answer => ({
  status: 'success',
  data,
  ...beside,
});

/** A refusal by the rules. It carries no `data`: screens would take that for a success. */
export const refuse = (status: string, message?: Text): Answer => ({ status, message });

/** Ends a call that should not have come: wrong shape, nobody signed in, unknown address, too often. */
export class Rejection extends Error {
  constructor(
    readonly code: 400 | 401 | 404 | 429,
    readonly status: 'invalid_request' | 'unauthorized' | 'not_found' | 'too_many_requests',
    reason: string,
  ) {
    super(reason);
  }
}

export const unauthorized = (reason: string) => new Rejection(401, 'unauthorized', reason);
export const invalidRequest = (reason: string) => new Rejection(400, 'invalid_request', reason);
export const tooManyRequests = (reason: string) => new Rejection(429, 'too_many_requests', reason);
