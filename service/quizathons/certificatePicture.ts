import { join } from 'node:path';
import type Sharp from 'sharp';
import { mediaFolder, picturesFolder } from '../core/media';

const kinds = {
  participation: { file: 'participation_certificate.jpg', color: '#4B2BB8' },
  special: { file: 'special_certificate.jpg', color: '#8A5A0A' },
};
export type CertificateKind = keyof typeof kinds;

/** The free line of the pictures, in their pixels. */
const line = { middle: 630, bottom: 462, width: 640, height: 68 };

const asMarkup = (text: string) => text.replace(/[<>&]/g, (sign) => `&#${sign.charCodeAt(0)};`);

/** The ready-made certificate with a name on it, as large as it fits. */
export const certificatePicture = async (kind: CertificateKind, name: string): Promise<Buffer> => {
  // The library that draws is large: it is read when it is first needed.
  // eslint-disable-next-line @typescript-eslint/no-require-imports
  const sharp: typeof Sharp = require('sharp');
  const { file, color } = kinds[kind];
  const { data, info } = await sharp({
    text: {
      text: `<span foreground="${color}">${asMarkup(name)}</span>`,
      font: 'Urbanist ExtraBold',
      fontfile: join(mediaFolder, 'fonts', 'Urbanist-ExtraBold.ttf'),
      width: line.width,
      height: line.height,
      rgba: true,
    },
  })
    .png()
    .toBuffer({ resolveWithObject: true });
  const left = Math.round(line.middle - info.width / 2);
  return sharp(join(picturesFolder, 'prizedquiz', 'quizathon', file))
    .composite([{ input: data, left, top: line.bottom - info.height }])
    .jpeg({ quality: 88 })
    .toBuffer();
};
