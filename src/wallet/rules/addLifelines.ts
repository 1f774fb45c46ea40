import type { LifelineCount } from '@/core/services/records/money';

const add = (count: number | undefined, bought: number) => Math.max(count ?? 0, 0) + bought;

/** The player's stock once a pack is bought; it may not have been read yet. */
export const addLifelines = (stock: Partial<LifelineCount>, bought: number) => ({
  ...stock,
  availableLifelineCount: add(stock.availableLifelineCount, bought),
  totalLifelineCount: add(stock.totalLifelineCount, bought),
});
