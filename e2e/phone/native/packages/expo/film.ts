import { host, nothing } from '../../host';
import { SharedObject } from './createExpo';

const LENGTH = 700;

/** Is ready at once. */
class VideoPlayer extends SharedObject {
  status = 'readyToPlay';
  volume = 1;
  audioMixingMode = 'auto';
  currentTime = 0;
  play = () => void host.after(LENGTH, () => this.emit('playToEnd'));
  pause = nothing;
}

export const film = { VideoPlayer, ViewPrototypes: {} };
