import type { Socket } from 'socket.io-client';
import { socketEvents } from '@/core/config/socketEvents';
import { serverClock } from '@/core/kit/serverClock';
import { appState, type UserInfo } from './appState';
import { logger } from './logger';

/** Signs the player in anew, or out; ends when that is settled as far as it can be now. */
type Renew = () => Promise<unknown>;

/** A sign-in this young has nothing to do with a refusal: signing in again would only go round. */
const YOUNG = 30_000;

let renew: Renew = async () => undefined;
let renewing: Promise<unknown> | undefined;
let renewedAt = -Infinity;

async function renewNow() {
  const before = appState.getUser()?.token;
  try {
    await renew();
  } catch (error) {
    logger.error('ERROR ::: found in signInRenewal in renew', error);
  }
  renewing = undefined;
  if (appState.getUser()?.token !== before) renewedAt = serverClock.elapsed();
}

type SignIn = Pick<UserInfo, 'userId' | 'token'>;

/**
 * The same player's new token in place of one that was refused, if there is one. However many find out
 * at once, the player is signed in once.
 */
async function replace({ userId, token }: SignIn): Promise<string | undefined> {
  const isYoung = serverClock.elapsed() - renewedAt < YOUNG;
  if (appState.getUser()?.token === token && !isYoung) await (renewing ??= renewNow());
  const user = appState.getUser();
  return user?.userId === userId && user.token !== token ? user.token : undefined;
}

/**
 * What follows when the service does not know a sign-in any more: the password was recovered elsewhere,
 * or another tab of the browser has signed out.
 */
export const signInRenewal = {
  /** Set by the start of the app: signing in belongs to a folder that this one must not import. */
  use: (way: Renew) => void (renew = way),

  replace,

  /** A connection that the service refuses is given up by the client: with a new sign-in comes a new one. */
  watch: (socket: Pick<Socket, 'on' | 'active'>, signIn: SignIn) =>
    void socket.on(socketEvents.connect_error, () => {
      if (!socket.active) void replace(signIn);
    }),
};
