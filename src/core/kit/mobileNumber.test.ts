/*
 * Feeds `readMobileNumber` whole texts as contacts write them, then single keystrokes whose result
 * goes back into the field. What cannot be reduced to ten Indian digits must keep its length.
 */
import { readMobileNumber } from './mobileNumber';

test.each([
  ['a plain number', '9876543210', '9876543210'],
  ['the country before it', '919876543210', '9876543210'],
  ['as contacts keep it', '+91 98765 43210', '9876543210'],
  ['with dashes and a zero', '098765-43210', '9876543210'],
  ['called from abroad', '0091 98765 43210', '9876543210'],
  ['both zero and country', '+91 (0) 98765 43210', '9876543210'],
  ['a number that begins like the country', '9198765432', '9198765432'],
  ['Hindi digits', '९८७६५४३२१०', '9876543210'],
  ['Bengali digits', '৯৮৭৬৫৪৩২১০', '9876543210'],
  ['Tamil digits', '௯௮௭௬௫௪௩௨௧௦', '9876543210'],
  ['Urdu digits, as contacts keep them', '+۹۱ ۹۸۷۶۵ ۴۳۲۱۰', '9876543210'],
  ['half of a number', '+91 98', '9198'],
  // Ten digits of these would be a stranger's number.
  ['one digit too many', '98765432101', '98765432101'],
  ['a neighbour country', '+977 9841234567', '+9779841234567'],
  ['ten digits of another country', '+65 8123 4567', '+6581234567'],
])('a mobile number is read: %s', (_, text, number) => {
  expect(readMobileNumber(text)).toBe(number);
});

test('typed digit by digit, the country is no part of the number', () => {
  // Each key is added to the already cleaned field. After eleven digits "91987654321" is still
  // left alone; the twelfth makes it 91 plus ten digits, and only then is the country dropped.
  const type = (text: string) =>
    [...text].reduce((field, key) => readMobileNumber(field + key), '');
  expect(type('919876543210')).toBe('9876543210');
  expect(type('09876543210')).toBe('9876543210');
  expect(type('9198765432')).toBe('9198765432');
});
