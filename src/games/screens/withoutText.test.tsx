/*
 * Checks that a question without its text does not trap the player: the quiz shows a loading line,
 * and its usual button still leads to the next question. The same steps run for the statement quiz
 * and for a letter quiz, under fake timers and with a fetch that gives the same reply to each
 * call.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { routes } from '@/core/config/routes';
import { uncheckedNavigation as navigation } from '@/core/navigation/navigation';
import { RouteContext } from '@/core/navigation/useRoute';
import { appState } from '@/core/services/appState';
import { synonyms } from '../services/families';
import { nameLevel, openLevelSlice } from '../services/openLevel';
import { TfQuizController } from './statements/TfQuizController';
import { GtsQuizController } from './synonyms';

jest.mock('@/assets/lottie', () => ({ animations: {} }));

/**
 * The first question has no questionString, which is the case under test; the second has one, so
 * its text proves that the quiz moved on.
 */
const questions = [
  { questionId: 'q1', answer: 'TRUE' },
  { questionId: 'q2', answer: 'TRUE', questionString: 'Bright' },
];

// Each row gives the word for the test's name, the screen, its route and the testID of the button
// that leads on.
test.each([
  ['statement', TfQuizController, routes.trueAndFalseQuiz, 'statements.true'],
  ['word', GtsQuizController, routes.guessTheSynonymQuiz, 'letters.next'],
])('a %s without its text leads on to the next one', async (_, Quiz, name, next) => {
  jest.useFakeTimers();
  appState.set({ userInfo: { userId: 'u1', token: 't', name: 'Asha' } });
  const reply = { status: 'success', data: { quiz: { questions } } };
  // Builds a new Response for each call, since a body can be read only once.
  global.fetch = jest.fn(async () => new Response(JSON.stringify(reply))) as never;
  openLevelSlice.show({ name: nameLevel(synonyms, 'level'), questions });
  const data = { quizId: 'level', quizLevel: 2, qid: 'level', qlevel: 2, questionIndex: 0 };
  // Must come before the render, which reads the current route for its context. Index 0 in the
  // data opens the question without a text.
  navigation.reset([{ name: routes.home }, { name, params: { data } }]);
  render(
    <RouteContext value={navigation.getCurrentRoute()}>
      <Quiz />
    </RouteContext>,
  );
  // Advancing inside act lets pending promises and state updates settle before the screen is
  // checked.
  await act(() => jest.advanceTimersByTimeAsync(1_000));
  expect(screen.getByText('Loading question...')).toBeVisible();
  fireEvent.press(screen.getByTestId(next));
  await act(() => jest.advanceTimersByTimeAsync(5_000));
  expect(screen.getByText('Bright')).toBeVisible();
  // Unmounted while the timers are still fake, so that its cleanup meets the same clock that its
  // timers were set on.
  screen.unmount();
  jest.useRealTimers();
});
