// Writes the modules that name the app's pictures, animations, sounds and fonts. Usage: node modules.mjs outDir
import fs from 'node:fs';
import path from 'node:path';
import { tierOutlines } from './drawing/badges.mjs';
import { LOGO } from './drawing/marks.mjs';
import { camelCase, writeModule } from './writing.mjs';

const out = process.argv[2];
const filesOf = (folder) => fs.readdirSync(path.join(out, folder)).sort();
const stem = (file) => file.slice(0, file.indexOf('.'));

/** A table of the files in a folder, each under its name. */
function tableOf(folder, files) {
  const from = path.dirname(folder) === '.' ? folder : path.basename(folder);
  return `{ ${files.map((file) => `${camelCase(stem(file))}: require('./${from}/${file}')`).join(',\n')} }`;
}

// These are read when the app is built, never while it runs.
const FOR_THE_BUILD = /^(app_icon|favicon|ic_notification|splash)/;

const folders = fs.readdirSync(path.join(out, 'images'), { withFileTypes: true });
for (const { name } of folders.filter((entry) => entry.isDirectory())) {
  const files = filesOf(`images/${name}`).filter((file) => !FOR_THE_BUILD.test(file));
  await writeModule(
    `${out}/images/${name}.ts`,
    `import type { ImageSourcePropType } from 'react-native';

    const images = ${tableOf(`images/${name}`, files)};

    export const ${camelCase(name)}Images: Readonly<Record<keyof typeof images, ImageSourcePropType>> = images;`,
  );
}

const named = [
  ['lottie', 'animations', 'AnimationName'],
  ['sounds', 'sounds', 'SoundName'],
];
for (const [folder, table, type] of named) {
  await writeModule(
    `${out}/${folder}.ts`,
    `const files = ${tableOf(folder, filesOf(folder))};

    export type ${type} = keyof typeof files;

    /** What the player takes: a number on phones, an address in the browser. */
    export const ${table}: Readonly<Record<${type}, number | string>> = files;`,
  );
}

await writeModule(
  `${out}/logo.ts`,
  `/** The product's mark in a view box of 64 x 64: a line of the given width with round ends, and a dot. */
  export const logo = ${JSON.stringify(LOGO)} as const;`,
);
await writeModule(
  `${out}/badgeMaskMap.ts`,
  `/** The line round the badge of each rating tier, in a view box that the badge's picture fills. */
  export const badgeMaskMap = ${JSON.stringify(tierOutlines)} as const;

  export const badgeMaskViewBox = '-3 0 106 106';`,
);

// As in fonts.py.
const RANGES = {
  latin: 'U+20-FF, U+2010-203F, U+20AC, U+20B9, U+2122, U+2212',
  'latin-more': 'U+100-36F, U+1E00-1EFF',
  devanagari: 'U+900-97F, U+200C-200D, U+25CC',
};
const fonts = filesOf('fonts')
  .filter((file) => file.endsWith('.ttf'))
  .map(stem);
const partsOf = (font) =>
  Object.keys(RANGES).map((part) => `'${part}': require('./fonts/${font}.${part}.woff2')`);

await writeModule(
  `${out}/fonts.ts`,
  `/** Phones have the fonts built in: see the fonts in app.json. */
  export const addFonts = (): void => undefined;
  export const loadFonts = (): Promise<unknown> => Promise.resolve();`,
);
await writeModule(
  `${out}/fonts.web.ts`,
  `const ranges = ${JSON.stringify(RANGES)};

  type Parts = Record<keyof typeof ranges, string>;

  const fonts: Record<string, Parts> = { ${fonts.map((font) => `'${font}': { ${partsOf(font)} }`)} };

  const load = (names: readonly string[]) =>
    Promise.allSettled(names.map((name) => document.fonts.load(\`16px "\${name}"\`, 'a')));

  /** What the first screens are written in. */
  const first = ['Urbanist-Bold', 'Urbanist-ExtraBold', 'Urbanist-SemiBold'];

  /**
   * Makes the fonts known to the page. The browser fetches their other parts by itself when a text first
   * needs them; without a connection it draws with fonts of its own.
   */
  export function addFonts(): void {
    const ruleOf = (name: string, part: keyof Parts) =>
      \`@font-face{font-family:"\${name}";src:url("\${fonts[name][part]}");unicode-range:\${ranges[part]}}\`;
    const parts = Object.keys(ranges) as (keyof Parts)[];
    // As a style sheet, so that whoever makes a picture of the page finds them.
    const sheet = document.createElement('style');
    sheet.textContent = Object.keys(fonts)
      .flatMap((name) => parts.map((part) => ruleOf(name, part)))
      .join('');
    document.head.append(sheet);
    void load(first);
  }

  /** Fetches the Latin letters of all, before a later screen needs them. */
  export const loadFonts = () => load(Object.keys(fonts));`,
);
