/*
 * Runs the real socket service against a fake socket.io client and a stubbed HTTP road, to pin
 * down which quiz holds the connection and which reply counts. `enter` renders the hook, the hook
 * opens a connection, and each call of `io` adds a fake to `clients`, which a test then scripts
 * through `acknowledge` and `receive`. The service is shared by the whole module, so each test has
 * to close its connections for the next.
 */
import { createElement, type ReactNode } from 'react';
import { act, renderHook } from '@testing-library/react-native';
import { io } from 'socket.io-client';
import { routes } from '@/core/config/routes';
import { uncheckedNavigation as navigation } from '@/core/navigation/navigation';
import { RouteContext } from '@/core/navigation/useRoute';
import { appState, type UserInfo } from '@/core/services/appState';
import { prizedQuizService } from '@/quiz/services/prizedQuizService';
import type { QuestionReply } from '@/core/services/records/question';
import type { McqEvent } from './mcqEvents';
import { firstReply, mcqSocketService, useMcqSocketService } from './mcqSocketService';

// Jest lifts these mocks above the imports, so the service is already loaded with them. This one
// drops the listener it is given: no test hears of the network coming back.
jest.mock('@/platform/connection', () => ({ connection: { onReturn: () => () => {} } }));
jest.mock('socket.io-client', () => ({ io: jest.fn() }));

const success = { code: 200, status: 'success' };

/** A client whose service acknowledges what a test lets it. */
function createClient() {
  const handlers = new Map<string, (payload: unknown) => void>();
  const client = {
    connected: true,
    emitted: [] as [string, object][],
    isAcknowledged: false,
    // Looked up anew at each request, so a test can replace it after the connection is open: with
    // a promise that never settles for silence, or a delayed one for a slow line.
    acknowledge: async (): Promise<unknown> => success,
    io: { on: jest.fn() },
    // Keeps one handler for each event: a second registration under the same name replaces the
    // first.
    on: (event: string, handler: (payload: unknown) => void) => void handlers.set(event, handler),
    // The acknowledgement carries the name of the event on purpose: a service that mistook it for
    // a notice would pass it to the listeners, and the test on notices would see it.
    emit(event: string, payload: object, acknowledged?: (reply: object) => void) {
      client.emitted.push([event, payload]);
      acknowledged?.({ ...success, event });
      client.isAcknowledged = acknowledged !== undefined;
    },
    emitWithAck(event: string, payload: object) {
      client.emit(event, payload);
      return client.acknowledge();
    },
    disconnect: jest.fn(),
    // An event without a handler is passed over silently, so a misspelt name shows only in what
    // was not heard.
    receive: (event: string, payload?: unknown) => handlers.get(event)?.(payload),
  };
  return client;
}

const clients: ReturnType<typeof createClient>[] = [];
// Clients are kept in the order of connecting: `clients[0]` is the first connection of a test,
// `clients[1]` the second.
jest.mocked(io).mockImplementation(() => {
  clients.push(createClient());
  return clients.at(-1) as unknown as ReturnType<typeof io>;
});
/**
 * The service looks this method up at each call, so the spy takes effect although it is set after
 * the import.
 */
const overHttp = jest.spyOn(prizedQuizService, 'getMcqV2Question').mockResolvedValue(success);

/**
 * Needs real timers, or it would wait for a clock that nobody moves: tests call `enter` before
 * they turn to fake ones.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve, 0));
/**
 * Ties the hook to the route that is current at this moment, so a test navigates first and enters
 * afterwards.
 */
async function enter(mcqId: string, dailySeriesMcqId?: string) {
  const value = navigation.getCurrentRoute();
  const wrapper = ({ children }: { children: ReactNode }) =>
    createElement(RouteContext, { value }, children);
  renderHook(() => useMcqSocketService({ mcqId, dailySeriesMcqId }), { wrapper });
  await settle();
}
const wanted = { mcqId: 'q1', participationToken: 't', isKnockoutFinishedInfoRequired: true };
const answer = {
  mcqId: 'q1',
  attemptedQuestionId: 'x',
  selectedOptionIds: [],
  participationToken: 't',
};

beforeEach(() => {
  appState.set({ userInfo: { userId: 'u', token: 't', name: 'Asha' } as UserInfo });
  clients.length = 0;
  // Forgets the calls but keeps the implementations: `io` still makes fakes and `overHttp` still
  // succeeds.
  jest.clearAllMocks();
});
afterEach(() => {
  jest.useRealTimers();
  ['q1', 'q2'].forEach((mcqId) => mcqSocketService.disconnectSocket({ mcqId }));
});

