import { ok, refuse, Rejection, type Answer } from '../../core/answers';
import { languageOf } from '../../core/caller';
import type { QuizSeat, QuizSocketHandlers } from '../../core/quizSocket';
import { readAll, whole, type Read, type Shape } from '../../core/readers';
import { answerShape, takeAnswer } from './answers';
import { enterLobby, leaveLobby } from './lobby';
import { pulse } from './pulse';
import { askLeagueQuestion, askOngoingQuestion } from './questions';
import { compareSessions, endOtherSession } from './sessions';
import { passSticker } from './stickers';

type Sent = Record<string, unknown>;

/** Reads a payload like the body of a call; whoever sends something else is told so. */
const reading =
  <S extends Shape>(shape: S, answer: (seat: QuizSeat, payload: Read<S>) => Answer) =>
  (seat: QuizSeat, payload: Sent): Answer => {
    try {
      return answer(seat, readAll(shape, payload));
    } catch (error) {
      if (error instanceof Rejection) return refuse(error.status);
      throw error;
    }
  };

/** The language may have changed since the socket was opened. */
const inLanguage = (seat: QuizSeat, { language }: Sent): QuizSeat =>
  language === undefined ? seat : { ...seat, language: languageOf(language) };

const takesAnswer = reading(answerShape, takeAnswer);

export const quizSocket: QuizSocketHandlers = {
  joined: (seat) => {
    compareSessions(seat);
    enterLobby(seat);
  },
  left: leaveLobby,
  pulse,
  events: {
    get_mcq_ongoing_question: (seat, sent) => askOngoingQuestion(inLanguage(seat, sent)),
    get_daily_series_mcq_ongoing_question: (seat, sent) =>
      reading({ questionIndex: whole(0, 100) }, (_, { questionIndex }) =>
        askLeagueQuestion(inLanguage(seat, sent), questionIndex),
      )(seat, sent),
    add_mcq_question_response: takesAnswer,
    add_daily_series_mcq_question_response: takesAnswer,
    add_knockout_mcq_question_response: takesAnswer,
    send_new_sticker: passSticker,
    vornelle_end_active_session: endOtherSession,
    mcq_info_updated: () => ok(),
  },
};
