/*
 * Takes the organisers from the route's data and shows them, with back popping the screen; when
 * the data has none, an empty list is shown.
 */
import { routes } from '@/core/config/routes';
import { navigation } from '@/core/navigation/navigation';
import { useScreenData } from '@/core/navigation/useRoute';
import { QuizathonOrganisersUI } from './QuizathonOrganisersUI';

/** Everybody who makes quizzes for the event. */
export function QuizathonOrganisersController() {
  const { organisers = [] } = useScreenData(routes.quizathonOrganisersList);
  return <QuizathonOrganisersUI organisers={organisers} onBackPress={() => navigation.pop()} />;
}
