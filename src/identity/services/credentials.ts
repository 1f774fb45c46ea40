import { logger } from '@/core/services/logger';
import { credentialStore } from '@/platform/credentialStore';

export type Credential = { username: string; password: string };

/** What signs a player in again: what they have typed, or a token that an earlier version has left, or both. */
export type Secret = Partial<Credential & { token: string }>;

const keyOf = (userId: string) => `credential.${userId}`;

/** What a full phone has not taken counts until the app ends. */
const unstored = new Map<string, Secret>();

function parse(text: string): Secret {
  try {
    return JSON.parse(text) ?? {};
  } catch {
    return {};
  }
}

/** Resolves with whether the phone has taken it. */
async function write(userId: string, secret: Secret): Promise<boolean> {
  try {
    await credentialStore.write(keyOf(userId), JSON.stringify(secret));
    unstored.delete(userId);
    return true;
  } catch (error) {
    logger.error('ERROR ::: found in credentials in write', error);
    unstored.set(userId, secret);
    return false;
  }
}

/** What signs players in again at the next start, in the phone's secure store. */
export const credentials = {
  /** Rejects when the store cannot be read: that is not the same as an empty one. */
  async read(userId: string): Promise<Secret | undefined> {
    const kept = unstored.get(userId) ?? parse((await credentialStore.read(keyOf(userId))) || '{}');
    const { username, password, token } = kept;
    const credential = username && password ? { username, password } : undefined;
    return credential || token ? { ...credential, token } : undefined;
  },

  remember: (userId: string, { username, password, token }: Secret) =>
    write(userId, { username, password, token }),

  forget(userId: string): Promise<void> {
    unstored.delete(userId);
    return credentialStore.remove(keyOf(userId));
  },
};
