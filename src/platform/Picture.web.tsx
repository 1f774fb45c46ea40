import type { SyntheticEvent } from 'react';
import { StyleSheet, type ImageStyle } from 'react-native';
import { unstable_createElement } from 'react-native-web';

import type { PictureProps } from './Picture';
import { useBrokenPicture } from './useBrokenPicture';

/** In the place of a picture that cannot be had, where browsers would draw a torn one. */
const nothing = 'data:image/svg+xml,<svg xmlns="http://www.w3.org/2000/svg"/>';

const getAddress = (source: PictureProps['source'] | undefined) =>
  (source as { uri?: string } | undefined)?.uri;

/** React Native for the browser draws each picture three times until it is there; this, once. */
export function Picture(all: PictureProps) {
  const { source, fallback, resizeMode = 'cover', tintColor, style, onLoad, ...props } = all;
  const { width, height } = source as { width?: number; height?: number };
  const spare = getAddress(fallback) ?? nothing;
  const uri = getAddress(source) || getAddress(fallback);
  const { isBroken, noteBroken } = useBrokenPicture(uri);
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
    src: isBroken ? spare : uri,
    draggable: false,
    onError: ({ currentTarget }: SyntheticEvent<HTMLImageElement>) => {
      const isSpare = currentTarget.getAttribute('src') === spare;
      if (isSpare) currentTarget.src = nothing;
      else noteBroken();
    },
    onLoad:
      onLoad &&
      (({ currentTarget }: SyntheticEvent<HTMLImageElement>) =>
        onLoad({ width: currentTarget.naturalWidth, height: currentTarget.naturalHeight })),
    ...props,
    style: [styles.picture, size, style, { objectFit: resizeMode } as ImageStyle],
  });
}

const styles = StyleSheet.create({
  /** As any view: only its styles say how large it is, and what comes later lies above it. */
  picture: {
    position: 'relative',
    zIndex: 0,
    flexShrink: 0,
    minWidth: 0,
    minHeight: 0,
    boxSizing: 'border-box',
    borderWidth: 0,
    borderStyle: 'solid',
    contain: 'size',
  } as ImageStyle,
  shape: { maskPosition: 'center', maskRepeat: 'no-repeat' } as ImageStyle,
});
