/** @jest-environment node */
import { mkdtempSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { areas } from '../areas';
import { clientOf, signIn, startTestService, type Reply } from '../testing/client';
import type { Service } from '../startService';
import { minute } from './times';

/**
 * Tests put a new service in here at each restart, so `afterEach` stops the one that was started
 * last.
 */
let folder: string;
let service: Service;
beforeEach(() => {
  folder = mkdtempSync(join(tmpdir(), 'vornelle-world-'));
});
// The service goes first, since its file lies in the folder. A test that has stopped its service
// already stops it a second time here.
afterEach(async () => {
  await service.stop();
  rmSync(folder, { recursive: true });
});

/** The world with which the file began, in one piece. */
const readBeginning = (file: string) => {
  // The first line says how many of the lines below it make up the beginning: after a 2, the next
  // two are read and whatever follows them is left out.
  const [count, ...lines] = readFileSync(file, 'utf8').split('\n');
  const world: Record<string, Record<string, Reply['data']>> = {};
  for (const line of lines.slice(0, Number(count))) {
    for (const [area, collections] of Object.entries<object>(JSON.parse(line))) {
      const whole = (world[area] ??= {});
      for (const [name, value] of Object.entries(collections)) {
        // A large map may be spread over several lines. Its pairs are joined in the order of the
        // file, so pieces of 2 and 3 players become one list of 5.
        if (whole[name]) whole[name].byId.push(...value.byId);
        else whole[name] = value;
      }
    }
  }
  return world;
};

test('a restart goes on where it was: balance, token, open order and the jobs to come', async () => {
  // Nobody has made `deeper`: the service must create the folder itself.
  const file = join(folder, 'deeper', 'world.json');
  service = await startTestService({ file });
  const aarav = await signIn(service);
  const order = await aarav.put('/v1/api/user/zelk/purchase/payment/init', { numberOfZelks: 30 });
  // Paid at the gateway, but never verified by the app, so the order is still open when the
  // service stops.
  await aarav.checkout(order.data.orderId, 'pay');
  await service.stop();

  service = await startTestService({ file });
  const { userId, userName } = aarav.by;
  const again = clientOf(service, { userId, token: aarav.token, name: userName });
  // The old token still opens the account, and the 30 that were paid for are not in the balance
  // yet.
  expect((await again.get('/v1/api/user/zelk/balance/get')).data).toBe(120);
  // The app was closed before it could verify: the gateway's notice delivers after a minute.
  service.shiftClock(minute);
  // 120 and the 30 of the order. The job that delivers them was set before the restart, so it must
  // have been in the file.
  expect((await again.get('/v1/api/user/zelk/balance/get')).data).toBe(150);
  expect((await signIn(service)).by.userId).toBe(userId);
});

test('a world that was saved earlier gets the seeds of a new area, once', async () => {
  const file = join(folder, 'world.json');
  service = await startTestService({ file });
  await service.stop();
  const people = service.world.accounts.players.size;
  // As files were before they said how they began.
  const { beginning, ...older } = readBeginning(file);
  // Makes sure that the file does name its seeded areas; otherwise taking `beginning` out below
  // would prove nothing.
  expect(beginning.seeded).toContain('accounts');
  // One line of JSON without a count before it, which the service must still be able to read.
  writeFileSync(file, JSON.stringify(older));

  const seed = jest.fn();
  // The first start has to seed `riddles` and note that in the file; the second has to find the
  // note and leave the seed alone.
  for (let start = 1; start <= 2; start += 1) {
    service = await startTestService({ file, areas: { ...areas, riddles: { seed } } });
    await service.stop();
  }
  expect(seed).toHaveBeenCalledTimes(1);
  expect(service.world.accounts.players.size).toBe(people);
});

test('a damaged file is set aside, and a new world begins', async () => {
  const file = join(folder, 'world.json');
  // Breaks off in the middle of an id, as a file does when writing it was cut short.
  writeFileSync(file, '{"accounts":{"players":{"byId":[["5e1f');
  const lines: string[] = [];
  service = await startTestService({ file, log: (line) => lines.push(line) });
  expect((await signIn(service)).by.userName).toBe('Aarav');
  await service.stop();
  expect(lines).toEqual([expect.stringContaining('could not be read')]);
  const [aside] = readdirSync(folder).filter((name) => name.includes('damaged'));
  // The damaged text is kept to its last character under another name, while the new world takes
  // over the old one.
  expect(readFileSync(join(folder, aside), 'utf8')).toMatch(/5e1f$/);
  const { byId } = readBeginning(file).accounts.players;
  expect(byId).toHaveLength(service.world.accounts.players.size);
});
