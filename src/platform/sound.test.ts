/*
 * Checks that a refused audio mode is not remembered: the first load rejects, and the second asks
 * again and succeeds.
 */
import { createAudioPlayer, setAudioModeAsync } from 'expo-audio';

import { sound } from './sound';

jest.mock('expo-audio', () => ({ createAudioPlayer: jest.fn(), setAudioModeAsync: jest.fn() }));

test('a phone call in the middle silences one sound, not all that follow', async () => {
  jest.mocked(setAudioModeAsync).mockRejectedValueOnce(new Error('another app holds the sound'));
  // Being loaded already lets `load` finish without a status event, which this listener stub never
  // sends.
  const player = { isLoaded: true, duration: 2, addListener: () => ({ remove() {} }) };
  jest.mocked(createAudioPlayer).mockReturnValue(player as never);
  await expect(sound.load(1)).rejects.toThrow();
  expect((await sound.load(1)).duration).toBe(2);
});
