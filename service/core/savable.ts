/**
 * What the file of the world can hold and give back as it was. A date, a set, a map inside a map, a
 * function, an object of a class or a gap in a list would come back as something else, or not at all.
 */
type Record = { [name: string]: Savable | undefined };
export type Savable = string | number | boolean | null | Savable[] | Record;

/** The memory of an area: records under names, and in maps by id. */
export type Collections = {
  [name: string]: Map<string, Savable> | Savable[] | Record | string | undefined;
};
