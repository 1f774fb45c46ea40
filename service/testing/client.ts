import { request } from 'node:http';
import { demoPlayers } from '../accounts/demoPlayers';
import { areas } from '../areas';
import { emptyWorld } from '../core/seeding';
import { afterRestart } from '../core/worldFile';
import { startService, type Service, type ServiceOptions } from '../startService';

/**
 * A service as tests want it: with controls, without a file, silent. Whatever a test has made of the
 * world has to outlive a restart.
 */
export const startTestService = async (options: ServiceOptions = {}): Promise<Service> => {
  const service = await startService({ controls: true, log: () => undefined, ...options });
  const stop = async () => {
    await service.stop();
    const { world } = service;
    expect(afterRestart(world, emptyWorld(options.areas ?? areas))).toEqual(world);
  };
  return { ...service, stop };
};

/** Tests look into answers of every shape, so `data` is whatever the JSON holds. */
export type Reply = {
  http: number;
  code: number;
  status: string;
  message?: string;
  total?: number;
  data: ReturnType<typeof JSON.parse>;
};

/** All that a client needs to know of a service. */
export type Address = Pick<Service, 'url'>;

type Credentials = { userId: string; token: string; name: string };
type Headers = Record<string, string>;

/** Node's own client: under Jest, `fetch` is the app's and does not reach the network. */
export const send = (url: string, method: string, headers: Headers, body?: string | Buffer) =>
  new Promise<{ http: number; headers: Record<string, unknown>; text: string }>(
    (resolve, reject) => {
      const sending = request(url, { method, headers }, (answer) => {
        const parts: Buffer[] = [];
        answer.on('data', (part) => parts.push(part));
        answer.on('error', reject);
        answer.on('end', () => {
          const text = Buffer.concat(parts).toString();
          resolve({ http: answer.statusCode ?? 0, headers: answer.headers, text });
        });
      });
      sending.on('error', reject);
      sending.end(body);
    },
  );

/** Speaks to the service as the app does: the same headers, and who is calling in the bodies. */
export const clientOf = (service: Address, user?: Credentials, headers: Headers = {}) => {
  const ownHeaders = {
    'content-type': 'application/json',
    source: 'vornelle_android',
    language: 'en',
    'x-device-id': `device of ${user?.name ?? 'a visitor'}`,
    ...(user && { 'x-access-token': user.token, 'x-caller-id': user.userId }),
    ...headers,
  };
  const ask = async (method: string, path: string, body?: object): Promise<Reply> => {
    const json = body && JSON.stringify(body);
    const { http, text } = await send(service.url + path, method, ownHeaders, json);
    return { http, ...JSON.parse(text || '{}') };
  };
  const by = { userId: user?.userId ?? '', userName: user?.name ?? '' };
  return {
    by,
    token: user?.token ?? '',
    get: (path: string) => ask('GET', path),
    post: (path: string, body: object = {}) => ask('POST', path, { createdBy: by, ...body }),
    put: (path: string, body: object = {}) => ask('PUT', path, { updatedBy: by, ...body }),
    /** Pays, fails or leaves an open checkout, and returns what it would hand to the app. */
    checkout: async (orderId: string, outcome: 'pay' | 'fail' | 'cancel') =>
      (await ask('POST', '/dev/gateway/pay', { orderId, outcome })).data,
  };
};

export type Client = ReturnType<typeof clientOf>;

type Known = { mobileNumber: string; password: string };

export const signIn = async (
  service: Address,
  { mobileNumber, password }: Known = demoPlayers[0],
) => {
  const credentials = { username: mobileNumber, password };
  const { data } = await clientOf(service).post('/v1/api/parent/in', credentials);
  return clientOf(service, data);
};
