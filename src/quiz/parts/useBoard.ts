import { useMemo, useState } from 'react';
import { usePages } from '@/core/kit/usePages';
import { withData, type ApiResponse } from '@/core/services/http';
import type { Board } from '@/core/services/records/board';
import { useUser } from '@/core/services/useUser';
import { getOwnRow } from '../rules/getOwnRow';
import { withPlaces } from '../rules/withPlaces';

/** The leaderboard of one quiz, page by page, and the player's own place on it. */
export function useBoard(
  mcqId: string | undefined,
  askForPage: (page: number) => Promise<ApiResponse<Board>>,
) {
  const [participation, setParticipation] = useState<Board['userParticipationInfo']>();
  const pages = usePages({
    key: mcqId ?? '',
    async load(page, before) {
      const reply = await askForPage(page);
      const own = reply.data?.userParticipationInfo;
      // Later pages may come without the player's own row: the first page's stays.
      if (own || (reply.data && page === 1)) setParticipation(own);
      return withData(reply, (data) => withPlaces(data.leaderboard, before));
    },
  });
  const user = useUser();
  const ownRow = useMemo(() => getOwnRow(participation, user), [participation, user]);
  return { pages, ownRow };
}
