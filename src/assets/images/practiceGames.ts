// Written by tools/artwork: change it there.
import type { ImageSourcePropType } from 'react-native';

/**
 * The files are spelt in several ways, such as IcHint.png, gtaResume.png and guess_the_logo.webp,
 * so a path can't be derived from its key, and its capitals matter where the file system tells
 * them apart. The sets aren't even either: gta, gtc, gtl, gtm, gts and tf each have a
 * LevelCompleted, a Resume and a mascot picture, while fff and ssc have LevelCompleted alone.
 */
const images = {
  icCharacter: require('./practiceGames/IcCharacter.png'),
  icDelete: require('./practiceGames/IcDelete.png'),
  icHint: require('./practiceGames/IcHint.png'),
  icReveal: require('./practiceGames/IcReveal.png'),
  antonyms: require('./practiceGames/antonyms.webp'),
  fffLevelCompleted: require('./practiceGames/fffLevelCompleted.png'),
  gtaLevelCompleted: require('./practiceGames/gtaLevelCompleted.png'),
  gtaResume: require('./practiceGames/gtaResume.png'),
  gtcLevelCompleted: require('./practiceGames/gtcLevelCompleted.png'),
  gtcResume: require('./practiceGames/gtcResume.png'),
  gtlLevelCompleted: require('./practiceGames/gtlLevelCompleted.png'),
  gtlResume: require('./practiceGames/gtlResume.png'),
  gtmLevelCompleted: require('./practiceGames/gtmLevelCompleted.png'),
  gtmResume: require('./practiceGames/gtmResume.png'),
  gtsLevelCompleted: require('./practiceGames/gtsLevelCompleted.png'),
  gtsResume: require('./practiceGames/gtsResume.png'),
  guessTheCountry: require('./practiceGames/guess_the_country.webp'),
  guessTheLogo: require('./practiceGames/guess_the_logo.webp'),
  guessTheMovie: require('./practiceGames/guess_the_movie.webp'),
  imgMascotGta: require('./practiceGames/img_mascot_gta.png'),
  imgMascotGtc: require('./practiceGames/img_mascot_gtc.png'),
  imgMascotGtl: require('./practiceGames/img_mascot_gtl.png'),
  imgMascotGtm: require('./practiceGames/img_mascot_gtm.png'),
  imgMascotGts: require('./practiceGames/img_mascot_gts.png'),
  imgMascotLevel: require('./practiceGames/img_mascot_level.png'),
  imgMascotTf: require('./practiceGames/img_mascot_tf.png'),
  imgWonCoin: require('./practiceGames/img_won_coin.png'),
  lockedLevel: require('./practiceGames/lockedLevel.png'),
  sscLevelCompleted: require('./practiceGames/sscLevelCompleted.png'),
  synonyms: require('./practiceGames/synonyms.webp'),
  tfLevelCompleted: require('./practiceGames/tfLevelCompleted.png'),
  tfResume: require('./practiceGames/tfResume.png'),
  tictactoe: require('./practiceGames/tictactoe.webp'),
  trueOrFalse: require('./practiceGames/true_or_false.webp'),
};

/**
 * Keys built from a game's prefix need care: with "Resume" added, gta gives gtaResume, but fff
 * gives fffResume, which isn't here and reads as undefined at run time. Written out as a literal,
 * the compiler refuses it.
 */
export const practiceGamesImages: Readonly<Record<keyof typeof images, ImageSourcePropType>> =
  images;
