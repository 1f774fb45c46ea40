import { untilHeard } from '@/core/services/askAgain';
import { hasAnswered } from '@/core/services/http';
import { playerShelf } from '@/core/services/playerShelf';
import { accountService } from '@/identity/services/accountService';
import { moneyHeaders } from '@/wallet/services/moneyHeaders';

/** Tells who has invited the player. The service counts the code once, even if the request is sent again. */
export const nameFriend = (referralCode: string) =>
  accountService.updateUserReferral({ referralCode }, moneyHeaders(`referral-${referralCode}`));

/**
 * The code that was typed for the sign-up. It may not have gone along: the look-up of the friend got lost, or
 * an earlier try whose answer got lost has made the account without it.
 */
export const friendToName = () => playerShelf<string>('friendsCode');

/** Says it once more, until the service has answered. That it knows it, or nobody of that code, is an answer. */
export async function nameTypedFriend(): Promise<void> {
  const shelf = friendToName();
  const code = await shelf.get();
  if (!code) return;
  const reply = await untilHeard(() => nameFriend(code));
  if (reply && hasAnswered(reply)) await shelf.remove();
}
