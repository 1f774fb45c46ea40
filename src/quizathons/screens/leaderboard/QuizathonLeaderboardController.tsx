/*
 * Reads the event from the data of the route, loads its overall leaderboard page by page and hands
 * the pages to the screen's UI. The id of the event is the key of the pages.
 */
import { routes } from '@/core/config/routes';
import { usePages } from '@/core/kit/usePages';
import { navigation } from '@/core/navigation/navigation';
import { useScreenData } from '@/core/navigation/useRoute';
import { withData } from '@/core/services/http';
import { withPlaces } from '@/quiz/rules/withPlaces';
import { quizathonService } from '../../services/quizathonService';
import { QuizathonLeaderboardUI } from './QuizathonLeaderboardUI';

/** How the players stand over all quizzes of an event. */
export function QuizathonLeaderboardController() {
  const { _id: quizathonId = '', thumbnailImage } = useScreenData(routes.quizathonLeaderboard);
  const leaderboard = usePages({
    key: quizathonId,
    // `withPlaces` gets `before` along with the new rows, so that places are worked out while
    // loading and not while drawing.
    load: async (page, before) =>
      withData(await quizathonService.getQuizathonLeaderboard({ quizathonId, page }), (data) =>
        withPlaces(data.quizathonLeaderboardSummary, before),
      ),
  });
  return (
    <QuizathonLeaderboardUI
      leaderboard={leaderboard}
      banner={thumbnailImage?.cfUrl}
      onBackPress={() => navigation.pop()}
    />
  );
}
