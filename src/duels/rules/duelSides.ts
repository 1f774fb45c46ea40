import type { Duel } from '@/core/services/records/mcq';

export type Side = { userId: string; name: string; rating: number; photo?: string };

/** The two players of a duel, as one of them sees it. */
export function getSides(duel: Duel, userId: string) {
  const { createdBy, opponentUser, userInfo, opponentInfo, duelInfo, backgroundUrl } = duel;
  const requester: Side = {
    userId: createdBy.userId,
    name: createdBy.userName,
    rating: duelInfo?.requesterVnr ?? 0,
    photo: userInfo?.profilePhoto?.imageUrl,
  };
  const opponent: Side = {
    userId: opponentUser.userId,
    name: opponentUser.userName,
    rating: duelInfo?.opponentVnr ?? 0,
    photo: opponentInfo?.profilePhoto?.imageUrl,
  };
  return createdBy.userId === userId
    ? {
        own: requester,
        other: opponent,
        backgroundUrl: duelInfo?.requesterChallengeScreenBackgroundUrl || backgroundUrl,
      }
    : {
        own: opponent,
        other: requester,
        backgroundUrl: duelInfo?.opponentChallengeScreenBackgroundUrl || backgroundUrl,
      };
}
