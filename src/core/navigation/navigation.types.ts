import { routes } from '@/core/config/routes';
import { navigateToComponent } from '@/core/services/navigateToComponent';
import { navigation } from './navigation';
import type { Opening } from './screens';
import { useScreenData } from './useRoute';

const { home, prizedQuizDetail, prizedQuizLeaderboard, quizathonDetail, quizathonsList } = routes;

/** Never runs: `tsc` fails as soon as one of these mistakes compiles. */
export function useMistakes(isOver: boolean) {
  navigation.navigate(quizathonDetail, { data: { quizathonId: 'q' } });
  // @ts-expect-error: the page knows no `eventId`.
  navigation.navigate(quizathonDetail, { data: { eventId: 'q' } });
  // @ts-expect-error: the page needs an id.
  navigation.push(quizathonDetail);
  // @ts-expect-error: the list takes nothing.
  navigation.replace(quizathonsList, { data: { quizathonId: 'q' } });
  // @ts-expect-error: the page needs an id in a new stack too.
  navigation.reset([{ name: home }, { name: quizathonDetail }]);

  navigateToComponent(quizathonsList);
  // @ts-expect-error: the page knows no `eventId`.
  navigateToComponent(quizathonDetail, { eventId: 'q' });
  // @ts-expect-error: an id is enough for one of the two screens only.
  navigateToComponent(isOver ? prizedQuizLeaderboard : prizedQuizDetail, {
    mcqId: 'm',
  });

  // @ts-expect-error: the id of a quiz is none of a quizathon.
  const target: Opening = { screen: quizathonDetail, data: { mcqId: 'm' } };

  // @ts-expect-error: the page is opened without an `eventId`.
  const { eventId } = useScreenData(quizathonDetail);
  return [target, eventId];
}
