/*
 * Keeps one table of the games with levels and derives from it the cards of the page, the ids, the
 * start screens and the cards for resuming. A game added to the table appears in all of these, in
 * the table's order.
 */
import type { ImageSourcePropType } from 'react-native';
import { practiceGamesImages as images } from '@/assets/images/practiceGames';
import { routes } from '@/core/config/routes';
import {
  antonyms,
  guessTheCountry,
  guessTheLogo,
  guessTheMovie,
  synonyms,
  trueOrFalse,
  type Family,
} from '@/games/services/families';
import type { GameType } from '@/games/services/gameService';
import type { ResumeLevels } from '@/games/services/practiceGamesService';
import { textKeys } from '@/texts/textKeys';
import type { GameCard } from '../../parts/GameCards';

type LevelGame = GameCard<string> & {
  family: Family;
  /**
   * The name under which the levels are stored, which is not the id: trueOrFalse has its level
   * under true_and_false.
   */
  gameType: GameType;
  /** Of the card that leads back into the level. */
  ground: ImageSourcePropType;
  mascot: ImageSourcePropType;
};

/** The games with levels, in the order in which they stand on the page. */
const levelGames = [
  {
    id: 'trueOrFalse',
    name: textKeys.trueOrFalse,
    picture: images.trueOrFalse,
    family: trueOrFalse,
    gameType: 'true_and_false',
    ground: images.tfResume,
    mascot: images.imgMascotTf,
  },
  {
    id: 'guessTheLogo',
    name: textKeys.guessTheLogo,
    picture: images.guessTheLogo,
    family: guessTheLogo,
    gameType: 'guess_the_logo',
    ground: images.gtlResume,
    mascot: images.imgMascotGtl,
  },
  {
    id: 'synonyms',
    name: textKeys.synonyms,
    picture: images.synonyms,
    family: synonyms,
    gameType: 'guess_the_synonym',
    ground: images.gtsResume,
    mascot: images.imgMascotGts,
  },
  {
    id: 'antonyms',
    name: textKeys.antonyms,
    picture: images.antonyms,
    family: antonyms,
    gameType: 'guess_the_antonym',
    ground: images.gtaResume,
    mascot: images.imgMascotGta,
  },
  {
    id: 'guessTheMovie',
    name: textKeys.guessTheMovie,
    picture: images.guessTheMovie,
    family: guessTheMovie,
    gameType: 'guess_the_movie',
    ground: images.gtmResume,
    mascot: images.imgMascotGtm,
  },
  {
    id: 'guessTheCountry',
    name: textKeys.guessTheCountry,
    picture: images.guessTheCountry,
    family: guessTheCountry,
    gameType: 'guess_the_country',
    ground: images.gtcResume,
    mascot: images.imgMascotGtc,
  },
] as const satisfies LevelGame[];

/**
 * Tic-tac-toe has no family and no levels, so it joins only here: it gets a card on the page, but
 * never one for resuming.
 */
export const gameCards = [
  ...levelGames,
  { id: 'ttt', name: textKeys.ticTacToe, picture: images.tictactoe },
] as const;

export type GameId = (typeof gameCards)[number]['id'];

/**
 * Of the present ids only ttt is not in levelGames, so the fallback is meant for it alone. Another
 * game added beside it would open the same screen.
 */
export const findStart = (id: GameId) =>
  levelGames.find((game) => game.id === id)?.family.ladder ?? routes.ticTacToeStartScreen;

/** The games in which the player has a level to go on with. */
export const getResumeCards = (levels: ResumeLevels) =>
  levelGames.flatMap((game) => {
    // A game without an entry gets level 0 and is left out, like one whose level is 0. If only
    // guess_the_logo has an entry, with level 3, the result is a single card: the logo game with
    // its _id and quizLevel 3.
    const { _id = '', quizLevel = 0 } = levels[game.gameType] ?? {};
    return quizLevel > 0 ? [{ ...game, _id, quizLevel }] : [];
  });

/**
 * Holds the whole entry of the game besides the level, so a pressed card brings along the family
 * whose screens are to be opened.
 */
export type ResumeCard = ReturnType<typeof getResumeCards>[number];
