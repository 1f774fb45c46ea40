/*
 * Pins down the exact address that each call asks for, for players and for visitors. The real
 * services run down to `fetch`, which is replaced by a mock; `path` then reads the address of the
 * last request back from it. Each test signs a player or a visitor in first, because routes and
 * `uid` are chosen at the moment of the call.
 */
import { appState } from '@/core/services/appState';
import { prizedQuizService } from './prizedQuizService';
import { quizLeaguesService } from './quizLeaguesService';

const player = { userId: 'u1', token: 't1', name: 'Asha' };
const service = jest.fn();
/**
 * Makes a new `Response` for each request, since the body of one can be read only once.
 */
const answer = (reply: object) =>
  service.mockImplementation(async () => new Response(JSON.stringify(reply)));

beforeEach(() => {
  // Forgets earlier requests, on which `not.toHaveBeenCalled` depends, and also the answer, which
  // must therefore be given again afterwards.
  service.mockReset();
  answer({ code: 200, status: 'success' });
  global.fetch = service;
});

/**
 * Cuts everything up to `/api/` but keeps the version: an address ending in
 * `/v2/api/user/mcq/leaderboard/get` becomes `v2 user/mcq/leaderboard/get`. Decoding first lets
 * the expected text hold plain spaces.
 */
const path = () => decodeURI(service.mock.lastCall[0]).replace(/^.*?\/(v\d)\/api\//, '$1 ');
const { getAllPrizedQuizzes, getAllRegisteredQuizzes, getAllAuthorCreatedQuizzes } =
  prizedQuizService;

describe('calls', () => {
  // `pps` is "all" and must be missing from the expected address, while `qc` must be in it.
  const arenas = { mtyp: 'arena', pps: 'all', qc: 'movies and series' };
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
  ])('for %s', async (_, call, url) => {
    // The table holds functions rather than promises, so nothing is sent before this player is
    // signed in.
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
  ])('of visitors go their own way: %p', async (call, url) => {
    // Without a `userId` and a token this is a visitor.
    appState.set({ userInfo: {} });
    await call();
    // Only the route is compared; the query is cut off.
    expect(path().split('?')[0]).toBe(url);
  });

  test('that only make sense for a player are not sent for a visitor', async () => {
    appState.set({ userInfo: {} });
    expect(await prizedQuizService.getAllSuggestedQuizzes()).toEqual({});
    expect(service).not.toHaveBeenCalled();
  });
});
