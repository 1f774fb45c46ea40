/*
 * Asks for leagues, their categories and boards, and opens plays in them. Players and visitors are
 * served by different routes, chosen at each call. Opening a play needs a key from the caller, and
 * the same key leads back to the same play, so a lost answer costs nothing if the key is kept.
 */
import { conditionalString } from '@/core/config/conditionalString';
import {
  author,
  doGet,
  doPost,
  isUserLoggedIn,
  withQuery,
  yesWithData,
} from '@/core/services/http';
import { getQuizzes } from '@/core/services/ownPlaces';
import type { Board } from '@/core/services/records/board';
import type { League, LeaguePlay } from '@/core/services/records/mcq';
import { keyHeaders } from '@/core/services/requestKey';
import { environment } from '@/platform/environment';

const { SOCIAL_URL, SOCIAL_URL_V2 } = environment;

type PlayRequest = { mcqId: string; questionCategory: string; level?: string };

/**
 * A function and not a constant, because the player may sign in or out while the app runs.
 */
const side = () => (isUserLoggedIn() ? 'user' : 'pl');

/** Leagues: a quiz that runs for a day and is played once for each category. */
export const quizLeaguesService = {
  getAllCategoryListing: () =>
    doGet<{
      categoryDetails?: string[];
      categoryDetailsWithImages?: { name: string; imageUrl: string }[];
    }>(`${SOCIAL_URL}${side()}/skill/category/all/get`).then(yesWithData),

  // `side()` does not fit here, since the player's path has an extra `mcq`. The usual values
  // replace only undefined: a `limit` of 0 is sent as 0, unlike in the lists of quizzes, where it
  // becomes 10.
  getQuizLeagueLeaderboard: ({
    mcqId,
    page = 1,
    limit = 20,
  }: {
    mcqId: string;
    page?: number;
    limit?: number;
  }) =>
    doGet<Board>(
      withQuery(
        `${SOCIAL_URL}${isUserLoggedIn() ? 'user/mcq' : 'pl'}/daily_series/leaderboard/get`,
        { mcqid: mcqId, page, limit },
      ),
    ).then(yesWithData),

  /** Mind the key: `dailSeriesMcqs`, one letter short. */
  getLeagues: (page = 1, limit = 10, status?: string) =>
    getQuizzes<{ dailSeriesMcqs?: League[] }>(
      withQuery(
        isUserLoggedIn()
          ? `${SOCIAL_URL_V2}user/mcq/daily_series/all/get`
          : `${SOCIAL_URL}pl/daily_series/all/get`,
        {
          page,
          limit,
          st: status || undefined,
          sort: status === conditionalString.active ? 'startDate' : '-startDate',
        },
      ),
    ),

  // Here the key of the reply is spelled in full, `dailySeriesMcqs`, so code that reads
  // `getLeagues` cannot read this reply unchanged.
  getCompletedLeaguesWithVNRRating: (page = 1, limit = 10) =>
    doGet<{ dailySeriesMcqs?: League[] }>(
      withQuery(`${SOCIAL_URL}user/mcq/daily_series/participated/all/get`, { page, limit }),
    ),

  /** With the key of an earlier try that got no answer, it is the same play. */
  createQuizLeaguesForCategory: (request: PlayRequest, key: string) =>
    doPost<{ dailySeriesMcq?: LeaguePlay }>(
      `${SOCIAL_URL}user/mcq/daily_series/create`,
      { ...request, createdBy: author() },
      keyHeaders(key),
    ),
};
