/*
 * Checks that a picture still waiting from an earlier pick is handed over before the library is
 * opened again.
 */
import { getPendingResultAsync, launchImageLibraryAsync } from 'expo-image-picker';
import { filePicker } from './filePicker';

jest.mock('expo-image-picker', () => ({
  getPendingResultAsync: jest.fn(),
  launchImageLibraryAsync: jest.fn(),
}));

const taken = (uri: string) => ({ canceled: false, assets: [{ uri }] }) as never;

test('a picture that was chosen while Android closed the app is there at the next press', async () => {
  jest.mocked(launchImageLibraryAsync).mockResolvedValue(taken('new'));
  jest.mocked(getPendingResultAsync).mockResolvedValueOnce(taken('waiting'));
  expect(await filePicker.picture()).toBe('waiting');
  expect(launchImageLibraryAsync).not.toHaveBeenCalled();
  // With null pending, the library opens and its own picture is the answer, though it was ready to
  // give one before.
  jest.mocked(getPendingResultAsync).mockResolvedValue(null);
  expect(await filePicker.picture()).toBe('new');
});
