import { GoogleSignin } from '@react-native-google-signin/google-signin';

export const googleSignIn = {
  configure: (webClientId: string): void => GoogleSignin.configure({ webClientId }),

  /** The id token of the chosen account, or null when the player cancels. */
  async signIn(): Promise<string | null> {
    await GoogleSignin.hasPlayServices({ showPlayServicesUpdateDialog: true });
    const answer = await GoogleSignin.signIn();
    return answer.type === 'success' ? answer.data.idToken : null;
  },

  async signOut(): Promise<void> {
    await GoogleSignin.signOut();
  },

  async revokeAccess(): Promise<void> {
    await GoogleSignin.revokeAccess();
  },
};
