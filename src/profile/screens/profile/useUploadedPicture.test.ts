import { act, renderHook } from '@testing-library/react-native';
import { appState } from '@/core/services/appState';
import { useUploadedPicture } from './useUploadedPicture';

const picture = { mediaId: 'p', cfUrl: 'https://cdn/p' };
const deleted = jest.fn();
const answers: (object | null)[] = [];

beforeEach(() => {
  deleted.mockReset();
  appState.set({ userInfo: { userId: 'u', token: 't', name: 'Asha' } });
  global.fetch = jest.fn(async (url: string) => {
    if (url.endsWith('delete')) deleted();
    const answer = answers.shift();
    if (answer === null) throw new Error('no connection');
    return new Response(JSON.stringify({ code: 200, status: 'success', ...answer }));
  }) as never;
});

test.each([
  ['was never chosen', undefined, 1],
  ['is being saved', {}, 0],
  ['may have been saved', null, 0],
  ['was refused', { status: 'failure' }, 1],
])('a picture that %s when the profile is left', async (_, answer, deletions) => {
  const { result, unmount } = renderHook(useUploadedPicture);
  act(() => result.current.setUploaded(picture));
  if (answer !== undefined) {
    answers.push(answer);
    await act(() => result.current.setAsProfilePicture(picture));
  }
  unmount();
  expect(deleted).toHaveBeenCalledTimes(deletions);
});
