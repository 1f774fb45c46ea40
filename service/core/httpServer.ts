import cors from '@fastify/cors';
import multipart from '@fastify/multipart';
import Fastify, { type FastifyInstance, type FastifyReply, type FastifyRequest } from 'fastify';
import type { World } from '../areas';
import { withAddresses } from './addresses';
import { invalidRequest, ok, refuse, Rejection, unauthorized, type Answer } from './answers';
import type { Moment } from './area';
import { joinCalls, type Call } from './calls';
import { languageOf, originOf, readCaller, readSent, refuseOthers } from './caller';
import { describe } from './describe';
import { isOwnRequest } from './ownRequests';

/**
 * How something that happens gets its moment, and what follows when it is over. With `leave` the world
 * is saved, so that comes before any answer.
 */
export type Stage = {
  world: World;
  enter: () => Moment;
  leave: () => void;
  log: (line: string) => void;
};

const send = (request: FastifyRequest, reply: FastifyReply, code: number, answer: Answer) => {
  const { html, message, ...rest } = answer;
  const wantsPage = request.headers.accept?.includes('text/html');
  if (typeof html === 'string' && wantsPage) return reply.type('text/html').send(html);
  const text = message?.[languageOf(request.headers.language)];
  const json = JSON.stringify({ code, ...rest, message: text });
  return reply
    .code(code)
    .type('application/json')
    .send(withAddresses(json, originOf(request.headers.host)));
};

const answerCall = async (
  { world, enter, leave }: Stage,
  call: Call,
  request: FastifyRequest,
  reply: FastifyReply,
) => {
  const caller = readCaller(world, request);
  if (call.who === 'signedIn' && !caller.user) throw unauthorized('nobody is signed in');
  const sent = await readSent(request);
  if (caller.user && call.who !== 'local') refuseOthers(sent, caller.user._id);
  if (caller.user) caller.user.language = caller.language;
  const run = async () => {
    try {
      return await call.run({ ...enter(), ...caller, sent });
    } finally {
      leave();
    }
  };
  return send(request, reply, 200, (await run()) ?? refuse('not_found'));
};

const addCalls = (http: FastifyInstance, stage: Stage, calls: Call[]) => {
  for (const call of calls) {
    http.route({
      method: call.method,
      url: call.url,
      preHandler: async (request) => {
        if (call.who === 'local' && !isOwnRequest(request)) throw notFound;
      },
      handler: (request, reply) => answerCall(stage, call, request, reply),
    });
  }
};

const notFound = new Rejection(404, 'not_found', 'no such call');

const answerErrors = (http: FastifyInstance, stage: Stage) => {
  http.setErrorHandler((error: Error & { statusCode?: number }, request, reply) => {
    const place = `${request.method} ${request.routeOptions.url}`;
    if (error instanceof Rejection) {
      if (error.code === 400) stage.log(`${place}: cannot read "${error.message}"`);
      return send(request, reply, error.code, { status: error.status });
    }
    // Fastify's own complaints about a request: no JSON, too long, a strange type.
    if (error.statusCode && error.statusCode < 500) {
      return send(request, reply, 400, { status: 'invalid_request' });
    }
    stage.log(`${place} failed. ${describe(error)}`);
    return send(request, reply, 500, { status: 'failure' });
  });
};

/** The app sends some requests without a body, and the browser some without a type. */
const readBodies = (http: FastifyInstance) => {
  http.addContentTypeParser(
    ['application/json', '*'],
    { parseAs: 'string' },
    async (_request: FastifyRequest, body: string | Buffer) => {
      if (body.length === 0) return {};
      try {
        return JSON.parse(body.toString());
      } catch {
        throw invalidRequest('the body');
      }
    },
  );
};

/** A shared link asked for with `f=1` wants to know what it is short for. Ours are never short. */
const isLinkQuestion = (request: FastifyRequest) =>
  request.method === 'GET' && Object(request.query).f === '1';

type HttpOptions = {
  stage: Stage;
  calls: Call[];
  controls: boolean;
  /** A folder with the app's page. */
  webRoot?: string;
  /** Where the page is when something else serves it. */
  pageUrl?: string;
};

const answerTheRest = (http: FastifyInstance, { webRoot, pageUrl }: HttpOptions) => {
  http.setNotFoundHandler((request, reply) => {
    if (isLinkQuestion(request)) return send(request, reply, 200, ok({}));
    const wantsPage = request.method === 'GET' && request.headers.accept?.includes('text/html');
    // Any other address is a screen of the app, which finds its own way.
    if (webRoot && wantsPage) return reply.sendFile('index.html', webRoot);
    if (pageUrl && wantsPage) return reply.redirect(pageUrl + request.url);
    return send(request, reply, 404, { status: 'not_found' });
  });
};

export const createHttpServer = async (options: HttpOptions) => {
  const { stage, calls, controls } = options;
  const http = Fastify({ forceCloseConnections: true });
  await http.register(cors, {
    origin: '*',
    methods: ['GET', 'POST', 'PUT', 'OPTIONS'],
    allowedHeaders: [
      'content-type',
      'accept',
      'source',
      'x-device-id',
      'language',
      'x-access-token',
      'x-caller-id',
      'idempotency-key',
    ],
    maxAge: 7200,
  });
  await http.register(multipart, { limits: { fileSize: 20 * 2 ** 20, files: 1, fields: 10 } });
  readBodies(http);
  answerErrors(http, stage);
  answerTheRest(http, options);
  const open = calls.filter(({ who }) => controls || who !== 'local');
  addCalls(http, stage, joinCalls(open));
  return http;
};