test('the play takes the connection of the lobby over; another quiz gets its own', async () => {
  await enter('q1');
  await enter('q1');
  expect(clients).toHaveLength(1);
  const heard: [string, McqEvent][] = [];
  const stops = ['q1', 'q2'].map((mcqId) =>
    mcqSocketService.onEvent({ mcqId }, (event) => heard.push([mcqId, event])),
  );
  await enter('q2');
  expect(clients).toHaveLength(2);
  expect(jest.mocked(io).mock.lastCall?.[1]).toMatchObject({ auth: { mcqId: 'q2', userId: 'u' } });
  // The first client was replaced when the second quiz was entered, so its late notice must reach
  // neither listener.
  clients[0].receive('vornelle_end_active_session', { reason: 'late' });
  clients[1].receive('new_sticker_received', { stickerUrl: 's' });
  expect(heard).toEqual([['q2', { event: 'new_sticker_received', data: { stickerUrl: 's' } }]]);
  // The first quiz goes on below the second.
  jest.spyOn(globalThis, 'fetch').mockRejectedValue(new Error('offline'));
  expect((await mcqSocketService.getNextMcqQuestion(wanted)).mode).toBe('api');
  // `mode` names the road that was tried, not its success: `fetch` fails here, and the result is
  // still 'api'.
  expect((await mcqSocketService.postMcqParticipationResponse(answer)).mode).toBe('api');
  // Requests for the first quiz must not slip out over the connection of the second, whose
  // handshake names another quiz.
  expect(clients[1].emitted).toEqual([]);
  // The first quiz is left after the second was entered.
  mcqSocketService.disconnectSocket({ mcqId: 'q1' });
  expect(mcqSocketService.isConnected({ mcqId: 'q2' })).toBe(true);
  stops.forEach((stop) => stop());
});

test('whoever comes back to a lobby from another quiz is connected there again', async () => {
  navigation.reset([{ name: routes.prizedQuizLobby }]);
  await enter('q1');
  act(() => navigation.push(routes.challengeParticipationController));
  await enter('q2');
  // Going back gives the first hook its focus again, which reruns its effect. The second quiz is
  // closed only after that, and must not take the reopened connection down with it.
  act(() => navigation.pop());
  mcqSocketService.disconnectSocket({ mcqId: 'q2' });
  await settle();
  expect(jest.mocked(io).mock.lastCall?.[1]).toMatchObject({ auth: { mcqId: 'q1' } });
  expect(mcqSocketService.isConnected({ mcqId: 'q1' })).toBe(true);
});

test('questions and answers go over HTTP, with their token, when the connection is down or silent', async () => {
  // Bound when the service is made: the call itself is watched.
  const sent: object[] = [];
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (_, request) => {
    sent.push(JSON.parse(String(request?.body)));
    return { status: 200, text: async () => JSON.stringify(success) } as Response;
  });
  await enter('q1');
  const [client] = clients;
  expect(await mcqSocketService.postMcqParticipationResponse(answer)).toMatchObject({
    mode: 'socket',
  });
  expect(client.emitted.at(-1)?.[1]).not.toHaveProperty('participationToken');

  jest.useFakeTimers();
  client.acknowledge = () => new Promise(() => {});
  const posted = mcqSocketService.postMcqParticipationResponse(answer);
  // The patience with the socket is over within these two seconds; the HTTP road then answers
  // without further delay.
  await jest.advanceTimersByTimeAsync(2_000);
  expect(await posted).toMatchObject({ mode: 'api', reply: success });
  // One body only: the first answer was acknowledged and needed no HTTP. This one carries the
  // token that the socket payload leaves out.
  expect(sent).toEqual([answer]);

  // Nobody waits for a silent connection twice, until it speaks again.
  const count = client.emitted.length;
  await mcqSocketService.getNextMcqQuestion(wanted);
  expect(overHttp).toHaveBeenCalledWith({ ...wanted, language: 'en' });
  expect(client.emitted).toHaveLength(count);
  // Any notice is a sign of life, after which the socket is asked first again.
  client.receive('new_sticker_received', { stickerUrl: 's' });
  client.acknowledge = async () => success;
  expect((await mcqSocketService.getNextMcqQuestion(wanted)).mode).toBe('socket');
  expect(client.emitted.at(-1)).toEqual([
    'get_mcq_ongoing_question',
    { language: 'en', isKnockoutFinishedInfoRequired: true },
  ]);
});

test('the service can acknowledge what nobody waits for, and that is no notice', async () => {
  await enter('q1');
  const heard: McqEvent[] = [];
  const stop = mcqSocketService.onEvent({ mcqId: 'q1' }, (event) => heard.push(event));
  const sticker = { flow: 'waiting_lobby', stickerUrl: 's' };
  const commands = [
    () => mcqSocketService.sendNewReaction(sticker),
    () => mcqSocketService.endActiveSession({ socketId: 's2' }),
    () => mcqSocketService.updateArenaMcqInfo({ mcqId: 'q1', mcqType: 'arena' }),
  ];
  // The flag is read right after each command, as the next one overwrites it.
  const acknowledged = commands.map((send) => {
    send();
    return clients[0].isAcknowledged;
  });
  expect(acknowledged).toEqual([true, true, true]);
  expect(heard).toEqual([]);
  stop();
});

