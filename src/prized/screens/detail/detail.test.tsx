/*
 * Renders the whole page for a knockout with twelve friends while its details are still loading.
 * It checks that each friend is drawn, and that the knockout note comes before the banner of the
 * pass.
 */
import { render, screen } from '@testing-library/react-native';
import { RouteContext } from '@/core/navigation/useRoute';
import { navigation } from '@/core/navigation/navigation';
import type { Mcq } from '@/core/services/records/mcq';
import type { QuizSheets } from '@/quiz/parts/button/useQuizButton';
import { PrizedQuizDetailUI } from './PrizedQuizDetailUI';

// Drawn as nothing, since the test passes an empty object for the sheets.
jest.mock('@/quiz/parts/button/QuizButtonSheets', () => ({ QuizButtonSheets: () => null }));
jest.mock('@/pass/parts/PassBanner', () => {
  // Jest lifts jest.mock above the imports and does not let its factory use variables from
  // outside, so View is fetched in here.
  const { View } = jest.requireActual('react-native');
  return { PassBanner: () => <View testID="passBanner" /> };
});

/**
 * The ids run from '0' to '11' and must differ, as QuizHead uses them as keys.
 */
const connections = Array.from({ length: 12 }, (_, at) => ({ _id: `${at}`, name: `Friend ${at}` }));
const quiz = {
  _id: 'q',
  mcqType: 'knockout',
  status: 'active',
  startDate: '2026-01-10T10:00:00.000Z',
  mutualConnectionsRegistrationInfo: { connections },
} as Partial<Mcq> as Mcq;

test('a knockout names every friend who is in it, and says first of all how one is out', () => {
  const nothing = () => undefined;
  render(
    <RouteContext value={navigation.getCurrentRoute()}>
      <PrizedQuizDetailUI
        mcqInfo={quiz}
        phase="loading"
        onRetry={nothing}
        onBackPress={nothing}
        onShare={nothing}
        onQuizActionButtonPress={nothing}
        sheets={{} as QuizSheets}
      />
    </RouteContext>,
  );
  expect(screen.getAllByLabelText(/^Friend/)).toHaveLength(connections.length);
  // The matches come in the order of the tree, so comparing the list of ids checks the order as
  // well as the presence of both parts.
  const parts = screen.getAllByTestId(/^(quizDetail.knockout|passBanner)$/);
  expect(parts.map(({ props }) => props.testID)).toEqual(['quizDetail.knockout', 'passBanner']);
});
