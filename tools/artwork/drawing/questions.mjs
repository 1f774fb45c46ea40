// Pictures of questions: flags, and riddles that spell a name with drawings.
import { createRequire } from 'node:module';
import { putLifted } from './canvas.mjs';
import { flagOfBrazil } from './flagOfBrazil.mjs';
import { glow, gradient } from './paint.mjs';

const flags = {
  ...createRequire(import.meta.url)('country-flag-icons/string/3x2'),
  BR: flagOfBrazil,
};

/** A country's flag; its height follows from the list's 3:2. */
function flag({ width, height }, code) {
  const source = flags[code];
  if (!source) throw new Error(`no flag of ${code}`);
  return source.replace(
    '<svg ',
    `<svg x="0" y="0" width="${width}" height="${height}" preserveAspectRatio="none" `,
  );
}

/** Two to four drawings in a row that together name something. */
function riddle({ width, height }, from, to, ...names) {
  const size = Math.min(height * 0.6, (width * 0.84) / names.length);
  const left = (width - size * names.length) / 2;
  return (
    `<defs>${gradient('ground', from, to)}${glow('halo', '#fff', 0.45)}</defs><path d="M0 0H${width}V${height}H0z" fill="url(#ground)"/>` +
    `<ellipse cx="${width / 2}" cy="${height / 2}" rx="${width * 0.52}" ry="${height * 0.6}" fill="url(#halo)"/>` +
    names
      .map((name, index) =>
        putLifted(name, left + size * (index + 0.06), (height - size * 0.88) / 2, size * 0.88),
      )
      .join('')
  );
}

export const questions = { flag, riddle };
