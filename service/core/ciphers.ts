import { createCipheriv, createDecipheriv, type BinaryLike } from 'node:crypto';

// Node no longer offers plain DES. Triple DES with one key three times over is the same cipher.
const des = 'des-ede3-ecb';
const desKey = (digits: string) => {
  const key = Buffer.from(digits.slice(0, 16), 'hex');
  if (key.length !== 8) throw new Error('A DES key needs 16 hexadecimal digits');
  return Buffer.concat([key, key, key]);
};

export const encipherText = (plain: BinaryLike, key: string) => {
  const cipher = createCipheriv(des, desKey(key), null);
  return Buffer.concat([cipher.update(plain), cipher.final()]).toString('hex');
};

export const encipher = (value: unknown, key: string) => encipherText(JSON.stringify(value), key);

/** `undefined` when the key does not fit or the text is no ciphertext. */
export const decipher = (text: string, key: string): unknown => {
  try {
    const cipher = createDecipheriv(des, desKey(key), null);
    const plain = Buffer.concat([cipher.update(Buffer.from(text, 'hex')), cipher.final()]);
    return JSON.parse(plain.toString('utf8'));
  } catch {
    return undefined;
  }
};

export type SetKey = { key: string; iv: string };

/** Question sets travel under one key for all players, which the remote configuration hands out. */
export const encipherSet = (value: unknown, { key, iv }: SetKey) => {
  const bytes = Buffer.from(key, 'utf8');
  const cipher = createCipheriv(`aes-${bytes.length * 8}-cbc`, bytes, Buffer.from(iv, 'utf8'));
  return Buffer.concat([cipher.update(JSON.stringify(value), 'utf8'), cipher.final()]).toString(
    'hex',
  );
};
