import { soon } from '../../host';
import { keep } from '../../keep';
import { SharedObject } from './createExpo';

type Place = string | { uri: string };

const CACHE = 'file:///cache';
const kept = keep<Record<string, boolean>>('files', {});

const join = (places: Place[]) =>
  places.map((place) => (typeof place === 'string' ? place : place.uri)).join('/');

/** Only its address: nobody looks into a file here. */
class FileSystemFile extends SharedObject {
  uri: string;
  size = 0;

  constructor(...places: Place[]) {
    super();
    this.uri = join(places);
  }
  get exists() {
    return Boolean(kept.read()[this.uri]);
  }
  validatePath() {}
  delete() {
    kept.change({ [this.uri]: false });
  }
  async move(to: FileSystemFile) {
    this.delete();
    this.uri = to.uri;
    kept.change({ [this.uri]: true });
  }
}

export const files = {
  FileSystemFile,
  FileSystemDirectory: class extends FileSystemFile {},
  FileSystemUploadTask: SharedObject,
  FileSystemDownloadTask: SharedObject,
  FileSystemWatcher: SharedObject,
  cacheDirectory: CACHE,
  downloadFileAsync(_address: string, to: FileSystemFile) {
    kept.change({ [to.uri]: true });
    return soon(to.uri);
  },
};
