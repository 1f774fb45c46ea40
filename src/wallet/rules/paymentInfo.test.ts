/*
 * Draws the wallet and gateway options as short marks and compares them, with the platform name
 * and the payable amount, over prices and balances. The last test follows presses one after
 * another, feeding each result into the next.
 */
import { getPaymentInfo, paymentPlatforms, wantsWallet, type PaymentTerms } from './paymentInfo';

/** Wallet and gateway as the player sees them: [x] chosen, (…) takes no press. */
function describeOptions(terms: Omit<PaymentTerms, 'usesWallet'>, usesWallet = true) {
  // The wallet is wanted unless a case says otherwise, so an unchosen wallet here means that it
  // cannot help.
  const info = getPaymentInfo({ ...terms, usesWallet });
  const draw = (isSelected: boolean, isDisabled: boolean) =>
    `${isDisabled ? '(' : ''}${isSelected ? 'x' : '-'}${isDisabled ? ')' : ''}`;
  return [
    draw(info.isWalletSelected, info.isWalletDisabled),
    draw(info.isExtPaySelected, info.isExtPayDisabled),
    paymentPlatforms[info.mode],
    info.totalPayableAmount,
  ];
}

// The edges are a balance of 1, the least that can help, and one equal to the price, which pays
// alone. Only whole rupees are taken for a part: of 20.7 the wallet gives 20, and 49 - 20 leaves
// 29.
test.each([
  [0, 49, ['(-)', '(x)', 'razorpay', 49]],
  [0.5, 49, ['(-)', '(x)', 'razorpay', 49]],
  [1, 49, ['x', '(x)', 'jx_wallet_razorpay', 48]],
  [20.7, 49, ['x', '(x)', 'jx_wallet_razorpay', 29]],
  [48, 49, ['x', '(x)', 'jx_wallet_razorpay', 1]],
  [49, 49, ['x', '-', 'jx_wallet', 49]],
  [50, 49, ['x', '-', 'jx_wallet', 49]],
  [0, 0, ['x', '-', 'jx_wallet', 0]],
  [3, 26.4, ['x', '(x)', 'jx_wallet_razorpay', 23.4]],
])('a wallet of ₹%d and a price of ₹%d', (wallet, price, options) => {
  expect(describeOptions({ wallet, price })).toEqual(options);
});

test.each([
  [
    'one piece, too dear',
    { wallet: 20, price: 49, canSplit: false },
    ['(-)', '(x)', 'razorpay', 49],
  ],
  ['one piece, covered', { wallet: 49, price: 49, canSplit: false }, ['x', '-', 'jx_wallet', 49]],
  ['no choice', { wallet: 99, price: 49, isFixed: true }, ['(x)', '(-)', 'jx_wallet', 49]],
  ['nothing due', { wallet: 9, price: 0, freeMode: 'jx_zelk' }, ['x', '-', 'jx_zelk', 0]],
] as const)('%s', (_, terms, options) => {
  expect(describeOptions(terms)).toEqual(options);
});

test.each([
  [
    'covers the price',
    49,
    [
      ['extPay', 'razorpay'],
      ['jx_wallet', 'jx_wallet'],
      ['jx_wallet', 'jx_wallet'],
    ],
  ],
  [
    'covers a part',
    20,
    [
      ['jx_wallet', 'razorpay'],
      ['jx_wallet', 'jx_wallet_razorpay'],
    ],
  ],
] as const)('presses, when the wallet %s', (_, wallet, presses) => {
  // info is carried from press to press, because wantsWallet judges a press by what is chosen at
  // that moment. With 20 of 49 in the wallet, the first press on it turns its part off and the
  // second turns it on again.
  let info = getPaymentInfo({ wallet, price: 49, usesWallet: true });
  for (const [option, platform] of presses) {
    info = getPaymentInfo({ wallet, price: 49, usesWallet: wantsWallet(info, option) });
    expect(paymentPlatforms[info.mode]).toBe(platform);
  }
});
