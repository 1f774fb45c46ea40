import { author, doGet, doPost, doPut, yesUnless, yesWithData } from '@/core/services/http';
import type { By, Id } from '@/core/services/records/common';
import type { ChallengeRequest, Duel } from '@/core/services/records/mcq';
import { environment } from '@/platform/environment';

const duel = `${environment.SOCIAL_URL}user/mcq/duel/`;

/** An answer to another player's request; `requester` is who sent it. */
type Answer = { requestId: Id; requester: By };

/** Without a category the service chooses one. */
type Wish = { questionCategory?: string };

const level = 'beginner';

/** Always resolves; the reply's status says what came of it. */
export const duelService = {
  markUserOnline: () => doPut(`${duel}online/mark`, {}).then(yesUnless()),
  markUserOffline: () => doPut(`${duel}offline/mark`, {}).then(yesUnless()),
  getChallengeOnlineStatus: () =>
    doGet<{ isUserOnline?: boolean }>(`${duel}status/get`).then(yesWithData),

  /** The duel itself comes over the main socket. */
  acceptChallengeRequest: (answer: Answer & { acceptorVnr: number }) =>
    doPut(`${duel}opponent/request/accept`, { ...answer, acceptedBy: author() }),

  rejectChallengeRequest: (answer: Answer) =>
    doPut(`${duel}opponent/request/reject`, { ...answer, rejectedBy: author() }),

  userChallengeAgain: (wish: Wish & { opponentInfo: By }) =>
    doPost(`${duel}opponent/challenge/again`, { ...wish, requestedBy: author() }),

  /** A player who is found comes over the main socket. */
  searchOpponent: (wish: Wish) =>
    doPost(`${duel}opponent/search`, { ...wish, level, requestedBy: author() }).then(
      yesUnless('duel_participation_not_allowed'),
    ),

  cancelSearchOpponent: () =>
    doPost(`${duel}opponent/search/cancel`, { requester: author() }).then(yesUnless()),

  /** Ends the search: the duel is the reply. */
  assignBotOpponent: (wish: Wish) =>
    doPost<Duel>(`${duel}opponent/bot/assign`, { ...wish, level, requestedBy: author() }).then(
      yesWithData,
    ),

  getUserAllChallenges: () => doGet<{ duels?: Duel[] }>(`${duel}ongoing/all/get`).then(yesWithData),
  getUserChallengeActiveRequests: () =>
    doGet<{ requests?: ChallengeRequest[] }>(`${duel}challenge/requests/active/get`).then(
      yesWithData,
    ),

  /** Addresses of the pictures by the names of the characters. */
  getAvatarList: () =>
    doGet<{ avatars?: Record<string, string> }>(`${duel}avatar/list/get`).then(yesWithData),
  setAvatarChallenge: (avatarName: string) =>
    doPost(`${duel}avatar/select`, { avatarName }).then(yesUnless()),
};
