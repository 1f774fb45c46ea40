import { roundToPaise } from '@/core/kit/money';
import { askAgain, forAWhile } from '@/core/services/askAgain';
import { snackbarRef } from '@/core/services/snackbarRef';
import { translationFn } from '@/core/services/translation';
import { textKeys } from '@/texts/textKeys';

/** Reads what the thing costs now, also into the screen; nothing when the service does not answer. */
export type ReadPrice = () => Promise<number | undefined>;

/**
 * Just before paying: the service charges what it costs now, and a pass may have been paused on another
 * phone. Says so if the player has seen another price, or if nobody can tell.
 */
export async function isPriceAsShown(shown: number, readPrice: ReadPrice): Promise<boolean> {
  const price = await askAgain(readPrice, {
    isWanted: forAWhile(),
    isAnswer: (answer) => answer !== undefined,
  });
  if (price !== undefined && roundToPaise(price) === roundToPaise(shown)) return true;
  const { noConnection, priceHasChanged } = textKeys;
  snackbarRef.showSnackbar(
    translationFn(price === undefined ? noConnection : priceHasChanged),
    'error',
  );
  return false;
}
