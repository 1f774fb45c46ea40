import { keepSame } from './keepSame';

/** One page as the service has sent it. */
export type Arrival<Item> = {
  /** Its place among the pages, from 0. */
  at: number;
  items: readonly Item[];
  /** How many items all pages have. */
  total?: number;
  /** The number of its request. */
  asked: number;
};

export type Page<Item> = {
  /** Without those that came with another page since: rows that arrive above push others on. */
  items: readonly Item[];
  /** How many came. */
  count: number;
  /** Nothing new came: as the last page it is the end of a list whose length nobody tells. */
  isEnd: boolean;
  asked: number;
};

/** What has come of a list. */
type Listed<Item> = {
  pages: readonly Page<Item>[];
  total?: number;
  isComplete: boolean;
};

const idOf = (item: unknown) => (item as { _id?: string } | undefined)?._id ?? item;

/** Where the list ends, if its last page is there. */
function findEnd<Item>(pages: readonly Page<Item>[], total?: number): number {
  let count = 0;
  return pages.findIndex((page, at) => {
    count += page.count;
    const isLast = at === pages.length - 1;
    return !page.count || (total === undefined ? isLast && page.isEnd : count >= total);
  });
}

/** The list with a page that has come, in place of the one that stood there. */
export function putInPage<Item>(list: Listed<Item>, { at, asked, total, ...came }: Arrival<Item>) {
  const before = list.pages[at]?.items ?? [];
  const items = came.items.map((item, row) =>
    keepSame(before.find((one) => idOf(one) === idOf(item)) ?? before[row], item),
  );
  const others = list.pages.filter((_, place) => place !== at);
  const known = new Set(others.flatMap((other) => other.items.map(idOf)));
  const isEnd = items.every((item) => known.has(idOf(item)));
  /** Since the other pages were read: then rows are missing between them and this one, or come twice. */
  const hasMoved =
    Number(total) < Number(list.total) ||
    ((!isEnd || total !== undefined) && items.some((item) => known.has(idOf(item))));

  const own = new Set(items.map(idOf));
  const pages = list.pages.map((other): Page<Item> => ({
    ...other,
    items: other.items.filter((item) => !own.has(idOf(item))),
  }));
  const page: Page<Item> = { items, count: items.length, isEnd, asked };
  pages.splice(at, 1, page);
  const end = findEnd(pages, total);
  const isComplete = end >= 0;
  return {
    // What lies behind the end of the list has gone.
    list: { pages: isComplete ? pages.slice(0, end + 1) : pages, total, isComplete },
    page,
    hasMoved,
  };
}
