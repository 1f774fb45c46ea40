import { soon } from '../../host';
import { keep } from '../../keep';
import { SharedObject } from './createExpo';

/** The player's photos, by the file that each was made from. */
const gallery = keep<Record<string, boolean>>('gallery', {});

export const mediaLibrary = {
  Query: SharedObject,
  Album: SharedObject,
  Asset: class extends SharedObject {
    static create(file: string) {
      gallery.change({ [file]: true });
      return soon(undefined);
    }
  },
  requestPermissionsAsync: () => soon({ granted: true, status: 'granted' }),
};
