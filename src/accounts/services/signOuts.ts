import { appState, type UserInfo } from '@/core/services/appState';
import { askAgain } from '@/core/services/askAgain';
import { hasAnswered, hasLapsed } from '@/core/services/http';
import { secretList } from '@/core/services/secretList';
import { accountService, type SignIn } from '@/identity/services/accountService';

type SignOut = { player: SignIn; pushToken?: string };

/** Those that the service has not heard of yet. Each bears a token. */
const untold = secretList<SignOut>('signOuts');

/** Until the service has heard it, the phone shows that player's messages, and their old sign-in is good. */
async function tell({ player, pushToken }: SignOut): Promise<void> {
  const isBack = () => appState.get().userDeviceMetaInfo?.userId === player.userId;
  // By then the phone's messages may be for somebody else, who keeps them.
  const ask = () => accountService.logoutAPI(player, appState.getUser() ? undefined : pushToken);
  await askAgain(ask, {
    isWanted: () => !isBack(),
    isAnswer: (reply) => hasAnswered(reply) || hasLapsed(reply),
  });
  await untold.change((open) => open.filter((other) => other.player.token !== player.token));
}

export const signOuts = {
  /** Remembers the player who is about to leave. The result tells the service, once they have. */
  begin({ userId, name, token, firebaseRegistrationToken }: UserInfo): () => void {
    // The player's record may name another phone of theirs: that one goes on getting messages.
    const pushToken = appState.get().pushToken || firebaseRegistrationToken;
    const signOut = { player: { userId, name, token }, pushToken };
    void untold.change((open) => [...open, signOut]);
    return () => void tell(signOut);
  },

  /** What an earlier run of the app could not tell. */
  async resume(): Promise<void> {
    const open = await untold.get();
    open.forEach((signOut) => void tell(signOut));
  },
};
