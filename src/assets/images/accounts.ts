// Written by tools/artwork: change it there.
import type { ImageSourcePropType } from 'react-native';

/**
 * Each path is a literal because Metro resolves require while it bundles.
 */
const images = {
  imgHeaderDark: require('./accounts/img_header_dark.png'),
  imgHeaderLight: require('./accounts/img_header_light.png'),
};

/**
 * The type takes its keys from the object, so a misspelt picture name fails to compile.
 */
export const accountsImages: Readonly<Record<keyof typeof images, ImageSourcePropType>> = images;
