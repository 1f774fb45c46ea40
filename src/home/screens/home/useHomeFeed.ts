import { startTransition, useRef, useState } from 'react';
import { serverClock } from '@/core/kit/serverClock';
import { useLifetime } from '@/core/kit/useLifetime';
import { useOneAtATime } from '@/core/kit/useOneAtATime';
import { useOnTimelyVisit } from '@/core/navigation/useOnTimelyVisit';
import { getAsker } from '@/core/services/asker';
import { hasAnswered, isNoAnswer, type ApiResponse } from '@/core/services/http';
import { logger } from '@/core/services/logger';
import { quizzesOf, quizzesSlice } from '@/core/store/quizzes';
import { hasEndedSince } from '@/core/store/useEndedSince';
import type { Trouble } from '../../rules/trouble';
import { feedParts, homeFeed, type OwnLists } from '../../services/homeFeed';

type Feed = OwnLists & {
  /** True until every part has been asked for once. */
  isComing: boolean;
  /** Why a part failed the last time, if one did. */
  trouble?: Trouble;
};

/** Quizzes start every few minutes: an older feed begins with some that nobody can join. */
const FRESH_FOR = 2 * 60 * 1000;

/** A visitor is not asked for everything: then there is no reply, and no trouble. */
function findTrouble(reply: Partial<ApiResponse>): Trouble | undefined {
  if (isNoAnswer(reply)) return 'noConnection';
  return reply.code === undefined || hasAnswered(reply as ApiResponse) ? undefined : 'broken';
}

/**
 * Asks for one part after the other, so that the page fills from its top; and again when the player
 * comes back to an older one, from another screen or another app, or has signed in since.
 */
export function useHomeFeed() {
  const { isOver } = useLifetime();
  const [feed, setFeed] = useState<Feed>({ isComing: true });
  // A transition, so that a press is answered before the new part is drawn.
  const show = (more: Partial<Feed>) =>
    startTransition(() => setFeed((shown) => ({ ...shown, ...more })));
  /** For whom it was asked for last, and when. */
  const asked = useRef({ asker: '', at: 0 });
  /** The player has come back to it while it was still coming: the first parts may be hours old by then. */
  const isWantedAnew = useRef(false);

  async function bring(isWanted: () => boolean) {
    let trouble: Trouble | undefined;
    for (const part of feedParts) {
      const { reply, lists } = await homeFeed[part]().catch((error) => {
        logger.logAPI(`ERROR ::: found in useHomeFeed inside ${part}`, error);
        return { reply: {}, lists: undefined };
      });
      if (!isWanted()) return;
      trouble = findTrouble(reply) ?? trouble;
      show({ ...lists, trouble });
    }
    show({ isComing: false });
  }

  const [load, isLoading] = useOneAtATime(async () => {
    do {
      isWantedAnew.current = false;
      const asker = getAsker();
      asked.current = { asker, at: serverClock.elapsed() };
      await bring(() => !isOver() && asker === getAsker());
    } while (!isOver() && (isWantedAnew.current || asked.current.asker !== getAsker()));
  });
  useOnTimelyVisit(() => {
    const { asker, at } = asked.current;
    const isOld =
      serverClock.elapsed() - at > FRESH_FOR ||
      quizzesOf('homePrized')(quizzesSlice.get()).some(hasEndedSince);
    if (!feed.trouble && asker === getAsker() && !isOld) return;
    isWantedAnew.current = true;
    void load();
  });
  return { feed, load, isLoading };
}
