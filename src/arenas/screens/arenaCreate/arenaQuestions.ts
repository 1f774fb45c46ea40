/*
 * Gives the dialog of each question its text keys, which are translated only when shown; the one
 * without a cancel key offers just the confirmation.
 */
import { textKeys } from '@/texts/textKeys';

/** The questions that the host may be asked before an arena is created. */
export const arenaQuestions = {
  success: {
    header: textKeys.creatingQuizArena,
    body: textKeys.creatingArenaLobbyConfirmationText,
    cancel: textKeys.noIWantToModify,
    confirm: textKeys.yesPayAndCreate,
  },
  buyZelks: {
    header: textKeys.yourZelkBalanceIsTooLow,
    body: textKeys.cannotCreateZelksArenaText,
    cancel: textKeys.cancel,
    confirm: textKeys.buyZelks,
  },
  lobbyActive: {
    header: textKeys.alreadyActiveQuizArena,
    body: textKeys.alreadyActiveQuizArenaText,
    cancel: undefined,
    confirm: textKeys.goToArenaLobby,
  },
};

/**
 * Taken from the keys above, so a new question there is allowed here too.
 */
export type ArenaQuestion = keyof typeof arenaQuestions;
