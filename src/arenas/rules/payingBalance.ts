/** How a place in an arena is paid. There is no mixture of two. */
export type ArenaPaymentMode = 'jx_zelk' | 'razorpay' | 'jx_wallet';

/** What the player owns; absent until the service has said it. */
export type ArenaBalances = { zelk?: number; wallet?: number };

/** enough: the payment may go ahead. unknown: nobody can say yet. */
export function checkBalance(
  mode: ArenaPaymentMode,
  fee: number,
  { zelk, wallet }: ArenaBalances,
): 'enough' | 'tooLittle' | 'unknown' {
  if (mode === 'razorpay') return 'enough';
  const balance = mode === 'jx_zelk' ? zelk : wallet;
  if (balance === undefined) return 'unknown';
  return balance < fee ? 'tooLittle' : 'enough';
}
