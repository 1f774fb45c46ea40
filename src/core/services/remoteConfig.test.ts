/*
 * Checks when the config service fetches anew, with the source and the connection mocked so that
 * the test decides when a fetch fails and when the line returns.
 */
import { remoteConfigSource } from '@/platform/remoteConfigSource';
import { appState } from './appState';
import { remoteConfig } from './remoteConfig';

jest.mock('@/platform/remoteConfigSource', () => ({
  remoteConfigSource: { fetchAndActivate: jest.fn(), setFetchTimeout: jest.fn() },
}));

/**
 * Jest lifts jest.mock above the declarations and lets its factory use such outer variables only
 * if their names begin with mock.
 */
const mockReturns = new Set<() => void>();
jest.mock('@/platform/connection', () => ({
  connection: { onReturn: (listener: () => void) => void mockReturns.add(listener) },
}));

/**
 * Pending promise callbacks run before setImmediate fires, so a queued fetch and its error
 * handling are done by then.
 */
const settle = () => new Promise((resolve) => setImmediate(resolve));

test('the values come in the language that the player chooses, also when the line was down then', async () => {
  const fetching = jest.mocked(remoteConfigSource.fetchAndActivate).mockResolvedValue(true);
  remoteConfig.follow();
  await settle();
  // A change that leaves the language alone must not fetch.
  appState.set({ darkMode: true });
  fetching.mockRejectedValueOnce(new TypeError('Network request failed'));
  appState.set({ language: 'hi' });
  await settle();
  // The failed fetch has cleared the remembered language, so this return asks for 'hi' again.
  mockReturns.forEach((comeBack) => comeBack());
  await settle();
  // That retry succeeded, so a second return must add no fourth call.
  mockReturns.forEach((comeBack) => comeBack());
  expect(fetching.mock.calls).toEqual([['en'], ['hi'], ['hi']]);
});
