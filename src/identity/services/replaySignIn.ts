import { statusString } from '@/core/config/statusString';
import { appState } from '@/core/services/appState';
import { hasAnswered } from '@/core/services/http';
import { logger } from '@/core/services/logger';
import { accountService } from './accountService';
import { getStoredUserNameAndPassword } from './getStoredUserNameAndPassword';

/**
 * unread: the phone does not hand out the credential now.
 * noAnswer: nobody knows yet whether it is right.
 */
export type Outcome = 'nobody' | 'unread' | 'signedIn' | 'refused' | 'noAnswer';

/** Taken before the service is asked, it tells afterwards whether nobody has signed out or in. */
function sameMemory() {
  const userId = appState.get().userDeviceMetaInfo?.userId;
  const wasIn = appState.getUser() !== undefined;
  return () => {
    const player = appState.getUser();
    const isSamePlayer = player ? player.userId === userId : !wasIn;
    return isSamePlayer && appState.get().userDeviceMetaInfo?.userId === userId;
  };
}

/**
 * Signs in with what the device remembers. For a player who is in already, that brings the service's
 * newest record of them.
 */
export async function replaySignIn(): Promise<Outcome> {
  const { userDeviceMetaInfo } = appState.get();
  const isStillRemembered = sameMemory();
  let remembered;
  try {
    remembered = await getStoredUserNameAndPassword(userDeviceMetaInfo);
  } catch (error) {
    logger.error('ERROR ::: found in replaySignIn in getStoredUserNameAndPassword', error);
    return 'unread';
  }
  if (!remembered) return 'nobody';
  const { username, password, hasUserSignInWithGoogle: iph = false } = remembered;
  const reply = await accountService.loginAPI({ username, password, iph });
  if (!isStillRemembered()) return 'nobody';
  if (!hasAnswered(reply)) return 'noAnswer';
  if (reply.status !== statusString.success || !reply.data?.userId) return 'refused';
  const { password: _, ...userInfo } = reply.data;
  appState.set({ userInfo });
  return 'signedIn';
}
