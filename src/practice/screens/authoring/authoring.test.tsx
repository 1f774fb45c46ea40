/*
 * Tests the writing of a quiz through the whole controller, from a stored draft to what is drawn
 * and kept. Both tests start on the questions step, which the helper reaches by storing a draft
 * and pressing next.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { navigation } from '@/core/navigation/navigation';
import { RouteContext } from '@/core/navigation/useRoute';
import { appState } from '@/core/services/appState';
import { playerShelf } from '@/core/services/playerShelf';
import { questionInitialObject } from '../../rules/authoredQuestion';
import { blankDraft } from '../../rules/quizDraft';
import { CreatePractiseQuizController } from './CreatePractiseQuizController';

/** The questions of a player who has written so many. */
async function openQuestions(userId: string, count: number) {
  // The player is set before the shelf is used, and the draft is stored before the render, so that
  // the controller finds it when it mounts.
  appState.set({ userInfo: { userId, token: 't', name: 'Asha' } });
  const questions = Array.from({ length: count }, () => questionInitialObject);
  const draft = { ...blankDraft, title: 'Fruit', description: 'Sweet', questions };
  await playerShelf('practiceQuizDraft').set({ draft });
  render(
    <RouteContext value={navigation.getCurrentRoute()}>
      <CreatePractiseQuizController />
    </RouteContext>,
  );
  // Waits with `findBy`, since the draft is read asynchronously and the button is not there at
  // once.
  fireEvent.press(await screen.findByTestId('createQuiz.next'));
}

test('the question that is being written lies on the phone before it is saved', async () => {
  await openQuestions('author', 0);
  fireEvent.press(screen.getByTestId('createQuiz.addQuestion'));
  fireEvent.changeText(screen.getByTestId('questionEditor.question'), 'Which fruit is blue?');
  fireEvent.changeText(screen.getByTestId('questionEditor.option.1'), 'The plum');
  // Read without any press on save. `act` lets the pending updates settle while the shelf is read.
  const written = JSON.stringify(await act(playerShelf('practiceQuizStrokes').get));
  expect(written).toContain('Which fruit is blue?');
  expect(written).toContain('The plum');
});

test('of two hundred questions those near the window are drawn, and the next can be added', async () => {
  await openQuestions('busy author', 200);
  expect(screen.getAllByTestId(/^createQuiz\.question\.\d+$/).length).toBeLessThan(25);
  fireEvent.press(screen.getByTestId('createQuiz.addQuestion'));
  // The new question has index 200, after 0 to 199, and the editor counts from 1.
  expect(screen.getByTestId('questionEditor')).toHaveTextContent(/\(201\)/);
});
