// Written by tools/artwork: change it there.
import type { ImageSourcePropType } from 'react-native';

/**
 * The footer banner has a Dark and a Light key, and the caller has to pick; icInvite has a single
 * version.
 */
const images = {
  bgHomeFooterBannerDark: require('./landingpage/bg_home_footer_banner_dark.webp'),
  bgHomeFooterBannerLight: require('./landingpage/bg_home_footer_banner_light.webp'),
  icInvite: require('./landingpage/ic_invite.png'),
};

export const landingpageImages: Readonly<Record<keyof typeof images, ImageSourcePropType>> = images;
