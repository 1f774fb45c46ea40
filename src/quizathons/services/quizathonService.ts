/*
 * Asks the service for quizathons, their quizzes, boards and winners, and posts registrations and
 * certificate claims. The reads build their url through `from`, which looks at the login state at
 * the moment of the call, so the same method asks elsewhere after a login. The two posts have a
 * player's path only and add `author()` as `createdBy`. For a sale, `ownPlacesIn` names the url
 * and the field by which the player's places are counted.
 */
import {
  author,
  doGet,
  doPost,
  isUserLoggedIn,
  withQuery,
  yesWithData,
} from '@/core/services/http';
import { getQuizzes } from '@/core/services/ownPlaces';
import type { Winner } from '@/core/services/records/board';
import type { Media } from '@/core/services/records/common';
import type { Mcq } from '@/core/services/records/mcq';
import type { PaymentOrder } from '@/core/services/records/money';
import type { OrganiserRow, Quizathon, QuizathonRow } from '@/core/services/records/quizathon';
import { keyHeaders } from '@/core/services/requestKey';
import { environment } from '@/platform/environment';
import type { OwnedNumber } from '@/wallet/services/payment/openPayments';

const { SOCIAL_URL } = environment;

/**
 * The default page is 1; the default limit is 15 for the winners and 20 for the two boards.
 */
type PageOf = { quizathonId: string; page?: number; limit?: number };
/**
 * Goes out as `lbt` in the query of the organisers' board.
 */
type OrganiserBoardType = 'registrationCount' | 'participantCount' | 'avgRating';
/**
 * Both pass fields are undefined when no pass is bought along with the event.
 */
type RegisterRequest = {
  quizathonId: string;
  paymentPlatform: string;
  passId?: string;
  passPlanId?: string;
};

/** Players and visitors have different paths for the same thing; visitors' begin in one of two ways. */
const from = (path: string, visitorsSide: 'home/mcq' | 'pl') =>
  `${SOCIAL_URL}${isUserLoggedIn() ? 'user/mcq' : visitorsSide}/${path}`;

/** `startDay`: only the quizzes of that day. */
const quizzesUrl = (quizathonId: string, startDay?: string) =>
  withQuery(from('prized/all/get', 'home/mcq'), {
    qtid: quizathonId,
    page: 1,
    limit: 100,
    srtd: startDay || undefined,
  });

/** In how many quizzes of the event the player is. Some may be full, or only announced. */
export const ownPlacesIn = (quizathonId: string): OwnedNumber => ({
  url: quizzesUrl(quizathonId),
  field: 'hasUserRegistered',
});

/** Quizathons: events of several quizzes with boards and winners of their own. */
export const quizathonService = {
  getQuizathonDetail: (quizathonId: string) =>
    doGet<{ quizathonDetail?: Quizathon }>(
      withQuery(from('quizathon/detail/get', 'home/mcq'), { qtid: quizathonId }),
    ).then(yesWithData),

  // Takes whatever `quizzesUrl` takes, so a parameter added there is open to callers here too. An
  // undefined or empty `startDay` leaves `srtd` out of the query: event `e` gives
  // `qtid=e&page=1&limit=100`.
  getQuizathonQuizzes: (...which: Parameters<typeof quizzesUrl>) =>
    getQuizzes<Mcq[]>(quizzesUrl(...which)).then(yesWithData),

  getQuizathonWinners: ({ quizathonId, page = 1, limit = 15 }: PageOf) =>
    doGet<{ winners?: Winner[] }>(
      withQuery(from('quizathon/overall/amount/winner/all/get', 'pl'), {
        qtid: quizathonId,
        page,
        limit,
      }),
    ).then(yesWithData),

  getQuizathonOrganiserLeaderboard: ({
    quizathonId,
    page = 1,
    limit = 20,
    type,
  }: PageOf & { type: OrganiserBoardType }) =>
    doGet<{ quizathonOrganizerLeaderboard?: OrganiserRow[] }>(
      withQuery(from('quizathon/organizer/leaderboard/detail/get', 'home/mcq'), {
        qtid: quizathonId,
        lbt: type,
        page,
        limit,
      }),
    ).then(yesWithData),

  getQuizathonLeaderboard: ({ quizathonId, page = 1, limit = 20 }: PageOf) =>
    doGet<{ quizathonLeaderboardSummary?: QuizathonRow[] }>(
      withQuery(from('quizathon/leaderboard/summary/get', 'pl'), {
        qtid: quizathonId,
        page,
        limit,
      }),
    ).then(yesWithData),

  // Unlike the other reads it takes page and limit by position, and it hands on the reply of
  // `doGet` without `yesWithData`, so its callers get a different shape.
  getQuizathons: (page = 1, limit = 10) =>
    doGet<{ quizathonDetails?: Quizathon[] }>(
      withQuery(from('quizathon/all/get', 'pl'), { page, limit }),
    ),

  // The caller supplies `key`, which travels in the headers and not in the body. `createdBy` is
  // written after the spread, so the request cannot override it.
  postQuizathonRegister: (request: RegisterRequest, key: string) =>
    doPost<PaymentOrder>(
      `${SOCIAL_URL}user/mcq/quizathon/prized/register`,
      { ...request, createdBy: author() },
      keyHeaders(key),
    ),

  /** `userName`: the name to print on the certificate. */
  postClaimQuizathonCertificate: (request: {
    flowType: 'quizathon';
    flowId: string;
    userName: string;
  }) =>
    doPost<{ certificateId?: string; certificateMedia?: Media }>(
      `${SOCIAL_URL}user/certificate/event/create`,
      { ...request, createdBy: author() },
    ).then(yesWithData),
};
