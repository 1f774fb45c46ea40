import { appConfig } from '@/core/config/appConfig';
import { statusString } from '@/core/config/statusString';
import { isFilled } from '@/core/kit/isFilled';
import { serverClock } from '@/core/kit/serverClock';
import { withoutEmpties } from '@/core/kit/withoutEmpties';
import { connection } from '@/platform/connection';
import { environment } from '@/platform/environment';
import { startStopwatch } from '@/platform/stopwatch';
import { appState, type UserInfo } from './appState';
import { logger } from './logger';
import { signInRenewal } from './signInRenewal';

/** What the service answers. `Beside` are members that stand beside `data`. */
export type ApiResponse<Data = unknown, Beside = unknown> = {
  code: number;
  status: string;
  data?: Data;
  message?: string;
  /** Items of a list, over all pages. */
  total?: number;
} & Beside;

export type Headers = Record<string, string>;
type Query = Record<string, string | number | boolean | null | undefined>;

const PATIENCE = 20_000;
const PATIENCE_FOR_UPLOADS = 120_000;
/**
 * What is older when the player comes back has probably got lost while the phone slept. A write is given as
 * long again, and so is a read that goes out in that moment.
 */
const PATIENCE_ON_RETURN = 2_000;
/** A line that breaks so soon is worth a second try at once; after a longer silence the player decides. */
const SOON = 6_000;
const MOMENT = 400;
const A_WHILE = 30_000;

const { success, failure, not_found } = statusString;

const noAnswer: ApiResponse<never> = Object.freeze({ code: 200, status: not_found });

/** Whether the service has said nothing: no connection, a time-out, a gateway in between. */
export const isNoAnswer = (reply: object) => reply === noAnswer;

let latest: object = {};
/** Since when nothing has been answered any more. */
let downSince = Infinity;
let writes = 0;

/** How often something has been changed, as far as that is known. */
export const countWrites = () => writes;

/** Whether the last request got no answer: a failure now is probably for want of a connection. */
export const isCutOff = () => isNoAnswer(latest);

/** In place of an answer that only the player who has gone could get. */
export const lapsed: ApiResponse<never> = Object.freeze({ code: 401, status: 'unauthorized' });

/** Whether the service did not know the player's sign-in any more, and it could not be renewed. */
export const hasLapsed = (reply: object) => reply === lapsed;

type Status = (typeof statusString)[keyof typeof statusString];

const general: readonly string[] = [success, failure, not_found];
const isReason = (status: string) =>
  !general.includes(status) && (Object.values(statusString) as string[]).includes(status);

/** Numbers beyond those of HTTP are the service's own, for what it has to say. */
const isTrouble = (code: number) => code === 429 || (code >= 500 && code < 600);

/** A refusal says what it is. "failure" and no more does not, nor does a gateway that refuses in words of its own. */
const isStumble = ({ code, status, message, data }: ApiResponse) =>
  status === '' ? code >= 400 : status === failure && !message && data === undefined;

/**
 * Whether the reply settles what was asked. Silence does not, nor does a lapsed sign-in or the word of
 * a service that has stumbled, is broken or overrun; a reason that we know does, whatever code it comes with.
 */
export const hasAnswered = (reply: ApiResponse) =>
  !isNoAnswer(reply) &&
  !hasLapsed(reply) &&
  !isStumble(reply) &&
  (!isTrouble(reply.code) || isReason(reply.status));

/** Whether the service has said how it stands with the thing itself: a refused sign-in tells nothing about that. */
export const saysHowItStands = (reply: ApiResponse) => hasAnswered(reply) && reply.code !== 401;

/**
 * A yes is not one word. Of each reply only that is read which the service promises for the call; the rest
 * may say anything, or be absent. A call of which more is promised than the status says so where it stands,
 * and its callers find `success` for every yes.
 */
const asYes = <Reply extends ApiResponse>(reply: Reply, isYes: boolean): Reply =>
  isYes && saysHowItStands(reply) ? { ...reply, status: success } : reply;

/** For calls of which nothing is promised but an answer: each is a yes, save "failure" and the refusals named. */
export const yesUnless =
  (...refusals: readonly Status[]) =>
  <Reply extends ApiResponse>(reply: Reply): Reply =>
    asYes(reply, !([failure, ...refusals] as readonly string[]).includes(reply.status));

/** For calls that are asked for their data: with it the reply is a yes, whatever its status. */
export const yesWithData = <Reply extends ApiResponse>(reply: Reply): Reply =>
  asYes(reply, reply.data !== undefined);

/**
 * How it stands with a thing that the service was asked for. gone: it knows no such thing. failed: it has
 * not answered, so it may be asked again.
 */
export function findIn<Data>(reply: ApiResponse<Data>): Found<Data> {
  if (reply.status === success && isFilled(reply.data)) return { phase: 'ready', data: reply.data };
  return { phase: saysHowItStands(reply) ? 'gone' : 'failed' };
}

