// Written by tools/artwork: change it there.
import type { ImageSourcePropType } from 'react-native';

const images = {
  imgArena: require('./arenas/img_arena.png'),
  imgFee: require('./arenas/img_fee.png'),
};

export const arenasImages: Readonly<Record<keyof typeof images, ImageSourcePropType>> = images;
