// Written by tools/artwork: change it there.
import type { ImageSourcePropType } from 'react-native';

/**
 * The numbers start at 1 and the ranges differ: faces run to 4, medals to 3. A rank of 4 therefore
 * has a face but no medal, and imgMedal4 would read as undefined.
 */
const images = {
  imgFace1: require('./quiz/img_face_1.png'),
  imgFace2: require('./quiz/img_face_2.png'),
  imgFace3: require('./quiz/img_face_3.png'),
  imgFace4: require('./quiz/img_face_4.png'),
  imgLevelAdvance: require('./quiz/img_level_advance.png'),
  imgLevelBeginner: require('./quiz/img_level_beginner.png'),
  imgLevelIntermediate: require('./quiz/img_level_intermediate.png'),
  imgMedal1: require('./quiz/img_medal_1.png'),
  imgMedal2: require('./quiz/img_medal_2.png'),
  imgMedal3: require('./quiz/img_medal_3.png'),
  quizLeaguesBanner: require('./quiz/quizLeaguesBanner.webp'),
};

/**
 * The numbered keys are separate names to the compiler, not a list.
 */
export const quizImages: Readonly<Record<keyof typeof images, ImageSourcePropType>> = images;
