/*
 * Records in the browser with `MediaRecorder`. `start` opens the microphone and leaves the running
 * recording in a module variable, from which `stop` takes it, waits for the data and gives an
 * object URL.
 */
import type { Rationale } from 'react-native';

const PROGRESS_EVERY = 100;

interface Recording {
  recorder: MediaRecorder;
  pieces: Blob[];
  progress: ReturnType<typeof setInterval>;
}

let recording: Recording | undefined;

const openMicrophone = () => navigator.mediaDevices.getUserMedia({ audio: true });

const closeMicrophone = (stream: MediaStream) =>
  stream.getTracks().forEach((track) => track.stop());

export const soundRecorder = {
  requestPermission: (_rationale: Rationale): Promise<boolean> =>
    openMicrophone().then(
      (stream) => {
        // The stream was only opened to make the browser ask; `start` opens its own.
        closeMicrophone(stream);
        return true;
      },
      () => false,
    ),

  async start(onProgress: (milliseconds: number) => void): Promise<void> {
    const recorder = new MediaRecorder(await openMicrophone());
    const pieces: Blob[] = [];
    recorder.ondataavailable = ({ data }) => pieces.push(data);
    recorder.start();
    const startedAt = performance.now();
    const tell = () => onProgress(performance.now() - startedAt);
    recording = { recorder, pieces, progress: setInterval(tell, PROGRESS_EVERY) };
  },

  async stop(): Promise<string> {
    if (!recording) throw new Error('Nothing is being recorded');
    const { recorder, pieces, progress } = recording;
    recording = undefined;
    clearInterval(progress);
    // The handler is set before `stop` is called. The last piece of data arrives before this
    // event, so `pieces` is complete afterwards.
    const stopped = new Promise((resolve) => {
      recorder.onstop = resolve;
    });
    recorder.stop();
    await stopped;
    closeMicrophone(recorder.stream);
    // The blob stays in memory until its URL is revoked or the page goes.
    return URL.createObjectURL(new Blob(pieces, { type: recorder.mimeType }));
  },
};
