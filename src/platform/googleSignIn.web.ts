/**
 * Plays the Google sign-in in the browser with made-up accounts. Signing in lets the player choose
 * one from a dialogue or type in another, and turns it into a token; cancelling either dialogue
 * gives null. The other methods do nothing, since no session is kept here.
 */
interface Account {
  name: string;
  email: string;
}

const accounts: Account[] = [
  { name: 'Asha Verma', email: 'asha.verma@example.com' },
  { name: 'Rohan Iyer', email: 'rohan.iyer@example.com' },
];

async function chooseAccount(): Promise<Account | null> {
  const { ask } = await import('./browserDialog');
  const { choice } = await ask({
    testID: 'googleAccounts',
    place: 'bottom',
    title: 'Choose an account',
    text: 'Made-up accounts that the local quiz service accepts.',
    buttons: [
      ...accounts.map(({ name, email }, index) => ({
        choice: String(index),
        label: name,
        detail: email,
      })),
      { choice: 'another', label: 'Use another account' },
      { choice: 'cancel', label: 'Cancel' },
    ],
    escape: 'cancel',
  });
  // Choices are indexes as text: '1' gives the second account, while 'cancel' becomes NaN, finds
  // no entry and ends as null.
  if (choice !== 'another') return accounts[Number(choice)] ?? null;

  const { choice: answer, values } = await ask({
    testID: 'googleAccount',
    place: 'bottom',
    title: 'Another account',
    fields: [
      { name: 'name', label: 'Name', type: 'text' },
      { name: 'email', label: 'E-mail', type: 'email' },
    ],
    buttons: [
      { choice: 'continue', label: 'Continue', tone: 'main' },
      { choice: 'cancel', label: 'Cancel' },
    ],
    escape: 'cancel',
  });
  return answer === 'continue' ? { name: values.name, email: values.email } : null;
}

/**
 * Gives the base64url form that token parts use. `btoa` rejects characters above 255, so the JSON
 * becomes UTF-8 bytes first and a name in any script passes.
 */
const encode = (part: object) =>
  btoa(String.fromCharCode(...new TextEncoder().encode(JSON.stringify(part))))
    .replaceAll('+', '-')
    .replaceAll('/', '_')
    .replaceAll('=', '');

export const googleSignIn = {
  configure(_webClientId: string): void {},

  /** The token has the usual shape but no signature: only the local quiz service believes it. */
  async signIn(): Promise<string | null> {
    const account = await chooseAccount();
    return account && `${encode({ alg: 'none', typ: 'JWT' })}.${encode(account)}.`;
  },

  async signOut(): Promise<void> {},
  async revokeAccess(): Promise<void> {},
};
