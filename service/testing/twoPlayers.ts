import { demoPlayers } from '../accounts/demoPlayers';
import type { Service } from '../startService';
import { signIn, startTestService, type Client } from './client';

/**
 * A test file that imports these has a service of its own, which begins anew before every test with
 * both demo players signed in.
 */
export let service: Service;
/** Has ₹500, 120 Zelks, a pass and a rating of 1150. */
export let aarav: Client;
/** Has ₹40, 50 Zelks, no pass and a rating of 900. */
export let diya: Client;

beforeAll(async () => {
  service = await startTestService();
});
beforeEach(async () => {
  service.reset();
  [aarav, diya] = await Promise.all(demoPlayers.map((player) => signIn(service, player)));
});
afterAll(() => service.stop());
