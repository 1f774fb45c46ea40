/*
 * Checks two awkward ends of accepting a request: the service no longer knows it, or the player
 * takes the yes back in time. Navigation and the snackbar are real, so the tests see where the
 * player ends up and what they are told, while the service and the rating are mocked.
 */
import { navigation } from '@/core/navigation/navigation';
import type { ChallengeRequest, Duel } from '@/core/services/records/mcq';
import { snackbarMessage } from '@/core/services/snackbarRef';
import { vnrManager } from '@/quiz/services/vnrManager';
import { duelRequests } from './duelRequests';
import { duelService } from './duelService';

const success = { code: 200, status: 'success' };
const requestedBy = { userId: 'u2', userName: 'Ravi' };
const request = { requestId: 'r1', requestedBy } as ChallengeRequest;
const at = (seconds: number) => new Date(Date.now() + seconds * 1000).toISOString();

// The columns after the title: who created the duel, who is its opponent, the outcome, the route
// on top, and the snackbar. The request came from u2, so a duel counts if u2 is on either side;
// with u3 and u1 it does not.
test.each([
  ['the duel is there after all', 'u2', 'u1', 'accepted', 'ChallengeMatchedController', null],
  // Both had asked, and the other was quicker to accept.
  [
    'the duel is there the other way round',
    'u1',
    'u2',
    'accepted',
    'ChallengeMatchedController',
    null,
  ],
  ['only another duel runs', 'u3', 'u1', 'expired', 'Home', { type: 'error' }],
])(
  'a request that is gone when it is accepted: %s',
  async (_, sender, taker, outcome, route, message) => {
    // A row that finds its duel leaves the matched screen on top. Without the reset the next row
    // would seem to be in a duel already.
    navigation.reset([{ name: 'Home' }]);
    snackbarMessage.set(null);
    jest.spyOn(vnrManager, 'getVNRating').mockResolvedValue();
    jest
      .spyOn(duelService, 'acceptChallengeRequest')
      .mockResolvedValue({ code: 200, status: 'not_found', message: 'Gone' });
    const createdBy = { userId: sender, userName: '' };
    const opponentUser = { userId: taker, userName: '' };
    // The duel began 5 seconds ago and has 115 left, so it is running while the test looks for it.
    const duel = {
      _id: 'd1',
      createdBy,
      opponentUser,
      startDate: at(-5),
      endDate: at(115),
    } as Duel;
    jest
      .spyOn(duelService, 'getUserAllChallenges')
      .mockResolvedValue({ ...success, data: { duels: [duel] } });

    expect(await duelRequests.accept(request)).toBe(outcome);
    expect(navigation.getCurrentRoute().name).toBe(route);
    if (message) expect(snackbarMessage.get()).toMatchObject(message);
    else expect(snackbarMessage.get()).toBeNull();
  },
);

// The rating takes 20 ms, which holds accept back before it calls the service. The refusal falls
// into that gap and removes the request from the wanted ones, so accept ends as expired before it
// reaches any complaint.
test('whoever says no after all, before the yes was sent, plays no duel and hears nothing more of it', async () => {
  snackbarMessage.set(null);
  jest
    .spyOn(vnrManager, 'getVNRating')
    .mockImplementation(() => new Promise((resolve) => setTimeout(resolve, 20)));
  const accept = jest.spyOn(duelService, 'acceptChallengeRequest').mockClear();
  jest.spyOn(duelService, 'rejectChallengeRequest').mockResolvedValue(success);
  // Not awaited here, because the refusal has to arrive while this is still waiting.
  const accepting = duelRequests.accept(request);
  await duelRequests.reject(request);
  expect(await accepting).toBe('expired');
  expect(accept).not.toHaveBeenCalled();
  expect(snackbarMessage.get()).toBeNull();
});
