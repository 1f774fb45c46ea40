import { inOrder } from '@/core/kit/inOrder';
import { credentialStore } from '@/platform/credentialStore';
import { logger } from './logger';

/**
 * What waits on the device and is personal, or a secret: it lies where credentials do. Nothing rejects: a list
 * that the phone does not hand out now stays as it is.
 */
export function secretList<Item>(name: string) {
  const inTurn = inOrder();
  /** What a full phone has not taken counts until the app ends. */
  let unstored: readonly Item[] | undefined;

  const read = async (): Promise<readonly Item[]> =>
    unstored ?? JSON.parse((await credentialStore.read(name)) || '[]');

  return {
    get: () => inTurn(read).catch((): readonly Item[] => []),

    change: (next: (items: readonly Item[]) => readonly Item[]): Promise<void> =>
      inTurn(async () => {
        const items = next(await read());
        unstored = items;
        if (items.length > 0) await credentialStore.write(name, JSON.stringify(items));
        else await credentialStore.remove(name);
        unstored = undefined;
      }).catch((error) => logger.error(`ERROR ::: found in secretList ${name}`, error)),
  };
}
