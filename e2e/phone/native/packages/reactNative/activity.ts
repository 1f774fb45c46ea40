import { host, isIOS } from '../../host';
import { keep } from '../../keep';

/** What the player has opened the app by. */
interface Intent {
  link?: string;
  notification?: object;
}

/** What Android remembers of the app when it has ended it. */
const task = keep<{ first?: Intent }>('task', {});

let current: Intent | undefined;

/**
 * The app's window. Android makes it anew with the intent of its first start, unless `MainActivity`
 * sees to it; the one of today comes too early for React Native.
 */
export const activity = {
  open(intent: Intent) {
    if (current) return;
    const { first } = task.read();
    if (!first) task.write({ first: intent });
    current = isIOS || host.takesEachIntentOnce ? intent : (first ?? intent);
  },
  getIntent: () => current ?? {},
};
