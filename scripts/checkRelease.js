const { readFileSync } = require('node:fs');
const { dirname, join } = require('node:path');

const root = dirname(require.resolve('../package.json'));
const read = (file) => readFileSync(join(root, file), 'utf8');

const placeholders = [
  { file: 'app.json', text: 'vornelle.example', what: 'the host of your links' },
  { file: 'app.json', text: 'ca-app-pub-3940256099942544~', what: 'the adverts’ app ids' },
  { file: 'app.json', text: '100000000000000', what: 'the Facebook id and token' },
  { file: 'app.json', text: '100000000000-placeholder', what: 'the scheme of Google sign-in' },
  { file: 'google-services.json', text: 'vornelle-placeholder', system: 'android' },
  { file: 'GoogleService-Info.plist', text: 'vornelle-placeholder', system: 'ios' },
];

/** What `.env.example` asks for; its other lines are notes. */
const findMissingSettings = (system) =>
  [...read('.env.example').matchAll(/^(EXPO_PUBLIC_(?:(ANDROID|IOS)_)?\w+)=(.*)$/gm)].flatMap(
    ([, name, only, example]) => {
      const isSet = process.env[name] && process.env[name] !== example;
      return isSet || (only && only.toLowerCase() !== system) ? [] : [`${name} in .env`];
    },
  );

const findPlaceholders = (platform) =>
  placeholders.flatMap(({ file, text, what = 'your Firebase project', system = platform }) =>
    system === platform && read(file).includes(text) ? [`${what} in ${file}`] : [],
  );

/**
 * Stops the bundle that Gradle or Xcode asks for a release while it would talk to this machine, to pages
 * that do not exist and to test adverts. Everything else is bundled as it is.
 */
function checkRelease() {
  const valueOf = (option) => process.argv[process.argv.indexOf(option) + 1];
  const isRelease = process.argv.includes('export:embed') && valueOf('--dev') === 'false';
  if (!isRelease) return;
  const system = valueOf('--platform');
  const missing = [...findMissingSettings(system), ...findPlaceholders(system)];
  if (missing.length === 0) return;
  throw new Error(
    `This release is not ready. Missing:\n${missing.map((one) => `- ${one}`).join('\n')}`,
  );
}

module.exports = { checkRelease };
