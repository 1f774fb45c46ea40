/*
 * Plays a sound in the browser through one audio element per `load`; the members of the returned
 * clip all act on that element. `load` settles once the browser can begin to play or reports an
 * error. `release` empties the element and comes last.
 */
import type { SoundClip, SoundOptions, SoundSource } from './sound';

export const sound = {
  async load(source: SoundSource, { loop = false }: SoundOptions = {}): Promise<SoundClip> {
    const audio = new Audio(String(source));
    audio.preload = 'auto';
    audio.loop = loop;
    await new Promise((resolve, reject) => {
      audio.oncanplay = resolve;
      audio.onerror = () => reject(new Error(audio.error?.message || 'unreadable sound'));
    });
    // After the end `position` reads 0, not the full length. A looping element sends no `ended`.
    audio.onended = () => {
      audio.currentTime = 0;
    };
    return {
      get duration() {
        return audio.duration;
      },
      get position() {
        return audio.currentTime;
      },
      // A browser stays silent until the page has been touched once.
      play: () => void audio.play().catch(() => undefined),
      pause: () => audio.pause(),
      stop() {
        audio.pause();
        audio.currentTime = 0;
      },
      seek(seconds) {
        audio.currentTime = seconds;
      },
      setVolume(volume) {
        audio.volume = volume;
      },
      onEnd(listener) {
        audio.addEventListener('ended', listener);
        return () => audio.removeEventListener('ended', listener);
      },
      release() {
        audio.pause();
        audio.onerror = null;
        // Without the `load` that follows, the element would keep its old file.
        audio.removeAttribute('src');
        audio.load();
      },
    };
  },
};
