import { statusString } from '@/core/config/statusString';
import { untilAnswered } from '@/core/services/askAgain';
import { hasAnswered } from '@/core/services/http';
import { playerShelf } from '@/core/services/playerShelf';
import { keyHeaders } from '@/core/services/requestKey';
import { accountService } from '@/identity/services/accountService';

/**
 * The code of the friend who has invited a new player, until the service has heard it: it may not have gone along
 * with the sign-up. Empty while the player may still be asked for one.
 */
export const friendsCode = (userId?: string) => playerShelf<string>('friendsCode', userId);

/** The service counts the code once, even if the request is sent again. */
const send = (referralCode: string) =>
  accountService.updateUserReferral({ referralCode }, keyHeaders(`referral-${referralCode}`));

/** For a player who is asked. A code that the service does not take leaves the question open. */
export async function nameFriend(referralCode: string) {
  const shelf = friendsCode();
  await shelf.set(referralCode);
  const reply = await send(referralCode);
  if (reply.status === statusString.success) await shelf.remove();
  else if (hasAnswered(reply)) await shelf.set('');
  return reply;
}

/** Says what waits, until the service has answered. That it knows it, or nobody of that code, is an answer. */
export async function nameTypedFriend(): Promise<void> {
  const shelf = friendsCode();
  const code = await shelf.get();
  if (!code) return;
  const reply = await untilAnswered(() => send(code));
  if (reply && hasAnswered(reply)) await shelf.remove();
}
