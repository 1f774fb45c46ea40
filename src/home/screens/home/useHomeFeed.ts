import { startTransition, useRef, useState } from 'react';
import { keepSame } from '@/core/kit/keepSame';
import { useLifetime } from '@/core/kit/useLifetime';
import { useOneAtATime } from '@/core/kit/useOneAtATime';
import { useOnVisit } from '@/core/navigation/useOnVisit';
import { getAsker } from '@/core/services/asker';
import { hasAnswered, isNoAnswer, type ApiResponse } from '@/core/services/http';
import { logger } from '@/core/services/logger';
import { startFreshness, WHILE } from '@/core/services/upToDate';
import type { Trouble } from '../../rules/trouble';
import {
  feedParts,
  homeFeed,
  slowParts,
  type FeedPart,
  type OwnLists,
} from '../../services/homeFeed';

type Feed = OwnLists & {
  /** True until every part has been asked for once. */
  isComing: boolean;
  /** Why a part failed the last time, if one did. */
  trouble?: Trouble;
};

/** A visitor is not asked for everything: then there is no reply, and no trouble. */
function findTrouble(reply: Partial<ApiResponse>): Trouble | undefined {
  if (isNoAnswer(reply)) return 'noConnection';
  return reply.code === undefined || hasAnswered(reply as ApiResponse) ? undefined : 'broken';
}

/**
 * Asks for one part after the other, so that the page fills from its top; and again when the player comes back
 * to it, from another screen or another app, or has signed in since.
 */
export function useHomeFeed() {
  const { isOver } = useLifetime();
  const [feed, setFeed] = useState<Feed>({ isComing: true });
  // A transition, so that a press is answered before the new part is drawn.
  const show = (more: Partial<Feed>) =>
    startTransition(() => setFeed((shown) => keepSame(shown, { ...shown, ...more })));
  const isFresh = useRef<() => boolean>(() => false);
  /** Of the slow parts: whether the last answer is still as good as a new one. */
  const isPartFresh = useRef<Partial<Record<FeedPart, () => boolean>>>({});
  const visits = useRef(0);

  async function bring() {
    /** Who got each part, and at which visit. */
    const got: Partial<Record<FeedPart, { asker: string; visit: number }>> = {};
    const troubles: Partial<Record<FeedPart, Trouble>> = {};
    // The player may sign in, or leave and come back, while the parts are coming.
    const findNext = () => {
      const old = feedParts.filter((part) => !isPartFresh.current[part]?.());
      return (
        old.find((part) => got[part]?.asker !== getAsker()) ??
        old.find((part) => got[part]?.visit !== visits.current)
      );
    };
    for (let part = findNext(); part; part = findNext()) {
      const isNew = startFreshness(WHILE);
      const { reply, lists } = await homeFeed[part]().catch((error) => {
        logger.logAPI(`ERROR ::: found in useHomeFeed inside ${part}`, error);
        return { reply: {}, lists: undefined };
      });
      if (isOver()) return;
      got[part] = { asker: getAsker(), visit: visits.current };
      troubles[part] = findTrouble(reply);
      if (lists && slowParts.includes(part)) isPartFresh.current[part] = isNew;
      show({ ...lists, trouble: Object.values(troubles).find(Boolean) });
    }
    show({ isComing: false });
  }

  const [load, isLoading] = useOneAtATime(bring);
  useOnVisit(() => {
    if (!feed.trouble && isFresh.current()) return;
    isFresh.current = startFreshness();
    visits.current += 1;
    void load();
  });
  return { feed, load, isLoading };
}
