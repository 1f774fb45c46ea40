// Written by tools/artwork: change it there.
/* eslint-disable @typescript-eslint/no-require-imports */
import type { ImageSourcePropType } from 'react-native';

const images = { icInvite: require('./landingpage/ic_invite.png') };

export const landingpageImages: Readonly<Record<keyof typeof images, ImageSourcePropType>> = images;
