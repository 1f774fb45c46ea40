import { io, type Socket } from 'socket.io-client';
import { decipher, encipher } from '../core/ciphers';
import type { Option } from '../questions/question';
import type { Service } from '../startService';
import type { Client, Reply } from './client';

type Way = 'socket' | 'http';

type Choice = {
  /** `right` reads the enciphered solution as the app does; a list holds option ids. */
  pick: 'right' | 'wrong' | 'nothing' | string[];
  /** What the app would claim; the service decides whether the answer is right. */
  marks?: number;
  lifeline?: string;
};

const idsOf = (options: Option[]) => options.map(({ optionId }) => optionId);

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
    await new Promise((resolve, reject) => {
      opened.once('connect', () => resolve(undefined));
      opened.once('connect_error', reject);
    });
    return opened;
  };

  const keyOf = (questionId: string) => questionId.slice(0, 8) + userId.slice(0, 8);

  const ask = async (way: Way = 'socket'): Promise<Reply> =>
    way === 'socket' && socket
      ? socket.emitWithAck('get_mcq_ongoing_question', { language: 'en' })
      : client.put('/v2/api/user/mcq/ongoing/question/get', { mcqId, language: 'en' });

  const picksFor = (question: Reply['data'], pick: Choice['pick']): string[] => {
    const { options } = Object(decipher(question.correctOptions, keyOf(question.questionId)));
    if (pick === 'right') return idsOf(options);
    if (pick === 'nothing') return [];
    if (pick !== 'wrong') return pick;
    const right = idsOf(options);
    return idsOf(question.options)
      .filter((id) => !right.includes(id))
      .slice(0, 1);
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
