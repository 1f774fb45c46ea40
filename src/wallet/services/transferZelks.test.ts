/*
 * Checks that a gift of Zelks is booked once, and only while the player still wants it, even when
 * requests or answers get lost. A fake `fetch` books transfers in the shared `service` object,
 * whose switches decide what it knows and what goes wrong. Each test sets these switches, gives
 * through `give`, and counts the booked rows with `received`. Time is faked, so waiting between
 * tries costs nothing but must be moved on by hand.
 */
import { serverClock } from '@/core/kit/serverClock';
import { appState } from '@/core/services/appState';
import { openPayments } from './payment/openPayments';
import { answeredLater } from './payment/resumePayments';
import { transferZelks } from './transferZelks';

const friends = [
  { userId: 'diya', userName: 'Diya' },
  { userId: 'ravi', userName: 'Ravi' },
];

/** A small service that books transfers. Real ones may know nothing of the keys of requests. */
const service = {
  knowsKeys: true,
  /** Its rows may name a receiver without the id. */
  namesIds: true,
  isSilent: false,
  /** What becomes of the next transfers on their way; others pass. */
  line: [] as ('request lost' | 'answer lost')[],
  rows: [] as object[],
  keys: new Set<string>(),
};
/**
 * Counts by name, since a row carries no id of the receiver while `namesIds` is off.
 */
const received = ({ userName }: By) =>
  service.rows.filter((row) => (row as { createdFor: By }).createdFor.userName === userName).length;
type By = (typeof friends)[number];
type Request = { body?: string; headers: Record<string, string> };

global.fetch = jest.fn(async (url: string, { body, headers }: Request) => {
  // A fresh Response each time, because a body can be read only once.
  const answer = (reply: object) =>
    new Response(JSON.stringify({ code: 200, status: 'success', ...reply }));
  if (service.isSilent) throw new Error('no connection');
  if (url.includes('currentdate')) return answer({ data: { currentDate: new Date() } });
  // Rows are pushed oldest first, so the copy is reversed to list the newest first; `service.rows`
  // itself keeps its order.
  if (url.includes('transactions/get')) return answer({ data: [...service.rows].reverse() });
  if (!url.includes('zelk/transfer')) throw new Error('no connection');
  // Taken only here, so that questions for the date or the history do not use up the trouble meant
  // for a transfer.
  const trouble = service.line.shift();
  if (trouble === 'request lost') throw new Error('no connection');
  const { amount, createdFor } = JSON.parse(body ?? '');
  const key = headers['Idempotency-Key'];
  // With known keys a repeated request books nothing new, yet is answered with success; without
  // them every request that arrives adds a row.
  if (!service.knowsKeys || !service.keys.has(key)) {
    const createdAt = new Date().toISOString();
    const receiver = service.namesIds ? createdFor : { userName: createdFor.userName };
    const row = {
      transactionFlow: 'user_zelk_transfer',
      zelkCount: amount,
      createdFor: receiver,
      createdAt,
    };
    service.rows.push(row);
  }
  service.keys.add(key);
  // Only "answer lost" gets this far: the row is booked by now, but the sender sees the same error
  // as for a lost request.
  if (trouble) throw new Error('no connection');
  return answer({});
}) as never;

const screen = { onStep: () => undefined, hasLeft: () => false };
async function give(friend: By, { hasLeft = false } = {}) {
  const giving = transferZelks(10, friend, { ...screen, hasLeft: () => hasLeft });
  // The gift is started but not awaited before the clock moves; awaiting it first would hang on
  // any pause, as fake timers stand still by themselves.
  await jest.advanceTimersByTimeAsync(10_000);
  return giving;
}

beforeAll(() => void jest.useFakeTimers());
// `isSilent` is not reset here: a test that turns it on must turn it off again.
beforeEach(() => {
  appState.set({ userInfo: { userId: 'u1', token: 't', name: 'Asha' } });
  Object.assign(service, { knowsKeys: true, namesIds: true, line: [], rows: [], keys: new Set() });
});
afterAll(() => void jest.useRealTimers());

describe.each([true, false])('on a service that knows keys: %s', (knowsKeys) => {
  // Runs after the outer `beforeEach`, which sets `knowsKeys` to true, so this value is the one
  // that holds.
  beforeEach(() => void (service.knowsKeys = knowsKeys));

  test.each(['request lost', 'answer lost'] as const)(
    'two gifts of the same size reach two friends, once each, with each first %s',
    async (trouble) => {
      service.line = [trouble];
      expect(await give(friends[0])).toBe('done');
      // The first friend's row of 10 is in the history by now. If it were taken for the second
      // gift, the counts would be 1 and 0.
      service.line = [trouble];
      expect(await give(friends[1])).toBe('done');
      expect(friends.map(received)).toEqual([1, 1]);
    },
  );

  test('a second gift to the same friend is not taken for the first', async () => {
    expect(await give(friends[0])).toBe('done');
    // The history already holds an equal row for Diya, but an older one. Were it accepted as proof
    // of this gift, only 1 would be counted.
    service.line = ['request lost'];
    expect(await give(friends[0])).toBe('done');
    expect(received(friends[0])).toBe(2);
  });
});

// Nothing but the history can stop a second booking here: the service ignores keys, so another
// request would make the count 2.
test('a gift whose answer got lost is not sent again, though the history names its receiver by name alone', async () => {
  Object.assign(service, { knowsKeys: false, namesIds: false, line: ['answer lost'] });
  expect(await give(friends[0])).toBe('done');
  expect(received(friends[0])).toBe(1);
});

test('who gives just when an earlier gift turns out to have arrived means that one', async () => {
  // The id must equal the one that `transferZelks` builds from the amount 10 and the user id
  // "diya". The first gift uses this entry up and sends nothing; the next one is booked as usual.
  answeredLater.set([{ id: 'transfer-10-diya', isPaid: true, at: serverClock.elapsed() }]);
  expect(await give(friends[0])).toBe('done');
  expect(received(friends[0])).toBe(0);
  expect(await give(friends[0])).toBe('done');
  expect(received(friends[0])).toBe(1);
});

test('a gift that has not arrived is not sent again once the player has closed the sheet', async () => {
  // Only the first request would be lost, so a second one would be booked and show up in the
  // count.
  service.line = ['request lost'];
  expect(await give(friends[0], { hasLeft: true })).toBe('failed');
  expect(received(friends[0])).toBe(0);
});

test('nor does it go out once the line is back, when they have left while an earlier try was looked for', async () => {
  // An open payment with the same id as the gift below, provable only by a history row that never
  // appears.
  const row = { history: 'zelks', type: 'debit', flow: 'user_zelk_transfer', amount: 10 } as const;
  const earlier = { key: 'k', id: 'transfer-10-diya', title: '10 zelks', userId: 'u1', since: 0 };
  const proof = { by: 'history', ...row, after: serverClock.now() } as const;
  await openPayments.begin({ ...earlier, state: 'paying', proof });
  // An object, so that `hasLeft` reads the present value at each call and the player can leave
  // halfway.
  const player = { hasLeft: false };
  service.isSilent = true;
  const giving = transferZelks(10, friends[0], { ...screen, hasLeft: () => player.hasLeft });
  await jest.advanceTimersByTimeAsync(30_000);
  player.hasLeft = true;
  service.isSilent = false;
  await jest.advanceTimersByTimeAsync(60_000);
  expect(await giving).toBe('failed');
  expect(received(friends[0])).toBe(0);
});
