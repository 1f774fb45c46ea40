const { existsSync, readFileSync, renameSync, writeFileSync } = require('node:fs');
const { dirname, join } = require('node:path');

const root = dirname(require.resolve('../package.json'));
const source = (path) => readFileSync(path, 'utf8');

/** What every newcomer sees: the app as it starts, and what is marked as `isFirst`. */
const firstFiles = [
  'index.ts',
  'src/texts/screens/chooseLanguage/ChooseLanguageController.tsx',
  'src/home/screens/landing/tour/OnboardingGuidedTour.tsx',
  'src/home/screens/home/HomeFoot.tsx',
];

const endings = ['.web.tsx', '.web.ts', '.tsx', '.ts'];
const findFile = (path) => endings.map((ending) => path + ending).find(existsSync);

/** A file and all that it imports; `import()` is for later. */
function gather(path, found = new Map()) {
  if (!path || found.has(path)) return found;
  const text = source(path);
  found.set(path, text);
  for (const [, from] of text.matchAll(/^(?:import|export) (?!type)[^;]*?from '([@.][^']*)'/gm)) {
    if (!/^@?\.{0,2}\//.test(from)) continue;
    const target = from[0] === '@' ? join(root, 'src', from.slice(2)) : join(dirname(path), from);
    gather(findFile(target), found);
  }
  return found;
}

/** The words that a pattern finds. */
const namesIn = (code, pattern) =>
  new Set(
    code.flatMap((text) => text.match(pattern) ?? []).flatMap((found) => found.match(/\w+/g)),
  );

/** The record that a module of the app's own exports. */
function readTable(path) {
  const text = source(join(root, path));
  return new Function(`return ${text.slice(text.indexOf('= {') + 2, text.lastIndexOf('}') + 1)}`)();
}

function write(path, names, table) {
  const wanted = Object.entries(table).filter(([name]) => names.has(name));
  const text = `${JSON.stringify(Object.fromEntries(wanted), null, 2)}\n`;
  const target = join(root, path);
  if (existsSync(target) && source(target) === text) return;
  // Several builds may run at once: a file appears only when it is whole.
  writeFileSync(`${target}.${process.pid}`, text);
  renameSync(`${target}.${process.pid}`, target);
}

/**
 * The page starts with the few texts and icons that its first screens use; the whole tables come
 * with the first part that is read later. What is missed here comes late, not never.
 */
function writeFirstTables() {
  const files = new Map();
  firstFiles.forEach((path) => gather(join(root, path), files));
  const code = [...files.values()];
  const texts = namesIn(code, /textKeys\.(\w+)|\{([^{}]*)\} = textKeys\b/g);
  const icons = namesIn(
    code.filter((text) => /\bIcon(Name)?\b/.test(text)),
    /['"](\w+)['"]/g,
  );
  write('src/texts/firstTexts.en.json', texts, readTable('src/texts/englishTexts.ts'));
  write('src/texts/firstTexts.hi.json', texts, readTable('src/texts/hindiTexts.ts'));
  write('src/assets/firstIcons.json', icons, readTable('src/assets/icons.ts'));
}

module.exports = { writeFirstTables };
