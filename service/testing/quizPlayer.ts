import { io, type Socket } from 'socket.io-client';
import { decipher, encipher } from '../core/ciphers';
import type { Option } from '../questions/question';
import type { Service } from '../startService';
import type { Client, Reply } from './client';

type Way = 'socket' | 'http';

type Choice = {
  /** Reads the enciphered solution as the app does. `both` is a right and a wrong option. */
  pick: 'right' | 'wrong' | 'both' | 'nothing';
  /** What the app would claim; the service decides whether the answer is right. */
  marks?: number;
  lifeline?: string;
};

const idsOf = (options: Option[]) => options.map(({ optionId }) => optionId);

/** Keeps what a socket hears, so that a test cannot come too late for it. */
const listenTo = (socket: Socket) => {
  type Heard = { event: string; payload: Reply['data'] };
  const kept: Heard[] = [];
  const waiting: { event: string; resolve: (payload: Reply['data']) => void }[] = [];
  const take = (heard: Heard) => {
    const place = waiting.findIndex(({ event }) => event === heard.event);
    if (place < 0) kept.push(heard);
    else waiting.splice(place, 1)[0].resolve(heard.payload);
  };
  socket.onAny((event: string, payload) => take({ event, payload }));
  socket.on('disconnect', (payload) => take({ event: 'disconnect', payload }));
  return (event: string) =>
    new Promise<Reply['data']>((resolve) => {
      const place = kept.findIndex((heard) => heard.event === event);
      if (place < 0) waiting.push({ event, resolve });
      else resolve(kept.splice(place, 1)[0].payload);
    });
};

/** Plays a quiz as the app does, over its socket or over HTTP. */
export const quizPlayer = (service: Service, client: Client, mcqId: string) => {
  const { userId, userName } = client.by;
  let socket: Socket | undefined;

  const connect = async (auth: object = {}) => {
    const opened = io(`${service.url}/mcq/new`, {
      transports: ['websocket'],
      forceNew: true,
      reconnectionDelay: 20,
      auth: { userId, userName, token: client.token, deviceId: 'phone', mcqId, ...auth },
    });
    socket = opened;
    /** Resolves with the next payload of an event. */
    const hear = listenTo(opened);
    await new Promise((resolve, reject) => {
      opened.once('connect', () => resolve(undefined));
      opened.once('connect_error', reject);
    });
    return { socket: opened, hear };
  };

  const keyOf = (questionId: string) => questionId.slice(0, 8) + userId.slice(0, 8);

  const ask = async (way: Way = 'socket'): Promise<Reply> =>
    way === 'socket' && socket
      ? socket.emitWithAck('get_mcq_ongoing_question', { language: 'en' })
      : client.put('/v2/api/user/mcq/ongoing/question/get', { mcqId, language: 'en' });

  const picksFor = (question: Reply['data'], pick: Choice['pick']): string[] => {
    const solution = Object(decipher(question.correctOptions, keyOf(question.questionId)));
    const right = idsOf(solution.options);
    const wrong = idsOf(question.options).filter((id) => !right.includes(id));
    return {
      right,
      wrong: wrong.slice(0, 1),
      both: [...wrong.slice(0, 1), ...right],
      nothing: [],
    }[pick];
  };

  /** Answers the question of a reply; `flippedWith` names the one that it came for. */
  const answer = (
    question: Reply['data'],
    { pick, marks = 800, lifeline }: Choice,
    { way = 'socket' as Way, flippedWith = undefined as string | undefined } = {},
  ): Promise<Reply> => {
    const sent = {
      mcqId,
      attemptedQuestionId: question.questionId,
      selectedOptionIds: picksFor(question, pick),
      encryptedMarksScored: encipher(
        {
          totalTimeTakenInSeconds: marks,
          marksScored: marks,
          redeemedLifeLine: lifeline,
          flippedWithQuestionId: flippedWith,
        },
        keyOf(question.questionId),
      ),
    };
    return way === 'socket' && socket
      ? socket.emitWithAck('add_mcq_question_response', sent)
      : client.post('/v2/api/user/mcq/ongoing/question/participate', sent);
  };

  return { connect, ask, answer, leave: () => socket?.close() };
};

/** Moves the service's clock to a time. */
export const setClock = (service: Service, time: number) => service.shiftClock(time - Date.now());
