import type { Phone } from '../phone';
import type { Stage } from '../play';

/** What comes between a player and what they do; it ends with the same player at the phone again. */
export function createInterruptions(
  { random, pass }: Stage,
  phone: Phone,
  { player, friend, leave }: { player: string; friend: string; leave: () => void },
) {
  const isIn = () => Boolean(phone.app.appState.getUser()?.token);
  async function signIn(number: string) {
    while (!isIn()) await phone.signIn(number);
  }
  return {
    /** The app is closed, and opened again. */
    async restart() {
      leave();
      phone.close();
      await pass(random() * 30_000);
      await phone.open();
      // It signs in by itself, as soon as it can.
      for (let waited = 0; waited < 120 && !isIn(); waited += 1) await pass(1_000);
      await signIn(player);
    },

    /** A friend signs in for a while. */
    async lend() {
      leave();
      await phone.signOut();
      await signIn(friend);
      await pass(random() * 60_000);
      await phone.signOut();
      await signIn(player);
    },
  };
}
