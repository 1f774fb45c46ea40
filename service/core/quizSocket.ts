import type { Player } from '../accounts/state';
import { refuse, Rejection, type Answer } from './answers';
import type { Moment } from './area';
import { languageOf } from './caller';
import { readAll, type Read, type Shape } from './readers';
import type { Id, Language } from './records';

type Payload = Record<string, unknown>;

/** One player's socket in one live quiz. Quiz and player come from the handshake, never from payloads. */
export type QuizSeat = Moment & {
  user: Player;
  quizId: Id;
  /** All that the app said when it opened the socket. */
  opening: Record<string, unknown>;
  deviceId: string;
  language: Language;
  socketId: string;
  origin: string;
};

export type QuizSocketHandlers = {
  joined?: (seat: QuizSeat) => void;
  left?: (seat: QuizSeat) => void;
  /** Comes twice a second for every quiz with an open socket; `since` is the time of the last one. */
  pulse?: (moment: Moment, quizId: Id, since: number) => void;
  /** By event name. The answer is the acknowledgement; without one the event is not acknowledged. */
  events?: Record<string, (seat: QuizSeat, payload: Payload) => Answer | undefined>;
};

/**
 * Reads a payload like the body of a call; whoever sends something else is told so. The language may
 * have changed since the socket was opened.
 */
export const reading =
  <S extends Shape>(shape: S, answer: (seat: QuizSeat, payload: Read<S>) => Answer) =>
  (seat: QuizSeat, payload: Payload): Answer => {
    const language = payload.language === undefined ? seat.language : languageOf(payload.language);
    try {
      return answer({ ...seat, language }, readAll(shape, payload));
    } catch (error) {
      if (error instanceof Rejection) return refuse(error.status);
      throw error;
    }
  };
