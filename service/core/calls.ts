import type { Player, Session } from '../accounts/state';
import { unauthorized, type Answer } from './answers';
import { tell, type Moment } from './area';
import { readAll, type Read, type Shape } from './readers';
import type { Language } from './records';
import { answerOnce } from './repeats';

type Caller = Moment & {
  language: Language;
  deviceId?: string;
  /** The client's own name for itself, such as "vornelle_android". */
  source: string;
  /** The address under which the caller reached the service. */
  origin: string;
  /** The caller's own name for the request: a repeat bears the same. */
  requestKey?: string;
};
type Visitor = Caller & { user?: Player; session?: Session };
type SignedIn = Caller & { user: Player; session: Session };

export type Incoming = Visitor & { sent: Record<string, unknown> };

export type Call = {
  method: 'GET' | 'POST' | 'PUT';
  url: string;
  who: 'anyone' | 'signedIn' | 'local';
  run: (incoming: Incoming) => Replying | undefined;
};

type Replying = Answer | Promise<Answer>;

const callsOf = <C, P extends string>(
  who: Call['who'],
  urlOf: (path: P) => string,
  admit: (incoming: Incoming) => C,
) => {
  const sending =
    (method: 'POST' | 'PUT') =>
    <S extends Shape>(
      path: P,
      shape: S,
      answer: (call: C & { body: Read<S> }) => Replying,
    ): Call => ({
      method,
      url: urlOf(path),
      who,
      run: (incoming) =>
        answerOnce(incoming, () =>
          answer({ ...admit(incoming), body: readAll(shape, incoming.sent) }),
        ),
    });
  return {
    /**
     * Parts of the path that begin with a colon are read like query values. Several areas can answer at
     * one address: who does not know the thing that is asked for returns nothing, and the next is asked.
     */
    get: <S extends Shape>(
      path: P,
      shape: S,
      answer: (call: C & { query: Read<S> }) => Replying | undefined,
    ): Call => ({
      method: 'GET',
      url: urlOf(path),
      who,
      run: (incoming) => answer({ ...admit(incoming), query: readAll(shape, incoming.sent) }),
    }),
    post: sending('POST'),
    put: sending('PUT'),
  };
};

type ServicePath = `v${1 | 2} ${string}`;
const serviceUrl = (path: ServicePath) => `/${path.replace(' ', '/api/')}`;

const asSignedIn = (incoming: Incoming): SignedIn => {
  const { user, session } = incoming;
  if (!user || !session) throw unauthorized('nobody is signed in');
  tell(incoming, 'appUsed', { userId: user._id });
  return { ...incoming, user, session };
};

/** `anyone.get('v1 path/of/the/call', { keys it reads }, ({ query }) => ok(…))` */
export const anyone = callsOf<Visitor, ServicePath>('anyone', serviceUrl, (incoming) => incoming);
/** The same with `user`; without a valid token the caller gets 401. */
export const signedIn = callsOf<SignedIn, ServicePath>('signedIn', serviceUrl, asSignedIn);
/** Helpers for developers and tests: there only with the controls on, and only for this machine. */
export const local = callsOf<Incoming, `/dev/${string}`>(
  'local',
  (path) => path,
  (call) => call,
);

/** One call for each address. */
export const joinCalls = (calls: Call[]): Call[] => {
  const joined = new Map<string, Call>();
  for (const call of calls) {
    const address = `${call.method} ${call.url}`;
    const first = joined.get(address);
    if (first && call.method !== 'GET') throw new Error(`Two areas answer ${address}`);
    const run: Call['run'] = (incoming) => first?.run(incoming) ?? call.run(incoming);
    joined.set(address, { ...call, run });
  }
  return [...joined.values()];
};
