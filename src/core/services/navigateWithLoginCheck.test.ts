/*
 * Checks both ways of opening a screen, first without a player and then with one. The steps share
 * one navigation stack and one app state, so their order matters: the last assertion counts on
 * what the earlier calls left behind.
 */
import { routes } from '@/core/config/routes';
import { navigation } from '@/core/navigation/navigation';
import { appState } from './appState';
import { askForLoginBottomSheetWithRef } from './askForLoginBottomSheetWithRef';
import { navigateWithLoginCheckService } from './navigateWithLoginCheck';

const player = { userId: 'u1', token: 't1', name: 'Asha' };

const { navigateWithLoginCheck, navigateWithLoginCheckWithReplace } = navigateWithLoginCheckService;

test('a visitor is asked to sign in before a screen for players, and led there after it', () => {
  appState.set({ userInfo: {} });
  // The stray screenName must lose: the sheet has to keep the requested target, whatever the data
  // carry.
  const data = { mcqId: 'm', screenName: 'Elsewhere' };
  navigateWithLoginCheck(routes.prizedQuizLobby, data);
  expect(navigation.getRoutes()).toHaveLength(1);
  const { bottomSheetRef, getNavigationParams } = askForLoginBottomSheetWithRef;
  expect(bottomSheetRef.phase.get()).toBe('open');
  expect(getNavigationParams()).toEqual({ mcqId: 'm', screenName: 'PrizedQuizLobby' });

  appState.set({ userInfo: player });
  navigateWithLoginCheck(routes.prizedQuizLobby, { mcqId: 'm' });
  expect(navigation.getCurrentRoute()).toMatchObject({
    name: 'PrizedQuizLobby',
    params: { data: { mcqId: 'm' } },
  });
  // Replacing takes the lobby off the stack, so only Splash stays below PassDetail.
  navigateWithLoginCheckWithReplace(routes.passDetail);
  expect(navigation.getRoutes().map(({ name }) => name)).toEqual(['Splash', 'PassDetail']);
});
