import { environment } from '@/core/config/environment';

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

export const remoteConfigSource = {
  /** The local quiz service gives the values. */
  async fetchAndActivate(): Promise<boolean> {
    const reply = await fetch(`${environment.SOCIAL_BASE_URL}/dev/remote-config`, {
      signal: AbortSignal.timeout(fetchTimeout),
    });
    if (!reply.ok) throw new Error(`Remote configuration answered ${reply.status}`);
    values = ((await reply.json()) as { data: typeof values }).data;
    const text = JSON.stringify(values);
    const isNew = text !== localStorage.getItem(KEPT);
    localStorage.setItem(KEPT, text);
    return isNew;
  },

  value(key: string): string {
    const value = values[key] ?? '';
    return typeof value === 'string' ? value : JSON.stringify(value);
  },

  setFetchTimeout(milliseconds: number): void {
    fetchTimeout = milliseconds;
  },
};
