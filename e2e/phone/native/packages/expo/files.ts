import { soon } from '../../host';
import { keep } from '../../keep';
import { SharedObject } from './createExpo';

type Place = string | { uri: string };

export const CACHE = 'file:///cache';
const kept = keep<Record<string, boolean>>('files', {});
const contents = new Map<string, string>();

export const hasFile = (address: string): boolean => Boolean(kept.read()[address]);

/** `content` has a letter for each byte. */
export function addFile(address: string, content = ''): void {
  kept.change({ [address]: true });
  contents.set(address, content);
}

const join = (places: Place[]) =>
  places.map((place) => (typeof place === 'string' ? place : place.uri)).join('/');

class FileSystemFile extends SharedObject {
  uri: string;
  size = 0;

  constructor(...places: Place[]) {
    super();
    this.uri = join(places);
  }
  get exists() {
    return hasFile(this.uri);
  }
  validatePath() {}
  delete() {
    kept.change({ [this.uri]: false });
  }
  async bytes() {
    const content = contents.get(this.uri) ?? '';
    return soon(Uint8Array.from(content, (letter) => letter.charCodeAt(0)));
  }
  async move(to: FileSystemFile) {
    this.delete();
    const name = this.uri.split('/').at(-1);
    this.uri = to instanceof FileSystemDirectory ? `${to.uri}/${name}` : to.uri;
    kept.change({ [this.uri]: true });
  }
}

class FileSystemDirectory extends FileSystemFile {}

export const files = {
  FileSystemFile,
  FileSystemDirectory,
  FileSystemUploadTask: SharedObject,
  FileSystemDownloadTask: SharedObject,
  FileSystemWatcher: SharedObject,
  cacheDirectory: CACHE,
  downloadFileAsync(_address: string, to: FileSystemFile) {
    kept.change({ [to.uri]: true });
    return soon(to.uri);
  },
};
