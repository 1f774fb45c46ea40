import type { World } from '../areas';
import type { Stage } from '../core/httpServer';
import { mainSpace, quizSpace, type Io } from '../core/outside';
import type { WorldName } from '../core/seeding';
import { answerKey } from '../quizzes/madeQuiz/answerKey';
import { makeQuiz, type QuizWish } from '../quizzes/madeQuiz/makeQuiz';
import type { Fault, Faults } from './faults';

/** What a test may do to a running service, over HTTP or straight on the object. */
export type Levers = {
  /** Sets how far the service's clock is ahead of the machine's. What falls due runs at once. */
  shiftClock: (offsetMs: number) => void;
  /** Begins anew with the seeds of a world; without a name, with those it began with. */
  reset: (world?: WorldName) => void;
  orderFault: (fault: Fault) => void;
  /** Puts a quiz into the lists, and says what is right in it. */
  makeQuiz: (wish: QuizWish) => ReturnType<typeof answerKey>;
  /** Breaks the connection of sockets, as a lost network would; the app connects again by itself. */
  cutSockets: (userId?: string) => void;
};

type Parts = { stage: Stage; io: Io; faults: Faults; begin: (name?: WorldName) => World };

export const createLevers = ({ stage, io, faults, begin }: Parts): Levers => ({
  shiftClock: (offsetMs) => {
    stage.world.schedule.clock.offset = offsetMs;
    stage.enter();
    stage.leave();
  },
  reset: (name) => {
    faults.clear();
    io.disconnectSockets(true);
    // The object stays the same: tests and areas hold on to it.
    Object.assign(stage.world, begin(name));
    stage.leave();
  },
  orderFault: faults.order,
  makeQuiz: (wish) => {
    const quiz = makeQuiz(stage.enter(), wish);
    stage.leave();
    return answerKey(quiz, 'en');
  },
  cutSockets: (userId) => {
    for (const space of [mainSpace, quizSpace]) {
      for (const socket of io.of(space).sockets.values()) {
        if (userId === undefined || socket.data.userId === userId) socket.conn.close();
      }
    }
  },
});
