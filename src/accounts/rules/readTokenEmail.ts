const signs = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789-_';

/** Base64 as tokens write it. Not every engine of a phone reads it by itself. */
function decode(text: string): string {
  const bits = [...text].map((sign) => signs.indexOf(sign).toString(2).padStart(6, '0')).join('');
  const bytes = bits.match(/.{8}/g) ?? [];
  return String.fromCharCode(...bytes.map((byte) => parseInt(byte, 2)));
}

/** Whose account a Google id token speaks of; empty when it does not say. */
export function readTokenEmail(token: string): string {
  try {
    return JSON.parse(decode(token.split('.')[1])).email ?? '';
  } catch {
    return '';
  }
}
