import { Image } from 'react-native';

/** Reads a picture, and resolves with whether it can be had. */
export const canFetchPicture = (address: string): Promise<boolean> =>
  Image.prefetch(address).catch(() => false);

/** Reads a picture ahead, so that it is there at once when it is drawn. */
export function fetchPicture(address: string): void {
  // Without a line it is read when it is drawn.
  void canFetchPicture(address);
}
