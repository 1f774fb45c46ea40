/** @jest-environment node */
import { createDecipheriv } from 'node:crypto';
import { decipher, encipher, encipherSet, encipherText } from './ciphers';

// Holds both ciphers to results that can be had without them: the first block under an id key is
// compared with fixed digits, and a question set is opened with Node's own AES.
describe('values under a key of ids', () => {
  test.each([
    ['133457799bbcdff1', Buffer.from('0123456789abcdef', 'hex'), '85e813540f0ab405'],
    ['0123456789abcdef', 'Now is t', '3fa40e8a984d4815'],
    // A whole id serves as a key too: only its first 16 digits count.
    ['0123456789abcdef00000000', 'Now is t', '3fa40e8a984d4815'],
  ])('under %s the first block is the one of the published examples', (key, plain, block) => {
    // Eight bytes of plain text fill a block, so padding adds a second; only the first 16 digits
    // are compared.
    expect(encipherText(plain, key).slice(0, 16)).toBe(block);
  });

  test('come back under the same key only', () => {
    const marks = { marksScored: 870, note: 'नमस्ते ₹' };
    const text = encipher(marks, '5e1f00d5a11ce0c0');
    expect(decipher(text, '5e1f00d5a11ce0c0')).toEqual(marks);
    // A wrong key fails at the padding or at the JSON, and `decipher` turns either into
    // `undefined`.
    expect(decipher(text, '0123456789abcdef')).toBeUndefined();
    expect(decipher('no ciphertext', '5e1f00d5a11ce0c0')).toBeUndefined();
  });
});

test('question sets are AES-CBC under the texts that the remote configuration gives', () => {
  const [key, iv] = ['0123456789abcdef0123456789abcdef', 'fedcba9876543210'];
  const text = encipherSet([{ questionString: 'क्या?' }], { key, iv });
  // 32 characters, read as UTF-8 and not as hexadecimal, make the 256-bit key.
  const cipher = createDecipheriv('aes-256-cbc', Buffer.from(key), Buffer.from(iv));
  const plain = cipher.update(text, 'hex', 'utf8') + cipher.final('utf8');
  expect(JSON.parse(plain)).toEqual([{ questionString: 'क्या?' }]);
});
