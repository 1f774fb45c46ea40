/*
 * Reads the snackbar's signal after `tellRefusal` to check which words win for a refused player.
 */
import { textKeys } from '@/texts/textKeys';
import { snackbarMessage } from './snackbarRef';
import { tellRefusal } from './tellRefusal';

/**
 * This status alone has words of its own here, so the last row's message 'no' gives way to them.
 */
const texts = { wallet_insufficient_balance: textKeys.insufficientWalletBalance };

test.each([
  [{ status: 'failure', message: 'Your rating is too low' }, 'Your rating is too low'],
  [{ status: 'failure' }, 'Something went wrong. Please try again.'],
  [{ status: 'not_allowed' }, 'Something went wrong!'],
  [{ status: 'wallet_insufficient_balance', message: 'no' }, /balance/i],
])('whom the service says no to reads why: %j', (reply, words) => {
  tellRefusal({ code: 200, ...reply }, textKeys.somethingWentWrong, texts);
  expect(snackbarMessage.get()?.message).toMatch(words);
});
