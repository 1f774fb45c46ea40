/*
 * Describes each kind of game as one record: its texts, routes, service, pictures and the storage
 * for its visitor level. Shared screens take such a record as their family and read from it what
 * differs, so they need no branch per game. Two shapes exist: letter games have a grid and a tile
 * board, statements have neither. The services are created when the module loads, so all users of
 * a family share one.
 */
import type { ImageSourcePropType } from 'react-native';
import { practiceGamesImages as images } from '@/assets/images/practiceGames';
import { routes } from '@/core/config/routes';
import type { PlainRoute } from '@/core/navigation/screens';
import { storageService as storage } from '@/core/services/storage';
import { textKeys } from '@/texts/textKeys';
import type { TextKey } from '@/texts/textKeys';
import type { BoardShape } from '../rules/letterBoard';
import { createGameService } from './gameService';

type RouteKey = keyof typeof routes;
/**
 * Picks the route names that fit a pattern and gives the union of their values. For
 * `guessThe${string}Grid` the name guessTheLogoGrid fits and guessTheLogoQuiz does not, so a new
 * route joins the type by its name alone.
 */
type ScreensOf<Key extends string> = (typeof routes)[Extract<RouteKey, Key>];
export type GridRoute = ScreensOf<`guessThe${string}Grid`>;
export type LetterQuizRoute = ScreensOf<`guessThe${string}Quiz`>;

type Game = {
  /** Its name in events. */
  id: string;
  title: TextKey;
  /**
   * One instance per family, made with two strings of its own; they differ in every record below.
   */
  service: ReturnType<typeof createGameService>;
  ladder: PlainRoute;
  passedLevel: ImageSourcePropType;
  /** The first level, which visitors can play: their answers stay on the phone. */
  visitorLevel: {
    /**
     * Set per family: 10 for most, 6 for the country and movie games.
     */
    questionCount: number;
    /**
     * Typed as unknown, so whoever reads the stored questions has to check or narrow them first.
     */
    read: () => Promise<unknown>;
    /**
     * Like read, it is handed over as a bare function, taken off the storage object. It must
     * therefore work without that object as its `this`.
     */
    write: (questions: unknown) => Promise<unknown>;
  };
};

/** The answers of these are spelt with tiles. */
export type LetterFamily = Game & {
  /** Its questions at a glance. */
  grid: GridRoute;
  quiz: LetterQuizRoute;
  /** Whether its questions are pictures, not words. */
  hasPictures: boolean;
  /**
   * The tile count is part of the family because it differs: the movie game has 18, the other
   * letter games 14.
   */
  board: BoardShape;
};

/** Statements are played one after the other. */
type StatementFamily = Game & { grid?: undefined; quiz: typeof routes.trueAndFalseQuiz };

/** What one kind of game has of its own; all the rest is the same for all. */
export type Family = LetterFamily | StatementFamily;

/**
 * The declared type makes the compiler ask for the grid and the board, and refuse a quiz route
 * that does not fit the letter pattern.
 */
export const guessTheLogo: LetterFamily = {
  id: 'guessTheLogo',
  title: textKeys.guessTheLogo,
  service: createGameService('gtl', 'guess_the_logo'),
  ladder: routes.guessTheLogoLevelSelection,
  grid: routes.guessTheLogoGrid,
  quiz: routes.guessTheLogoQuiz,
  hasPictures: true,
  board: { tileCount: 14 },
  passedLevel: images.gtlLevelCompleted,
  visitorLevel: {
    questionCount: 10,
    read: storage.getPreloginGtlQuestions,
    write: storage.setPreloginGtlQuestions,
  },
};

/**
 * Has no grid, board or hasPictures. Its type fixes grid as undefined, so a check of family.grid
 * tells the two shapes apart and narrows the type.
 */
export const trueOrFalse: StatementFamily = {
  id: 'trueOrFalse',
  title: textKeys.trueAndFalse,
  service: createGameService('taf', 'true_and_false'),
  ladder: routes.trueAndFalseLevelSelection,
  quiz: routes.trueAndFalseQuiz,
  passedLevel: images.tfLevelCompleted,
  visitorLevel: {
    questionCount: 10,
    read: storage.getPreloginTfQuestions,
    write: storage.setPreloginTfQuestions,
  },
};

export const guessTheCountry: LetterFamily = {
  id: 'guessTheCountry',
  title: textKeys.guessTheCountry,
  service: createGameService('gtc', 'guess_the_country'),
  ladder: routes.guessTheCountryLevelSelection,
  grid: routes.guessTheCountryGrid,
  quiz: routes.guessTheCountryQuiz,
  hasPictures: true,
  board: { tileCount: 14 },
  passedLevel: images.gtcLevelCompleted,
  visitorLevel: {
    questionCount: 6,
    read: storage.getPreloginGtcQuestions,
    write: storage.setPreloginGtcQuestions,
  },
};

/**
 * The one family here that sets isTitle on its board, and the one with more than 14 tiles.
 */
export const guessTheMovie: LetterFamily = {
  id: 'guessTheMovie',
  title: textKeys.guessTheMovie,
  service: createGameService('gtm', 'guess_the_movie'),
  ladder: routes.guessTheMovieLevelSelection,
  grid: routes.guessTheMovieGrid,
  quiz: routes.guessTheMovieQuiz,
  hasPictures: true,
  board: { tileCount: 18, isTitle: true },
  passedLevel: images.gtmLevelCompleted,
  visitorLevel: {
    questionCount: 6,
    read: storage.getPreloginGtmQuestions,
    write: storage.setPreloginGtmQuestions,
  },
};

/**
 * Its questions are words, so hasPictures is false, as for the antonyms; the other letter games
 * set it to true.
 */
export const synonyms: LetterFamily = {
  id: 'synonyms',
  title: textKeys.synonyms,
  service: createGameService('syno', 'guess_the_synonym'),
  ladder: routes.guessTheSynonymLevelSelection,
  grid: routes.guessTheSynonymGrid,
  quiz: routes.guessTheSynonymQuiz,
  hasPictures: false,
  board: { tileCount: 14 },
  passedLevel: images.gtsLevelCompleted,
  visitorLevel: {
    questionCount: 10,
    read: storage.getPreloginGtsQuestions,
    write: storage.setPreloginGtsQuestions,
  },
};

/**
 * Differs from the synonyms only in its names, routes, picture and storage. The storage pair must
 * stay its own: sharing one would let the visitor answers of one game overwrite those of the
 * other.
 */
export const antonyms: LetterFamily = {
  id: 'antonyms',
  title: textKeys.antonyms,
  service: createGameService('anto', 'guess_the_antonym'),
  ladder: routes.guessTheAntonymLevelSelection,
  grid: routes.guessTheAntonymGrid,
  quiz: routes.guessTheAntonymQuiz,
  hasPictures: false,
  board: { tileCount: 14 },
  passedLevel: images.gtaLevelCompleted,
  visitorLevel: {
    questionCount: 10,
    read: storage.getPreloginGtaQuestions,
    write: storage.setPreloginGtaQuestions,
  },
};
