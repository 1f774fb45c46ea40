/*
 * Checks language changes on a fresh copy of `./translation` for each test: a plain switch, two
 * that overlap, and a failed load followed by another try.
 */
import { textKeys } from '@/texts/textKeys';

/**
 * Jest hoists the mock above the imports and lets its factory use an outer variable whose name
 * begins with `mock`.
 */
let mockOffline = false;
jest.mock('@/texts/hindiTexts', () => {
  if (mockOffline) throw new Error('offline');
  return jest.requireActual('@/texts/hindiTexts');
});

const start = () => {
  // The module keeps its language and loaded texts in variables, so a kept copy would carry Hindi
  // into the next test.
  jest.resetModules();
  return import('./translation');
};

afterEach(() => {
  mockOffline = false;
});

test('texts follow the language, plain ones stay', async () => {
  const { changeLanguage, translationFn } = await start();
  expect(translationFn(textKeys.login)).toBe('Login');
  await changeLanguage('hi');
  expect(translationFn(textKeys.login)).toBe('लॉगिन');
  expect(translationFn(textKeys.rupee_sign)).toBe('₹');
  expect(translationFn({ key: 'login', translationEnabled: 0 })).toBe('Login');
  expect(translationFn(textKeys.matchUpQuestionTypeHint)).toBe('matchUpQuestionTypeHint');
  expect(translationFn(undefined)).toBe('');
});

test('the last choice wins, also when an earlier one takes longer to load', async () => {
  const { changeLanguage, translationFn } = await start();
  // Hindi is still loading when English becomes wanted, so the first call ends without switching.
  await Promise.all([changeLanguage('hi'), changeLanguage('en')]);
  expect(translationFn(textKeys.login)).toBe('Login');
});

test('texts that cannot be read leave English, and the next call tries again', async () => {
  const { changeLanguage, translationFn } = await start();
  mockOffline = true;
  await changeLanguage('hi');
  expect(translationFn(textKeys.login)).toBe('Login');
  mockOffline = false;
  await changeLanguage('hi');
  expect(translationFn(textKeys.login)).toBe('लॉगिन');
});
