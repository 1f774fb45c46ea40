/*
 * Runs usePeers against a stubbed fetch, with nothing typed, so that the list of recent contacts
 * is the one under test.
 */
import { renderHook, waitFor } from '@testing-library/react-native';
import { appState } from '@/core/services/appState';
import { usePeers } from './usePeers';

test('a contact without a name is left out, and the others can get Zelks', async () => {
  appState.set({ userInfo: { userId: 'u1', token: 't', name: 'Asha' } });
  const data = [{ _id: 'gone' }, { _id: 'u2', name: 'Diya' }];
  // Makes a new Response for each call, because a body can be read just once.
  global.fetch = jest.fn(async () => new Response(JSON.stringify({ data }))) as never;
  const { result } = renderHook(usePeers);
  await waitFor(() => expect(result.current.peers).toEqual([data[1]]));
});
