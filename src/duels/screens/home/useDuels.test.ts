/*
 * Renders useDuels against a faked fetch and checks what becomes of the played, ongoing and
 * requested lists.
 */
import { act, renderHook } from '@testing-library/react-native';
import { createElement, type ReactNode } from 'react';
import { navigation } from '@/core/navigation/navigation';
import { RouteContext } from '@/core/navigation/useRoute';
import { appState } from '@/core/services/appState';
import { useDuels } from './useDuels';

test('played duels are there under whatever status they come, also beside a list that is left out', async () => {
  // Needed before the hook renders: without a user the loaders answer with empty lists and never
  // fetch.
  appState.set({ userInfo: { userId: 'u1', token: 't', name: 'Asha' } });
  // Keys are parts of addresses. The empty object is the answer whose list is left out, and has to
  // end up as an empty array.
  const answers = {
    'response/all/get': [{ _id: 'd1', status: 'completed' }],
    'duel/ongoing/all/get': { duels: [{ _id: 'd2' }] },
    'requests/active/get': {},
  };
  global.fetch = jest.fn(async (url: string) => {
    // An address that matches no key gets undefined data instead of making the fake throw.
    const [, data] = Object.entries(answers).find(([path]) => url.includes(path)) ?? [];
    return new Response(JSON.stringify({ code: 200, status: 'fetched', data }));
  }) as never;
  const wrapper = ({ children }: { children: ReactNode }) =>
    createElement(RouteContext, { value: navigation.getCurrentRoute() }, children);
  const { result } = renderHook(useDuels, { wrapper });
  // Real time passes inside act, so that the fetches and the state updates they cause are done
  // before the lists are read.
  await act(async () => new Promise((resolve) => setTimeout(resolve, 50)));
  const { played, ongoing, requests } = result.current;
  expect(played.items).toMatchObject([{ _id: 'd1' }]);
  expect(ongoing).toMatchObject([{ _id: 'd2' }]);
  expect(requests).toEqual([]);
});
