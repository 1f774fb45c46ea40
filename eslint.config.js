const { defineConfig } = require('eslint/config');

/** The folders of `src`, from the top floor to the ground: each uses what lies below it, nothing above. */
const floors = [
  'app',
  'home',
  'accounts',
  'prized',
  'duels',
  'arenas',
  'practice',
  'live',
  'quizathons',
  'games',
  'prep',
  'profile',
  'quiz',
  'pass',
  'wallet',
  'identity',
  'widgets',
  'core',
  'texts',
  'platform',
  'assets',
].map((name) => `./src/${name}`);

const zones = [
  { target: './src', from: './service', message: 'The app never reads the service.' },
  { target: './service', from: './src', message: 'The service never reads the app.' },
  { target: './src/**/*UI.tsx', from: './src/**/*Controller.tsx' },
  {
    target: ['./src/**/screens/**/*', './src/**/parts/**/*'],
    from: './src/platform/Insets*',
    message: 'The page knows: see widgets/page.',
  },
  ...floors.slice(1).map((folder, at) => ({
    target: folder,
    from: floors.slice(0, at + 1),
    message: 'This folder lies above yours: see the floors in eslint.config.js.',
  })),
  ...floors.slice(1).map((folder) => ({
    target: folder,
    from: floors.filter((other) => other !== folder).map((other) => `${other}/screens`),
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

// A phone's clock can be wrong, and can be set at any moment.
const ownClock = [
  "MemberExpression[object.name='Date'][property.name='now']",
  "NewExpression[callee.name='Date'][arguments.length=0]",
].map((selector) => ({
  selector,
  message: 'Use serverClock: now() for the time of day, elapsed() for what takes time.',
}));

// Letters such as OK and VS are the same everywhere.
const ownTexts = [
  'JSXText[value=/[a-z]{2}/]',
  'JSXAttribute[name.name=/^(title|text|label|placeholder|message|aria-label)$/] > Literal[value=/[a-z]{2}/]',
].map((selector) => ({ selector, message: 'Texts come from the tables, in both languages.' }));

module.exports = defineConfig([
  require('eslint-config-expo/flat'),
  { ignores: ['dist/*', '.expo/*', 'tools/artwork/node_modules/*', 'android/*', 'ios/*'] },
  {
    files: ['**/*.ts', '**/*.tsx'],
    rules: {
      'import/no-restricted-paths': ['error', { zones }],
      // The compiler finds the same, and this takes as long as all other rules together.
      'import/namespace': 'off',
      '@typescript-eslint/no-explicit-any': 'error',
      '@typescript-eslint/no-non-null-assertion': 'error',
      'no-console': 'error',
    },
  },
  { files: ['src/**'], rules: { 'no-restricted-properties': ['error', ...lacking] } },
  {
    files: ['src/**'],
    // The service's time is made from the phone's own there, and sleep is measured by it.
    ignores: ['**/*.test.*', 'src/core/kit/serverClock.ts', 'src/platform/stopwatch.ts'],
    rules: { 'no-restricted-syntax': ['error', ...ownClock] },
  },
  {
    files: ['src/**/screens/**', 'src/**/parts/**', 'src/widgets/**', 'src/app/**/*.tsx'],
    ignores: ['**/*.test.*'],
    rules: { 'no-restricted-syntax': ['error', ...ownClock, ...ownTexts] },
  },
  {
    files: ['src/**/screens/**', 'src/**/parts/**', 'src/widgets/**', 'src/app/**/*.tsx'],
    ignores: ['**/*.test.*'],
    rules: { 'no-restricted-globals': ['error', ...endless] },
  },
  {
    files: ['service/**', 'plays/**', 'e2e/**', 'bench/**', 'scripts/**', 'tools/**'],
    rules: { 'no-console': 'off' },
  },
  { files: ['e2e/**'], rules: { 'no-empty-pattern': 'off' } },
  // Its packages are its own and mostly not installed.
  { files: ['tools/artwork/**'], rules: { 'import/no-unresolved': 'off' } },
]);
