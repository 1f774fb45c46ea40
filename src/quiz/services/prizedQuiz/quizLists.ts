/*
 * Turns what a screen wants of a list into a query and fetches one page of it. The wishes go
 * through `pageOf`, and in some lists through `filtersOf`, into `withQuery`, which leaves out
 * whatever is undefined; so a filter is switched off by making it undefined. Lists fetched with
 * `getQuizzes` show a place that the player has just paid for even if the service still lags
 * behind. Who is signed in is asked at each call, and it decides the route or the `uid`.
 */
import { conditionalString } from '@/core/config/conditionalString';
import {
  author,
  doGet,
  isUserLoggedIn,
  withQuery,
  yesWithData,
  type ApiResponse,
} from '@/core/services/http';
import { getQuizzes } from '@/core/services/ownPlaces';
import type { Winner } from '@/core/services/records/board';
import type { Arena, Duel, Mcq } from '@/core/services/records/mcq';
import { environment } from '@/platform/environment';

const { SOCIAL_URL, SOCIAL_URL_V2 } = environment;
const { active, all, arena, general, neg_createdAt } = conditionalString;

/** `page` and `limit` have their usual values when they are absent or 0. */
type PageWanted = { page?: number; limit?: number };

/** The filters of an arena list: way of payment and category, "all" for any. */
export type ArenaPayload = { mtyp?: string; pps?: string; qc?: string };

type ListWanted = PageWanted & {
  status?: string;
  mcqType?: string;
  arenaPayload?: ArenaPayload;
  sort?: string;
};

const pageOf = ({ page, limit }: PageWanted, usualLimit = 10) => ({
  page: page || 1,
  limit: limit || usualLimit,
});

/**
 * Turns "all" into undefined, so that the filter drops out of the query: `pps: 'all'` sends no
 * `pps`, while `qc: 'movies and series'` is sent as it is.
 */
const unlessAll = (filter: string | undefined) => (filter === all ? undefined : filter);

/**
 * An arena payload decides which of two sets of filters is used. With it, the caller's `sort`
 * counts and `status` is ignored; without it, `status` counts and the caller's `sort` is ignored.
 * So `{ status: 'active' }` gives `st=active&sort=startDate`, and no status gives
 * `sort=-startDate` alone.
 */
const filtersOf = ({ status, arenaPayload, sort }: ListWanted) =>
  arenaPayload
    ? {
        mtyp: arenaPayload.mtyp ?? arena,
        sort,
        pps: unlessAll(arenaPayload.pps),
        qc: unlessAll(arenaPayload.qc),
      }
    : { st: status || undefined, sort: status === active ? 'startDate' : '-startDate' };

/** Lists of quizzes, a page at a time; `total` counts all pages. */
export const quizLists = {
  // The order of the spreads matters: `mcqType` comes last and so wins over the `mtyp` of an arena
  // payload.
  getAllPrizedQuizzes: <Quiz extends Mcq = Mcq>(wanted: ListWanted = {}) =>
    getQuizzes<Quiz[]>(
      withQuery(`${SOCIAL_URL}${isUserLoggedIn() ? 'user' : 'home'}/mcq/prized/all/get`, {
        ...pageOf(wanted),
        ...filtersOf(wanted),
        ...(wanted.mcqType && { mtyp: wanted.mcqType }),
      }),
    ),

  getAllAuthorCreatedQuizzes: <Quiz extends Mcq = Mcq>(wanted: ListWanted = {}) =>
    getQuizzes<Quiz[]>(
      withQuery(`${SOCIAL_URL}user/mcq/author/all/get`, {
        uid: author().userId,
        ...pageOf(wanted),
        ...filtersOf(wanted),
      }),
    ),

  // Chooses `sort` and `mtyp` by itself instead of through `filtersOf`, so `pps` and `qc` of an
  // arena payload are not sent. The type is that of the payload, else `mcqType`, else general: `{
  // page: 2 }` asks for `page=2&limit=10&sort=-startDate&mtyp=general`.
  getAllRegisteredQuizzes: <Quiz extends Mcq = Mcq>(
    wanted: Omit<ListWanted, 'status'> & { filter?: string } = {},
  ) =>
    doGet<Quiz[]>(
      withQuery(`${SOCIAL_URL}user/mcq/registered/all/get`, {
        uid: author().userId,
        ...pageOf(wanted),
        sort: wanted.arenaPayload ? wanted.sort : '-startDate',
        filter: wanted.filter || undefined,
        mtyp: wanted.arenaPayload?.mtyp || wanted.mcqType || general,
      }),
    ),

  getAllParticipatedQuizzes: <Quiz extends Mcq | Duel = Mcq>(
    wanted: PageWanted & { mcqType?: string } = {},
  ) =>
    doGet<Quiz[]>(
      withQuery(`${SOCIAL_URL}user/mcq/response/all/get`, {
        uid: author().userId,
        ...pageOf(wanted),
        sort: neg_createdAt,
        prized: true,
        mtyp: wanted.mcqType || general,
      }),
    ),

  /** For signed-in players; a visitor gets the empty record. */
  async getAllSuggestedQuizzes(
    wanted: PageWanted = {},
  ): Promise<Partial<ApiResponse<{ mcqs?: Mcq[] }>>> {
    if (!isUserLoggedIn()) return {};
    const url = withQuery(`${SOCIAL_URL_V2}user/mcq/suggested/all/get`, pageOf(wanted));
    return yesWithData(await getQuizzes<{ mcqs?: Mcq[] }>(url));
  },

  // An empty code becomes undefined and drops out, which leaves a query with `uid` alone.
  getQuizArenaCodeSearch: (code: string) =>
    getQuizzes<Arena[]>(
      withQuery(`${SOCIAL_URL}user/mcq/search/all/get`, {
        uid: author().userId,
        ljc: code || undefined,
      }),
    ),

  // Here 15 is the usual limit, not 10, and visitors go by `pl`, not by `home`.
  getAllPrizedQuizzesWinners: (wanted: PageWanted = {}) =>
    doGet<{ winners?: Winner[] }>(
      withQuery(
        `${SOCIAL_URL}${isUserLoggedIn() ? 'user' : 'pl'}/mcq/overall/amount/winner/all/get`,
        { ...pageOf(wanted, 15), sort: '-prizeAmountInInr' },
      ),
    ).then(yesWithData),
};
