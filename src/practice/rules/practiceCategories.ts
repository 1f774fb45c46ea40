/*
 * Joins each practice category's service name with its title key, its description key, a
 * background and a mascot in one constant table. Nothing here runs beyond building the array, and
 * the type at the end is read off it, so the entries are the single source for both. A `value`
 * can't be derived from its text key: 'sports' goes with textKeys.sport, and 'tech' with
 * textKeys.technology.
 */
import { practiceQuizzesImages as images } from '@/assets/images/practiceQuizzes';
import { textKeys } from '@/texts/textKeys';

/** In the order shown; `value` is the name that the service knows. */
export const practiceCategories = [
  {
    value: 'aptitude',
    name: textKeys.aptitude,
    info: textKeys.aptitudeInfo,
    background: images.aptitudeBg,
    mascot: images.imgAptitude,
  },
  {
    value: 'business',
    name: textKeys.business,
    info: textKeys.businessInfo,
    background: images.businessBg,
    mascot: images.imgBusiness,
  },
  {
    value: 'coding',
    name: textKeys.coding,
    info: textKeys.codingInfo,
    background: images.codingBg,
    mascot: images.imgCoding,
  },
  {
    value: 'culture',
    name: textKeys.culture,
    info: textKeys.cultureInfo,
    background: images.cultureBg,
    mascot: images.imgCulture,
  },
  {
    value: 'entertainment',
    name: textKeys.entertainment,
    info: textKeys.entertainmentInfo,
    background: images.entertainmentBg,
    mascot: images.imgEntertainment,
  },
  {
    value: 'movies and series',
    name: textKeys.moviesAndSeries,
    info: textKeys.moviesAndSeriesInfo,
    background: images.moviesAndSeriesBg,
    mascot: images.imgMoviesAndSeries,
  },
  {
    value: 'puzzle',
    name: textKeys.puzzle,
    info: textKeys.puzzleInfo,
    background: images.puzzleBg,
    mascot: images.imgPuzzle,
  },
  {
    value: 'sports',
    name: textKeys.sport,
    info: textKeys.sportInfo,
    background: images.sportBg,
    mascot: images.imgSport,
  },
  {
    value: 'tech',
    name: textKeys.technology,
    info: textKeys.technologyInfo,
    background: images.technologyBg,
    mascot: images.imgTechnology,
  },
  {
    value: 'travel',
    name: textKeys.travel,
    info: textKeys.travelInfo,
    background: images.travelBg,
    mascot: images.imgTravel,
  },
  {
    value: 'trivia',
    name: textKeys.trivia,
    info: textKeys.triviaInfo,
    background: images.triviaBg,
    mascot: images.imgTrivia,
  },
] as const;

/**
 * A union of the entry types, so an entry added to the array joins it without a change here.
 * Because of `as const`, `value` keeps its literal strings; without it, `value` would widen to
 * plain string and a misspelt category would pass the type check.
 */
export type PracticeCategory = (typeof practiceCategories)[number];
