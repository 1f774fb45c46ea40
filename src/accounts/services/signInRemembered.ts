import { nextChance } from '@/core/kit/nextChance';
import { appState } from '@/core/services/appState';
import { snackbarRef } from '@/core/services/snackbarRef';
import { translationFn } from '@/core/services/translation';
import { loadPass } from '@/pass/services/loadPass';
import { textKeys } from '@/texts/textKeys';
import { resumePayments } from '@/wallet/services/payment/resumePayments';
import { signInOrLeave } from './accountDeletion';
import { authManager } from './authManager';

type Outcome = Awaited<ReturnType<typeof signInOrLeave>>;

const PATIENCE = 3500;
/** Between two tries: the first comes soon, in case the service has only stumbled. */
const pauses = { first: 1000, longest: 30_000 };

/** Whether to try again: the service or the phone has not answered yet. */
const isOpen = (outcome: Outcome) => outcome === 'noAnswer' || outcome === 'unread';

/**
 * Signs in the player whom the device remembers. Without an answer in time the app goes on as for a
 * visitor, and the player is signed in once the service can be reached.
 */
export async function signInRemembered(): Promise<void> {
  const first = attempt();
  const outcome = await Promise.race([first, silence()]);
  tell(outcome);
  if (isOpen(outcome)) void keepTrying(first);
}

async function attempt(): Promise<Outcome> {
  const outcome = await signInOrLeave();
  if (outcome === 'signedIn') {
    void authManager.setMixpanelUserIdentity();
    void resumePayments();
  }
  return outcome;
}

async function keepTrying(first: Promise<Outcome>) {
  let outcome = await first;
  for (let pause = pauses.first; isOpen(outcome); pause = Math.min(2 * pause, pauses.longest)) {
    await nextChance(pause);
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
