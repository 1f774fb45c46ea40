import { navigation } from '@/core/navigation/navigation';
import { useScreenData } from '@/core/navigation/useRoute';
import type { Quizathon } from '@/core/services/records/quizathon';
import { QuizathonOrganisersUI } from './QuizathonOrganisersUI';

/** Everybody who makes quizzes for the event. */
export function QuizathonOrganisersController() {
  const { organisers = [] } = useScreenData<Quizathon>();
  return <QuizathonOrganisersUI organisers={organisers} onBackPress={() => navigation.pop()} />;
}
