import { credentialStore } from './credentialStore';
import { environment } from './environment';

const KEPT = 'remoteConfig';

let fetchTimeout = 60_000;
let values = readKept();

/** What cannot be read is fetched anew. */
function readKept(): Record<string, unknown> {
  try {
    return JSON.parse(localStorage.getItem(KEPT) ?? '{}') ?? {};
  } catch {
    return {};
  }
}

/** The keys of ciphers lie among the secrets. */
async function readKeptKeys(): Promise<void> {
  const text = await credentialStore.read(KEPT);
  if (text) values = { ...JSON.parse(text), ...values };
}

async function keep(fetched: typeof values): Promise<boolean> {
  const { aesDecryptionSecretKey, aesDecryptionIV, ...open } = fetched;
  const text = JSON.stringify(open);
  const isNew = text !== localStorage.getItem(KEPT);
  localStorage.setItem(KEPT, text);
  await credentialStore.write(KEPT, JSON.stringify({ aesDecryptionSecretKey, aesDecryptionIV }));
  return isNew;
}

export const remoteConfigSource = {
  /** The values came with this file; the keys of ciphers wait until something is fetched. */
  restore: (): Promise<void> => Promise.resolve(),

  /** The local quiz service gives the values. */
  async fetchAndActivate(language: string): Promise<boolean> {
    await readKeptKeys().catch(() => undefined);
    const reply = await fetch(`${environment.SOCIAL_BASE_URL}/dev/remote-config`, {
      headers: { language },
      signal: AbortSignal.timeout(fetchTimeout),
    });
    if (!reply.ok) throw new Error(`Remote configuration answered ${reply.status}`);
    const { data } = (await reply.json()) as { data?: typeof values };
    values = data ?? values;
    return keep(values);
  },

  value(key: string): string {
    const value = values[key] ?? '';
    return typeof value === 'string' ? value : JSON.stringify(value);
  },

  setFetchTimeout(milliseconds: number): void {
    fetchTimeout = milliseconds;
  },
};
