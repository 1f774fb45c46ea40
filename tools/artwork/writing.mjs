// Writes modules of the app that no one edits by hand.
import fs from 'node:fs';
import path from 'node:path';
import prettier from 'prettier';

const style = JSON.parse(
  fs.readFileSync(path.join(import.meta.dirname, '../../.prettierrc.json'), 'utf8'),
);

/** `img_face_1` and `grid-bg` become `imgFace1` and `gridBg`. */
export const camelCase = (name) => {
  const joined = name.replace(/[-_ ]+(\w)/g, (_, letter) => letter.toUpperCase());
  return joined[0].toLowerCase() + joined.slice(1);
};

export async function writeModule(file, code) {
  // Lint knows pictures as files to require, but not the other kinds.
  const lint = code.includes('require(')
    ? '/* eslint-disable @typescript-eslint/no-require-imports */\n'
    : '';
  const text = `// Written by tools/artwork: change it there.\n${lint}${code}\n`;
  fs.writeFileSync(file, await prettier.format(text, { ...style, parser: 'typescript' }));
}
