/*
 * Runs the hook with a mocked `sound.load` that first fails and later resolves on command. One
 * mounted hook goes through a failure, a retry, another clip taking over during the load, and a
 * last press; each step builds on the state left by the one before.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { navigation } from '@/core/navigation/navigation';
import { RouteContext } from '@/core/navigation/useRoute';
import { sound, type SoundClip } from '@/platform/sound';
import { playingClip } from './playingClip';
import { useAudioClip } from './useAudioClip';

const wrapper = ({ children }: { children: ReactNode }) => (
  <RouteContext value={navigation.getCurrentRoute()}>{children}</RouteContext>
);

test('a clip that could not be loaded is loaded again and played by a press, unless another is', async () => {
  const clip = { duration: 9, position: 0, play: jest.fn(), onEnd: jest.fn(), release: jest.fn() };
  const load = jest.spyOn(sound, 'load').mockRejectedValue(new Error('the line is dead'));
  const { result } = renderHook(() => useAudioClip('question', 'address'), { wrapper });
  const press = () => act(async () => result.current.toggle());
  await act(async () => undefined);
  await press();
  // One load came from mounting and one from the press; the second failure has also cleared the
  // playing state.
  expect([load.mock.calls.length, result.current.isPlaying]).toEqual([2, false]);

  // Becomes the promise's `resolve`, so the test decides when the load ends.
  let come = (_: SoundClip) => {};
  load.mockImplementation(() => new Promise((resolve) => (come = resolve)));
  await press();
  expect(result.current.isPlaying).toBe(true);
  await act(async () => playingClip.set('another'));
  await act(async () => come(clip as never));
  expect(clip.play).not.toHaveBeenCalled();
  await press();
  expect([clip.play.mock.calls.length, result.current.duration]).toEqual([1, 9]);
});
