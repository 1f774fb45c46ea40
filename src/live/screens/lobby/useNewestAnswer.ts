import { useRef } from 'react';
import { useLifetime } from '@/core/kit/useLifetime';
import { useStableCallback } from '@/core/kit/useStableCallback';

/**
 * For what is read again and again: on a slow line the next request goes out before the last one is answered, and
 * an answer counts unless a newer one has been heard. The returned function resolves with nothing then, or when
 * the component is gone.
 */
export function useNewestAnswer<Args extends unknown[], Reply>(
  load: (...args: Args) => Promise<Reply>,
  isAnswer: (reply: Reply) => boolean,
): (...args: Args) => Promise<Reply | undefined> {
  const { isOver } = useLifetime();
  const sent = useRef(0);
  const heard = useRef(0);
  return useStableCallback(async (...args: Args) => {
    const own = (sent.current += 1);
    const reply = await load(...args);
    if (isOver() || own < heard.current) return undefined;
    if (isAnswer(reply)) heard.current = own;
    return reply;
  });
}
