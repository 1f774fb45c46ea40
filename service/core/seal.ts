const sealed = new WeakSet<object>();

const freeze = (value: unknown) => {
  if (typeof value !== 'object' || value === null || Object.isFrozen(value)) return;
  Object.freeze(value);
  Object.values(value).forEach(freeze);
};

/**
 * Marks a record that is finished. Nobody can change it any more, only put another in its place; so
 * however large it is, saving the world need not look into it again.
 */
export const seal = <T extends object>(record: T): T => {
  freeze(record);
  sealed.add(record);
  return record;
};

export const isSealed = (record: unknown): boolean =>
  typeof record === 'object' && record !== null && sealed.has(record);
