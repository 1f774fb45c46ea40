/** @jest-environment node */
import { get as listen } from 'node:http';
import type { Service } from '../startService';
import { clientOf, send, signIn, startTestService, type Client } from '../testing/client';

let service: Service;
let aarav: Client;
beforeAll(async () => {
  service = await startTestService();
});
// All tests share one service, so each begins with a fresh world. The sign-in comes after the
// reset, so that it belongs to that world.
beforeEach(async () => {
  service.reset();
  aarav = await signIn(service);
});
afterAll(() => service.stop());

test('without the switch no helper is there', async () => {
  // A second service with its own settings; the shared one has the helpers switched on.
  const plain = await startTestService({ controls: false, world: 'empty' });
  const visitor = clientOf(plain);
  const replies = await Promise.all([
    visitor.get('/dev/otp?mn=9000000001'),
    visitor.get('/dev/remote-config'),
    visitor.post('/dev/reset'),
    visitor.post('/dev/gateway/pay', { orderId: 'x', outcome: 'pay' }),
  ]);
  // Stopped before the check, so that a failing expectation does not leave it running.
  await plain.stop();
  expect(replies.map(({ http }) => http)).toEqual([404, 404, 404, 404]);
});

// Each row holds a name for the report, the headers of the request and the HTTP status that both
// helpers must answer with.
test.each([
  ['a program', {}, 200],
  ['the page of `npm start`', { origin: 'http://localhost:8081' }, 200],
  ['its own page', { 'sec-fetch-site': 'same-origin', 'sec-fetch-mode': 'cors' }, 200],
  ['a link in a mail', { 'sec-fetch-site': 'cross-site', 'sec-fetch-mode': 'navigate' }, 200],
  ['a page of somebody else', { origin: 'https://localhost.example.com' }, 404],
  ['a page that hides its name', { origin: 'null' }, 404],
  ['a picture in such a page', { referer: 'http://203.0.113.7/127.0.0.1' }, 404],
  ['a script without a sender', { 'sec-fetch-site': 'cross-site', 'sec-fetch-mode': 'cors' }, 404],
  ['a name that was moved here', { host: 'rebound.example.com' }, 404],
])('who asks for codes and push messages: %s', async (_who, headers, code) => {
  const otp = await send(`${service.url}/dev/otp?mn=9000000001`, 'GET', headers);
  expect(otp.http).toBe(code);
  // The stream of push messages stays open, so waiting for its end would hang. The status is known
  // as soon as the headers arrive, and then the connection is closed.
  const status = await new Promise((resolve) => {
    const stream = listen(`${service.url}/dev/push/tab`, { headers }, (answer) => {
      resolve(answer.statusCode);
      stream.destroy();
    });
  });
  expect(status).toBe(code);
});

test('no page of somebody else resets the world, by a script or by a form', async () => {
  const balanceBefore = service.world.money.zelks.size;
  // Headers as a browser sends them for a form on a foreign page. Navigation alone is allowed for
  // the link in a mail above, but that one only reads.
  const form = {
    origin: 'https://example.com',
    'sec-fetch-site': 'cross-site',
    'sec-fetch-mode': 'navigate',
    'content-type': 'text/plain',
  };
  const reply = await send(`${service.url}/dev/reset`, 'POST', form, '{"world":"empty"}');
  expect(reply.http).toBe(404);
  // The status alone would not show whether the world was emptied before the refusal; the
  // unchanged number of entries does.
  expect(service.world.money.zelks.size).toBe(balanceBefore);
});

test('the remote configuration has its fifteen texts', async () => {
  const { data } = await clientOf(service).get('/dev/remote-config');
  expect(Object.keys(data)).toHaveLength(15);
  // The set collapses equal types, so a single value of another type would add a second member.
  expect(new Set(Object.values(data).map((value) => typeof value))).toEqual(new Set(['string']));
  expect([data.aesDecryptionSecretKey.length, data.aesDecryptionIV.length]).toEqual([32, 16]);
});

const order = (fault: object) => clientOf(service).post('/dev/fault', fault);
const balance = '/v1/api/user/zelk/balance/get';
const payout = '/v1/api/user/payment/payout/link';

test('an ordered fault strikes as often as asked, and only there', async () => {
  // A refusal without a status still arrives as HTTP 200, with 7 in place of the balance. The
  // third call finds the fault used up and gets the real 120.
  await order({ match: 'zelk/balance', times: 2, refusal: { status: 'failure', data: 7 } });
  const replies = [await aarav.get(balance), await aarav.get(balance), await aarav.get(balance)];
  expect(replies.map(({ data }) => data)).toEqual([7, 7, 120]);
  // Without times it strikes once. The call to another path in between must neither fail nor use
  // it up.
  await order({ match: 'zelk/balance', status: 503 });
  expect((await aarav.get('/v1/api/parent')).http).toBe(200);
  expect((await aarav.get(balance)).http).toBe(503);
});

// The second value is the number of links that exist afterwards in spite of the broken connection:
// none if it breaks before the work, one if only the answer is lost.
test.each([
  ['noAnswer', 0],
  ['answerLost', 1],
])('with %s the caller hears nothing, and %s link is made', async (fault, made) => {
  const { total: earlier = 0 } = await aarav.get(`${payout}/all`);
  // Matches the path that creates a link but not the one that lists them, so the counts before and
  // after come through.
  await order({ match: 'link/create', [fault]: true });
  // Both faults look the same to the caller; only the count that follows tells them apart.
  await expect(aarav.post(`${payout}/create`, { amount: 50 })).rejects.toThrow();
  expect((await aarav.get(`${payout}/all`)).total).toBe(earlier + made);
});

test('a push message reaches the browser that listens under its own token', async () => {
  await aarav.put('/v1/api/parent/firebase/token/update', { firebaseRegistrationToken: 'tab' });
  const message = { title: 'Live now', flow: 'mcq_live', clickAction: 'mcq' };
  const text = await new Promise<string>((resolve, reject) => {
    const stream = listen(`${service.url}/dev/push/tab`, (answer) => {
      // Sent only once the stream has answered, since an earlier message might find nobody
      // listening. Its own reply is not awaited; the stream delivers the result.
      void clientOf(service).post('/dev/push', { userId: aarav.by.userId, message });
      answer.on('data', (part) => {
        // Other parts of the stream are passed over until the first one with data.
        if (!String(part).startsWith('data:')) return;
        resolve(String(part));
        stream.destroy();
      });
    });
    // Without this a failed connection would leave the promise open until the test times out.
    stream.on('error', reject);
  });
  expect(JSON.parse(text.slice('data:'.length))).toEqual(message);
});
