/*
 * Checks which uploaded pictures the hook has the service delete, and that a save is dropped when
 * the player changes meanwhile. The network is a fake fetch that records deletions and the saved
 * body, and hands out the answers that the tests have queued.
 */
import { act, renderHook } from '@testing-library/react-native';
import { appState } from '@/core/services/appState';
import { useUploadedPicture } from './useUploadedPicture';

jest.mock('@/platform/shrinkPicture', () => ({
  shrinkPicture: async (address: string) => address,
}));
jest.mock('@/platform/fileUpload', () => ({ fileUpload: { append: async () => undefined } }));

const picture = { mediaId: 'p', cfUrl: 'https://cdn/p', address: 'file:///p' };
const deleted: string[] = [];
let saved: Record<string, { imageId: string }> | undefined;
/**
 * An object overrides fields of the success answer, null makes the request fail, and with nothing
 * queued the plain success goes out.
 */
const answers: (object | null)[] = [];

beforeEach(() => {
  deleted.length = 0;
  saved = undefined;
  appState.set({ userInfo: { userId: 'u', token: 't', name: 'Asha' } });
  global.fetch = jest.fn(async (url: string, { body }: { body: string }) => {
    const data = { imageId: 'thumbnail', imageCfUrl: 'https://cdn/t' };
    // Returns before an answer is taken from the queue, so the thumbnail upload leaves it for the
    // save.
    if (url.endsWith('upload')) return new Response(JSON.stringify({ data }));
    if (url.endsWith('delete')) deleted.push(JSON.parse(body).imageId);
    if (url.endsWith('save-pp')) saved = JSON.parse(body);
    const answer = answers.shift();
    if (answer === null) throw new Error('no connection');
    return new Response(JSON.stringify({ code: 200, status: 'success', ...answer }));
  }) as never;
});

// In the refused case the thumbnail is deleted first, at the refusal itself, and 'p' follows at
// the unmount. A lost answer deletes nothing, as the picture may be in use by then.
test.each([
  ['was never chosen', undefined, ['p']],
  ['is being saved', { status: 'updated' }, []],
  ['may have been saved', null, []],
  ['was refused', { status: 'not_found' }, ['thumbnail', 'p']],
])('a picture that %s when the profile is left', async (_, answer, deletions) => {
  const { result, unmount } = renderHook(useUploadedPicture);
  act(() => result.current.hold(picture));
  if (answer !== undefined) {
    answers.push(answer);
    await act(() => result.current.setAsProfilePicture(picture));
  }
  unmount();
  expect(deleted).toEqual(deletions);
  if (answer !== undefined) expect(saved?.profileThumbnailPhoto.imageId).toBe('thumbnail');
});

test('a picture that takes long is not given to the player who has signed in since', async () => {
  const { result } = renderHook(useUploadedPicture);
  await act(async () => {
    const saving = result.current.setAsProfilePicture(picture);
    // The save has already run up to its first wait, the thumbnail upload, and so has noted the
    // first player. After the wait it finds another one and stops before save-pp.
    appState.set({ userInfo: { userId: 'u2', token: 't2', name: 'Ravi' } });
    await saving;
  });
  expect(saved).toBeUndefined();
});
