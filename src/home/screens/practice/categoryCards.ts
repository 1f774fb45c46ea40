import { practiceQuizzesImages as images } from '@/assets/images/practiceQuizzes';
import { textKeys } from '@/texts/textKeys';

/** Subjects of the practice quizzes, in the words of the service. */
export const categoryCards = [
  {
    _id: 'aptitude',
    name: textKeys.aptitude,
    ground: images.aptitudeBg,
    mascot: images.imgAptitude,
  },
  {
    _id: 'business',
    name: textKeys.business,
    ground: images.businessBg,
    mascot: images.imgBusiness,
  },
  { _id: 'coding', name: textKeys.coding, ground: images.codingBg, mascot: images.imgCoding },
  { _id: 'culture', name: textKeys.culture, ground: images.cultureBg, mascot: images.imgCulture },
  {
    _id: 'entertainment',
    name: textKeys.entertainment,
    ground: images.entertainmentBg,
    mascot: images.imgEntertainment,
  },
  {
    _id: 'movies and series',
    name: textKeys.moviesAndSeries,
    ground: images.moviesAndSeriesBg,
    mascot: images.imgMoviesAndSeries,
  },
  { _id: 'puzzle', name: textKeys.puzzle, ground: images.puzzleBg, mascot: images.imgPuzzle },
  { _id: 'sports', name: textKeys.sport, ground: images.sportBg, mascot: images.imgSport },
  {
    _id: 'tech',
    name: textKeys.technology,
    ground: images.technologyBg,
    mascot: images.imgTechnology,
  },
  { _id: 'travel', name: textKeys.travel, ground: images.travelBg, mascot: images.imgTravel },
  { _id: 'trivia', name: textKeys.trivia, ground: images.triviaBg, mascot: images.imgTrivia },
] as const;

export type CategoryCard = (typeof categoryCards)[number];
