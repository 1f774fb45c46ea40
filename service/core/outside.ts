import type { DefaultEventsMap, Server, Socket } from 'socket.io';
import { addressed } from './addresses';
import type { Id } from './records';
import type { MainEvents, QuizEvents } from './socketEvents';

export type PushMessage = {
  title: string;
  body?: string;
  /** Decides the channel and the screen that a press opens. */
  flow: string;
  clickAction: 'mcq' | 'pass';
  postId?: Id;
  mcqId?: Id;
  notificationPreviewUrl?: string;
  bannerImageUrl?: string;
};

export type QuizConnection = { socketId: string; userId: Id; deviceId: string };

/** All ways in which the service speaks first. */
export type Outside = {
  toUser: <E extends keyof MainEvents>(userId: Id, event: E, payload: MainEvents[E]) => void;
  /** To everybody in a quiz; `except` names a user who should not get it. */
  toQuiz: <E extends keyof QuizEvents>(
    quizId: Id,
    event: E,
    payload: QuizEvents[E],
    except?: Id,
  ) => void;
  toQuizSocket: <E extends keyof QuizEvents>(
    socketId: string,
    event: E,
    payload: QuizEvents[E],
  ) => void;
  /** Everybody whose quiz socket is open, in the order in which they came. */
  quizConnections: (quizId: Id) => QuizConnection[];
  closeQuizSocket: (socketId: string) => void;
  /** How many main sockets a user has open: above 0 the player can be reached now. */
  connectionCount: (userId: Id) => number;
  /** Ends the connections of a user, or only those of one device. */
  disconnect: (userId: Id, deviceId?: string) => void;
  push: (pushToken: string, message: PushMessage) => void;
};

export const mainSpace = '/connect';
export const quizSpace = '/mcq/new';

type SocketData = { userId: Id; deviceId: string; quizId?: Id; origin: string };

type Events = DefaultEventsMap;
export type Io = Server<Events, Events, Events, SocketData>;
export type OpenSocket = Socket<Events, Events, Events, SocketData>;

export const createOutside = (io: Io, push: Outside['push']): Outside => {
  const mainSockets = (userId: Id) =>
    [...io.of(mainSpace).sockets.values()].filter(({ data }) => data.userId === userId);
  const quizSockets = (quizId: Id) =>
    [...io.of(quizSpace).sockets.values()].filter(({ data }) => data.quizId === quizId);

  return {
    toUser: (userId, event, payload) => {
      for (const socket of mainSockets(userId)) {
        socket.emit(event, addressed(payload, socket.data.origin));
      }
    },
    toQuiz: (quizId, event, payload, except) => {
      for (const socket of quizSockets(quizId)) {
        if (socket.data.userId === except) continue;
        socket.emit(event, addressed(payload, socket.data.origin));
      }
    },
    toQuizSocket: (socketId, event, payload) => {
      const socket = io.of(quizSpace).sockets.get(socketId);
      socket?.emit(event, addressed(payload, socket.data.origin));
    },
    quizConnections: (quizId) =>
      quizSockets(quizId).map(({ id, data }) => ({
        socketId: id,
        userId: data.userId,
        deviceId: data.deviceId,
      })),
    closeQuizSocket: (socketId) => {
      io.of(quizSpace).sockets.get(socketId)?.disconnect(true);
    },
    connectionCount: (userId) => mainSockets(userId).length,
    disconnect: (userId, deviceId) => {
      for (const space of [mainSpace, quizSpace]) {
        for (const socket of io.of(space).sockets.values()) {
          const isTheirs = socket.data.userId === userId;
          const isThatDevice = deviceId === undefined || socket.data.deviceId === deviceId;
          if (isTheirs && isThatDevice) socket.disconnect(true);
        }
      }
    },
    push,
  };
};

/** For seeds and for tests of rules: nobody is there to hear. */
export const nobodyOutside: Outside = {
  toUser: () => undefined,
  toQuiz: () => undefined,
  toQuizSocket: () => undefined,
  quizConnections: () => [],
  closeQuizSocket: () => undefined,
  connectionCount: () => 0,
  disconnect: () => undefined,
  push: () => undefined,
};
