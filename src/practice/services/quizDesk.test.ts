/*
 * Checks that typing stores little and that a restarted app still finds all of it. A restart is
 * played by loading the modules afresh over the same storage.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { questionInitialObject, setQuestionString } from '../rules/authoredQuestion';
import { blankDraft } from '../rules/quizDraft';

/** The desk as it lies there after a start of the app. What was stored outlives it. */
async function openDesk() {
  // The module keeps its desks in a map, so without this the second opening would get the old desk
  // from memory.
  jest.resetModules();
  // The fresh modules must share this one storage, or nothing would outlive the restart.
  jest.doMock('@react-native-async-storage/async-storage', () => AsyncStorage);
  const { appState } = await import('@/core/services/appState');
  const { quizDesk } = await import('./quizDesk');
  appState.set({ userInfo: { userId: 'asha', token: 't', name: 'Asha' } });
  const desk = quizDesk();
  // The desk first changes when both shelves have been read; before that it is empty.
  await new Promise((resolve) => desk.subscribe(() => resolve(undefined)));
  return desk;
}

test('a stroke stores what is being written, not the two hundred questions before it', async () => {
  const questions = Array.from({ length: 200 }, () => ({ ...questionInitialObject, saved: true }));
  const draft = { ...blankDraft, title: 'Fruit', questions };
  await AsyncStorage.setItem('practiceQuizDraft.asha', JSON.stringify({ draft }));
  const desk = await openDesk();
  expect(desk.get()).toEqual({ draft });

  const store = jest.spyOn(AsyncStorage, 'setItem').mockClear();
  void desk.changeQuiz({ title: 'Fruits' });
  // With 200 questions, index 200 is the place after the last, so a blank question opens.
  await desk.openQuestion(200);
  desk.changeQuestion((now) => setQuestionString(now, 'Which fruit is blue?'));
  await desk.changeQuiz({ description: 'Sweet' });
  // Strokes are stored with an empty list of questions.
  expect(store.mock.calls.join().length).toBeLessThan(4_000);

  // Both shelves hold edition 0, so the strokes are laid over the stored questions.
  expect((await openDesk()).get()).toEqual(desk.get());
  expect(desk.get()).toMatchObject({
    draft: { title: 'Fruits', description: 'Sweet', questions },
    writing: { index: 200, question: { questionString: 'Which fruit is blue?' } },
  });
});
