import { nextChance } from '@/core/kit/nextChance';
import { serverClock } from '@/core/kit/serverClock';
import { snackbarRef } from '@/core/services/snackbarRef';
import { translationFn } from '@/core/services/translation';
import { textKeys } from '@/texts/textKeys';
import { roundToPaise } from '@/core/kit/money';
import { PERSISTENCE } from '../askAgain';

/** Reads what the thing costs now, also into the screen; nothing when the service does not answer. */
export type ReadPrice = () => Promise<number | undefined>;

/**
 * Just before paying: the service charges what it costs now, and a pass may have been paused on another
 * phone. Says so if the player has seen another price, or if nobody can tell.
 */
export async function isPriceAsShown(shown: number, readPrice: ReadPrice): Promise<boolean> {
  const since = serverClock.elapsed();
  let price = await readPrice();
  while (price === undefined && serverClock.elapsed() - since < PERSISTENCE) {
    await nextChance(1_000);
    price = await readPrice();
  }
  if (price !== undefined && roundToPaise(price) === roundToPaise(shown)) return true;
  const { noConnection, priceHasChanged } = textKeys;
  snackbarRef.showSnackbar(
    translationFn(price === undefined ? noConnection : priceHasChanged),
    'error',
  );
  return false;
}
