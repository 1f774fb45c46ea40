import { StyleSheet, type ImageStyle } from 'react-native';
import { unstable_createElement } from 'react-native-web';

import type { PictureProps } from './Picture';

/** React Native for the browser draws each picture three times until it is there; this, once. */
export function Picture(all: PictureProps) {
  const { source, resizeMode = 'cover', tintColor, style, ...props } = all;
  const { uri, width, height } = source as { uri?: string; width?: number; height?: number };
  const size = { width, height };
  if (!uri || tintColor) {
    const shape = { maskImage: `url("${uri}")`, maskSize: resizeMode, backgroundColor: tintColor };
    return unstable_createElement('div', {
      ...props,
      style: [styles.picture, styles.shape, size, style, uri && shape],
    });
  }
  return unstable_createElement('img', {
    alt: '',
    src: uri,
    draggable: false,
    ...props,
    style: [styles.picture, size, style, { objectFit: resizeMode } as ImageStyle],
  });
}

const styles = StyleSheet.create({
  picture: { flexShrink: 0 },
  shape: { maskPosition: 'center', maskRepeat: 'no-repeat' } as ImageStyle,
});
