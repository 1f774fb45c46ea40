import { setTimeout as sleep } from 'node:timers/promises';
import type { FastifyInstance } from 'fastify';
import type { Settings } from '../core/area';
import {
  acknowledgedUnread,
  askedForData,
  askedOnce,
  late,
  READS_UNTIL_FAILURE,
  sparseRecords,
  unread,
} from './terseReplies';

type Json = { [member: string]: unknown };

const finder = (paths: string[]) => {
  const ends = paths.map((path) => path.replaceAll('*', '[^/]+')).join('|');
  const pattern = new RegExp(`^/v[12]/api/(?:${ends})$`);
  return (path: string) => pattern.test(path);
};

const isUnread = finder(unread);
const isAskedForData = finder(askedForData);
const isAskedOnce = finder(askedOnce);

const isFilled = (value: unknown): value is Json =>
  typeof value === 'object' && value !== null && Object.keys(value).length > 0;

const drop = (record: Json, [member, ...rest]: string[]) => {
  if (rest.length === 0) delete record[member];
  else drop(Object(record[member]), rest);
};

/** Takes out of the records, however deep they lie, what nobody has promised. */
const thinOut = (value: unknown, callerId: unknown): void => {
  if (typeof value !== 'object' || !value) return;
  const record = value as Json;
  const fitting = sparseRecords.filter(
    ({ has, when }) => has in record && (when?.(record, callerId) ?? true),
  );
  for (const { lacks = [] } of fitting) for (const member of lacks) drop(record, member.split('.'));
  for (const part of Object.values(record)) thinOut(part, callerId);
};

/** Writes an empty record wherever a record is missing. */
const fillUp = (value: unknown): void => {
  if (typeof value !== 'object' || !value) return;
  const record = value as Json;
  for (const part of Object.values(record)) fillUp(part);
  for (const { has, blanks = [] } of sparseRecords) {
    if (has in record) for (const member of blanks) record[member] ??= {};
  }
};

/** A list without an item, alone or among others. */
const isNothing = (data: unknown): boolean =>
  Array.isArray(data) ? data.length === 0 : isFilled(data) && Object.values(data).every(isNothing);

/** The ways to say nothing. A call always keeps to one, so that a fault comes again when one looks for it. */
const emptyReplies = [
  { code: 204, text: '' },
  { code: 200, text: '' },
  { code: 200, text: '{}' },
  { code: 200, text: '{"code":200,"status":"updated"}' },
  { code: 200, text: 'OK', type: 'text/plain' },
];
const emptyReplyTo = (path: string) => emptyReplies[path.length % emptyReplies.length];

/** The show's questions with what the player has answered. */
const showLevel = /user\/kbc\/level\/detail\/get$/;
const answersAQuestion = (name: string) => /question(\/participate|_response)$/.test(name);

/**
 * Lets the service answer with the least that is promised, for as long as the settings say so: what works
 * only with friendly answers is a fault of the app.
 */
export const createTerseness = (settings: Settings) => {
  const answered = new Set<string>();
  const showAnswers = new Map<string, unknown>();
  const replies = new Map<string, number>();
  const counts = { calls: 0, events: 0, reads: 0 };
  const failed = new Set<string>();

  const waitNowAndThen = async (kind: keyof typeof late) => {
    counts[kind] += 1;
    if (counts[kind] % late[kind].each === 0) await sleep(late[kind].ms);
  };

  /** A path fails once for each journey: who asks again is answered. */
  const failsNow = (method: string, path: string) => {
    if (method !== 'GET' || isAskedOnce(path) || failed.has(path)) return false;
    counts.reads += 1;
    if (counts.reads % READS_UNTIL_FAILURE > 0) return false;
    failed.add(path);
    return true;
  };

  /** The app may ask by both roads. The service counts the first answer and refuses the other. */
  const isRepeated = (sent: unknown, userId: unknown) => {
    const { mcqId, dailySeriesMcqId, attemptedQuestionId } = Object(sent);
    const answer = [userId, mcqId, dailySeriesMcqId, attemptedQuestionId].join(' ');
    const isKnown = answered.has(answer);
    answered.add(answer);
    return isKnown;
  };

  /** The answers of a lost run stay on the show's questions. */
  const addOldAnswers = (level: unknown, userId: unknown) => {
    for (const question of Object(level).quiz.questions) {
      const key = `${userId} ${question.questionId}`;
      question.userResponse ??= showAnswers.get(key);
      showAnswers.set(key, question.userResponse);
    }
  };

  /**
   * What is not there is left out in one reply, and stands as an empty record in the next; and of a list it says
   * now that there are no items, now that there is no list.
   */
  const sayNothing = (name: string, reply: Json): Json => {
    const count = (replies.get(name) ?? name.length) + 1;
    replies.set(name, count);
    if (count % 2 > 0) return reply;
    if (isNothing(reply.data)) return { code: 404, status: 'not_found' };
    fillUp(reply.data);
    return reply;
  };

  const shorten = (name: string, reply: Json, sent: unknown, userId: unknown): Json => {
    if (reply.status !== 'success') return reply;
    if (answersAQuestion(name) && isRepeated(sent, userId)) {
      return { code: 200, status: 'question_already_answered' };
    }
    if (showLevel.test(name)) addOldAnswers(reply.data, userId);
    thinOut(reply.data, userId);
    return sayNothing(name, reply);
  };

  const answerCalls = (http: FastifyInstance) => {
    http.addHook('onSend', async (request, reply, payload) => {
      const [path] = request.url.split('?');
      if (!settings.isTerse || typeof payload !== 'string' || !path.includes('/api/'))
        return payload;
      if (failsNow(request.method, path)) {
        reply.code(500).type('application/json');
        return '{"status":"failure"}';
      }
      await waitNowAndThen('calls');
      const answer: Json = JSON.parse(payload);
      const isYes = answer.status === 'success';
      if (isYes && isUnread(path)) {
        const { code, text, type = 'application/json' } = emptyReplyTo(path);
        reply.code(code).type(type);
        return text;
      }
      const short = shorten(path, answer, request.body, request.headers['x-caller-id']);
      if (short.status === 'success' && isAskedForData(path)) short.status = 'fetched';
      return JSON.stringify(short);
    });
  };

  /** What a live quiz's event is acknowledged with. */
  const acknowledge = async (event: string, sent: unknown, reply: Json, userId: unknown) => {
    if (!settings.isTerse) return reply;
    await waitNowAndThen('events');
    const short = shorten(event, reply, sent, userId);
    return event.startsWith('get_') ? { ...short, status: 'fetched' } : short;
  };

  return {
    answerCalls,
    acknowledge,
    /** Such a service calls back without looking, and falls over when there is nobody to call. */
    fallsOver: (event: string, callBack: unknown) =>
      settings.isTerse && acknowledgedUnread.includes(event) && typeof callBack !== 'function',
    /** Each journey finds the same replies late. */
    forget: () => {
      Object.assign(counts, { calls: 0, events: 0, reads: 0 });
      failed.clear();
      answered.clear();
      replies.clear();
      showAnswers.clear();
    },
  };
};

export type Terseness = ReturnType<typeof createTerseness>;
