/*
 * Connects the events of a quiz socket to the functions that handle them. Questions and answers
 * use the same functions as the HTTP calls, so both ways keep the same rules.
 */
import { ok } from '../../core/answers';
import { reading, type QuizSocketHandlers } from '../../core/quizSocket';
import { answerShape, takeAnswer } from './answers';
import { enterLobby, leaveLobby } from './lobby';
import { pulse } from './pulse';
import { askOngoingQuestion } from './questions';
import { compareSessions, endOtherSession } from './sessions';
import { passSticker } from './stickers';

const takesAnswer = reading(answerShape, takeAnswer);

export const quizSocket: QuizSocketHandlers = {
  joined: (seat) => {
    // An older socket of the same device is told to close before the lobby hears of the player.
    compareSessions(seat);
    enterLobby(seat);
  },
  left: leaveLobby,
  pulse,
  events: {
    get_mcq_ongoing_question: reading({}, askOngoingQuestion),
    add_mcq_question_response: takesAnswer,
    add_knockout_mcq_question_response: takesAnswer,
    send_new_sticker: passSticker,
    vornelle_end_active_session: endOtherSession,
    // Acknowledged and otherwise ignored.
    mcq_info_updated: () => ok(),
  },
};
