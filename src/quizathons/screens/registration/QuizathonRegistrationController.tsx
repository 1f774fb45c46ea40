/*
 * Takes the event from the route and opens its registration, or a page that says it is gone where
 * the route carries none.
 */
import { routes } from '@/core/config/routes';
import { navigation } from '@/core/navigation/navigation';
import { useScreenData } from '@/core/navigation/useRoute';
import type { Quizathon } from '@/core/services/records/quizathon';
import { AbsentState } from '@/widgets/AbsentState';
import { Page } from '@/widgets/page/Page';
import { QuizathonRegistrationUI } from './QuizathonRegistrationUI';
import { useQuizathonRegistration } from './useQuizathonRegistration';

const leave = () => navigation.pop();

/** The way into all quizzes of an event at once. */
export function QuizathonRegistrationController() {
  const { quizathon } = useScreenData(routes.quizathonsRegister);
  // Another event on this screen starts anew.
  if (quizathon) return <Registration key={quizathon._id} quizathon={quizathon} />;
  // With no event there is nothing to load again, so retrying leaves the screen just as leaving
  // does.
  return (
    <Page>
      <AbsentState phase="gone" onRetry={leave} onLeave={leave} style={{ flex: 1 }} />
    </Page>
  );
}

/**
 * A component of its own, so that the hook runs only with an event at hand, and so that the key
 * above resets all of its state.
 */
const Registration = ({ quizathon }: { quizathon: Quizathon }) => (
  <QuizathonRegistrationUI
    {...useQuizathonRegistration(quizathon)}
    quizathon={quizathon}
    onBackPress={leave}
  />
);
