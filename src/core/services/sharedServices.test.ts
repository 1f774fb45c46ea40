/*
 * Runs the quiz, wallet, profile and navigation services against a fake fetch and checks what they
 * ask for and what they leave behind. The first group compares the addresses requested for players
 * and for visitors. The other tests follow one reply or one navigation into the shared state:
 * wallet amount, signed-in user, message bar and login request. Who is signed in is decided by
 * appState alone, so each test sets userInfo before it calls a service.
 */
import { routes } from '@/core/config/routes';
import { navigation } from '@/core/navigation/navigation';
import { generalSlice } from '@/core/store/general';
import { commonsService } from '@/identity/services/commonsService';
import { prizedQuizService } from '@/quiz/services/prizedQuizService';
import { quizLeaguesService } from '@/quiz/services/quizLeaguesService';
import { quizathonService } from '@/quizathons/services/quizathonService';
import { refreshWalletAmount } from '@/wallet/services/refreshWalletAmount';
import { walletService } from '@/wallet/services/walletService';
import { appState } from './appState';
import { loginRequest } from './askForLoginBottomSheetWithRef';
import { useNavigateWithLoginCheckService as navigator } from './navigateWithLoginCheck';
import { snackbarMessage } from './snackbarRef';

const player = { userId: 'u1', token: 't1', name: 'Asha' };
const service = jest.fn();
/**
 * A body can be read only once, so each call gets a Response of its own.
 */
const answer = (reply: object) =>
  service.mockImplementation(async () => new Response(JSON.stringify(reply)));

// The reset also forgets earlier calls, without which lastCall and the check for no call at all
// would see those of the test before.
beforeEach(() => {
  service.mockReset();
  answer({ code: 200, status: 'success' });
  global.fetch = service;
});

/**
 * Reduces the latest address to its version and path: what ends in /v1/api/wallet/x becomes "v1
 * wallet/x". Decoding lets the expected texts hold plain spaces.
 */
