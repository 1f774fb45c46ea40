/*
 * Checks that findAuthError gives the first fault in the order asked for. Each case spoils a form
 * that has no faults and names the error expected.
 */
import { findAuthError, type AuthErrorStatus, type AuthValues } from './authForm';

/**
 * The order matters where two faults meet: an empty mobile number also fails the pattern, but
 * mobileNumber comes first.
 */
const order: AuthErrorStatus[] = [
  'name',
  'mobileNumber',
  'mobileNumberPattern',
  'referralCode',
  'password',
  'confirmPassword',
  'passwordMismatch',
];
const right: AuthValues = {
  name: 'Tara',
  mobileNumber: '6123456789',
  referralCode: '',
  password: 'a',
  confirmPassword: 'a',
};

test.each<[AuthErrorStatus | undefined, AuthValues]>([
  [undefined, {}],
  [undefined, { referralCode: 'ABCD1234' }],
  ['name', { name: '  ', mobileNumber: '' }],
  ['mobileNumber', { mobileNumber: '', password: '' }],
  ['mobileNumberPattern', { mobileNumber: '5123456789' }],
  ['mobileNumberPattern', { mobileNumber: '612345678' }],
  ['referralCode', { referralCode: 'ABCD123', password: '' }],
  ['password', { password: '' }],
  ['confirmPassword', { confirmPassword: '' }],
  ['passwordMismatch', { confirmPassword: 'A' }],
])('the first fault is %p in %p', (error, change) => {
  expect(findAuthError({ ...right, ...change }, order)).toBe(error);
});
