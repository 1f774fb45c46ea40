/** @jest-environment node */
import { minute, second } from '../core/times';
import type { Service } from '../startService';
import { signIn, startTestService } from '../testing/client';
import { openSocket } from '../testing/openSocket';

let service: Service;
// Each test starts its own service, since the sociable setting differs between them.
afterEach(() => service.stop());

const duel = '/v1/api/user/mcq/duel';

test('the people of a sociable world ask a player who is free, and accept what they are asked', async () => {
  service = await startTestService({ sociable: true });
  const aarav = await signIn(service);
  const { hear } = await openSocket(service, aarav, '/connect');
  await aarav.put(`${duel}/online/mark`);
  // A visit is planned 4 to 9 minutes ahead, so ten minutes are enough for one to fall due.
  service.shiftClock(10 * minute);
  const { requestedBy } = await hear('duel_opponent_request_received');
  expect(requestedBy.userId).not.toBe(aarav.by.userId);

  await aarav.post(`${duel}/opponent/search`, { questionCategory: 'travel' });
  // In a sociable world expectAnswer waits 5 to 20 seconds for a search that nobody was asked
  // about, and 25 to 40 for one that reached players.
  service.shiftClock(10 * minute + 30 * second);
  const { data } = await hear('duel_mcq_created');
  expect(data).toMatchObject({ createdBy: aarav.by, questionCategory: 'travel' });
});

test('elsewhere requests come only when a developer sends one', async () => {
  service = await startTestService();
  const aarav = await signIn(service);
  const { hear } = await openSocket(service, aarav, '/connect');
  await aarav.put(`${duel}/online/mark`);
  service.shiftClock(30 * minute);
  // Without the sociable setting planVisit returns before it plans anything, so half an hour
  // online brings no request.
  expect(service.world.duels.requests.size).toBe(0);
  const { userId } = aarav.by;
  await aarav.post('/dev/duel/request', { userId, questionCategory: 'culture' });
  expect(await hear('duel_opponent_request_received')).toMatchObject({
    questionCategory: 'culture',
  });
  await aarav.post(`${duel}/opponent/search`, { questionCategory: 'travel' });
  // Nobody of the world takes up the search unprompted here, because expectAnswer stops at the
  // same setting.
  await aarav.post('/dev/duel/accept', { userId });
  expect(await hear('duel_mcq_created')).toMatchObject({ data: { createdBy: aarav.by } });
});
