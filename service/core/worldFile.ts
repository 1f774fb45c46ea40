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

// The first line of the file is a whole world. Each further line brings the collections that have
// changed since the one before, and is written before anybody hears of the change.

type Memory = Record<string, Record<string, unknown>>;

/** Collections by id are maps, which JSON does not know. */
const pack = (value: unknown): string =>
  JSON.stringify(value instanceof Map ? { byId: [...value] } : (value ?? null));

/** Writes down what differs from `known`, and notes it there; an empty text when nothing does. */
const lineOf = (world: World, known = new Map<string, string>()): string => {
  const areas = Object.entries(world as Memory).flatMap(([area, collections]) => {
    const changed = Object.entries(collections).flatMap(([name, value]) => {
      const json = pack(value);
      const key = `${area} ${name}`;
      if (known.get(key) === json) return [];
      known.set(key, json);
      return [`"${name}":${json}`];
    });
    return changed.length > 0 ? [`"${area}":{${changed.join()}}`] : [];
  });
  return areas.length > 0 ? `{${areas.join()}}` : '';
};

const readChange = (line: string): Memory => {
  try {
    return JSON.parse(line);
  } catch {
    // Cut short when the service was killed, so nobody has heard of it.
    return {};
  }
};

const readLines = (text: string): Memory => {
  const [first, ...changes] = text.split('\n');
  const memory: Memory = JSON.parse(first);
  for (const change of changes.map(readChange)) {
    for (const [name, area] of Object.entries(change)) memory[name] = { ...memory[name], ...area };
  }
  // Older files do not say how they began: they did as `npm start` begins.
  memory.beginning ??= { world: 'everyday', seeded: Object.keys(memory) };
  return memory;
};

/** Collections that the saved world did not have yet keep what they hold in `empty`. */
const unpack = (saved: Memory, empty: World): World => {
  for (const [name, area] of Object.entries(empty as Memory)) {
    for (const [key, fresh] of Object.entries(area)) {
      const value = saved[name]?.[key] ?? fresh;
      area[key] =
        value !== fresh && fresh instanceof Map
          ? new Map((value as { byId: [string, unknown][] }).byId)
          : value;
    }
  }
  return empty;
};

/** What a restart would make of a world. */
export const afterRestart = (world: World, empty: World): World =>
  unpack(readLines(lineOf(world)), empty);

/** The saved world, or nothing when there is none. A damaged file is set aside, never overwritten. */
export const readWorld = (
  path: string,
  empty: () => World,
  log: (line: string) => void,
): World | undefined => {
  if (!existsSync(path)) return undefined;
  try {
    return unpack(readLines(readFileSync(path, 'utf8')), empty());
  } catch {
    const aside = `${path}.damaged-${Date.now()}`;
    renameSync(path, aside);
    log(`The saved world could not be read. It now lies at ${aside}, and a new one begins.`);
    return undefined;
  }
};

/** Also a machine that loses its power finds the old file or the new one, whole. */
const beginFile = (path: string, line: string): number => {
  mkdirSync(dirname(path), { recursive: true });
  const file = openSync(`${path}.new`, 'w');
  appendFileSync(file, line);
  fsyncSync(file);
  renameSync(`${path}.new`, path);
  return file;
};

/** From this many characters on, the file begins anew. */
const longest = 2 ** 25;

/** Keeps the file up with the world. An everyday world takes it a millisecond. */
export const createWorldSaver = (path: string, world: World, log: (line: string) => void) => {
  const known = new Map<string, string>();
  let file: number | undefined;
  let length = 0;

  const close = () => {
    if (file !== undefined) closeSync(file);
    file = undefined;
    length = 0;
    known.clear();
  };
  const save = () => {
    try {
      if (length > longest) close();
      const line = lineOf(world, known);
      if (file === undefined) file = beginFile(path, line);
      else if (line) appendFileSync(file, `\n${line}`);
      length += line.length;
    } catch {
      log(`The world could not be saved at ${path}.`);
      close();
    }
  };
  return {
    save,
    /** Leaves a file of one line. */
    finish: () => {
      close();
      save();
      close();
    },
  };
};
