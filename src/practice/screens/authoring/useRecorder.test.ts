/*
 * Tests how a recording ends when its screen goes away, with the microphone replaced by mocks.
 */
import { act, renderHook } from '@testing-library/react-native';
import { createElement, type ReactNode } from 'react';
import { routes } from '@/core/config/routes';
import { navigation } from '@/core/navigation/navigation';
import { RouteContext } from '@/core/navigation/useRoute';
import { soundRecorder } from '@/platform/soundRecorder';
import { useRecorder } from './useRecorder';

jest.mock('@/platform/soundRecorder', () => ({
  soundRecorder: { requestPermission: jest.fn(), start: jest.fn(), stop: jest.fn() },
}));
const { requestPermission, start, stop } = jest.mocked(soundRecorder);

const here = navigation.getCurrentRoute();
/**
 * Ties the hook to the route that was current at the start, so a later push takes the focus from
 * it. `createElement` is used because a .ts file cannot hold JSX.
 */
const wrapper = ({ children }: { children: ReactNode }) =>
  createElement(RouteContext, { value: here }, children);

beforeEach(() => {
  // The reset also wipes the answers of the mocks, so they must be given again after it.
  jest.resetAllMocks();
  requestPermission.mockResolvedValue(true);
  stop.mockResolvedValue('file://recorded');
});

test('whoever has left while they were asked for the microphone is not recorded', async () => {
  let allow = (_: boolean) => {};
  // The promise runs its function at once, so `allow` is the real resolver from here on and the
  // test decides when permission comes.
  requestPermission.mockReturnValue(new Promise((resolve) => (allow = resolve)));
  const { result, unmount } = renderHook(useRecorder, { wrapper });
  const starting = result.current.start();
  // Unmounting must come before `allow`: the start under way then finds that it is no longer
  // wanted.
  unmount();
  allow(true);
  await starting;
  expect(start).not.toHaveBeenCalled();
});

test('a live quiz that opens over it ends the recording, which is kept', async () => {
  const { result } = renderHook(useRecorder, { wrapper });
  await act(() => result.current.start());
  expect(result.current.recording.phase).toBe('recording');
  // The asynchronous `act` waits until the stop has handed over its address.
  await act(async () => navigation.push(routes.prizedQuizLobby, { data: { mcqId: 'q' } }));
  expect(stop).toHaveBeenCalledTimes(1);
  expect(result.current.recording).toMatchObject({ phase: 'recorded', address: 'file://recorded' });
});
