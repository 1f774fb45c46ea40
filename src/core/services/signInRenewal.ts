import type { Socket } from 'socket.io-client';
import { socketEvents } from '@/core/config/socketEvents';
import { serverClock } from '@/core/kit/serverClock';
import { startPauses } from '@/core/kit/startPauses';
import { appState, type UserInfo } from './appState';
import { logger } from './logger';

/**
 * Signs the player in anew, or out; ends when that is settled as far as it can be now. Resolves with whether
 * the service has accepted the sign-in: the token may be the one that it gave before.
 */
type Renew = () => Promise<boolean>;

/** A sign-in this young has nothing to do with a refusal: signing in again would only go round. */
const YOUNG = 30_000;

/** A service that refuses a connection may refuse all of them, and then everybody would sign in at once. */
const FIRST_PAUSE = 10_000;

let renew: Renew = async () => false;
let renewing: Promise<boolean> | undefined;
let renewedAt = -Infinity;

async function renewNow() {
  let isRenewed = false;
  try {
    isRenewed = await renew();
  } catch (error) {
    logger.error('ERROR ::: found in signInRenewal in renew', error);
  }
  renewing = undefined;
  if (isRenewed) renewedAt = serverClock.elapsed();
  return isRenewed;
}

type SignIn = Pick<UserInfo, 'userId' | 'token'>;

/**
 * What is to follow when the service has refused a sign-in: the same player's token to go on with, or
 * nothing when there is none. valid: the service has only just given it, so that it has refused something
 * else, unless that was sent before. However many find out at once, the player is signed in once.
 */
async function replace(
  { userId, token }: SignIn,
  sentAt: number,
): Promise<{ token: string } | 'valid' | undefined> {
  const isCurrent = appState.getUser()?.token === token;
  const isYoung = serverClock.elapsed() - renewedAt < YOUNG;
  if (isCurrent && isYoung) return sentAt < renewedAt ? { token } : 'valid';
  const isRenewed = isCurrent && (await (renewing ??= renewNow()));
  const user = appState.getUser();
  const canGoOn = user?.userId === userId && (isRenewed || user.token !== token);
  return canGoOn ? { token: user.token } : undefined;
}

/**
 * What follows when the service does not know a sign-in any more: the password was recovered elsewhere,
 * or another tab of the browser has signed out.
 */
export const signInRenewal = {
  /** Set by the start of the app: signing in belongs to a folder that this one must not import. */
  use: (way: Renew) => void (renew = way),

  replace,

  /**
   * A connection that the service refuses is given up by the client. With a new token comes a new one; when the
   * service gives the same again, this one goes on. Refused again and again, it is not for the sign-in.
   */
  watch(
    socket: Pick<Socket, 'on' | 'active' | 'connect'>,
    signIn: SignIn,
    isWanted: () => boolean,
  ): void {
    let isAsked = false;
    let since = serverClock.elapsed();
    socket.on(socketEvents.connect, () => {
      isAsked = false;
      since = serverClock.elapsed();
    });
    socket.on(socketEvents.connect_error, async () => {
      if (socket.active || isAsked) return;
      isAsked = true;
      const pauses = startPauses(undefined, FIRST_PAUSE);
      let renewed = await replace(signIn, since);
      // While nobody has said whether it can be renewed. The client may have given up by then.
      while (!renewed && isWanted()) {
        await pauses.next();
        renewed = await replace(signIn, since);
      }
      const isSame = renewed !== 'valid' && renewed?.token === signIn.token;
      if (isSame && isWanted() && !socket.active) socket.connect();
    });
  },
};
