/** For the browser, which has no device id and no push token: a random text, the same on every start. */
export function storedRandomId(key: string): string {
  const kept = localStorage.getItem(key);
  if (kept) return kept;
  const made = Array.from(crypto.getRandomValues(new Uint8Array(16)), (byte) =>
    byte.toString(16).padStart(2, '0'),
  ).join('');
  localStorage.setItem(key, made);
  return made;
}
