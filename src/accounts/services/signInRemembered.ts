import { createSignal } from '@/core/kit/createSignal';
import { appState } from '@/core/services/appState';
import { askAgain } from '@/core/services/askAgain';
import { snackbarRef } from '@/core/services/snackbarRef';
import { translationFn } from '@/core/services/translation';
import { isUndecided } from '@/identity/services/replaySignIn';
import { loadPass } from '@/pass/services/loadPass';
import { textKeys } from '@/texts/textKeys';
import { signInOrLeave } from './accountDeletion';
import { greetPlayer } from './greetPlayer';
import { takeOverEarlierVersion } from './takeOverEarlierVersion';
import { welcomeBack } from './welcomeBack';

type Outcome = Awaited<ReturnType<typeof signInOrLeave>>;

const PATIENCE = 3500;

/** Whether somebody whom the device remembers may still turn out to be in. */
export const isSigningIn = createSignal(false);

/**
 * Signs in the player whom the device remembers. Without an answer in time the app goes on as for a
 * visitor, and the player is signed in once the service can be reached.
 */
export async function signInRemembered(): Promise<void> {
  isSigningIn.set(true);
  const first = attempt();
  const outcome = await Promise.race([first, silence()]);
  tell(outcome);
  if (isUndecided(outcome)) void keepTrying(first).finally(() => isSigningIn.set(false));
  else isSigningIn.set(false);
}

async function attempt(): Promise<Outcome> {
  await takeOverEarlierVersion();
  const outcome = await signInOrLeave();
  if (outcome === 'signedIn') {
    greetPlayer();
    void welcomeBack();
  }
  return outcome;
}

async function keepTrying(first: Promise<Outcome>) {
  let earlier: Promise<Outcome> | undefined = first;
  function ask() {
    const asked = earlier ?? attempt();
    earlier = undefined;
    return asked;
  }
  const outcome = await askAgain(ask, {
    // The player may be quicker.
    isWanted: () => !appState.getUser(),
    isAnswer: (answer) => !isUndecided(answer),
  });
  if (!outcome || isUndecided(outcome)) return;
  tell(outcome);
  if (outcome === 'signedIn') await loadPass();
}

function tell(outcome: Outcome) {
  const { pleaseLogIn, signInWhenConnected, usernameOrPasswordIsNotCorrect } = textKeys;
  if (outcome === 'noAnswer') snackbarRef.showSnackbar(translationFn(signInWhenConnected));
  if (outcome === 'lapsed') snackbarRef.showSnackbar(translationFn(pleaseLogIn));
  if (outcome === 'refused') {
    snackbarRef.showSnackbar(translationFn(usernameOrPasswordIsNotCorrect), 'error');
  }
}

const silence = () =>
  new Promise<'noAnswer'>((resolve) => setTimeout(resolve, PATIENCE, 'noAnswer'));
