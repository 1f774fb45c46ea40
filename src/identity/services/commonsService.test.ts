/*
 * Checks that saving a profile picture changes the signed-in player's record only after a success,
 * with `fetch` replaced by a mock.
 */
import { appState } from '@/core/services/appState';
import { snackbarMessage } from '@/core/services/snackbarRef';
import { commonsService } from './commonsService';

const player = { userId: 'u1', token: 't1', name: 'Asha' };
const service = jest.fn();
/**
 * Builds a new Response for each call, because the body of a Response can be read only once.
 */
const answer = (reply: object) =>
  service.mockImplementation(async () => new Response(JSON.stringify(reply)));

beforeEach(() => {
  service.mockReset();
  global.fetch = service;
});

// The steps share one state and build on each other: a refusal and a lost connection must leave a
// message, and only then does the third reply put the photos in the record. Its status is
// 'updated', which has to count as a success too.
test('a picture counts as saved only when the service has saved it', async () => {
  const photo = { imageId: 'i', imageUrl: 'https://cdn/i' };
  const photos = { profilePhoto: photo, profileThumbnailPhoto: photo };
  appState.set({ userInfo: player });
  answer({ code: 500, status: 'failure' });
  await commonsService.saveProfilePicture(photos);
  expect(appState.getUser()).toEqual(player);
  expect(snackbarMessage.get()).toMatchObject({ type: 'error' });

  service.mockRejectedValue(new Error('offline'));
  await commonsService.saveProfilePicture(photos);
  expect(snackbarMessage.get()?.message).toMatch(/^No connection/);

  answer({ code: 200, status: 'updated' });
  await commonsService.saveProfilePicture(photos);
  expect(appState.getUser()).toEqual({ ...player, ...photos });
});
