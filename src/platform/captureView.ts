import type { ComponentRef, RefObject } from 'react';
import type { View } from 'react-native';

/** The address of a PNG picture of what a view shows. */
export async function captureView(
  view: RefObject<ComponentRef<typeof View> | null>,
  fileName: string,
): Promise<string> {
  const { captureRef } = await import('react-native-view-shot');
  return captureRef(view, { fileName, format: 'png', quality: 0.9 });
}