test('a question is one whatever its reply says besides', async () => {
  await enter('q1');
  const data = { ongoingQuestion: { questionId: 'x' } };
  // The first reply has no status and would not pass as an answer by itself; the second has an
  // unusual one. Both hold a question, so both come out as 'success' without a detour over HTTP.
  for (const reply of [{ data }, { code: 200, status: 'updated', data }]) {
    clients[0].acknowledge = async () => reply;
    const answer = await mcqSocketService.getNextMcqQuestion(wanted);
    expect(answer).toMatchObject({ mode: 'socket', reply: { status: 'success', data } });
  }
});

test('a service that fails has not refused: it is asked over HTTP, and has said nothing when that fails too', async () => {
  await enter('q1');
  const [client] = clients;
  const failure = { code: 500, status: 'failure', message: 'Internal server error' };
  const ask = (acknowledgement: unknown) => {
    client.acknowledge = async () => acknowledgement;
    return mcqSocketService.getNextMcqQuestion(wanted);
  };
  expect(await ask(failure)).toEqual({ mode: 'api', reply: success });
  expect(await ask(undefined)).toEqual({ mode: 'api', reply: success });
  overHttp.mockResolvedValueOnce(failure);
  // Both roads fail here, so no `reply` is left. `toEqual` treats an undefined property like an
  // absent one.
  expect(await ask({ code: 429, status: 'too_many_requests' })).toEqual({ mode: 'api' });
  // What names the matter settles it.
  const refusal = { code: 200, status: 'user_not_registered' };
  expect(await ask(refusal)).toEqual({ mode: 'socket', reply: refusal });
});

describe('on a slow line', () => {
  // The status labels the road or the request a reply belongs to, so that the winner can be told
  // from the result.
  const replyAfter = (seconds: number, status: string) =>
    new Promise<typeof success>((resolve) =>
      setTimeout(resolve, 1000 * seconds, { ...success, status }),
    );

  // Seconds over HTTP count from when that road is taken, after the patience with the socket. In
  // the first row HTTP therefore replies later than 4.5 seconds, and the late acknowledgement
  // wins; in the second it is there by 5, long before the 9 of the socket.
  test.each([
    ['the acknowledgement', 4.5, 4.5, { mode: 'socket', reply: { status: 'acknowledged' } }],
    ['the reply over HTTP', 9, 3, { mode: 'api', reply: { status: 'replied' } }],
  ])('the first answer counts by whichever road: %s', async (_, overSocket, overLine, answer) => {
    await enter('q1');
    jest.useFakeTimers();
    clients[0].acknowledge = () => replyAfter(overSocket, 'acknowledged');
    overHttp.mockImplementationOnce(() => replyAfter(overLine, 'replied'));
    const asked = mcqSocketService.getNextMcqQuestion(wanted);
    await jest.advanceTimersByTimeAsync(5_000);
    expect(await asked).toMatchObject(answer);
  });

  // The first request gives up by second 6 and the second starts there. One second later only a
  // reply to the first can have come: the acknowledgement at 7, or the HTTP reply 5 seconds after
  // that road was taken.
  test.each([
    ['the acknowledgement', 7, 30],
    ['the reply over HTTP', 30, 5],
  ])('the same is asked again, and %s to the first request still counts', async (...wait) => {
    const [, overSocket, overLine] = wait;
    await enter('q1');
    jest.useFakeTimers();
    clients[0].acknowledge = () => replyAfter(overSocket, 'first');
    // Serves the second request, since the implementation set for one call below is used up by the
    // first.
    overHttp.mockImplementation(() => replyAfter(30, 'never'));
    overHttp.mockImplementationOnce(() => replyAfter(overLine, 'first'));
    // Handing the same `first` to both calls is what lets the second receive a reply to the first.
    const first = firstReply<QuestionReply>();
    const asked = mcqSocketService.getNextMcqQuestion(wanted, {}, first);
    await jest.advanceTimersByTimeAsync(6_000);
    expect(await asked).toEqual({ mode: 'api' });
    const again = mcqSocketService.getNextMcqQuestion(wanted, {}, first);
    await jest.advanceTimersByTimeAsync(1_000);
    expect(await again).toMatchObject({ reply: { status: 'first' } });
    // The slow implementation would outlast `clearAllMocks`, so the quick success is put back
    // here.
    overHttp.mockReset().mockResolvedValue(success);
  });
});
