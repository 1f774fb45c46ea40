import { inOrder } from '@/core/kit/inOrder';
import { lapsed, type ApiResponse } from './http';
import { samePlayer } from './samePlayer';

/**
 * As `inOrder`, for what the player who is signed in now will send: once somebody else is there, the rest
 * is not sent in their name.
 */
export function playersQueue() {
  const queue = inOrder();
  const isSamePlayer = samePlayer();
  return <Reply extends ApiResponse | undefined>(send: () => Promise<Reply>): Promise<Reply> =>
    queue(async () => (isSamePlayer() ? send() : (lapsed as Reply)));
}
