/*
 * Lets two players take turns on one device to show that a shelf belongs to the player for whom it
 * was opened, not to whoever is signed in when it is used.
 */
import { appState, type UserInfo } from './appState';
import { clearPlayerShelves, playerShelf } from './playerShelf';

const signIn = (userId: string) =>
  appState.set({ userInfo: { userId, token: 't', name: userId } as UserInfo });
/**
 * Opens anew at each call, because the user id goes into the key at that moment.
 */
const openDraft = () => playerShelf<string>('practiceQuizDraft');

test('what a player has left waits for them, whatever the next one writes', async () => {
  signIn('asha');
  const hers = openDraft();
  await hers.set('Fruit');
  signIn('ravi');
  expect(await openDraft().get()).toBeNull();
  await openDraft().set('R');
  // Her screen was still open, and wrote once more.
  await hers.change((text) => `${text} and trees`);
  signIn('asha');
  expect(await openDraft().get()).toBe('Fruit and trees');

  // Only the named player's keys may go: Ravi's draft has to survive this.
  await clearPlayerShelves('asha');
  expect(await openDraft().get()).toBeNull();
  signIn('ravi');
  expect(await openDraft().get()).toBe('R');
});
