import type { World } from '../areas';
import type { Stage } from '../core/httpServer';
import { mainSpace, quizSpace, type Io } from '../core/outside';
import type { WorldName } from '../core/seeding';
import { answerKey } from '../quizzes/madeQuiz/answerKey';
import { changeQuiz, type QuizChange } from '../quizzes/madeQuiz/changeQuiz';
import { makeQuiz, type QuizWish } from '../quizzes/madeQuiz/makeQuiz';
import type { Fault, Faults } from './faults';
import type { Terseness } from './terse';

/** What a test may do to a running service, over HTTP or straight on the object. */
export type Levers = {
  /** Sets how far the service's clock is ahead of the machine's. What falls due runs at once. */
  shiftClock: (offsetMs: number) => void;
  /** Lets nothing happen by itself until the next `reset`; `shiftClock` still moves the time. */
  stopClock: () => void;
  /** Begins anew with the seeds of a world; without a name, with those it began with. */
  reset: (world?: WorldName) => void;
  orderFault: (fault: Fault) => void;
  /** Each answer takes so many milliseconds longer; 0 ends that. */
  slowDown: (ms: number) => void;
  /** Puts a quiz into the lists, and says what is right in it. */
  makeQuiz: (wish: QuizWish) => ReturnType<typeof answerKey>;
  /** Moves a quiz to another time, or calls it off. */
  changeQuiz: (change: QuizChange) => void;
  /** Breaks the connection of sockets, as a lost network would; the app connects again by itself. */
  cutSockets: (userId?: string) => void;
  /** Whether a player can be asked for a duel, or called to a quiz, this moment. */
  isConnected: (userId: string) => boolean;
  /** Whether a push message reaches a player this moment; one that is sent before is lost. */
  hearsPushes: (userId: string) => boolean;
};

type Parts = {
  stage: Stage;
  io: Io;
  faults: Faults;
  terseness: Terseness;
  isListening: (pushToken: string) => boolean;
  begin: (name?: WorldName) => World;
};

export const createLevers = (parts: Parts): Levers => {
  const { stage, io, faults, terseness, isListening, begin } = parts;
  return {
    shiftClock: (offsetMs) => {
      stage.world.schedule.clock.offset = offsetMs;
      stage.enter();
      stage.leave();
    },
    stopClock: () => {
      stage.world.schedule.clock.stoppedAt = Date.now();
    },
    reset: (name) => {
      faults.clear();
      terseness.forget();
      io.disconnectSockets(true);
      // The object stays the same: tests and areas hold on to it.
      Object.assign(stage.world, begin(name));
      stage.leave();
    },
    orderFault: faults.order,
    slowDown: faults.slowDown,
    makeQuiz: (wish) => {
      const quiz = makeQuiz(stage.enter(), wish);
      stage.leave();
      return answerKey(quiz, 'en');
    },
    changeQuiz: (change) => {
      changeQuiz(stage.enter(), change);
      stage.leave();
    },
    cutSockets: (userId) => {
      for (const space of [mainSpace, quizSpace]) {
        for (const socket of io.of(space).sockets.values()) {
          if (userId === undefined || socket.data.userId === userId) socket.conn.close();
        }
      }
    },
    isConnected: (userId) =>
      [...io.of(mainSpace).sockets.values()].some(({ data }) => data.userId === userId),
    hearsPushes: (userId) => {
      const tokens = stage.world.accounts.players.get(userId)?.pushTokens ?? [];
      return tokens.some(({ token }) => isListening(token));
    },
  };
};
