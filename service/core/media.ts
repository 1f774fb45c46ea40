import { existsSync } from 'node:fs';
import { join } from 'node:path';

export const mediaFolder = join(__dirname, '..', 'media');

/** The folders of the content host, as the app names them. */
export const picturesFolder = join(mediaFolder, 'pictures');

export const hasPicture = (path: string) => existsSync(join(picturesFolder, path));
