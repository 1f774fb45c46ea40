const transformed = [
  'react-native',
  '@react-native',
  'expo',
  '@expo',
  'rive-react-native',
  'lottie-react-native',
  'mixpanel-react-native',
  'uuid',
  '@swmansion',
  '@react-navigation',
].join('|');

module.exports = {
  preset: 'jest-expo',
  // React Native's files are translated when the first test draws, which takes long the first time.
  testTimeout: 60_000,
  testPathIgnorePatterns: [
    '/node_modules/',
    '<rootDir>/e2e/',
    '<rootDir>/dist/',
    '<rootDir>/tools/',
  ],
  modulePathIgnorePatterns: ['<rootDir>/dist/', '<rootDir>/tools/'],
  moduleNameMapper: { '^@/(.*)$': '<rootDir>/src/$1' },
  transformIgnorePatterns: [
    `/node_modules/(?!(${transformed}))`,
    '/node_modules/@react-native/babel-preset/',
  ],
};
