import type { BoardRow } from '@/core/services/records/board';
import type { By, Person } from '@/core/services/records/common';
import type { Duel } from '@/core/services/records/mcq';

export type Side = { userId: string; name: string; rating: number; photo?: string };

type Rows = readonly Pick<BoardRow, 'userInfo'>[];

function getSide(rows: Rows, by?: By, person?: Person, rating = 0): Side {
  const userId = by?.userId ?? person?._id ?? '';
  const { userInfo } = rows.find((row) => row.userInfo._id === userId) ?? {};
  return {
    userId,
    name: by?.userName ?? person?.name ?? '',
    rating,
    photo: (person?.profilePhoto ?? userInfo?.profilePhoto)?.imageUrl,
  };
}

/**
 * The two players of a duel, as one of them sees it. Its record may leave out who they are, and only its board
 * may have their photos.
 */
export function getSides(duel: Duel, userId: string, rows: Rows = []) {
  const { createdBy, opponentUser, userInfo, opponentInfo, duelInfo, backgroundUrl } = duel;
  const requester = getSide(rows, createdBy, userInfo, duelInfo?.requesterVnr);
  const opponent = getSide(rows, opponentUser, opponentInfo, duelInfo?.opponentVnr);
  return requester.userId === userId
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
