import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { navigation } from '@/core/navigation/navigation';
import { RouteContext } from '@/core/navigation/useRoute';
import { appState } from '@/core/services/appState';
import { playerShelf } from '@/core/services/playerShelf';
import { blankDraft } from '../../rules/quizDraft';
import { CreatePractiseQuizController } from './CreatePractiseQuizController';

test('the question that is being written lies on the phone before it is saved', async () => {
  appState.set({ userInfo: { userId: 'author', token: 't', name: 'Asha' } });
  const draft = { ...blankDraft, title: 'Fruit', description: 'Sweet' };
  await playerShelf('practiceQuizDraft').set({ draft });
  render(
    <RouteContext value={navigation.getCurrentRoute()}>
      <CreatePractiseQuizController />
    </RouteContext>,
  );
  fireEvent.press(await screen.findByTestId('createQuiz.next'));
  fireEvent.press(screen.getByTestId('createQuiz.addQuestion'));
  fireEvent.changeText(screen.getByTestId('questionEditor.question'), 'Which fruit is blue?');
  fireEvent.changeText(screen.getByTestId('questionEditor.option.1'), 'The plum');
  const written = JSON.stringify(await act(playerShelf('practiceQuizStrokes').get));
  expect(written).toContain('Which fruit is blue?');
  expect(written).toContain('The plum');
});
