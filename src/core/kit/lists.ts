/** Sorts the list itself by a number of its records, largest first. */
export function sortObjectArray<Item extends object>(list: Item[], key: keyof Item): Item[] {
  return list.sort((one, other) => Number(other[key]) - Number(one[key]));
}

/** What a record holds under a key that comes from outside: every object has a `constructor`. */
export const ownOf = <Value>(record: Readonly<Record<string, Value>>, key: string) =>
  Object.hasOwn(record, key) ? record[key] : undefined;

export type NormalizedList<Item> = { itemById: Record<string, Item>; itemIds: string[] };

/** A list of the service as the store takes it: the records by id, and the ids in order. */
export const normalizeArrayData = <Item extends { _id: string }>(
  list: readonly Item[],
): NormalizedList<Item> => ({
  itemById: Object.fromEntries(list.map((item) => [item._id, item])),
  itemIds: list.map((item) => item._id),
});

/** The items in an order of chance: each is as likely as any other. */
export function shuffle<Item>(items: readonly Item[], random: () => number): Item[] {
  const left = [...items];
  return items.map(() => left.splice(Math.floor(random() * left.length), 1)[0]);
}
