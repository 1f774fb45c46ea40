// Written by tools/artwork: change it there.
import type { ImageSourcePropType } from 'react-native';

/**
 * Pointer and stand are separate pictures, and this map has no entry for the wheel itself. The
 * five imgStat keys share a prefix, but each has to be named in full.
 */
const images = {
  imgRating: require('./profile/img_rating.png'),
  imgStatCash: require('./profile/img_stat_cash.png'),
  imgStatLifelines: require('./profile/img_stat_lifelines.png'),
  imgStatPlayed: require('./profile/img_stat_played.png'),
  imgStatWon: require('./profile/img_stat_won.png'),
  imgStatZelks: require('./profile/img_stat_zelks.png'),
  imgWheelPointer: require('./profile/img_wheel_pointer.png'),
  imgWheelStand: require('./profile/img_wheel_stand.png'),
};

/**
 * Callers get the picture's source, not its path.
 */
export const profileImages: Readonly<Record<keyof typeof images, ImageSourcePropType>> = images;
