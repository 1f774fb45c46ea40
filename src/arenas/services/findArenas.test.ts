/*
 * Checks that a rejected fetch, as with no connection, ends a code search as failed, not as
 * nothing found.
 */
import { findIn } from '@/core/services/http';
import { findArenaByCode } from './findArenas';

test('without a connection, a search by code can be tried again; it does not call the code unknown', async () => {
  jest.spyOn(globalThis, 'fetch').mockRejectedValue(new TypeError('Failed to fetch'));
  expect(findIn(await findArenaByCode('ABCDEF')).phase).toBe('failed');
});
