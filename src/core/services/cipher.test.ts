/*
 * Checks the cipher service by round trips: a value is enciphered with the service's own function
 * and read back through the string, object, list and AES readers. Bad input must end in an empty
 * value of the reader's kind, never in a rejection.
 */
import { remoteConfigSource } from '@/platform/remoteConfigSource';
import { cryptoService } from './cipher';

const key = '133457799BBCDFF1';
const { encryptData, getDecryptedArray, getDecryptedArrayAES, getDecryptedObject } = cryptoService;

const encipher = async (value: unknown) => (await encryptData(value, key)) ?? '';

test('a text of the service deciphers, also with a key that is too long', async () => {
  const cipherHex = '2b02cc6dbbaf47c1';
  expect(await cryptoService.getDecryptedString(cipherHex, key)).toBe('rzp_key');
  // Only the first 16 digits count, so the eight appended ones change nothing.
  expect(await cryptoService.getDecryptedString(cipherHex, `${key}00ff00ff`)).toBe('rzp_key');
  expect(await getDecryptedObject(await encipher('नमस्ते'), key)).toBe('नमस्ते');
});

test('marks come back as they went, and none as the empty record', async () => {
  expect(await getDecryptedObject(await encipher(750), key)).toBe(750);
  // Zero is falsy: it is enciphered as null, and the reader puts its empty record in place of
  // null.
  expect(await getDecryptedObject(await encipher(0), key)).toEqual({});
  expect(await getDecryptedArray(await encipher([1, 2]), key)).toEqual([1, 2]);
});

test('a damaged text, a wrong key or no key gives an empty value', async () => {
  const cipherHex = await encipher({ questions: ['a', 'b', 'c'] });
  // Cutting two digits removes one byte, which leaves an incomplete last block of eight.
  for (const [text, with_] of [
    [cipherHex.slice(0, -2), key],
    [cipherHex, '0000000000000000'],
    [cipherHex, ''],
    ['no digits', key],
    ['', key],
  ]) {
    expect(await cryptoService.getDecryptedString(text, with_)).toBe('');
    expect(await getDecryptedObject(text, with_)).toEqual({});
    expect(await getDecryptedArray(text, with_)).toEqual([]);
  }
  // A key without 16 leading hexadecimal digits throws inside, and encryptData turns that into
  // null.
  expect(await encryptData(1, 'short')).toBeNull();
});

test('questions of live quizzes take key and vector from the remote configuration', async () => {
  // AES-128-CBC of [1] under sixteen k, with sixteen i as the vector.
  const cipherHex = 'c08687c7c6cf54df179a5f786c263ca4';
  // This has to run before the mock below, while the configuration holds no usable key.
  expect(await getDecryptedArrayAES(cipherHex)).toEqual([]);
  jest
    .spyOn(remoteConfigSource, 'value')
    .mockImplementation((name) => (name === 'aesDecryptionIV' ? 'i' : 'k').repeat(16));
  expect(await getDecryptedArrayAES(cipherHex)).toEqual([1]);
});
