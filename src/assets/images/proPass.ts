// Written by tools/artwork: change it there.
import type { ImageSourcePropType } from 'react-native';

/**
 * The emblem and its base are separate files, so a screen that wants both has to draw two images.
 */
const images = {
  imgEmblem: require('./proPass/img_emblem.png'),
  imgEmblemBase: require('./proPass/img_emblem_base.png'),
  imgFriendUpgrades: require('./proPass/img_friend_upgrades.png'),
  imgPlan: require('./proPass/img_plan.png'),
  imgPrizedQuiz: require('./proPass/img_prized_quiz.png'),
  imgSaving: require('./proPass/img_saving.png'),
  imgYouEarn: require('./proPass/img_you_earn.png'),
};

/**
 * Only the keys are taken from the object; the values are widened to image sources.
 */
export const proPassImages: Readonly<Record<keyof typeof images, ImageSourcePropType>> = images;
