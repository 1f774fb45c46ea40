import { ok, type Answer } from './answers';
import { whole, withDefault } from './readers';

/** The two query values of every list: `get('v1 …', { ...paging }, …)`. */
export const paging = {
  page: withDefault(whole(1, 1e6), 1),
  limit: withDefault(whole(1, 100), 10),
};

export type Page = { page: number; limit: number };

const pageOf = <T>(items: T[], { page, limit }: Page): T[] =>
  items.slice((page - 1) * limit, page * limit);

/** `wrap` gives the list its place in `data`; most lists are `data` themselves. */
export const paged = <T, R>(
  items: T[],
  page: Page,
  show: (item: T) => R,
  wrap: (shown: R[]) => unknown = (shown) => shown,
): Answer => ok(wrap(pageOf(items, page).map(show)), { total: items.length });
