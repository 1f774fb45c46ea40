import { serverClock } from '@/core/kit/serverClock';
import { hasAnswered, type ApiResponse } from '@/core/services/http';
import { secretList } from '@/core/services/secretList';

type SignUp = {
  /** Who has tried it: a mobile number, or the e-mail of a Google account. */
  username: string;
  /** That of the friend who has invited them, or nothing. */
  code: string;
  /** In milliseconds. */
  since: number;
};

/** Whoever has not come in by then has given it up. */
const LONGEST = 7 * 24 * 3_600_000;

const signUps = secretList<SignUp>('openSignUps');

const isOpen = ({ username, since }: SignUp) =>
  username !== '' && serverClock.now() - since < LONGEST;

const nameOf = (username: string) => username.toLowerCase();

async function find(username: string) {
  const open = (await signUps.get()).filter(isOpen);
  return open.find((signUp) => signUp.username === nameOf(username));
}

const change = (username: string, ...next: SignUp[]) =>
  signUps.change((open) =>
    [...open.filter((other) => other.username !== nameOf(username)), ...next].filter(isOpen),
  );

/**
 * A sign-up whose answer is open may have made the account: its player may come in by another way, and what
 * they have given with it is not lost.
 */
export const openSignUps = {
  findCode: async (username: string) => (await find(username))?.code ?? '',

  /** Sends one. `isRepeat`: an earlier try may have made the account already. */
  async send<Data>(username: string, code = '', ask: () => Promise<ApiResponse<Data>>) {
    const earlier = await find(username);
    const isRepeat = earlier !== undefined;
    await change(username, {
      username: nameOf(username),
      code: code || earlier?.code || '',
      since: serverClock.now(),
    });
    const reply = await ask();
    if (!isRepeat && !reply.data && hasAnswered(reply)) await openSignUps.forget(username);
    return { reply, isRepeat };
  },

  forget: (username: string) => change(username),
};
