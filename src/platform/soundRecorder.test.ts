/*
 * Runs one recording from start to stop against a faked `expo-audio`, and checks the file's
 * address and the audio mode that is left behind.
 */
import { setAudioModeAsync } from 'expo-audio';

import { soundRecorder } from './soundRecorder';

jest.mock('expo-audio', () => ({
  AudioModule: {
    AudioRecorder: class {
      uri = 'file:///recorded.m4a';
      prepareToRecordAsync = async () => undefined;
      stop = async () => undefined;
      record() {}
      release() {}
    },
  },
  AudioQuality: {},
  RecordingPresets: { HIGH_QUALITY: {} },
  setAudioModeAsync: jest.fn(),
}));

test('after a recording, sounds still leave the music of other apps alone', async () => {
  await soundRecorder.start(() => undefined);
  expect(await soundRecorder.stop()).toBe('file:///recorded.m4a');
  // `start` has already sent `allowsRecording: true`, so only the last call shows the mode that
  // later sounds get.
  expect(setAudioModeAsync).toHaveBeenLastCalledWith({
    allowsRecording: false,
    playsInSilentMode: true,
    interruptionMode: 'mixWithOthers',
  });
});
