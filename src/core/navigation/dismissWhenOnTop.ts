import { navigation } from './navigation';
import { whenOnTop } from './whenOnTop';

/** Closes a screen after a wait: what lies over it by then, perhaps a duel, stays until the player is back. */
export async function dismissWhenOnTop(key: string): Promise<void> {
  if (await whenOnTop(key)) navigation.dismiss(key);
}
