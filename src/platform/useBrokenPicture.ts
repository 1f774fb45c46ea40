import { useEffect, useState } from 'react';
import { connection } from './connection';
import { canFetchPicture } from './fetchPicture';

/** Between two tries. The pauses grow: some pictures are gone for good. */
const PAUSE = 2_000;
const LONGEST_PAUSE = 300_000;

/**
 * Notes that a picture could not be had. It is tried again out of sight, also as soon as the player or the
 * network is back, and can be drawn once it is there; `round` changes with that.
 */
export function useBrokenPicture(address: string | undefined) {
  const [broken, setBroken] = useState<string>();
  const [round, setRound] = useState(0);
  const isBroken = Boolean(address) && address === broken;

  useEffect(() => {
    if (!isBroken || !address) return;
    let isOver = false;
    let pause = PAUSE;
    let timer = setTimeout(tryAgain, pause);
    async function tryAgain() {
      clearTimeout(timer);
      const isThere = await canFetchPicture(address ?? '');
      if (isOver) return;
      clearTimeout(timer);
      if (isThere) {
        setBroken(undefined);
        setRound((count) => count + 1);
      } else {
        pause = Math.min(2 * pause, LONGEST_PAUSE);
        timer = setTimeout(tryAgain, pause);
      }
    }
    const stop = connection.onReturn(() => void tryAgain());
    return () => {
      isOver = true;
      clearTimeout(timer);
      stop();
    };
  }, [address, isBroken]);

  return { isBroken, round, noteBroken: () => setBroken(address) };
}
