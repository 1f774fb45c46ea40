import { startTransition, useRef, useState } from 'react';
import { useLifetime } from '@/core/kit/useLifetime';
import { useOneAtATime } from '@/core/kit/useOneAtATime';
import { useOnVisit } from '@/core/navigation/useOnVisit';
import { isNoAnswer } from '@/core/services/http';
import { logger } from '@/core/services/logger';
import { feedParts, homeFeed, type OwnLists } from '../../services/homeFeed';

type Feed = OwnLists & {
  /** Until all parts have been asked for once. */
  isComing: boolean;
  /** The service has said nothing to one of them: most likely there is no connection. */
  isSilent: boolean;
};

/** Quizzes start every few minutes: an older feed begins with some that nobody can join. */
const FRESH_FOR = 2 * 60 * 1000;

const start: Feed = { isComing: true, isSilent: false };

/**
 * Asks for one part after the other, so that the page fills from its top; and again when the player
 * comes back to an older one, from another screen or another app.
 */
export function useHomeFeed() {
  const { isOver } = useLifetime();
  const [feed, setFeed] = useState(start);
  // Drawn in pieces that let a finger through.
  const show = (more: Partial<Feed>) =>
    startTransition(() => setFeed((shown) => ({ ...shown, ...more })));
  /** By the phone's clock, the only one that goes on while the phone sleeps. */
  const loadedAt = useRef(0);
  const [load, isLoading] = useOneAtATime(async () => {
    let isSilent = false;
    for (const part of feedParts) {
      const { reply, lists } = await homeFeed[part]().catch((error) => {
        logger.logAPI(`ERROR ::: found in useHomeFeed inside ${part}`, error);
        return { reply: {}, lists: undefined };
      });
      if (isOver()) return;
      isSilent ||= isNoAnswer(reply);
      show({ ...lists, isSilent });
    }
    show({ isComing: false });
    loadedAt.current = Date.now();
  });
  useOnVisit(() => {
    if (feed.isSilent || Date.now() - loadedAt.current > FRESH_FOR) void load();
  });
  return { feed, load, isLoading };
}
