import { navigation } from '@/core/navigation/navigation';
import { useScreenData } from '@/core/navigation/useRoute';
import type { Quizathon } from '@/core/services/records/quizathon';
import { QuizathonRegistrationUI } from './QuizathonRegistrationUI';
import { useQuizathonRegistration } from './useQuizathonRegistration';

/** The way into all quizzes of an event at once. */
export function QuizathonRegistrationController() {
  const { quizathon = {} as Quizathon } = useScreenData<{ quizathon: Quizathon }>();
  // Another event on this screen starts anew.
  return <Registration key={quizathon._id} quizathon={quizathon} />;
}

const Registration = ({ quizathon }: { quizathon: Quizathon }) => (
  <QuizathonRegistrationUI
    {...useQuizathonRegistration(quizathon)}
    quizathon={quizathon}
    onBackPress={() => navigation.pop()}
  />
);
