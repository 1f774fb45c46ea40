// Written by tools/artwork: change it there.
import type { ImageSourcePropType } from 'react-native';

const images = { bgChallenge: require('./challenge/bg_challenge.webp') };

export const challengeImages: Readonly<Record<keyof typeof images, ImageSourcePropType>> = images;
