import type { Iso } from '../../core/records';

type Entry = { amount: number };
type ZelkEntry = Entry & { promotional: number; validUpto?: Iso };

export const toPaise = (rupees: number) => Math.round(rupees * 100);
export const toRupees = (paise: number) => paise / 100;

export const sumOf = (book: Entry[]) => book.reduce((sum, { amount }) => sum + amount, 0);

export const promotionalSum = (book: ZelkEntry[]) =>
  book.reduce((sum, { promotional }) => sum + promotional, 0);

/**
 * The promotional part of a payment: as much as there is, since it is what expires. Transfers leave
 * it alone: promotional Zelks are a gift to this player only.
 */
export const promotionalPart = (book: ZelkEntry[], count: number, isTransfer: boolean) =>
  isTransfer ? 0 : Math.min(count, promotionalSum(book));

/** How many promotional Zelks are past their day at `now`, when those that expire first go first. */
export const expiredCount = (book: ZelkEntry[], now: Iso) => {
  const gifts: { left: number; validUpto: Iso }[] = [];
  for (const { promotional, validUpto = '' } of book) {
    if (promotional > 0) {
      gifts.push({ left: promotional, validUpto });
      gifts.sort((one, other) => one.validUpto.localeCompare(other.validUpto));
    }
    let spent = Math.max(0, -promotional);
    for (const gift of gifts) {
      const taken = Math.min(gift.left, spent);
      gift.left -= taken;
      spent -= taken;
    }
  }
  return gifts.reduce((sum, { left, validUpto }) => (validUpto <= now ? sum + left : sum), 0);
};

export const lifelineCounts = (book: Entry[]) => {
  const totalLifelineCount = sumOf(book.filter(({ amount }) => amount > 0));
  const availableLifelineCount = sumOf(book);
  return {
    availableLifelineCount,
    totalLifelineCount,
    usedLifelineCount: totalLifelineCount - availableLifelineCount,
  };
};
