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

// Lint lets pictures and sounds be required, but does not know this kind of file.
const UNKNOWN_TO_LINT = /require\('[^']*\.lottie'\)/;
const ALLOWED = '/* eslint-disable @typescript-eslint/no-require-imports */';

export async function writeModule(file, code) {
  const lint = UNKNOWN_TO_LINT.test(code) ? `${ALLOWED}\n` : '';
  const text = `// Written by tools/artwork: change it there.\n${lint}${code}\n`;
  fs.writeFileSync(file, await prettier.format(text, { ...style, parser: 'typescript' }));
}
