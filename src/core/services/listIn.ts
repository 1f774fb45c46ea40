import { findIn, type ApiResponse } from './http';

/** The list that the service has answered with, empty when there is none; nothing when it has not answered. */
export function listIn<Item>(reply: ApiResponse<readonly Item[]>): readonly Item[] | undefined {
  const { phase, data } = findIn(reply);
  if (phase === 'failed') return undefined;
  return Array.isArray(data) ? data : [];
}
