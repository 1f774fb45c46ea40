import { within } from '@/core/kit/within';
import { appState, type UserInfo } from '@/core/services/appState';
import { PERSISTENCE } from '@/core/services/askAgain';
import { samePlayer } from '@/core/services/samePlayer';
import { saveDeviceMetaInfo } from '@/core/services/saveDeviceMetaInfo';
import { storageService } from '@/core/services/storage';
import type { SignedInUser } from '@/identity/services/accountService';
import { credentials, type Credential } from '@/identity/services/credentials';
import { loadPass } from '@/pass/services/loadPass';
import { trialOffer } from '@/pass/services/trialOffer';
import { openDeletion } from './accountDeletion';
import { changePlayer, forgetPlayer, readRemembered } from './forgetPlayer';
import { greetPlayer } from './greetPlayer';
import { friendsCode } from './nameFriend';
import { openSignUps } from './openSignUps';

export type AcceptedSignIn = {
  /** The service's own record, with the credential of a Google account. */
  user: SignedInUser;
  /** What the player typed; absent for Google. */
  typed?: Credential;
};

/**
 * trialUnknown: the service did not say, or whether the player holds a pass.
 * newPlayer: Google has just made the account, and the player may still name a friend.
 * signedOut: the player was quicker.
 */
export type SignInEnd = 'trialOpen' | 'noTrial' | 'trialUnknown' | 'newPlayer' | 'signedOut';

/**
 * What follows an accepted sign-in, up to the choice of the screen that comes next. An answer that came late
 * is not wanted any more when somebody else has signed in since.
 */
export async function completeSignIn(
  { user, typed }: AcceptedSignIn,
  isWanted = () => true,
): Promise<SignInEnd> {
  const { password = '', ...userInfo } = user;
  const { userId, email: username = '' } = userInfo;
  const isIn = samePlayer(userId);
  await changePlayer(async () => {
    if (isWanted()) await takeIn(userInfo, typed, { username, password });
  });
  if (!isIn()) return 'signedOut';
  greetPlayer();

  const hasPass = await loadPass();
  if (!isIn()) return 'signedOut';
  if ((await friendsCode().get()) === '') return 'newPlayer';
  if (hasPass) return 'noTrial';
  const end = await findTrial();
  // A member must not be offered a trial.
  return hasPass === undefined && end === 'trialOpen' ? 'trialUnknown' : end;
}

/**
 * Shows the player as signed in once the device remembers them: the app may be closed at that very
 * moment. On a full phone they are in all the same, and sign in again at the next start.
 */
async function takeIn(userInfo: UserInfo, typed: Credential | undefined, google: Credential) {
  const { userId } = userInfo;
  const former = await readRemembered();
  if (former && former !== userId) await forgetPlayer(former);
  await trialOffer.owe(userId);
  // Whoever has pressed twice is in already, and has named their friend.
  if (appState.getUser()?.userId !== userId) await keepFriendsCode(userInfo, typed);
  // First the name: whoever comes next knows by it whose things are left.
  await saveDeviceMetaInfo({ userId, hasUserSignInWithGoogle: !typed });
  await credentials.remember(userId, typed ?? google);
  void openDeletion(userId).remove();
  await openSignUps.forget((typed ?? google).username);
  await storageService.updateUserInfo(userInfo);
  appState.set({ userInfo });
}

/** Whatever happens next, the friend who has invited them hears of it. */
async function keepFriendsCode({ userId, email = '', isNewUser }: UserInfo, typed?: Credential) {
  const code = await openSignUps.findCode(typed?.username ?? email);
  // With Google, somebody who is long known may have come by the sign-up. Newcomers are asked for a code.
  if (isNewUser || (typed && code)) await friendsCode(userId).set(code);
}

/** Whether the player may still try the pass for nothing. Nobody who has signed in waits long for that. */
export async function findTrial(): Promise<SignInEnd> {
  const isUsed = await within(PERSISTENCE, trialOffer.isUsed());
  if (isUsed === undefined) return 'trialUnknown';
  return isUsed ? 'noTrial' : 'trialOpen';
}
