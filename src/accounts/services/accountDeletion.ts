import { statusString } from '@/core/config/statusString';
import { appState } from '@/core/services/appState';
import { askAgain } from '@/core/services/askAgain';
import { hasAnswered, type ApiResponse } from '@/core/services/http';
import { clearPlayerShelves, playerShelf } from '@/core/services/playerShelf';
import { samePlayer } from '@/core/services/samePlayer';
import { snackbarRef } from '@/core/services/snackbarRef';
import { tellFailure } from '@/core/services/tellFailure';
import { translationFn } from '@/core/services/translation';
import { accountService } from '@/identity/services/accountService';
import { replaySignIn, type Outcome } from '@/identity/services/replaySignIn';
import { textKeys } from '@/texts/textKeys';
import { authManager } from './authManager';

/** Stands while a deletion was asked for and nobody knows what came of it. */
export const openDeletion = (userId = '') => playerShelf<boolean>('accountDeletion', userId);

/** Whether the service is being asked for one right now. */
let isAsking = false;

const ignored = () => undefined;

async function leave(userId: string) {
  // Heavy, and no start needs it but this one.
  void import('./googleAccount').then(({ googleAccount }) => googleAccount.forget(), ignored);
  snackbarRef.showSnackbar(translationFn(textKeys.accountDeleted));
  await authManager.leaveDeletedAccount(userId);
}

type Reason = Parameters<typeof accountService.putAccountDelete>[0];

/**
 * Deletes the player's account, asking until the service has answered or nobody waits any more. Resolves
 * with whether the player has heard that it is gone.
 */
export async function deleteAccount(reason: Reason, isWanted: () => boolean): Promise<boolean> {
  const userId = appState.getUser()?.userId ?? '';
  const isSamePlayer = samePlayer();
  const complain = (reply: ApiResponse) =>
    tellFailure(reply, translationFn(textKeys.somethingWentWrong));
  let hasComplained = false;
  async function ask() {
    await openDeletion(userId).set(true);
    isAsking = true;
    const answer = await accountService.putAccountDelete(reason).finally(() => (isAsking = false));
    if (!hasAnswered(answer) && !hasComplained) complain(answer);
    hasComplained = true;
    return answer;
  }
  const reply = await askAgain(ask, { isWanted: () => isWanted() && isSamePlayer() });
  if (!reply || !hasAnswered(reply)) return false;
  if (reply.status === statusString.success) {
    const isOthers = appState.getUser() !== undefined && !isSamePlayer();
    // Whoever has signed in since stays, and it is no news of theirs.
    await (isOthers ? clearPlayerShelves(userId) : leave(userId));
    return !isOthers;
  }
  await openDeletion(userId).remove();
  complain(reply);
  return false;
}

/**
 * Signs in with what the device remembers. When the service refuses that after a deletion whose answer got
 * lost, the account is gone: the player hears it now.
 */
export async function signInOrLeave(): Promise<Outcome | 'deleted'> {
  const userId = appState.get().userDeviceMetaInfo?.userId;
  const outcome = await replaySignIn();
  if (!userId) return outcome;
  // A renewal in the middle of a deletion says nothing about that: it goes out again.
  if (outcome === 'signedIn' && !isAsking) void openDeletion(userId).remove();
  const isGone = outcome === 'refused' || outcome === 'lapsed';
  if (!isGone || !(await openDeletion(userId).get())) return outcome;
  await leave(userId);
  return 'deleted';
}
