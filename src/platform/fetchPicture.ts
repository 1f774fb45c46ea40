import { Image } from 'react-native';

/** Reads a picture ahead, so that it is there at once when it is drawn. */
export function fetchPicture(address: string): void {
  // Without a line it is read when it is drawn.
  Image.prefetch(address).catch(() => undefined);
}
