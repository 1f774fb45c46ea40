import type { FastifyRequest } from 'fastify';
import { identify } from '../accounts/sessions';
import type { World } from '../areas';
import { invalidRequest, unauthorized } from './answers';
import type { Language } from './records';

const header = (request: FastifyRequest, name: string) => {
  const value = request.headers[name];
  return Array.isArray(value) ? value[0] : value;
};

export const languageOf = (text: unknown): Language => (text === 'hi' ? 'hi' : 'en');

/** The host as the caller wrote it goes into answers, so it must be nothing but a host. */
export const originOf = (host = '') => `http://${/^[\w.:[\]-]+$/.test(host) ? host : 'localhost'}`;

export const readCaller = (world: World, request: FastifyRequest) => {
  const deviceId = header(request, 'x-device-id');
  return {
    language: languageOf(header(request, 'language')),
    deviceId,
    source: header(request, 'source') ?? '',
    origin: originOf(request.headers.host),
    requestKey: header(request, 'idempotency-key'),
    ...identify(world, {
      token: header(request, 'x-access-token'),
      userId: header(request, 'x-caller-id'),
      deviceId,
    }),
  };
};

/** A visitor's app writes missing values into its queries as words. */
const isMissing = (value: unknown) => value === 'undefined' || value === 'null';

/** Whatever goes wrong with it went wrong on the way, such as an upload that ended early. */
const readForm = async (request: FastifyRequest) => {
  const sent: Record<string, unknown> = {};
  try {
    for await (const part of request.parts()) {
      sent[part.fieldname] = part.type === 'file' ? await part.toBuffer() : part.value;
    }
  } catch {
    throw invalidRequest('the form');
  }
  return sent;
};

export const readSent = async (request: FastifyRequest): Promise<Record<string, unknown>> => {
  if (request.method === 'GET') {
    const values = { ...Object(request.query), ...Object(request.params) };
    return Object.fromEntries(Object.entries(values).filter(([, value]) => !isMissing(value)));
  }
  return request.isMultipart() ? readForm(request) : { ...Object(request.body) };
};

const ownIds = ['uid', 'aid', 'parentId', 'userId'];
const ownNames = [
  'createdBy',
  'updatedBy',
  'requestedBy',
  'pausedBy',
  'unPausedBy',
  'acceptedBy',
  'rejectedBy',
];

/** The app repeats who is calling in queries and bodies. It must be the one whose token came along. */
export const refuseOthers = (sent: Record<string, unknown>, userId: string) => {
  const named = [
    ...ownIds.map((name) => sent[name]),
    ...ownNames.map((name) => Object(sent[name]).userId),
  ];
  if (named.some((one) => one !== undefined && one !== '' && one !== userId)) {
    throw unauthorized('the request speaks for somebody else');
  }
};
