import type { Socket } from 'socket.io-client';
import { decipher, encipher } from '../core/ciphers';
import type { Option } from '../questions/question';
import { samplePicks, type Picks } from '../quizzes/rules/solution';
import type { Service } from '../startService';
import type { Address, Client, Reply } from './client';
import { openSocket } from './openSocket';

type Way = 'socket' | 'http';

type Choice = {
  /** Reads the enciphered solution as the app does. `both` is a right and a wrong option. */
  pick: 'right' | 'wrong' | 'both' | 'nothing';
  /** What the app would claim; the service decides whether the answer is right. */
  marks?: number;
  lifeline?: string;
};

const idsOf = (options: Option[]) => options.map(({ optionId }) => optionId);

/** Plays a quiz as the app does, over its socket or over HTTP. */
export const quizPlayer = (service: Address, client: Client, mcqId: string) => {
  const { userId } = client.by;
  let socket: Socket | undefined;
  let answerEvent = 'add_mcq_question_response';

  const connect = async (auth: { dailySeriesMcqId?: string; deviceId?: string } = {}) => {
    if (auth.dailySeriesMcqId) answerEvent = 'add_daily_series_mcq_question_response';
    const opened = await openSocket(service, client, '/mcq/new', { mcqId, ...auth });
    socket = opened.socket;
    return opened;
  };

  const keyOf = (questionId: string) => questionId.slice(0, 8) + userId.slice(0, 8);

  const ask = async (way: Way = 'socket'): Promise<Reply> =>
    way === 'socket' && socket
      ? socket.emitWithAck('get_mcq_ongoing_question', { language: 'en' })
      : client.put('/v2/api/user/mcq/ongoing/question/get', { mcqId, language: 'en' });

  const picksFor = (question: Reply['data'], pick: Choice['pick']): Picks => {
    if (pick === 'nothing') return { picked: [] };
    // Orders, numbers and words are not picked from the options.
    if (question.questionTypes.some((type: string) => !type.endsWith('reveal'))) {
      return samplePicks(question.questionId, pick === 'right');
    }
    const solution = Object(decipher(question.correctOptions, keyOf(question.questionId)));
    const right = idsOf(solution.options);
    const wrong = idsOf(question.options).filter((id) => !right.includes(id));
    const picked = {
      right,
      wrong: wrong.slice(0, 1),
      both: [...wrong.slice(0, 1), ...right],
    }[pick];
    return { picked };
  };

  /** Answers the question of a reply; `flippedWith` names the one that it came for. */
  const answer = (
    question: Reply['data'],
    { pick, marks = 800, lifeline }: Choice,
    { way = 'socket' as Way, flippedWith = undefined as string | undefined } = {},
  ): Promise<Reply> => {
    const { picked, number, words } = picksFor(question, pick);
    const sent = {
      mcqId,
      attemptedQuestionId: question.questionId,
      selectedOptionIds: picked,
      encryptedMarksScored: encipher(
        {
          totalTimeTakenInSeconds: marks,
          marksScored: marks,
          redeemedLifeLine: lifeline,
          flippedWithQuestionId: flippedWith,
          selectedNumberFromRange: number,
          selectedJumbleWordsSequence: words,
        },
        keyOf(question.questionId),
      ),
    };
    return way === 'socket' && socket
      ? socket.emitWithAck(answerEvent, sent)
      : client.post('/v2/api/user/mcq/ongoing/question/participate', sent);
  };

  return { connect, ask, answer, leave: () => socket?.close() };
};

/** Moves the service's clock to a time. */
export const setClock = (service: Service, time: number) => service.shiftClock(time - Date.now());
