import { inOrder } from '@/core/kit/inOrder';
import { hasAnswered, type ApiResponse } from '@/core/services/http';
import { storage } from '@/core/services/storage';

/** In place of a mobile number. */
export const GOOGLE = 'google';

const NAME = 'openSignUps';

/** The code of the friend who has invited the player, or nothing, by mobile number. */
type SignUps = Record<string, string>;

const read = async () => (await storage.getItem<SignUps>(NAME)) ?? {};

const inTurn = inOrder();
const change = (username: string, code: string | undefined) =>
  inTurn(async () => storage.setItem(NAME, { ...(await read()), [username]: code }));

/**
 * A sign-up whose answer is open may have made the account: its player may come in by another way, and what
 * they have given with it is not lost.
 */
export const openSignUps = {
  findCode: async (username: string) => (await read())[username] ?? '',

  /** Sends one. `isRepeat`: an earlier try may have made the account already. */
  async send<Data>(username: string, code = '', ask: () => Promise<ApiResponse<Data>>) {
    const earlier = (await read())[username];
    await change(username, code || earlier || '');
    const reply = await ask();
    const isRepeat = earlier !== undefined;
    if (!isRepeat && !reply.data && hasAnswered(reply)) await openSignUps.forget(username);
    return { reply, isRepeat };
  },

  forget: (username: string) => change(username, undefined),
};
