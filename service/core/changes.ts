import type { World } from '../areas';
import { isSealed } from './seal';

/** What has been written down of each record: its JSON, or the record itself when it is sealed. */
type Written = Map<string, unknown>;
/** By collection. */
export type Notes = Map<string, Written>;

type Change = {
  name: string;
  isMap: boolean;
  /** Without it, `changed` is the whole collection. */
  gone?: string[];
  changed: Written;
};
type AreaChanges = { area: string; changes: Change[] };

/** A map keeps the order in which its records came: what was taken out and put in again is new. */
const goneFrom = (records: Map<string, unknown>, written: Written): string[] => {
  const ids = records.keys();
  let next = ids.next();
  return [...written.keys()].filter((id) => {
    if (id !== next.value) return true;
    next = ids.next();
    return false;
  });
};

const compare = (records: Map<string, unknown>, written: Written) => {
  const gone = goneFrom(records, written);
  for (const id of gone) written.delete(id);
  const changed: Written = new Map();
  for (const [id, record] of records) {
    const note = isSealed(record) ? record : JSON.stringify(record ?? null);
    if (written.get(id) === note) continue;
    written.set(id, note);
    changed.set(id, note);
  }
  return { gone, changed };
};

/** Finds what in the world differs from the notes, and notes it. */
export const changesIn = (world: World, notes: Notes): AreaChanges[] =>
  Object.entries(world).map(([area, collections]) => ({
    area,
    changes: Object.entries(collections).flatMap(([name, value]): Change[] => {
      const isMap = value instanceof Map;
      const records = isMap ? value : new Map([['', value]]);
      const written = notes.get(`${area} ${name}`);
      if (written) {
        const { gone, changed } = compare(records, written);
        return gone.length + changed.size > 0 ? [{ name, isMap, gone, changed }] : [];
      }
      const first: Written = new Map();
      notes.set(`${area} ${name}`, first);
      return [{ name, isMap, changed: compare(records, first).changed }];
    }),
  }));

const textOf = (note: unknown) => (typeof note === 'string' ? note : JSON.stringify(note));

/** JSON knows no maps. */
const packed = ({ isMap, gone, changed }: Change) => {
  if (!isMap) return textOf(changed.get(''));
  const records = [...changed].map(([id, note]) => {
    const mark = typeof note === 'string' ? '' : ',"sealed"';
    return `[${JSON.stringify(id)},${textOf(note)}${mark}]`;
  });
  return `{"byId":[${records.join()}]${gone ? `,"gone":${JSON.stringify(gone)}` : ''}}`;
};

/** Writes changes down in one line; an empty text when there are none. */
export const lineOf = (found: AreaChanges[]): string => {
  const areas = found
    .filter(({ changes }) => changes.length > 0)
    .map(({ area, changes }) => {
      const collections = changes.map((change) => `"${change.name}":${packed(change)}`);
      return `"${area}":{${collections.join()}}`;
    });
  return areas.length > 0 ? `{${areas.join()}}` : '';
};

/** A text cannot be endless, so a line holds no more records of a collection than this. */
const recordsInLine = 100;

const partsOf = (change: Change): Change[] => {
  const records = [...change.changed];
  const starts = Array.from({ length: Math.ceil(records.length / recordsInLine) || 1 });
  return starts.map((_, part) => ({
    ...change,
    // The first part is the collection, the others are added to it.
    gone: part === 0 ? change.gone : [],
    changed: new Map(records.slice(part * recordsInLine, (part + 1) * recordsInLine)),
  }));
};

/** Writes a whole world down, however large it is. */
export const linesOf = (found: AreaChanges[]): string[] =>
  found.flatMap(({ area, changes }) =>
    changes.flatMap(partsOf).map((part) => lineOf([{ area, changes: [part] }])),
  );
