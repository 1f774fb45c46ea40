import { Image } from 'react-native';

/** Reads a picture, and resolves with whether it can be had. */
export const canFetchPicture = (address: string): Promise<boolean> =>
  Image.prefetch(address).catch(() => false);

const fetched = new Set<string>();

/**
 * Whether it has been read ahead since the app was opened. An iPhone keeps the file alone, and would read it again
 * where the service's headers say that it is old at once.
 */
export const isFetched = (address: string | undefined): boolean => fetched.has(address ?? '');

/** Reads a picture ahead, so that it is there at once when it is drawn. */
export function fetchPicture(address: string): void {
  // Without a line it is read when it is drawn.
  void canFetchPicture(address).then((isThere) => isThere && fetched.add(address));
}