type Found<Data> = { phase: 'ready'; data: Data } | { phase: 'gone' | 'failed'; data?: undefined };

/** The reply with a part of its data, or what is made of it, in place of the whole. */
export function withData<Data, Part>(
  reply: ApiResponse<Data>,
  pick: (data: Data) => Part | undefined,
): ApiResponse<Part> {
  // Without data it must stay the very reply that `isNoAnswer` knows.
  if (!reply.data) return reply as ApiResponse<never>;
  const data = isFilled(reply.data) ? pick(reply.data) : undefined;
  // Some calls bring what was looked for under another status.
  return data === undefined ? { ...reply, data } : { ...reply, data, status: success };
}

export const jsonHeaders: Headers = {
  'Content-Type': 'application/json',
  Accept: 'application/json',
};

export const isUserLoggedIn = () => Boolean(appState.getUser()?.token);

type HeaderOptions = { isFormData?: boolean; user?: UserInfo };

/** Headers for the player who is signed in now, or for the one given; a visitor's carry no credentials. */
export function getAuthHeader({
  isFormData = false,
  user = appState.getUser(),
}: HeaderOptions = {}): {
  headers: Headers;
  userId?: string;
  name?: string;
} {
  const { deviceId, language } = appState.get();
  const headers = {
    ...jsonHeaders,
    // Empty: the form brings its own, with the boundary between its parts.
    ...(isFormData && { 'Content-Type': '' }),
    source: appConfig.source,
    'X-Device-Id': deviceId,
    language,
  };
  if (!user?.token || !user.name) return { headers };
  const { userId, name, token } = user;
  return { headers: { ...headers, 'X-Access-Token': token, 'X-Caller-Id': userId }, userId, name };
}

/** Who creates or changes something, as the service's records name it. */
export function author() {
  const user = appState.getUser();
  return { userId: user?.userId ?? '', userName: user?.name ?? '' };
}

export const authorNow = () => ({
  createdAt: new Date(serverClock.now()).toISOString(),
  ...author(),
});

/** The address with its query, percent-encoded, in the order given; absent values are left out. */
export function withQuery(url: string, query: Query) {
  const members = Object.entries(query).flatMap(([name, value]) =>
    value === undefined || value === null ? [] : `${name}=${encodeURIComponent(value)}`,
  );
  if (members.length === 0) return url;
  return `${url}${url.includes('?') ? '&' : '?'}${members.join('&')}`;
}

/** Addresses carry ids and numbers of players in their query: logs do without. */
const withoutQuery = (url: string) => url.split('?')[0];

function logCall(method: string, url: string, body: unknown) {
  if (environment.PRODUCTION) return;
  logger.log(`Adding API call - ${method}: ${withoutQuery(url)}`);
  if (body !== undefined) logger.logAPI(`API payload - ${withoutQuery(url)}`, body);
}

function logReply(url: string, reply: ApiResponse) {
  if (environment.PRODUCTION || !appConfig.isAPILogEnabled) return;
  logger.log(withoutQuery(url), reply);
}

/** Phones hand over a reply that broke off as an empty one. */
const isMeantEmpty = ({ status, headers }: Response) =>
  status === 204 || headers.get('content-length') === '0';

/** Where a service says nothing, its web server may write "OK". Pages come from somebody else. */
const isPlainWord = ({ ok, headers }: Response) =>
  ok && Boolean(headers.get('content-type')?.startsWith('text/plain'));

function parse(text: string, response: Response): unknown {
  try {
    return JSON.parse(text);
  } catch (error) {
    if (isPlainWord(response)) return text;
    throw error;
  }
}

/**
 * The service says the code in the body, too, and a gateway in between does not know that. A number of the
 * service's own says nothing about how the call went.
 */
function readCode(body: object, { status }: Response) {
  const own = 'code' in body ? Number(body.code) : NaN;
  return own >= 100 && own < 600 ? own : status;
}

async function readReply(response: Response): Promise<ApiResponse> {
  const { status: code } = response;
  if (code > 503) throw new Error(`HTTP ${code}`);
  const text = await response.text();
  if (!text && !isMeantEmpty(response)) throw new Error('The reply broke off.');
  if (!text) return { code, status: '' };
  const body = withoutEmpties(parse(text, response));
  const record: object = typeof body === 'object' && body ? body : {};
  const reply = { status: '', ...record, code: readCode(record, response) };
  // Some calls spell it so.
  return reply.status === 'Success' ? { ...reply, status: success } : reply;
}

type Method = 'GET' | 'POST' | 'PUT';
/** read: changes nothing, so it may be sent twice. */
type Kind = 'read' | 'write';
type Request = { method: Method; url: string; headers: Headers; body?: object; kind: Kind };

