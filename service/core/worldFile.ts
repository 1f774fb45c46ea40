import {
  appendFileSync,
  closeSync,
  existsSync,
  fsyncSync,
  mkdirSync,
  openSync,
  readFileSync,
  renameSync,
} from 'node:fs';
import { dirname } from 'node:path';
import type { World } from '../areas';
import { changesIn, lineOf, type Notes } from './changes';
import { seal } from './seal';

// The first line of the file is a whole world. Each further line brings the records that have changed
// since the one before, and is written before anybody hears of the change.

type Packed = { byId: [id: string, record: object, mark?: 'sealed'][]; gone?: string[] };
type Line = Record<string, Record<string, unknown>>;

const readLine = (line: string): Line | undefined => {
  try {
    return JSON.parse(line);
  } catch {
    // Cut short when the service was killed, so nobody has heard of it.
    return undefined;
  }
};

const takeRecords = (records: Map<string, unknown>, { byId, gone }: Packed) => {
  if (gone) gone.forEach((id) => records.delete(id));
  else records.clear();
  for (const [id, record, mark] of byId) records.set(id, mark ? seal(record) : record);
};

/** What the line does not name stays as it is, and what no area remembers any more is left out. */
const takeLine = (world: World, line: Line) => {
  for (const [area, collections] of Object.entries(world as Line)) {
    for (const [name, value] of Object.entries(line[area] ?? {})) {
      const held = collections[name];
      if (held instanceof Map) takeRecords(held, value as Packed);
      else if (name in collections) collections[name] = value ?? undefined;
    }
  }
};

/** Puts a saved world into an empty one, and says whether every line was whole. */
const takeLines = (world: World, text: string): boolean => {
  const [first, ...changes] = text.split('\n');
  const start: Line = JSON.parse(first);
  // Older files do not say how they began: they did as `npm start` begins.
  const beginning = { world: 'everyday', seeded: Object.keys(start) };
  takeLine(world, { beginning, ...start });
  const lines = changes.map(readLine);
  for (const line of lines) if (line) takeLine(world, line);
  return !lines.includes(undefined);
};

/** What a restart would make of a world. */
export const afterRestart = (world: World, empty: World): World => {
  takeLines(empty, lineOf(changesIn(world, new Map())));
  return empty;
};

/** Also a machine that loses its power finds the old file or the new one, whole. */
const beginFile = (path: string, line: string): number => {
  mkdirSync(dirname(path), { recursive: true });
  const file = openSync(`${path}.new`, 'w');
  try {
    appendFileSync(file, line);
    fsyncSync(file);
    renameSync(`${path}.new`, path);
    return file;
  } catch (error) {
    closeSync(file);
    throw error;
  }
};

/** The file begins anew when the changes in it have outgrown the world by this many characters. */
const slack = 2 ** 22;

/** Keeps a file up with the world. It costs what has changed, and a look at all that is not sealed. */
export const openWorldFile = (path: string, log: (line: string) => void) => {
  /** What the file says; nothing when it has to begin anew. */
  let notes: Notes = new Map();
  let file: number | undefined;
  let length = { world: 0, changes: 0 };

  const close = () => {
    if (file !== undefined) closeSync(file);
    file = undefined;
    notes = new Map();
  };

  /** The saved world, or nothing when there is none. A damaged file is set aside, never overwritten. */
  const read = (empty: World): World | undefined => {
    if (!existsSync(path)) return undefined;
    try {
      const text = readFileSync(path, 'utf8');
      if (takeLines(empty, text)) changesIn(empty, notes);
      const [first] = text.split('\n', 1);
      length = { world: first.length, changes: text.length - first.length };
      return empty;
    } catch {
      const aside = `${path}.damaged-${Date.now()}`;
      renameSync(path, aside);
      log(`The saved world could not be read. It now lies at ${aside}, and a new one begins.`);
      return undefined;
    }
  };

  const save = (world: World) => {
    try {
      if (length.changes > length.world + slack) close();
      const isNew = notes.size === 0;
      const line = lineOf(changesIn(world, notes));
      if (isNew) {
        file = beginFile(path, line);
        length = { world: line.length, changes: 0 };
      } else if (line) {
        file ??= openSync(path, 'a');
        appendFileSync(file, `\n${line}`);
        length.changes += line.length;
      }
    } catch {
      log(`The world could not be saved at ${path}.`);
      close();
    }
  };
  return { read, save, close };
};
