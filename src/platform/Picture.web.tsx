import { StyleSheet, type ImageStyle } from 'react-native';
import { unstable_createElement } from 'react-native-web';

import type { PictureProps } from './Picture';

/** React Native for the browser draws each picture three times until it is there; this, once. */
export function Picture({ source, resizeMode = 'cover', style, ...props }: PictureProps) {
  const { uri, width, height } = source as { uri?: string; width?: number; height?: number };
  if (!uri) return unstable_createElement('div', { ...props, style: [styles.picture, style] });
  return unstable_createElement('img', {
    alt: '',
    src: uri,
    draggable: false,
    ...props,
    style: [styles.picture, { width, height }, style, { objectFit: resizeMode } as ImageStyle],
  });
}

const styles = StyleSheet.create({ picture: { flexShrink: 0 } });
