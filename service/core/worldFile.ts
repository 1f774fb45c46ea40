import {
  appendFileSync,
  closeSync,
  existsSync,
  fsyncSync,
  mkdirSync,
  openSync,
  renameSync,
} from 'node:fs';
import { dirname } from 'node:path';
import type { World } from '../areas';
import { changesIn, lineOf, linesOf, type Notes } from './changes';
import { linesIn } from './linesIn';
import { seal } from './seal';

// The first line of the file says how many lines the world takes that follows. Each line after that brings
// the records that have changed since the one before, and is written before anybody hears of the change.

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

/** Earlier versions wrote the world in the first line, and the oldest did not say how it had begun. */
const takeOldWorld = (world: World, line: string) => {
  const start: Line = JSON.parse(line);
  const beginning = { world: 'everyday', seeded: Object.keys(start) };
  takeLine(world, { beginning, ...start });
};

/** Puts a saved world into an empty one. Says how long it was, and whether every change was whole. */
const takeLines = (world: World, lines: Iterable<string>) => {
  const length = { world: 0, changes: 0 };
  let isWhole = true;
  let worldLines = 0;
  let at = 0;
  for (const line of lines) {
    const part = at <= worldLines ? 'world' : 'changes';
    length[part] += line.length;
    if (at === 0 && line.startsWith('{')) takeOldWorld(world, line);
    else if (at === 0) worldLines = Number(line);
    else if (part === 'world') takeLine(world, JSON.parse(line));
    else {
      const change = readLine(line);
      if (change) takeLine(world, change);
      else isWhole = false;
    }
    at += 1;
  }
  if (at <= worldLines) throw new Error('The file ends too early.');
  return { length, isWhole };
};

/** A whole world, line by line. */
const worldLines = (world: World, notes: Notes): string[] => {
  const lines = linesOf(changesIn(world, notes));
  return [String(lines.length), ...lines];
};

/** What a restart would make of a world. */
export const afterRestart = (world: World, empty: World): World => {
  takeLines(empty, worldLines(world, new Map()));
  return empty;
};

/** Also a machine that loses its power finds the old file or the new one, whole. */
const beginFile = (path: string, lines: string[]): number => {
  mkdirSync(dirname(path), { recursive: true });
  const file = openSync(`${path}.new`, 'w');
  try {
    for (const [at, line] of lines.entries()) appendFileSync(file, at > 0 ? `\n${line}` : line);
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
      const found = takeLines(empty, linesIn(path));
      length = found.length;
      if (found.isWhole) changesIn(empty, notes);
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
      if (notes.size === 0) {
        const lines = worldLines(world, notes);
        file = beginFile(path, lines);
        length = { world: lines.reduce((sum, line) => sum + line.length, 0), changes: 0 };
        return;
      }
      const line = lineOf(changesIn(world, notes));
      if (line) {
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
