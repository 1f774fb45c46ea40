import forge from 'node-forge/lib/forge.js';
import 'node-forge/lib/aes.js';
import 'node-forge/lib/des.js';

// Heavy: read by the cipher service when the first text needs it.

type Algorithm = 'DES-ECB' | 'AES-CBC';

/** The eight bytes of the key; the cipher would turn to another one with more. */
function desKey(keyHex: string) {
  if (!/^[0-9a-f]{16}/i.test(keyHex)) throw new Error('A key has 16 hexadecimal digits.');
  return forge.util.hexToBytes(keyHex.slice(0, 16));
}

function decipher(algorithm: Algorithm, cipherHex: string, key: string, iv = ''): string {
  const machine = forge.cipher.createDecipher(algorithm, key);
  machine.start({ iv });
  machine.update(forge.util.createBuffer(forge.util.hexToBytes(cipherHex)));
  if (!machine.finish()) throw new Error('The text is damaged, or the key is wrong.');
  return forge.util.decodeUtf8(machine.output.getBytes());
}

export const decryptDes = (cipherHex: string, keyHex: string) =>
  decipher('DES-ECB', cipherHex, desKey(keyHex));

export const decryptAes = (cipherHex: string, key: string, iv: string) =>
  decipher('AES-CBC', cipherHex, forge.util.encodeUtf8(key), forge.util.encodeUtf8(iv));

export function encryptDes(text: string, keyHex: string): string {
  const machine = forge.cipher.createCipher('DES-ECB', desKey(keyHex));
  machine.start({});
  machine.update(forge.util.createBuffer(forge.util.encodeUtf8(text)));
  machine.finish();
  return machine.output.toHex();
}
