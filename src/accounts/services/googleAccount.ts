import { environment } from '@/platform/environment';
import { googleSignIn } from '@/platform/googleSignIn';

googleSignIn.configure(environment.WEB_CLIENT_ID);

const ignored = () => undefined;

export const googleAccount = {
  /** The id token of the account that the player chooses, or null. */
  choose: googleSignIn.signIn,

  /** Lets the player choose afresh the next time. Nobody waits for it. */
  forget(): void {
    googleSignIn.revokeAccess().catch(ignored).then(googleSignIn.signOut).catch(ignored);
  },
};
