// Written by tools/artwork: change it there.
import type { ImageSourcePropType } from 'react-native';

/**
 * Metro reads these calls without running them, so a path can't be put together from the key. A
 * file that is gone stops the bundle instead of leaving a hole on a screen. The extension belongs
 * to the path: icNoParticipants is webp while the rest are png.
 */
const images = {
  icAppIcon: require('./general/ic_app_icon.png'),
  icAppIconPro: require('./general/ic_app_icon_pro.png'),
  icCoin3d: require('./general/ic_coin_3d.png'),
  icCoinTopView: require('./general/ic_coin_top_view.png'),
  icExclamation: require('./general/ic_exclamation.png'),
  icGateway: require('./general/ic_gateway.png'),
  icLifeline: require('./general/ic_lifeline.png'),
  icNoParticipants: require('./general/ic_no_participants.webp'),
  icOffer: require('./general/ic_offer.png'),
  icPass: require('./general/ic_pass.png'),
  icPrize: require('./general/ic_prize.png'),
  icPromotionalZelk: require('./general/ic_promotional_zelk.png'),
  icQuizOfTheDay: require('./general/ic_quiz_of_the_day.png'),
  icSticker: require('./general/ic_sticker.png'),
  icTick: require('./general/ic_tick.png'),
  icWallet: require('./general/ic_wallet.png'),
  icZelk: require('./general/ic_zelk.png'),
  imgBannerPlaceholder: require('./general/img_banner_placeholder.png'),
  imgEmptyDark: require('./general/img_empty_dark.png'),
  imgEmptyLight: require('./general/img_empty_light.png'),
  imgNoNotifications: require('./general/img_no_notifications.png'),
  imgNoPeers: require('./general/img_no_peers.png'),
  imgNoTransactions: require('./general/img_no_transactions.png'),
  imgUser: require('./general/img_user.png'),
};

/**
 * require gives a value without a useful type, so this annotation is what makes each entry an
 * image source. Readonly binds the compiler only: it is the same object as above and isn't frozen.
 */
export const generalImages: Readonly<Record<keyof typeof images, ImageSourcePropType>> = images;
