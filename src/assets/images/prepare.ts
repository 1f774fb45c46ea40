// Written by tools/artwork: change it there.
import type { ImageSourcePropType } from 'react-native';

/**
 * fff and kbc each have a banner, while ssc has none and instead brings two SetBuyLogo pictures,
 * one of them for English. imgKbcTile and imgKbcTileCurrent are two files, so a change to the
 * tile's artwork concerns both.
 */
const images = {
  fffBanner: require('./prepare/fff_banner.png'),
  icFffLogo: require('./prepare/ic_fff_logo.png'),
  icKbc: require('./prepare/ic_kbc.png'),
  icKbcLogo: require('./prepare/ic_kbc_logo.png'),
  icSsc: require('./prepare/ic_ssc.png'),
  imgBonusShot: require('./prepare/img_bonus_shot.png'),
  imgCurrentAffairsCard: require('./prepare/img_current_affairs_card.png'),
  imgFffCard: require('./prepare/img_fff_card.png'),
  imgFiftyFifty: require('./prepare/img_fifty_fifty.png'),
  imgFlip: require('./prepare/img_flip.png'),
  imgKbcTile: require('./prepare/img_kbc_tile.png'),
  imgKbcTileCurrent: require('./prepare/img_kbc_tile_current.png'),
  kbcBanner: require('./prepare/kbc_banner.png'),
  sscEnglishSetBuyLogo: require('./prepare/ssc_english_set_buy_logo.png'),
  sscSetBuyLogo: require('./prepare/ssc_set_buy_logo.png'),
};

/**
 * Removing an entry above makes each typed use of its key fail to compile.
 */
export const prepareImages: Readonly<Record<keyof typeof images, ImageSourcePropType>> = images;
