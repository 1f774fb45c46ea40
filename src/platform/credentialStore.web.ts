/**
 * Secrets are enciphered with a key that the browser keeps in its database and never hands out, not
 * even to this page: a copy of the stored data is worthless elsewhere.
 */
const STORE = 'secrets';
const KEY_NAME = ' key';

interface Sealed {
  iv: Uint8Array<ArrayBuffer>;
  text: ArrayBuffer;
}

const result = <T>(request: IDBRequest<T>) =>
  new Promise<T>((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });

async function inStore<T>(
  mode: IDBTransactionMode,
  work: (store: IDBObjectStore) => IDBRequest<T>,
): Promise<T> {
  const opening = indexedDB.open('vornelle', 1);
  opening.onupgradeneeded = () => opening.result.createObjectStore(STORE);
  const database = await result(opening);
  try {
    const transaction = database.transaction(STORE, mode);
    const answering = result(work(transaction.objectStore(STORE)));
    if (mode === 'readonly') return await answering;
    // What is written counts from here on, not from its request's answer: a page may close in between.
    const end = new Promise((resolve, reject) => {
      transaction.oncomplete = resolve;
      transaction.onabort = () => reject(transaction.error);
    });
    const [answer] = await Promise.all([answering, end]);
    return answer;
  } finally {
    database.close();
  }
}

const keptKey = () => inStore<CryptoKey | undefined>('readonly', (store) => store.get(KEY_NAME));

async function sealingKey(): Promise<CryptoKey> {
  const kept = await keptKey();
  if (kept) return kept;
  const made = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, [
    'encrypt',
    'decrypt',
  ]);
  // Another write, or another tab, may have been faster: `add` keeps the first key.
  await inStore('readwrite', (store) => store.add(made, KEY_NAME)).catch(() => undefined);
  return (await keptKey()) ?? made;
}

// The secret is sealed together with its name, so it cannot be passed off as somebody else's.
const algorithm = (iv: Uint8Array<ArrayBuffer>, name: string) => ({
  name: 'AES-GCM',
  iv,
  additionalData: new TextEncoder().encode(name),
});

export const credentialStore = {
  async read(name: string): Promise<string | null> {
    // Side by side: at the start the player waits for it.
    const [sealed, key] = await Promise.all([
      inStore<Sealed | undefined>('readonly', (store) => store.get(name)),
      keptKey(),
    ]);
    if (!sealed || !key) return null;
    const text = await crypto.subtle.decrypt(algorithm(sealed.iv, name), key, sealed.text);
    return new TextDecoder().decode(text);
  },

  async write(name: string, secret: string): Promise<void> {
    const iv = crypto.getRandomValues(new Uint8Array(12));
    const text = await crypto.subtle.encrypt(
      algorithm(iv, name),
      await sealingKey(),
      new TextEncoder().encode(secret),
    );
    await inStore('readwrite', (store) => store.put({ iv, text }, name));
  },

  async remove(name: string): Promise<void> {
    await inStore('readwrite', (store) => store.delete(name));
  },
};
