/*
 * Checks that an entrance that is handed a playable quiz renders its children with it at once and
 * makes no request.
 */
import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { navigation } from '@/core/navigation/navigation';
import { RouteContext } from '@/core/navigation/useRoute';
import { quizzesSlice } from '@/core/store/quizzes';
import type { LiveQuiz } from '../../rules/quizRecord';
import { LiveQuizEntrance } from './LiveQuizEntrance';

/**
 * The readiness check needs only a questionCount other than 0 and truthy questions, so a partial
 * record will do.
 */
const quiz = { _id: 'q1', title: 'Monsoon Trivia', questionCount: 5, questions: 'x' } as LiveQuiz;

test('what the lobby has brought is played at once, also without a network and without a list', () => {
  // With the store emptied, the title can come only from the brought prop.
  quizzesSlice.clearAllQuizzesData();
  global.fetch = jest.fn(async () => Promise.reject(new TypeError('Failed to fetch')));
  render(
    <RouteContext value={navigation.getCurrentRoute()}>
      <LiveQuizEntrance mcqId="q1" brought={quiz}>
        {({ title }) => <Text>{title}</Text>}
      </LiveQuizEntrance>
    </RouteContext>,
  );
  // This query does not wait, so the first render must already show the title.
  screen.getByText('Monsoon Trivia');
  expect(fetch).not.toHaveBeenCalled();
});
