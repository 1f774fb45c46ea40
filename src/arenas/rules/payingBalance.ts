/** How a place in an arena is paid. There is no mixture of two. */
export type ArenaPaymentMode = 'jx_zelk' | 'razorpay' | 'jx_wallet';

type Balances = Record<'zelk' | 'wallet', number> &
  Record<'isZelkKnown' | 'isWalletKnown', boolean>;

/** Whether a balance covers the fee; unknown until the service has said what the player owns. */
export function checkBalance(
  mode: ArenaPaymentMode,
  fee: number,
  { zelk, wallet, isZelkKnown, isWalletKnown }: Balances,
): 'enough' | 'tooLittle' | 'unknown' {
  if (mode === 'razorpay') return 'enough';
  const isInZelks = mode === 'jx_zelk';
  if (!(isInZelks ? isZelkKnown : isWalletKnown)) return 'unknown';
  return (isInZelks ? zelk : wallet) < fee ? 'tooLittle' : 'enough';
}
