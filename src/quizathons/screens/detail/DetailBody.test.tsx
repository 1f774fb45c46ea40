/*
 * Checks that `DetailBody` draws a long list of quizzes in steps and holds the leaderboards back
 * until the last quiz is drawn. Scroll events are made by hand, and the cards found by test ID
 * show how far the drawing has come.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { Mcq } from '@/core/services/records/mcq';
import { DetailBody } from './DetailBody';
import type { DetailProps } from './QuizathonDetailUI';

/**
 * Only `_id` is set, as the cards are counted by it.
 */
const quizzes = Array.from({ length: 60 }, (_, at) => ({ _id: `${at}` }) as Mcq);
const groups = [
  { name: 'upcomingQuizzes', quizzes: quizzes.slice(0, 2) },
  { name: 'completedQuizzes', quizzes: quizzes.slice(2) },
];
/**
 * One board is enough for the leaderboard section to appear, even with no rows.
 */
const props = {
  quizzes: { phase: 'ready', groups, filtersList: [], selectedFilter: {} },
  standings: { winners: [], boards: [{ type: 'user', rows: [] }] },
  certificates: [],
} as unknown as DetailProps;

/**
 * The pattern is anchored at both ends, so test IDs of parts inside a card don't count.
 */
const countCards = () => screen.getAllByTestId(/^prizedQuiz\.\d+$/).length;
const scrollTo = (y: number) =>
  fireEvent.scroll(screen.getByTestId('quizathonDetail.body'), {
    nativeEvent: {
      contentOffset: { y },
      contentSize: { height: 3000 },
      layoutMeasurement: { height: 800 },
    },
  });

test('whoever asks for the leaderboards before the quizzes have come gets there', () => {
  const draw = (quizzes: object) => (
    <DetailBody
      {...props}
      quizzes={{ ...props.quizzes, ...quizzes }}
      quizathon={{ _id: 'event' }}
      onScrolled={jest.fn()}
    />
  );
  // The press comes while there are no quizzes, so the wish has to outlast the redraw.
  const { rerender } = render(draw({ isComing: true, phase: 'loading', groups: [] }));
  fireEvent.press(screen.getByTestId('quizathonDetail.tab.leaderboard'));
  rerender(draw({}));
  expect(countCards()).toBe(60);
  expect(screen.getByTestId('quizathonDetail.leaderboards')).toBeVisible();
});

test('the quizzes of a long event are drawn as the player comes near, and the leaderboards after the last', () => {
  render(<DetailBody {...props} quizathon={{ _id: 'event' }} onScrolled={jest.fn()} />);
  // Later counts are compared with this one, so the test doesn't depend on the exact step.
  const first = countCards();
  expect(first).toBeLessThan(15);
  // Leaves 3000 - 800 - 1000 = 1200 below the window, too far from the end to draw more. At 1500
  // only 700 are left, and a second step follows.
  scrollTo(1000);
  expect(countCards()).toBe(first);
  scrollTo(1500);
  expect(countCards()).toBe(2 * first);
  expect(screen.queryByTestId('quizathonDetail.leaderboards')).toBeNull();

  fireEvent.press(screen.getByTestId('quizathonDetail.tab.leaderboard'));
  expect(countCards()).toBe(60);
  expect(screen.getByTestId('quizathonDetail.leaderboards')).toBeVisible();
});
