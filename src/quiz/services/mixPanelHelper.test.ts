/*
 * Checks what the events carry when there is no quizathon or no quiz at all.
 */
import { mixPanelHelper } from './mixPanelHelper';

test('a quiz without a quizathon, or no quiz, names none', () => {
  expect(mixPanelHelper.getQuizInfo('Home')).toMatchObject({ flow: 'Home', quizathonId: '' });
  // `toEqual` passes over keys that are undefined, so only `flow` is left to compare.
  expect(mixPanelHelper.getQuizathonInfo('Home', null)).toEqual({ flow: 'Home' });
});
