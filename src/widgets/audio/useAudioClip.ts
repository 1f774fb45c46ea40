/*
 * Loads a clip and offers its state and controls, with the shared `playingClip` signal deciding
 * which clip sounds. A press writes this clip's id there, and other hooks with a loaded clip hear
 * it and stop theirs. `isPlaying` comes from the signal, not from the clip, so it is already true
 * while a retry loads.
 */
import { useEffect, useState, useSyncExternalStore } from 'react';
import { useLifetime } from '@/core/kit/useLifetime';
import { useIsFocused } from '@/core/navigation/useRoute';
import { logger } from '@/core/services/logger';
import { snackbarRef } from '@/core/services/snackbarRef';
import { translationFn } from '@/core/services/translation';
import { sound, type SoundClip } from '@/platform/sound';
import { textKeys } from '@/texts/textKeys';
import { playingClip } from './playingClip';

const LOOK = 500;

function fall(error: unknown) {
  logger.logAPI('ERROR ::: Failed to loadSound in AudioPlayer', error);
  snackbarRef.showSnackbar(translationFn(textKeys.somethingWentWrong), 'error');
}

/** A clip with its controls. Anywhere in the app only one sounds: a start stops the others. */
export function useAudioClip(id: string, path: string) {
  const [clip, setClip] = useState<SoundClip>();
  const [hasFailed, setHasFailed] = useState(false);
  // A higher count runs the loading effect again.
  const [tries, setTries] = useState(1);
  /** In seconds. */
  const [position, setPosition] = useState(0);
  const { every, on } = useLifetime();
  const isThis = () => playingClip.get() === id;
  const isPlaying = useSyncExternalStore(playingClip.subscribe, isThis, isThis);

  useEffect(() => {
    // Checks the id first, or a clip that ends or goes away would clear the signal for another
    // one.
    const silence = () => playingClip.get() === id && playingClip.set('');
    const loading = sound.load(path).then((loaded) => {
      setClip(loaded);
      // The player has pressed for it.
      if (playingClip.get() === id) loaded.play();
      loaded.onEnd(() => {
        silence();
        setPosition(0);
      });
      return () => {
        loaded.release();
        silence();
      };
    });
    loading.catch((error) => {
      silence();
      setHasFailed(true);
      fall(error);
    });
    return on(loading);
  }, [id, on, path, tries]);

  useEffect(() => {
    if (!clip) return;
    return playingClip.subscribe(() => {
      // An empty signal means a pause or an end, dealt with where it was set. Only another id
      // sends this clip back to its start.
      if (!playingClip.get() || playingClip.get() === id) return;
      clip.stop();
      setPosition(0);
    });
  }, [clip, id]);
  // Another screen has come, perhaps a quiz with sounds of its own.
  const isCovered = !useIsFocused();
  useEffect(() => {
    if (!clip || !isPlaying || !isCovered) return;
    clip.pause();
    playingClip.set('');
  }, [clip, isCovered, isPlaying]);
  useEffect(() => {
    if (clip && isPlaying) return every(LOOK, () => setPosition(clip.position));
  }, [clip, every, isPlaying]);

  return {
    isPlaying,
    position,
    duration: clip?.duration ?? 0,
    toggle() {
      // A press during the first load does nothing. After a failure it starts a new load and puts
      // the id in the signal, which makes the clip play on arrival.
      if (!clip && !hasFailed) return;
      if (!clip) {
        setHasFailed(false);
        setTries(tries + 1);
      } else if (isPlaying) clip.pause();
      else clip.play();
      playingClip.set(isPlaying ? '' : id);
    },
    seek(seconds: number) {
      clip?.seek(seconds);
      // The position is otherwise read only during play, so a paused clip would not show the move.
      setPosition(seconds);
    },
  };
}
