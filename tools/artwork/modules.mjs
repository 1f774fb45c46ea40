// Writes the modules that name the app's pictures, animations and sounds. Usage: node modules.mjs outDir
import fs from 'node:fs';
import path from 'node:path';
import { tierOutlines } from './drawing/badges.mjs';
import { LOGO } from './drawing/marks.mjs';
import { camelCase, writeModule } from './writing.mjs';

const out = process.argv[2];
/**
 * Sorted, so that the written modules do not change with the order in which the disk lists its
 * files.
 */
const filesOf = (folder) => fs.readdirSync(path.join(out, folder)).sort();
/**
 * Cuts at the first dot: a.b.png becomes a. Files of one folder must therefore differ before that
 * dot, or they share a key.
 */
const stem = (file) => file.slice(0, file.indexOf('.'));

/** A table of the files in a folder, each under its name. */
function tableOf(folder, files) {
  // Paths are relative to the written module, which lies beside its folder: images/x.ts needs
  // ./x/, and lottie.ts needs ./lottie/.
  const from = path.dirname(folder) === '.' ? folder : path.basename(folder);
  // React Native's bundler needs a literal path in each `require`, so every file is written out.
  return `{ ${files.map((file) => `${camelCase(stem(file))}: require('./${from}/${file}')`).join(',\n')} }`;
}

// These are read when the app is built, never while it runs.
const FOR_THE_BUILD = /^(app_icon|favicon|ic_notification|splash)/;

const folders = fs.readdirSync(path.join(out, 'images'), { withFileTypes: true });
// The modules are written into this same folder, so on a second run it holds .ts files too; the
// filter passes over them.
for (const { name } of folders.filter((entry) => entry.isDirectory())) {
  const files = filesOf(`images/${name}`).filter((file) => !FOR_THE_BUILD.test(file));
  await writeModule(
    `${out}/images/${name}.ts`,
    `import type { ImageSourcePropType } from 'react-native';

    const images = ${tableOf(`images/${name}`, files)};

    export const ${camelCase(name)}Images: Readonly<Record<keyof typeof images, ImageSourcePropType>> = images;`,
  );
}

/**
 * Folder, name of the exported table, name of its key type. The folder also names the module.
 */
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
// The view box runs from -3 to 103 across and from 0 to 106 down, so it is wider than 100 on both
// sides but grows only downwards.
await writeModule(
  `${out}/badgeMaskMap.ts`,
  `/** The line round the badge of each rating tier, in a view box that the badge's picture fills. */
  export const badgeMaskMap = ${JSON.stringify(tierOutlines)} as const;

  export const badgeMaskViewBox = '-3 0 106 106';`,
);
