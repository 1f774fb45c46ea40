import { useEffect, useRef, useState } from 'react';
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
  /** It grows on when a picture comes but cannot be drawn: that one would else flicker for ever. */
  const pause = useRef(PAUSE);
  useEffect(() => {
    pause.current = PAUSE;
  }, [address]);

  useEffect(() => {
    if (!isBroken || !address) return;
    let isOver = false;
    let timer = setTimeout(tryAgain, pause.current);
    async function tryAgain() {
      clearTimeout(timer);
      const isThere = await canFetchPicture(address ?? '');
      if (isOver) return;
      clearTimeout(timer);
      pause.current = Math.min(2 * pause.current, LONGEST_PAUSE);
      if (isThere) {
        setBroken(undefined);
        setRound((count) => count + 1);
      } else {
        timer = setTimeout(tryAgain, pause.current);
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
