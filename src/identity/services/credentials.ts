import { credentialStore } from '@/platform/credentialStore';

export type Credential = { username: string; password: string };

const keyOf = (userId: string) => `credential.${userId}`;

/** What signs a player in again at the next start, in the phone's secure store. */
export const credentials = {
  async read(userId: string): Promise<Credential | undefined> {
    const text = await credentialStore.read(keyOf(userId));
    const { username, password }: Partial<Credential> = JSON.parse(text || '{}') ?? {};
    return username && password ? { username, password } : undefined;
  },

  remember: (userId: string, { username, password }: Credential) =>
    credentialStore.write(keyOf(userId), JSON.stringify({ username, password })),

  forget: (userId: string) => credentialStore.remove(keyOf(userId)),
};
