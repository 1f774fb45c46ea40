// Written by tools/artwork: change it there.
import type { ImageSourcePropType } from 'react-native';

/**
 * Every topic comes as a pair, with the topic first in one key and last in the other: travel has
 * travelBg and imgTravel, moviesAndSeries has moviesAndSeriesBg and imgMoviesAndSeries. A new
 * topic needs both entries. defaultPracticeQuiz and imgAddImage stand outside the pairs.
 */
const images = {
  aptitudeBg: require('./practiceQuizzes/aptitudeBg.png'),
  businessBg: require('./practiceQuizzes/businessBg.png'),
  codingBg: require('./practiceQuizzes/codingBg.png'),
  cultureBg: require('./practiceQuizzes/cultureBg.png'),
  defaultPracticeQuiz: require('./practiceQuizzes/default_practice_quiz.png'),
  entertainmentBg: require('./practiceQuizzes/entertainmentBg.png'),
  imgAddImage: require('./practiceQuizzes/img_add_image.png'),
  imgAptitude: require('./practiceQuizzes/img_aptitude.png'),
  imgBusiness: require('./practiceQuizzes/img_business.png'),
  imgCoding: require('./practiceQuizzes/img_coding.png'),
  imgCulture: require('./practiceQuizzes/img_culture.png'),
  imgEntertainment: require('./practiceQuizzes/img_entertainment.png'),
  imgMoviesAndSeries: require('./practiceQuizzes/img_moviesAndSeries.png'),
  imgPuzzle: require('./practiceQuizzes/img_puzzle.png'),
  imgSport: require('./practiceQuizzes/img_sport.png'),
  imgTechnology: require('./practiceQuizzes/img_technology.png'),
  imgTravel: require('./practiceQuizzes/img_travel.png'),
  imgTrivia: require('./practiceQuizzes/img_trivia.png'),
  moviesAndSeriesBg: require('./practiceQuizzes/moviesAndSeriesBg.png'),
  puzzleBg: require('./practiceQuizzes/puzzleBg.png'),
  sportBg: require('./practiceQuizzes/sportBg.png'),
  technologyBg: require('./practiceQuizzes/technologyBg.png'),
  travelBg: require('./practiceQuizzes/travelBg.png'),
  triviaBg: require('./practiceQuizzes/triviaBg.png'),
};

/**
 * A topic that arrives as a plain string may have no entry here, and the lookup then gives
 * undefined, so the caller needs a picture to fall back on.
 */
export const practiceQuizzesImages: Readonly<Record<keyof typeof images, ImageSourcePropType>> =
  images;
