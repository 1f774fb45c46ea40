/*
 * Runs the hook on fake timers with a faked `fetch`, and checks in which phase each answer to the
 * claim leaves the wheel.
 */
import { act, renderHook } from '@testing-library/react-native';
import { appState } from '@/core/services/appState';
import { useSpin } from './useSpin';

const option = { _id: 'o', type: 'zelk', title: '25 Zelks' } as const;
/**
 * One option, and the spin stops at it: `index` must point into `options`.
 */
const wheel = {
  options: [option],
  spin: { index: 0, claim: { allottedOption: 'f0', spinnerId: 's' } },
};

beforeEach(() => jest.useFakeTimers());

test.each([
  ['success', 'won'],
  // The answer to an earlier claim got lost.
  ['already_spun_the_wheel', 'won'],
  ['invalid_option', 'ready'],
])('a claim that is answered "%s" leaves the wheel %s', async (status, phase) => {
  appState.set({ userInfo: { userId: 'u', token: 't', name: 'Asha' } });
  global.fetch = jest.fn(async () => new Response(JSON.stringify({ code: 200, status }))) as never;
  const { result } = renderHook(useSpin);
  act(() => result.current.spin(wheel));
  expect(result.current.phase).toBe('spinning');
  // Covers 4 seconds of turning, the claim and 1 second of fading, after which 'won' is set.
  await act(() => jest.advanceTimersByTimeAsync(8_000));
  expect(result.current.phase).toBe(phase);
});
