/*
 * Renders the whole duel screen in the result phase of the first question, with news of an
 * opponent that names no selected options, and checks that the screen still stands.
 */
import { render, screen } from '@testing-library/react-native';
import { navigation } from '@/core/navigation/navigation';
import { RouteContext } from '@/core/navigation/useRoute';
import { blankQuestion } from '@/live/parts/play/blankQuestion';
import { openPlay } from '@/live/services/play/play';
import { ChallengeQuizParticipationUI } from './ChallengeQuizParticipationUI';
import type { DuelPlayProps } from './duelPlayProps';

// DuelCardArea imports both the animations and their view, so both are replaced before the screen
// loads.
jest.mock('@/assets/lottie', () => ({ animations: {} }));
jest.mock('@/platform/LottieView', () => ({ LottieView: () => null }));

// The phase closes the question, so Stage goes on to read selectedOptions, which is absent here,
// and must fall back to an empty list.
test('an opponent whose time was up has chosen nothing, and the duel goes on', () => {
  const side = { userId: 'u', name: 'Asha', rating: 900 };
  const props: DuelPlayProps = {
    play: {
      ...openPlay({ questionCount: 5, isOwnPace: false }),
      stage: 'playing',
      phase: 'result',
      questionIndex: 0,
      question: blankQuestion,
      opponentQuestionAnsweredInfo: { userId: 'u2', questionId: 'q' },
    },
    sides: { own: side, other: side },
    userId: 'u',
    actions: {} as DuelPlayProps['actions'],
    getScore: () => 0,
    lifelines: [],
    isMute: true,
    isResultMissing: false,
  };
  render(
    <RouteContext value={navigation.getCurrentRoute()}>
      <ChallengeQuizParticipationUI {...props} />
    </RouteContext>,
  );
  // The index 0 is shown as question 1.
  expect(screen.getByTestId('play.progress')).toHaveTextContent('Question 1/5');
});