const path = () => decodeURI(service.mock.lastCall[0]).replace(/^.*?\/(v\d)\/api\//, '$1 ');
const { getAllPrizedQuizzes, getAllRegisteredQuizzes, getAllAuthorCreatedQuizzes } =
  prizedQuizService;

describe('calls', () => {
  // The value 'all' for pps is expected to drop out of the address, while mtyp and qc stay in it.
  const arenas = { mtyp: 'arena', pps: 'all', qc: 'movies and series' };
  // The query is compared as a whole, so the order of the parameters counts too. A limit of 0 has
  // to come out as 10, and quizzes asked for as active are sorted by startDate upwards instead of
  // downwards.
  test.each<[string, () => Promise<unknown>, string]>([
    [
      'the running quizzes',
      () => getAllPrizedQuizzes({ status: 'active', limit: 6 }),
      'v1 user/mcq/prized/all/get?page=1&limit=6&st=active&sort=startDate',
    ],
    [
      'all quizzes',
      () => getAllPrizedQuizzes({ limit: 0 }),
      'v1 user/mcq/prized/all/get?page=1&limit=10&sort=-startDate',
    ],
    [
      'own arenas',
      () => getAllAuthorCreatedQuizzes({ arenaPayload: arenas, sort: '-createdAt' }),
      'v1 user/mcq/author/all/get?uid=u1&page=1&limit=10&mtyp=arena&sort=-createdAt&qc=movies and series',
    ],
    [
      'registered quizzes',
      () => getAllRegisteredQuizzes({ page: 2 }),
      'v1 user/mcq/registered/all/get?uid=u1&page=2&limit=10&sort=-startDate&mtyp=general',
    ],
    [
      'arenas without a code',
      () => prizedQuizService.getQuizArenaCodeSearch(''),
      'v1 user/mcq/search/all/get?uid=u1',
    ],
    [
      'a board as of a question',
      () => prizedQuizService.getPrizedQuizLeaderboard({ mcqId: 'm', qid: 'q' }),
      'v2 user/mcq/leaderboard/get?mcqid=m&page=1&limit=20&qid=q',
    ],
    [
      'the running league',
      () => quizLeaguesService.getLeagues(1, 1, 'active'),
      'v2 user/mcq/daily_series/all/get?page=1&limit=1&st=active&sort=startDate',
    ],
    [
      'quizzes of a quizathon',
      () => quizathonService.getQuizathonQuizzes('e'),
      'v1 user/mcq/prized/all/get?qtid=e&page=1&limit=100',
    ],
    [
      'the wallet’s history',
      () => walletService.getAllWalletTransactions(2),
      'v1 wallet/transaction/history/all?uid=u1&page=2&limit=10',
    ],
    [
      'withdrawals',
      () => walletService.getAllWalletTransactions(1, 10, 'withdrawals'),
      'v1 user/payment/payout/link/all?uid=u1&page=1&limit=10',
    ],
  ])('for %s', async (_, call, url) => {
    appState.set({ userInfo: player });
    await call();
    expect(path()).toBe(url);
  });

  test.each<[() => Promise<unknown>, string]>([
    [() => getAllPrizedQuizzes(), 'v1 home/mcq/prized/all/get'],
    [() => prizedQuizService.getQuizMinimalDetail('m'), 'v1 home/feed/details/get'],
    [
      () => prizedQuizService.getKnockoutPrizedMcqV2Leaderboard({ mcqId: 'm' }),
      'v1 pl/mcq/knockout/leaderboard/get',
    ],
    [() => quizLeaguesService.getLeagues(), 'v1 pl/daily_series/all/get'],
    [() => quizathonService.getQuizathons(), 'v1 pl/quizathon/all/get'],
    [() => quizathonService.getQuizathonDetail('e'), 'v1 home/mcq/quizathon/detail/get'],
  ])('of visitors go their own way: %p', async (call, url) => {
    appState.set({ userInfo: {} });
    await call();
    // Only the path tells the visitor's way from the player's, so the query is cut off.
    expect(path().split('?')[0]).toBe(url);
  });

  test('that only make sense for a player are not sent for a visitor', async () => {
    appState.set({ userInfo: {} });
    // The caller gets an empty object instead of an error, so it can read fields from the result
    // without a check.
    expect(await walletService.getWalletBalance()).toEqual({});
    expect(await prizedQuizService.getAllSuggestedQuizzes()).toEqual({});
    expect(service).not.toHaveBeenCalled();
  });
});

// The amount goes from 20.75 to 20, stays 20 when the call fails, and then becomes 0. Since 0 is
// falsy, a plain truth test on the amount would wrongly keep the 20.
test('an empty wallet is a balance; only a failed call keeps the old one', async () => {
  appState.set({ userInfo: player });
  answer({ code: 200, status: 'success', data: { walletAmount: 20.75 } });
  expect(await refreshWalletAmount()).toBe(20);
  service.mockRejectedValue(new Error('no connection'));
  expect(await refreshWalletAmount()).toBe(20);
  answer({ code: 200, status: 'success', data: { walletAmount: 0 } });
  expect(await refreshWalletAmount()).toBe(0);
  expect(generalSlice.get().walletAmount).toBe(0);
});

test('a picture counts as saved only when the service has saved it', async () => {
  const photo = { imageId: 'i', imageUrl: 'https://cdn/i' };
  const photos = { profilePhoto: photo, profileThumbnailPhoto: photo };
  appState.set({ userInfo: player });
  // The failure stands only in the body: a Response made without a status has HTTP status 200, so
  // looking at that alone would take the picture for saved.
  answer({ code: 500, status: 'failure' });
  await commonsService.saveProfilePicture(photos);
  expect(appState.getUser()).toEqual(player);
  expect(snackbarMessage.get()).toMatchObject({ type: 'error' });

  answer({ code: 200, status: 'success' });
  await commonsService.saveProfilePicture(photos);
  expect(appState.getUser()).toEqual({ ...player, ...photos });
});

test('a visitor is asked to sign in before a screen for players, and led there after it', () => {
  const { navigateWithLoginCheck, navigateWithLoginCheckWithReplace } = navigator();
  appState.set({ userInfo: {} });
  // The screenName given here must lose against the target's own name, or the player would be led
  // to the wrong screen after signing in.
  const data = { mcqId: 'm', screenName: 'Elsewhere' };
  navigateWithLoginCheck(routes.passPurchase, data);
  // Only the first screen is there, so the visitor has not been moved.
  expect(navigation.getRoutes()).toHaveLength(1);
  expect(loginRequest.get()).toEqual({
    isOpen: true,
    navigationParams: { mcqId: 'm', screenName: 'PassPurchase' },
  });

  appState.set({ userInfo: player });
  navigateWithLoginCheck(routes.passPurchase, { mcqId: 'm' });
  // For a player the data travels one level down, under params.data, unlike in the login request,
  // where it lies flat beside screenName.
  expect(navigation.getCurrentRoute()).toMatchObject({
    name: 'PassPurchase',
    params: { data: { mcqId: 'm' }, screenName: undefined },
  });
  navigateWithLoginCheckWithReplace(routes.passDetail);
  // PassDetail has taken the place of PassPurchase, and the screen beneath it is untouched.
  expect(navigation.getRoutes().map(({ name }) => name)).toEqual(['Splash', 'PassDetail']);
});
