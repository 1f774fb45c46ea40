import { roundToPaise } from '@/core/kit/money';
import { askAgain, forAWhile } from '@/core/services/askAgain';
import { samePlayer } from '@/core/services/samePlayer';
import { snackbarRef } from '@/core/services/snackbarRef';
import { translationFn } from '@/core/services/translation';
import { textKeys } from '@/texts/textKeys';

/**
 * Reads what the thing costs now, also into the screen; nothing when the service does not answer. gone: it
 * can no longer be bought, perhaps because the player has it by now.
 */
export type ReadPrice = () => Promise<number | 'gone' | undefined>;

/**
 * Just before paying: the service charges what it costs now, and a pass may have been paused on another
 * phone. Says so if the player has seen another price, or if nobody can tell.
 */
export async function isPriceAsShown(shown: number, readPrice: ReadPrice): Promise<boolean> {
  const isSamePlayer = samePlayer();
  const price = await askAgain(readPrice, {
    isWanted: forAWhile(),
    isAnswer: (answer) => answer !== undefined,
  });
  // Whoever has signed in since has asked for nothing.
  if (!isSamePlayer()) return false;
  if (typeof price === 'number' && roundToPaise(price) === roundToPaise(shown)) return true;
  const { noConnection, noLongerForSale, priceHasChanged } = textKeys;
  const reason = { gone: noLongerForSale, undefined: noConnection }[String(price)];
  snackbarRef.showSnackbar(translationFn(reason ?? priceHasChanged), 'error');
  return false;
}
