import { author, doGet, doPost, doPut } from '@/core/services/http';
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
  markUserOnline: () => doPut(`${duel}online/mark`, {}),
  markUserOffline: () => doPut(`${duel}offline/mark`, {}),
  getChallengeOnlineStatus: () => doGet<{ isUserOnline: boolean }>(`${duel}status/get`),

  /** The duel itself comes over the main socket. */
  acceptChallengeRequest: (answer: Answer & { acceptorVnr: number }) =>
    doPut(`${duel}opponent/request/accept`, { ...answer, acceptedBy: author() }),

  rejectChallengeRequest: (answer: Answer) =>
    doPut(`${duel}opponent/request/reject`, { ...answer, rejectedBy: author() }),

  userChallengeAgain: (wish: Wish & { opponentInfo: By }) =>
    doPost(`${duel}opponent/challenge/again`, { ...wish, requestedBy: author() }),

  /** A player who is found comes over the main socket. */
  searchOpponent: (wish: Wish) =>
    doPost(`${duel}opponent/search`, { ...wish, level, requestedBy: author() }),

  cancelSearchOpponent: () => doPost(`${duel}opponent/search/cancel`, { requester: author() }),

  /** Ends the search: the duel is the reply. */
  assignBotOpponent: (wish: Wish) =>
    doPost<Duel>(`${duel}opponent/bot/assign`, { ...wish, level, requestedBy: author() }),

  getUserAllChallenges: () => doGet<{ duels: Duel[] }>(`${duel}ongoing/all/get`),
  getUserChallengeActiveRequests: () =>
    doGet<{ requests: ChallengeRequest[] }>(`${duel}challenge/requests/active/get`),

  /** Addresses of the pictures by the names of the characters. */
  getAvatarList: () => doGet<{ avatars: Record<string, string> }>(`${duel}avatar/list/get`),
  setAvatarChallenge: (avatarName: string) => doPost(`${duel}avatar/select`, { avatarName }),
};
