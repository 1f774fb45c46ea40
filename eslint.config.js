const { defineConfig } = require('eslint/config');

const features = [
  'live',
  'prized',
  'accounts',
  'home',
  'wallet',
  'pass',
  'duels',
  'arenas',
  'quizathons',
  'practice',
  'games',
  'prep',
  'profile',
].map((name) => `./src/${name}`);

// The ground floor of core knows no feature; its top floor (app, root) joins them.
const ground = ['config', 'kit', 'services', 'store', 'theme', 'navigation'].map(
  (name) => `./src/core/${name}`,
);

const zones = [
  { target: './src', from: './service', message: 'The app never reads the service.' },
  { target: './service', from: './src', message: 'The service never reads the app.' },
  { target: ground, from: [...features, './src/core/app', './src/core/root'] },
  { target: './src/**/*UI.tsx', from: './src/**/*Controller.tsx' },
  ...features.map((feature) => ({
    target: feature,
    from: features.filter((other) => other !== feature).map((other) => `${other}/screens`),
    message: "Another folder's rules, services and parts are open to you, its screens are not.",
  })),
];

// Timers and listeners of a screen end with it: useLifetime sees to that.
const endless = ['setTimeout', 'setInterval'].map((name) => ({
  name,
  message: 'Use useLifetime(): its timers end with the screen.',
}));

// Browsers have it, the phones' engine has not: the phones' journeys play without it.
const lacking = [
  { property: 'toSorted' },
  { object: 'Object', property: 'groupBy' },
  { object: 'Map', property: 'groupBy' },
  { object: 'Iterator' },
].map((member) => ({ ...member, message: 'Phones do not have it.' }));

module.exports = defineConfig([
  require('eslint-config-expo/flat'),
  { ignores: ['dist/*', '.expo/*', 'tools/artwork/node_modules/*', 'android/*', 'ios/*'] },
  {
    files: ['**/*.ts', '**/*.tsx'],
    rules: {
      'import/no-restricted-paths': ['error', { zones }],
      '@typescript-eslint/no-explicit-any': 'error',
      '@typescript-eslint/no-non-null-assertion': 'error',
      'no-console': 'error',
    },
  },
  { files: ['src/**'], rules: { 'no-restricted-properties': ['error', ...lacking] } },
  {
    files: ['src/**/screens/**', 'src/**/parts/**', 'src/widgets/**', 'src/core/root/**'],
    ignores: ['**/*.test.*'],
    rules: { 'no-restricted-globals': ['error', ...endless] },
  },
  {
    files: ['service/**', 'e2e/**', 'bench/**', 'scripts/**', 'tools/**'],
    rules: { 'no-console': 'off' },
  },
  { files: ['e2e/**'], rules: { 'no-empty-pattern': 'off' } },
  // Its packages are its own and mostly not installed.
  { files: ['tools/artwork/**'], rules: { 'import/no-unresolved': 'off' } },
]);
