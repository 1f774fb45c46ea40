import { nothing } from '../../host';
import { SharedObject } from './createExpo';

/** Is ready at once, and never ends. */
class VideoPlayer extends SharedObject {
  status = 'readyToPlay';
  volume = 1;
  audioMixingMode = 'auto';
  currentTime = 0;
  play = nothing;
  pause = nothing;
}

export const film = { VideoPlayer, ViewPrototypes: {} };
