import { doGet, withQuery } from '@/core/services/http';
import type { Id, Media } from '@/core/services/records/common';
import { environment } from '@/platform/environment';
import type { GameType } from './gameService';

/** Where a player goes on: their level in each game that they have begun. */
export type ResumeLevels = Partial<Record<GameType, { _id: Id; quizLevel: number }>>;

export type TicTacToeOption = { optionId: Id; optionString: string };

export type TicTacToeQuestion = {
  questionString: string;
  options: TicTacToeOption[];
  correctOptions?: Pick<TicTacToeOption, 'optionId'>[];
  supportingMedias?: Media[];
  answerExplanation?: string;
};

const { VORNELLE_URL_V1 } = environment;

/** The calls that belong to no single kind of game. */
export const practiceGamesService = {
  getAllResumeLevels: () =>
    doGet<{ practiseGamesLevel?: ResumeLevels }>(`${VORNELLE_URL_V1}user/vn/games/level/all/get`),

  getTicTacToeQuestions: (page = 1) =>
    doGet<{ gameQuestions?: TicTacToeQuestion[] }>(
      withQuery(`${VORNELLE_URL_V1}user/game/tic-tac-toe/fetch`, {
        gameType: 'tic_tac_toe',
        page,
      }),
    ),
};
