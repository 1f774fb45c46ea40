/*
 * Loads the organisers' leaderboard of one event for the figure named in the route, page by page,
 * and passes the pages and that figure on to the UI.
 */
import { routes } from '@/core/config/routes';
import { usePages } from '@/core/kit/usePages';
import { navigation } from '@/core/navigation/navigation';
import { useScreenData } from '@/core/navigation/useRoute';
import { withData } from '@/core/services/http';
import { withPlaces } from '@/quiz/rules/withPlaces';
import { quizathonService } from '../../services/quizathonService';
import { QuizathonOrganiserLeaderboardUI } from './QuizathonOrganiserLeaderboardUI';

/** How the organisers of an event stand, by one of three figures. */
export function QuizathonOrganiserLeaderboardController() {
  const input = useScreenData(routes.quizathonOrganiserLeaderboard);
  // Without a type in the route the board goes by `participantCount`; the same value serves the
  // request, the key and the rows.
  const { quizathonId = '', leaderboardType: type = 'participantCount' } = input;
  // The figure is part of the key, as the same event has a different order of organisers for each.
  const leaderboard = usePages({
    key: `${quizathonId} ${type}`,
    load: async (page, before) =>
      withData(
        await quizathonService.getQuizathonOrganiserLeaderboard({ quizathonId, page, type }),
        (data) => withPlaces(data.quizathonOrganizerLeaderboard, before),
      ),
  });
  return (
    <QuizathonOrganiserLeaderboardUI
      leaderboard={leaderboard}
      leaderboardType={type}
      onBackPress={() => navigation.pop()}
    />
  );
}
