import { statusString } from '@/core/config/statusString';
import { appState } from '@/core/services/appState';
import { isNoAnswer } from '@/core/services/http';
import { snackbarRef } from '@/core/services/snackbarRef';
import { loadPass } from '@/pass/services/loadPass';
import { connection } from '@/platform/connection';
import { textKeys } from '@/texts/textKeys';
import { translationFn } from '@/texts/translation';
import { accountService } from './accountService';
import { authManager } from './authManager';

/** `noAnswer`: nobody knows yet whether the credential is right. */
type Outcome = 'nobody' | 'signedIn' | 'refused' | 'noAnswer';

const PATIENCE = 3500;
const PAUSE = 30_000;

/**
 * Signs in the player whom the device remembers. Without an answer in time the result is false: the
 * app goes on as for a visitor, and the player is signed in once the service can be reached.
 */
export async function signInRemembered(): Promise<boolean> {
  const first = attempt();
  const outcome = await Promise.race([first, silence()]);
  tell(outcome);
  if (outcome === 'noAnswer') void keepTrying(first);
  return outcome !== 'noAnswer';
}

async function attempt(): Promise<Outcome> {
  const { userDeviceMetaInfo } = appState.get();
  const remembered = await authManager.getStoredUserNameAndPassword(userDeviceMetaInfo);
  if (!remembered) return 'nobody';
  const { username, password, hasUserSignInWithGoogle: iph = false } = remembered;
  const reply = await accountService.loginAPI({ username, password, iph });
  // The player may have been quicker.
  if (appState.getUser()) return 'signedIn';
  if (isNoAnswer(reply) || reply.code >= 500) return 'noAnswer';
  if (reply.status !== statusString.success || !reply.data?.userId) return 'refused';
  const { password: _, ...userInfo } = reply.data;
  appState.set({ userInfo });
  void authManager.setMixpanelUserIdentity();
  return 'signedIn';
}

async function keepTrying(first: Promise<Outcome>) {
  let outcome = await first;
  while (outcome === 'noAnswer') {
    await nextChance();
    outcome = appState.getUser() ? 'signedIn' : await attempt();
  }
  tell(outcome);
  if (outcome === 'signedIn') await loadPass();
}

function tell(outcome: Outcome) {
  const { signInWhenConnected, usernameOrPasswordIsNotCorrect } = textKeys;
  if (outcome === 'noAnswer') snackbarRef.showSnackbar(translationFn(signInWhenConnected));
  if (outcome === 'refused') {
    snackbarRef.showSnackbar(translationFn(usernameOrPasswordIsNotCorrect), 'error');
  }
}

const silence = () =>
  new Promise<'noAnswer'>((resolve) => setTimeout(resolve, PATIENCE, 'noAnswer'));

function nextChance(): Promise<void> {
  return new Promise((resolve) => {
    const go = () => {
      stop();
      clearTimeout(timer);
      resolve();
    };
    const stop = connection.onReturn(go);
    const timer = setTimeout(go, PAUSE);
  });
}
