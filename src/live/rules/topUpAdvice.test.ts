import { getTopUpAdvice } from './topUpAdvice';

const advise = (availableLifelineCount?: number, zelkAmount?: number, price?: number) => {
  const { dialogTitle, isUrgent } =
    getTopUpAdvice({ availableLifelineCount, zelkAmount, price }) ?? {};
  return dialogTitle && `${dialogTitle.key} ${isUrgent ? 'red' : 'orange'}`;
};

test.each([
  // Lifelines and Zelks pay together.
  [0, 9, 10, 'youDontHaveLifelines red'],
  [0, 10, 10, 'youDontHaveEnoughLifelines orange'],
  [0, 30, 10, undefined],
  [1, 19, 10, 'youDontHaveEnoughLifelines orange'],
  [1, 20, 10, undefined],
  [2, 0, 10, 'youDontHaveEnoughLifelines orange'],
  [3, 0, 10, undefined],
  // While the lifelines are not known, the Zelks decide alone.
  [undefined, 9, 10, 'yourZelkBalanceIsTooLow red'],
  [undefined, 10, 10, 'yourZelkBalanceIsLow orange'],
  [undefined, 29, 10, 'yourZelkBalanceIsLow orange'],
  [undefined, 30, 10, undefined],
  // A balance that was not read is not empty.
  [0, undefined, 10, undefined],
  [undefined, 0, 0, undefined],
  [undefined, 0, undefined, undefined],
  [0, 0, 0, undefined],
])('with %s lifelines and %s Zelks at %s each: %s', (count, zelks, price, advice) => {
  expect(advise(count, zelks, price)).toBe(advice);
});
