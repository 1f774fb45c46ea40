import { complain, soon } from '../host';
import { keep } from '../keep';
import type { PackageFake } from '../modules';

type Tell<Result> = (errors: null, result: Result) => void;

const kept = keep<Record<string, string>>('AsyncStorage', {});

function write(pairs: [string, unknown][]) {
  const values = kept.read();
  pairs.forEach(([key, value]) => {
    if (value === null) delete values[key];
    else if (typeof value === 'string') values[key] = value;
    else complain(`AsyncStorage: ${key} is no text`);
  });
  kept.write(values);
}

export const asyncStorage: PackageFake = {
  modules: {
    RNCAsyncStorage: {
      multiGet: async (keys: string[], tell: Tell<[string, string | null][]>) => {
        const values = await soon(kept.read());
        tell(
          null,
          keys.map((key) => [key, values[key] ?? null]),
        );
      },
      multiSet: async (pairs: [string, string][], tell: Tell<void>) => {
        write(pairs);
        await soon(null);
        tell(null);
      },
      multiRemove: async (keys: string[], tell: Tell<void>) => {
        write(keys.map((key) => [key, null]));
        await soon(null);
        tell(null);
      },
    },
  },
  // Older names of the same module.
  absent: ['PlatformLocalStorage', 'RNC_AsyncSQLiteDBStorage'],
};
