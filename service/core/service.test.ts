/** @jest-environment node */
import { clientOf, send, signIn, startTestService, type Client } from '../testing/client';
import type { Service } from '../startService';

/**
 * One service and one signed-in player serve all the tests here, so a test that changes either
 * must put it back.
 */
let service: Service;
let aarav: Client;
/**
 * Grows through all the tests; whoever looks for a line of their own takes the last.
 */
const lines: string[] = [];

beforeAll(async () => {
  service = await startTestService({ log: (line) => lines.push(line) });
  aarav = await signIn(service);
});
afterAll(() => service.stop());

// Each row holds a name, the method, the path, the body, and then the HTTP code and the status
// that must come back.
test.each([
  ['an unknown call', 'GET', '/v1/api/no/such/call', undefined, 404, 'not_found'],
  ['a call of the other version', 'GET', '/v1/api/jx/app/version/get', undefined, 404, 'not_found'],
  [
    'a query that lacks something',
    'GET',
    '/v1/api/parent/in/up/init',
    undefined,
    400,
    'invalid_request',
  ],
  ['a body that is no JSON', 'POST', '/v1/api/parent/in', '{"username":', 400, 'invalid_request'],
  [
    'a call without a token',
    'GET',
    '/v1/api/user/zelk/balance/get',
    undefined,
    401,
    'unauthorized',
  ],
])('%s is answered in the envelope', async (_case, method, path, body, http, status) => {
  const headers = { 'content-type': 'application/json' };
  const answer = await send(service.url + path, method, headers, body);
  expect(answer.http).toBe(http);
  // Nothing but these two: the code of the envelope repeats that of HTTP, and a refusal of this
  // kind carries neither data nor a message.
  expect(JSON.parse(answer.text)).toEqual({ code: http, status });
});

// Neither body reaches the closing `--b--`: the first stops inside the content of the file, the
// second inside the headers of its part.
test.each([
  ['in the file', '--b\r\nContent-Disposition: form-data; name="files"; filename="a"\r\n\r\n\xff'],
  ['before it', '--b\r\nContent-Dis'],
])('an upload that ends early, %s, is refused like any other broken request', async (_, body) => {
  // Token, player and device are all in order, so the 400 can only come from the broken body.
  const headers = {
    'x-access-token': aarav.token,
    'x-caller-id': aarav.by.userId,
    'x-device-id': 'device of Aarav',
    'content-type': 'multipart/form-data; boundary=b',
  };
  const upload = `${service.url}/v1/api/user/image/single/upload`;
  expect((await send(upload, 'POST', headers, body)).http).toBe(400);
});

// Aarav's token goes with the id of another player, once as `uid` and once as `createdBy`. Both
// must be refused before the call does anything for that player.
test('nobody speaks for another player, in a query or in a body', async () => {
  const other = '5e1f00d5a11ce0c0ffee0002';
  const transfer = { amount: 1, createdFor: { userId: other, userName: 'x' } };
  const replies = [
    await aarav.get(`/v1/api/wallet/transaction/amount/total?uid=${other}`),
    await aarav.post('/v1/api/user/zelk/transfer', {
      ...transfer,
      createdBy: { userId: other, userName: 'x' },
    }),
  ];
  expect(replies.map(({ status }) => status)).toEqual(['unauthorized', 'unauthorized']);
  // Whom the Zelks are for is another player by nature.
  expect(await aarav.post('/v1/api/user/zelk/transfer', transfer)).toMatchObject({
    status: 'receiver_not_found',
  });
});

// The same wrong password is sent twice, and only the language of the client differs. The second
// pattern is the Hindi word for password.
test('messages come in the language of the request', async () => {
  const ask = { ref: 'NOBODY00' };
  const hindi = clientOf(service, undefined, { language: 'hi' });
  const path = '/v1/api/parent/in';
  const wrong = { username: '9000000001', password: 'wrong', ...ask };
  expect((await clientOf(service).post(path, wrong)).message).toMatch(/not correct/);
  expect((await hindi.post(path, wrong)).message).toMatch(/पासवर्ड/);
});

// The fault is staged: `values` of the players' map throws while the call runs. Its message holds
// a number and a quoted token, and the query holds another number, so the log has three things
// that it must leave out.
test('a fault of ours is told as a failure and logged without what players sent', async () => {
  const { players } = service.world.accounts;
  const values = players.values;
  players.values = () => {
    throw new Error('Cannot read 9000000001 of "a token that is long"');
  };
  const reply = await clientOf(service).get('/v1/api/parent/in/up/init?mn=9876543210');
  // Put back before anything is checked, so that a failed check does not break the tests after it.
  players.values = values;
  expect(reply).toMatchObject({ http: 500, code: 500, status: 'failure' });
  // Method and path are enough to find the call; the query behind the path must be gone.
  expect(lines.at(-1)).toMatch(/GET \/v1\/api\/parent\/in\/up\/init failed/);
  expect(lines.at(-1)).not.toMatch(/9000000001|9876543210|a token/);
});

// This is the question that a browser asks before a `PUT` from another origin. It carries no
// token, so it has to be answered without one.
test('browsers may call from any page, with the headers of the app', async () => {
  const headers = {
    origin: 'http://localhost:8081',
    'access-control-request-method': 'PUT',
    'access-control-request-headers': 'x-access-token,x-caller-id,x-device-id,language,source',
  };
  const answer = await send(`${service.url}/v2/api/parent/logout`, 'OPTIONS', headers);
  expect(answer.headers).toMatchObject({
    'access-control-allow-origin': '*',
    'access-control-allow-methods': expect.stringContaining('PUT'),
    'access-control-allow-headers': expect.stringContaining('x-access-token'),
  });
});

test('addresses of pictures name the host that was asked', async () => {
  const [host] = service.url.split('//').slice(1);
  const reply = await aarav.get('/v1/api/parent');
  expect(reply.data.profilePhoto.imageUrl).toMatch(`http://${host}/media/vornelle/avatars/`);
});

// Asked without signing in. The call must succeed with the usual envelope, not end as an unknown
// path does with 404.
test('a shared link says that it is short for nothing', async () => {
  const reply = await clientOf(service).get('/quiz/5e1f00d5a11ce0c0ffee0002?action=mcq-detail&f=1');
  expect(reply).toMatchObject({ http: 200, status: 'success', data: {} });
});
