import { existsSync, readFileSync, renameSync } from 'node:fs';
import { mkdir, open, rename } from 'node:fs/promises';
import { dirname } from 'node:path';
import type { World } from '../areas';

type Areas = Record<string, Record<string, unknown>>;

/** Collections by id are maps, which JSON does not know. They stand only at this one depth. */
const packWorld = (world: World): string => {
  const areas = Object.entries(world as Areas).map(([name, area]) => [
    name,
    Object.fromEntries(
      Object.entries(area).map(([key, value]) => [
        key,
        value instanceof Map ? { byId: [...value] } : value,
      ]),
    ),
  ]);
  return JSON.stringify(Object.fromEntries(areas));
};

/** Collections that the saved world did not have yet keep what they hold in `empty`. */
const unpackWorld = (text: string, empty: World): World => {
  const saved = JSON.parse(text) as Areas;
  for (const [name, area] of Object.entries(empty as Areas)) {
    for (const [key, fresh] of Object.entries(area)) {
      const value = saved[name]?.[key];
      if (value === undefined) continue;
      area[key] =
        fresh instanceof Map ? new Map((value as { byId: [string, unknown][] }).byId) : value;
    }
  }
  return empty;
};

/** The saved world, or nothing when there is none. A damaged file is set aside, never overwritten. */
export const readWorld = (
  path: string,
  empty: () => World,
  log: (line: string) => void,
): World | undefined => {
  if (!existsSync(path)) return undefined;
  try {
    return unpackWorld(readFileSync(path, 'utf8'), empty());
  } catch {
    const aside = `${path}.damaged-${Date.now()}`;
    renameSync(path, aside);
    log(`The saved world could not be read. It now lies at ${aside}, and a new one begins.`);
    return undefined;
  }
};

const write = async (path: string, text: string) => {
  await mkdir(dirname(path), { recursive: true });
  const beside = `${path}.new`;
  const file = await open(beside, 'w');
  try {
    await file.writeFile(text);
    await file.sync();
  } finally {
    await file.close();
  }
  await rename(beside, path);
};

const pause = 300;

/** Saves the whole world a moment after it changed, one write at a time. */
export const createWorldSaver = (path: string, world: World, log: (line: string) => void) => {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let writing = Promise.resolve();
  let isFinished = false;
  let onDisk = '';

  const saveNow = async () => {
    const text = packWorld(world);
    // Most calls only read.
    if (text === onDisk) return;
    await write(path, text);
    onDisk = text;
  };
  const save = () => {
    timer = undefined;
    writing = writing.then(saveNow).catch(() => log(`The world could not be saved at ${path}.`));
    return writing;
  };
  return {
    changed: () => {
      // Whoever starts on this file next must not be written over.
      if (!isFinished) timer ??= setTimeout(save, pause);
    },
    /** Ends the waiting and resolves when everything is on disk. */
    finish: () => {
      isFinished = true;
      clearTimeout(timer);
      return save();
    },
  };
};
