import type { AudioRecorder } from 'expo-audio';
import { PermissionsAndroid, Platform, type Rationale } from 'react-native';

import { soundMode } from './soundMode';

const PROGRESS_EVERY = 100;

interface Recording {
  recorder: AudioRecorder;
  progress: ReturnType<typeof setInterval>;
}

let recording: Recording | undefined;

async function createRecorder() {
  const { AudioModule, AudioQuality, RecordingPresets } = await import('expo-audio');
  const options = {
    ...RecordingPresets.HIGH_QUALITY,
    android: { ...RecordingPresets.HIGH_QUALITY.android, audioSource: 'mic' as const },
    ios: { ...RecordingPresets.HIGH_QUALITY.ios, audioQuality: AudioQuality.HIGH },
  };
  // The recorder itself wants the phone's own options beside the common ones.
  const own = Platform.OS === 'ios' ? options.ios : options.android;
  const recorder = new AudioModule.AudioRecorder({ ...options, ...own });
  await recorder.prepareToRecordAsync();
  return recorder;
}

/** While a recording runs, iOS plays through the earpiece only, so it is allowed for just as long. */
async function allowRecording(allowsRecording: boolean) {
  const { setAudioModeAsync } = await import('expo-audio');
  // All of it each time: what is left out does not stay as it was.
  await setAudioModeAsync({ ...soundMode, allowsRecording });
}

export const soundRecorder = {
  /** `rationale` is shown by Android alone. */
  async requestPermission(rationale: Rationale): Promise<boolean> {
    if (Platform.OS === 'android') {
      const permission = PermissionsAndroid.PERMISSIONS.RECORD_AUDIO;
      return (await PermissionsAndroid.request(permission, rationale)) === 'granted';
    }
    const { requestRecordingPermissionsAsync } = await import('expo-audio');
    return (await requestRecordingPermissionsAsync()).granted;
  },

  /** One recording at a time. `onProgress` tells its length in milliseconds, ten times a second. */
  async start(onProgress: (milliseconds: number) => void): Promise<void> {
    await allowRecording(true);
    const recorder = await createRecorder().catch(async (error: unknown) => {
      await allowRecording(false);
      throw error;
    });
    recorder.record();
    const tell = () => onProgress(recorder.getStatus().durationMillis);
    recording = { recorder, progress: setInterval(tell, PROGRESS_EVERY) };
  },

  /** The address of the recorded file. */
  async stop(): Promise<string> {
    if (!recording) throw new Error('Nothing is being recorded');
    const { recorder, progress } = recording;
    recording = undefined;
    clearInterval(progress);
    await recorder.stop();
    await allowRecording(false);
    const address = recorder.uri;
    recorder.release();
    if (!address) throw new Error('The recorder left no file');
    return address;
  },
};
