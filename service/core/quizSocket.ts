import type { Player } from '../accounts/state';
import type { Answer } from './answers';
import type { Moment } from './area';
import type { Id, Language } from './records';

/** One player's socket in one live quiz. Quiz and player come from the handshake, never from payloads. */
export type QuizSeat = Moment & {
  user: Player;
  quizId: Id;
  /** The play of a league that this socket belongs to. */
  leaguePlayId?: Id;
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
  events?: Record<string, (seat: QuizSeat, payload: Record<string, unknown>) => Answer | undefined>;
};