async function sendOnce(request: Request): Promise<ApiResponse> {
  const { method, url, headers, body, kind } = request;
  const isForm = body instanceof FormData;
  const patience = isForm ? PATIENCE_FOR_UPLOADS : PATIENCE;
  const stop = new AbortController();
  const giveUp = () => stop.abort();
  let isLost = false;
  const sendAgain = () => {
    isLost = true;
    giveUp();
  };
  // It may go out over a connection that died meanwhile: then it is sent once more.
  const isDoubtful = kind === 'read' && connection.isJustBack(PATIENCE_ON_RETURN);
  let timer = isDoubtful ? setTimeout(sendAgain, PATIENCE_ON_RETURN) : setTimeout(giveUp, patience);
  const getAge = startStopwatch();
  const stopListening = connection.onReturn((absence) => {
    const age = getAge();
    if (age <= PATIENCE_ON_RETURN) return;
    if (kind === 'read') return sendAgain();
    // What bears a key is done once, however often its sender asks again.
    const canRepeat = absence === 'long' && 'Idempotency-Key' in headers;
    if (age <= patience && !canRepeat) return;
    // The answer may have come while the phone slept: then it is heard now.
    clearTimeout(timer);
    timer = setTimeout(giveUp, PATIENCE_ON_RETURN);
  });
  logCall(method, url, isForm ? undefined : body);
  try {
    const response = await fetch(url, {
      method,
      headers: Object.fromEntries(Object.entries(headers).filter(([, value]) => value)),
      body: isForm ? body : body && JSON.stringify(body),
      signal: stop.signal,
    });
    const reply = await readReply(response);
    logReply(url, reply);
    return reply;
  } catch (error) {
    logger.log(`In catch block - ${withoutQuery(url)}`, error);
    return isLost ? sendOnce(request) : noAnswer;
  } finally {
    clearTimeout(timer);
    stopListening();
  }
}

/** A service that fails has mostly stumbled, unless it has been away for a while: a read is sent once more. */
async function sendRead(request: Request): Promise<ApiResponse> {
  const isDown = serverClock.elapsed() - downSince > A_WHILE;
  const getAge = startStopwatch();
  const reply = await sendOnce(request);
  const wasLong = isNoAnswer(reply) && getAge() > SOON;
  if (hasAnswered(reply) || isDown || wasLong || connection.isOffline()) return reply;
  await new Promise((resolve) => setTimeout(resolve, MOMENT));
  return sendOnce(request);
}

const sendAsKind = { read: sendRead, write: sendOnce };

/**
 * A request that the service has refused for its sign-in has done nothing: it is sent again, with all
 * that it bore, once the player is signed in anew. Refused all the same, the sign-in is not the reason.
 */
async function send<Reply extends ApiResponse>(request: Request): Promise<Reply> {
  const sentAt = serverClock.elapsed();
  const sendIt = sendAsKind[request.kind];
  const reply = await sendIt(request);
  latest = reply;
  downSince = hasAnswered(reply) ? Infinity : Math.min(downSince, sentAt);
  if (request.kind === 'write') writes += 1;
  const { 'X-Access-Token': token, 'X-Caller-Id': userId } = request.headers;
  if (reply.code !== 401 || !token) return reply as Reply;
  const renewed = await signInRenewal.replace({ userId, token }, sentAt);
  if (renewed === 'valid') return reply as Reply;
  if (!renewed) return lapsed as ApiResponse as Reply;
  const headers = { ...request.headers, 'X-Access-Token': renewed.token };
  latest = await sendIt({ ...request, headers });
  return latest as Reply;
}

// Each always resolves: with the service's own body, or with one reply that `isNoAnswer` knows.

/** Asks for one-time codes, too: those are writes, since a second code makes the first one void. */
export const doGet = <Data = unknown, Beside = unknown>(
  url: string,
  headers: Headers = getAuthHeader().headers,
  kind: Kind = 'read',
) => send<ApiResponse<Data, Beside>>({ method: 'GET', url, headers, kind });

/** For whoever has to see at once that it fails, or that the sign-in is refused. */
export const doGetOnce = <Data = unknown>(url: string, headers: Headers) =>
  sendOnce({ method: 'GET', url, headers, kind: 'read' }) as Promise<ApiResponse<Data>>;

export const doPost = <Data = unknown, Beside = unknown>(
  url: string,
  body: object,
  headers: Headers = getAuthHeader().headers,
  kind: Kind = 'write',
) => send<ApiResponse<Data, Beside>>({ method: 'POST', url, headers, body, kind });

export const doPut = <Data = unknown, Beside = unknown>(
  url: string,
  body: object,
  headers: Headers = getAuthHeader().headers,
  kind: Kind = 'write',
) => send<ApiResponse<Data, Beside>>({ method: 'PUT', url, headers, body, kind });
