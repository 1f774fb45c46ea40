import { statusString } from '@/core/config/statusString';
import { appState } from '@/core/services/appState';
import { hasAnswered, hasLapsed, lapsed, withData, type ApiResponse } from '@/core/services/http';
import { logger } from '@/core/services/logger';
import { storageService } from '@/core/services/storage';
import { accountService, type SignedInUser } from './accountService';
import { credentials } from './credentials';
import { getStoredUserNameAndPassword } from './getStoredUserNameAndPassword';

/**
 * unread: the phone does not hand out the credential now.
 * noAnswer: nobody knows yet whether it is right.
 * lapsed: it was only a token, and that is worth nothing any more.
 */
export type Outcome = 'nobody' | 'unread' | 'signedIn' | 'refused' | 'noAnswer' | 'lapsed';

/** Whether to try again: the service or the phone has not answered yet. */
export const isUndecided = (outcome: string) => outcome === 'noAnswer' || outcome === 'unread';

type Answer = ApiResponse<SignedInUser>;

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

const isAccepted = ({ status, data }: Answer) =>
  status === statusString.success && data?.userId !== undefined;

/** Goes on with the token that an earlier version of the app has left, for as long as the service takes it. */
async function resume(userId: string, token: string): Promise<Answer | undefined> {
  const player = appState.getUser() ?? (await storageService.getUserInfo());
  if (player?.userId !== userId) return undefined;
  const reply = await accountService.resumeSignIn({ ...player, token });
  // Meanwhile more may have become known.
  return withData(reply, (known) => ({ ...player, ...appState.getUser(), ...known }));
}

/** The service's answer to what the device remembers; nothing when it remembers nobody. */
async function ask(): Promise<Answer | undefined> {
  const { userDeviceMetaInfo } = appState.get();
  const userId = userDeviceMetaInfo?.userId;
  const remembered = await getStoredUserNameAndPassword(userDeviceMetaInfo);
  if (!userId || !remembered) return undefined;
  const { username, password, token, hasUserSignInWithGoogle: iph = false } = remembered;
  const resumed = token ? await resume(userId, token) : undefined;
  if (resumed && (isAccepted(resumed) || !hasAnswered(resumed))) return resumed;
  if (token) await credentials.remember(userId, { username, password });
  return username && password ? accountService.loginAPI({ username, password, iph }) : lapsed;
}

/**
 * Signs in with what the device remembers. For a player who is in already, that brings the service's
 * newest record of them.
 */
export async function replaySignIn(): Promise<Outcome> {
  const isStillRemembered = sameMemory();
  let reply;
  try {
    reply = await ask();
  } catch (error) {
    logger.error('ERROR ::: found in replaySignIn in ask', error);
    return 'unread';
  }
  if (!reply || !isStillRemembered()) return 'nobody';
  if (hasLapsed(reply)) return 'lapsed';
  if (!hasAnswered(reply)) return 'noAnswer';
  if (!reply.data || !isAccepted(reply)) return 'refused';
  const { password: _, ...userInfo } = reply.data;
  appState.set({ userInfo });
  return 'signedIn';
}
