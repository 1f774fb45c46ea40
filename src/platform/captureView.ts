import type { ComponentRef, RefObject } from 'react';
import { Platform, type View } from 'react-native';

/** The address of a PNG picture of what a view shows. */
export async function captureView(
  view: RefObject<ComponentRef<typeof View> | null>,
  fileName: string,
): Promise<string> {
  const { captureRef } = await import('react-native-view-shot');
  const address = await captureRef(view, { fileName, format: 'png', quality: 0.9 });
  return Platform.OS === 'android' ? moveToCache(address) : address;
}

/** Android draws the picture where it has most room, but other apps may only read our own cache. */
async function moveToCache(address: string): Promise<string> {
  const { File, Paths } = await import('expo-file-system');
  const { cache } = Paths;
  if (address.startsWith(cache.uri)) return address;
  const picture = new File(address);
  await picture.move(cache);
  return picture.uri;
}
