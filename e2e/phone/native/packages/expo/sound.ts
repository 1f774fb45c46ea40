import { complain, host, isIOS, soon } from '../../host';
import { SharedObject } from './createExpo';

let mode: string | undefined;

/** Of each setting that is left out: what iPhones take, and nothing on Android. */
const usualMode = isIOS ? 'mixWithOthers' : undefined;

const LENGTH = 1;

class AudioPlayer extends SharedObject {
  loop = false;
  volume = 1;
  isLoaded = true;
  duration = LENGTH;
  currentTime = 0;
  playing = false;
  pause = () => (this.playing = false);
  remove = this.pause;
  seekTo = (seconds: number) => soon((this.currentTime = seconds));

  play() {
    if (mode !== 'mixWithOthers') complain('A sound stops what other apps play');
    this.playing = true;
    if (this.loop) return;
    host.after(LENGTH * 1000, () => {
      if (!this.playing) return;
      this.playing = false;
      this.emit('playbackStatusUpdate', { isLoaded: true, playing: false, didJustFinish: true });
    });
  }
}

export const sound = {
  AudioPlayer,
  AudioRecorder: SharedObject,
  AudioPlaylist: SharedObject,
  AudioStream: SharedObject,
  setAudioModeAsync({ interruptionMode = usualMode }: { interruptionMode?: string }) {
    mode = interruptionMode;
    return soon(undefined);
  },
};
