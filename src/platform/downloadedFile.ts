import { cacheFileName } from './cacheFileName';

const running = new Map<string, Promise<string>>();

async function download(address: string): Promise<string> {
  const { File, Paths } = await import('expo-file-system');
  const name = cacheFileName(address);
  const file = new File(Paths.cache, name);
  if (file.exists) return file.uri;
  // Only a whole file gets the name that is looked for.
  const part = new File(Paths.cache, `part-${name}`);
  await File.downloadFileAsync(address, part, { idempotent: true });
  await part.move(file);
  return file.uri;
}

/** The address of a file's copy on the device. It is fetched once and kept until the system needs room. */
export function downloadedFile(address: string): Promise<string> {
  const current = running.get(address);
  if (current) return current;
  const made = download(address).finally(() => running.delete(address));
  running.set(address, made);
  return made;
}
