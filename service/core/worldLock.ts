import { mkdirSync, rmSync } from 'node:fs';
import { connect, createServer } from 'node:net';
import { dirname, relative, resolve } from 'node:path';

export class WorldInUse extends Error {}

/** The system allows about a hundred characters, and the folder of the project may be deep. */
const lockOf = (worldFile: string) => {
  const whole = resolve(`${worldFile}.lock`);
  const short = relative(process.cwd(), whole);
  return short.length < whole.length ? short : whole;
};

const codeOf = (error: unknown): string => Object(error).code ?? '';

const listen = (path: string) =>
  new Promise<() => void>((done, fail) => {
    const lock = createServer((visitor) => visitor.destroy());
    lock.on('error', fail);
    lock.listen(path, () => done(() => void lock.close()));
    // It must not keep a service alive that has ended otherwise.
    lock.unref();
  });

const isHeld = (path: string) =>
  new Promise<boolean>((done) => {
    const visitor = connect(path);
    visitor.once('connect', () => {
      visitor.destroy();
      done(true);
    });
    visitor.once('error', (error) => done(!['ECONNREFUSED', 'ENOENT'].includes(codeOf(error))));
  });

/**
 * Two services on one file would each write their own world over the other's. So a service listens on
 * a socket beside the file for as long as it may write. Nobody answers there any more after a crash,
 * however the process ended, and the next service takes over. Returns how to give the file back.
 */
export const lockWorld = async (
  worldFile: string,
  log: (line: string) => void,
): Promise<() => void> => {
  const path = lockOf(worldFile);
  mkdirSync(dirname(path), { recursive: true });
  try {
    return await listen(path);
  } catch (error) {
    if (codeOf(error) === 'EADDRINUSE') {
      if (await isHeld(path)) {
        throw new WorldInUse(
          `Another service is running on the world in ${worldFile}. Stop it first, or choose another file with WORLD_FILE.`,
        );
      }
      rmSync(path, { force: true });
      return lockWorld(worldFile, log);
    }
    log(`${worldFile} cannot be locked here: see to it that only one service uses it.`);
    return () => undefined;
  }
};
