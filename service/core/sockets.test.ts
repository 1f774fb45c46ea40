/** @jest-environment node */
import type { Socket } from 'socket.io-client';
import { demoPlayers } from '../accounts/demoPlayers';
import { areas } from '../areas';
import type { Service } from '../startService';
import { signIn, startTestService, type Client } from '../testing/client';
import { connectSocket } from '../testing/openSocket';
import { ok } from './answers';
import type { Area } from './area';

let service: Service;
let aarav: Client;

/**
 * Filled by `joined` and `left` below and not emptied between tests, so a test can ask whether a
 * line is in it, but not what the whole list is.
 */
const heard: string[] = [];
/** What an area of live quizzes would do, as small as it can be. */
const playground: Area = {
  quizSocket: {
    joined: ({ user, quizId }) => heard.push(`${user.name} joined ${quizId}`),
    left: ({ user }) => heard.push(`${user.name} left`),
    events: {
      ask: ({ quizId, language }, { index }) => ok({ quizId, language, index }),
      // The last argument is the sender's id, which keeps the sticker from coming back to the one
      // who waved. Returning nothing means that `listen` acknowledges nothing either.
      wave: ({ outside, quizId, user }) => {
        outside.toQuiz(quizId, 'new_sticker_received', { stickerUrl: 'hand' }, user._id);
        return undefined;
      },
    },
  },
};

beforeAll(async () => {
  service = await startTestService({ areas: { ...areas, playground } });
  aarav = await signIn(service);
});
afterAll(() => service.stop());

const connect = (space: string, auth: object, client = aarav) =>
  connectSocket(service, client, space, auth);
/**
 * Has to be called before the event can happen: `once` hears nothing that came earlier, and the
 * promise would then stay open until the test times out.
 */
const next = (socket: Socket, event: string) =>
  new Promise<unknown>((resolve) => socket.once(event, resolve));

test.each(['/connect', '/mcq/new'])('%s refuses a wrong token', async (space) => {
  const error = await next(connect(space, { token: 'guessed' }), 'connect_error');
  expect(error).toMatchObject({ message: 'unauthorized' });
});

test('the bell rings on the main socket, also after the connection was cut', async () => {
  const diya = await signIn(service, demoPlayers[1]);
  const socket = connect('/connect', {}, diya);
  await next(socket, 'connect');
  // Listening starts before the cut, so the reconnection cannot be missed. The profile is changed
  // only after it, so the count has to arrive over the new connection.
  const again = next(socket, 'connect');
  service.cutSockets(diya.by.userId);
  await again;
  const count = next(socket, 'new_notifications_count');
  await diya.put('/v1/api/parent/profile/info', {
    dob: '2003-05-01T00:00:00.000Z',
    gender: 'female',
    interest: 'films',
  });
  // The welcome of the seeds, and the reward for a complete profile.
  expect(await count).toEqual({ count: 2 });
});

test('a quiz socket knows its quiz from the handshake and answers in envelopes', async () => {
  const socket = connect('/mcq/new', { mcqId: 'quiz 1', language: 'hi' });
  await next(socket, 'connect');
  // The payload names another quiz, but `ask` takes `quizId` from the seat, which was filled at
  // the handshake, so the answer still says `quiz 1`.
  const answer = await socket.emitWithAck('ask', { index: 3, mcqId: 'another quiz' });
  expect(answer).toEqual({
    code: 200,
    status: 'success',
    data: { quizId: 'quiz 1', language: 'hi', index: 3 },
  });
  // A refusal is acknowledged just as ordered, before the handler is called and without the
  // envelope, so no `code` of 200 is added.
  service.orderFault({ match: 'ask', refusal: { status: 'failure' } });
  expect(await socket.emitWithAck('ask', {})).toEqual({ status: 'failure' });
});

test('what is sent to a quiz reaches its players only, and not the sender', async () => {
  const diya = await signIn(service, demoPlayers[1]);
  const sender = connect('/mcq/new', { mcqId: 'quiz 2' });
  const friend = connect('/mcq/new', { mcqId: 'quiz 2' }, diya);
  // `friend` and `stranger` are the same player in two quizzes, so only the quiz of the socket can
  // decide which of them hears the sticker.
  const stranger = connect('/mcq/new', { mcqId: 'quiz 3' }, diya);
  await Promise.all([sender, friend, stranger].map((socket) => next(socket, 'connect')));
  const wrong: string[] = [];
  sender.onAny(() => wrong.push('sender'));
  stranger.onAny(() => wrong.push('stranger'));
  const seen = next(friend, 'new_sticker_received');
  sender.emit('wave', {});
  expect(await seen).toEqual({ stickerUrl: 'hand' });
  expect(wrong).toEqual([]);
  expect(heard).toContain('Diya joined quiz 2');
});
