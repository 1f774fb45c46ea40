import { newSecret } from '../core/ids';

type Version = {
  versionCode: number;
  lastForcedVersionCode: number;
  updateType: 'recommended' | 'forced';
};

export const emptyApp = () => ({
  /** The newest app by platform, `android` and `ios`. Without one the app asks for no update. */
  versions: new Map<string, Version>(),
  /** Enciphers question sets; the remote configuration hands both texts to the app. */
  questionKey: { key: newSecret(16), iv: newSecret(8) },
  /** Names the hint of the day on the video site; while it is empty the app shows none. */
  hintVideoId: '',
});
