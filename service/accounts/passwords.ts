import { randomBytes, scrypt, scryptSync, timingSafeEqual } from 'node:crypto';

const keyLength = 32;

const written = (salt: Buffer, key: Buffer) => `${salt.toString('hex')}:${key.toString('hex')}`;

const derive = (password: string, salt: Buffer) =>
  new Promise<Buffer>((resolve, reject) => {
    scrypt(password, salt, keyLength, (error, key) => (error ? reject(error) : resolve(key)));
  });

export const hashPassword = async (password: string) => {
  const salt = randomBytes(16);
  return written(salt, await derive(password, salt));
};

/** Holds everything up while it works: for seeds only. */
export const hashPasswordNow = (password: string) => {
  const salt = randomBytes(16);
  return written(salt, scryptSync(password, salt, keyLength));
};

export const isPassword = async (password: string, hash: string | undefined) => {
  const [salt, key] = (hash ?? '').split(':');
  if (!salt || !key) return false;
  return timingSafeEqual(await derive(password, Buffer.from(salt, 'hex')), Buffer.from(key, 'hex'));
};
