import { credentialStore } from '@/platform/credentialStore';

export type Credential = { username: string; password: string };

const keyOf = (userId: string) => `credential.${userId}`;

function parse(text: string): Partial<Credential> {
  try {
    return JSON.parse(text) ?? {};
  } catch {
    return {};
  }
}

/** What signs a player in again at the next start, in the phone's secure store. */
export const credentials = {
  /** Rejects when the store cannot be read: that is not the same as an empty one. */
  async read(userId: string): Promise<Credential | undefined> {
    const { username, password } = parse((await credentialStore.read(keyOf(userId))) || '{}');
    return username && password ? { username, password } : undefined;
  },

  remember: (userId: string, { username, password }: Credential) =>
    credentialStore.write(keyOf(userId), JSON.stringify({ username, password })),

  forget: (userId: string) => credentialStore.remove(keyOf(userId)),
};
