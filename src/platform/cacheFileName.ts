/** Two different sums over the text, 32 bits each. */
function hash(text: string): string {
  let first = 0xdeadbeef;
  let second = 0x41c6ce57;
  for (const character of text) {
    const code = character.codePointAt(0) ?? 0;
    first = Math.imul(first ^ code, 0x9e3779b1);
    second = Math.imul(second ^ code, 0x5f356495);
    first ^= first >>> 15;
    second ^= second >>> 13;
  }
  return [first, second].map((sum) => (sum >>> 0).toString(16).padStart(8, '0')).join('');
}

/** One plain file name for an address. Players tell a film's kind by the ending, so it stays. */
export function cacheFileName(address: string): string {
  const [path] = address.split(/[?#]/);
  const ending = /\.[a-z0-9]{1,5}$/i.exec(path)?.[0] ?? '';
  return `${hash(address)}${ending}`;
}
