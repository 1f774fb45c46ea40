import { withoutEmpties } from '../kit/withoutEmpties';
import { remoteConfig } from './remoteConfig';
import { logger } from './logger';

const ciphers = () => import('./ciphers');

async function parse<Value>(text: Promise<string>, empty: Value): Promise<Value> {
  try {
    return withoutEmpties(JSON.parse(await text)) || empty;
  } catch {
    return empty;
  }
}

async function parseList<Item>(text: Promise<string>): Promise<Item[]> {
  const list = await parse<unknown>(text, []);
  return Array.isArray(list) ? list : [];
}

const decryptDes = async (cipherHex: string, keyHex: string) =>
  (await ciphers()).decryptDes(cipherHex, keyHex);

/**
 * Values that the service sends enciphered, and the one that the app sends so. A damaged text or
 * a wrong key gives an empty value. Keys are hexadecimal digits cut from ids.
 */
export const cryptoService = {
  /** Reads its code and warms it up, so that nobody waits for the first text. */
  prepare: () => void cryptoService.encryptData(null, '0'.repeat(16)),

  async getDecryptedString(cipherHex: string, keyHex: string): Promise<string> {
    try {
      return await decryptDes(cipherHex, keyHex);
    } catch (error) {
      logger.error('Error In useCryptoService inside getDecryptedString : ', error);
      return '';
    }
  },

  getDecryptedObject: <Value>(cipherHex: string, keyHex: string): Promise<Partial<Value>> =>
    parse(decryptDes(cipherHex, keyHex), {} as Partial<Value>),

  getDecryptedArray: <Item>(cipherHex: string, keyHex: string) =>
    parseList<Item>(decryptDes(cipherHex, keyHex)),

  /** For the questions of live quizzes, whose key comes with the remote configuration. */
  async getDecryptedArrayAES<Item>(cipherHex: string) {
    // A quick player is in the lobby before the configuration has been read.
    if (!remoteConfig.getString('aesDecryptionSecretKey')) {
      await remoteConfig.fetchAndActivateRemoteConfig();
    }
    const key = remoteConfig.getString('aesDecryptionSecretKey');
    const iv = remoteConfig.getString('aesDecryptionIV');
    return parseList<Item>(ciphers().then(({ decryptAes }) => decryptAes(cipherHex, key, iv)));
  },

  async encryptData(value: unknown, keyHex: string): Promise<string | null> {
    try {
      return (await ciphers()).encryptDes(JSON.stringify(value || null), keyHex);
    } catch {
      return null;
    }
  },
};
