import { useLoaded } from '@/core/kit/useLoaded';
import { withData, type ApiResponse } from '@/core/services/http';
import type { Winner } from '@/core/services/records/board';
import type { LeaderboardRow, LeaderboardType, OrganiserBoardType } from '../../rules/leaderboards';
import { quizathonService } from '../../services/quizathonService';

export type Standings = {
  winners: readonly Winner[];
  /** The first places of each leaderboard that has any. */
  boards: readonly { type: LeaderboardType; rows: readonly LeaderboardRow[] }[];
};

const SHOWN = 5;

const notYet: ApiResponse<never[]> = { code: 200, status: 'success', data: [] };

/** A list that is loaded once `isTurn` is true. */
function useInTurn<Row>(
  isTurn: boolean,
  key: string,
  load: () => Promise<ApiResponse<readonly Row[]>>,
) {
  const { phase, value = [] } = useLoaded<readonly Row[]>({
    key: isTurn ? key : '',
    load: async () => (isTurn ? load() : notYet),
  });
  return { rows: value, isDone: isTurn && phase !== 'loading' };
}

function useOrganiserBoard(isTurn: boolean, quizathonId: string, type: OrganiserBoardType) {
  const page = { quizathonId, type, limit: SHOWN };
  return useInTurn(isTurn, `${quizathonId} ${type}`, async () =>
    withData(
      await quizathonService.getQuizathonOrganiserLeaderboard(page),
      (data) => data.quizathonOrganizerLeaderboard,
    ),
  );
}

type Turns = {
  /** Whether the quizzes are there: they are loaded before any leaderboard. */
  hasQuizzes: boolean;
  hasOrganisers: boolean;
};

/**
 * The winners and the leaderboards of an event. They are loaded one after the other, in two rows side by
 * side, so that on a slow line they do not hold up what the player waits for.
 */
export function useStandings(quizathonId: string, { hasQuizzes, hasOrganisers }: Turns): Standings {
  const winners = useInTurn(hasQuizzes, `${quizathonId} winners`, async () =>
    withData(await quizathonService.getQuizathonWinners({ quizathonId }), (data) => data.winners),
  );
  const players = useInTurn(winners.isDone, `${quizathonId} user`, async () =>
    withData(
      await quizathonService.getQuizathonLeaderboard({ quizathonId, limit: SHOWN }),
      (data) => data.quizathonLeaderboardSummary,
    ),
  );
  const champions = useOrganiserBoard(hasOrganisers, quizathonId, 'participantCount');
  const stars = useOrganiserBoard(champions.isDone, quizathonId, 'avgRating');
  const crowdPullers = useOrganiserBoard(stars.isDone, quizathonId, 'registrationCount');
  const boards: Standings['boards'] = [
    { type: 'user', rows: players.rows },
    { type: 'participantCount', rows: champions.rows },
    { type: 'avgRating', rows: stars.rows },
    { type: 'registrationCount', rows: crowdPullers.rows },
  ];
  return { winners: winners.rows, boards: boards.filter(({ rows }) => rows.length > 0) };
}
