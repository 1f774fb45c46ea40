/*
 * Checks that the quiz button reports the action that matches its text, and that it stays silent
 * when there is none. The cases differ in the quiz and the caller's options, while the player's
 * rules remain the same.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { League } from '@/core/services/records/mcq';
import type { PlayerRules } from '../rules/quizAction';
import { QuizActionButton } from './QuizActionButton';

/**
 * A player without benefits: no pass applies and the price comes back undiscounted, so the text
 * depends on the quiz alone.
 */
const player: PlayerRules = {
  isFlowEligibleForPassBenefit: () => false,
  calculateApplicableDiscountedPrice: (_, { actualPrice }) => ({
    discountedPrice: actualPrice,
    actualPrice,
  }),
  isVnrInRange: () => true,
};
/**
 * Began in the past and ends in the far future, so the quiz is running whenever the tests are run.
 */
const running: Partial<League> = {
  mcqType: 'general',
  isPrized: true,
  startDate: '2020-01-31T10:00:00.000Z',
  endDate: '2999-01-31T10:00:00.000Z',
};

test('a press asks for what the button says', () => {
  const onPressHandler = jest.fn();
  // Registration is the one difference from the next test: with it the running quiz can be
  // resumed, without it the button is disabled.
  const mcqInfo = { ...running, hasUserRegistered: true };
  render(<QuizActionButton {...{ mcqInfo, player, onPressHandler }} />);
  fireEvent.press(screen.getByText('Join Now'));
  expect(onPressHandler).toHaveBeenCalledWith({
    action: 'resume',
    mcqType: 'general',
    isPrized: true,
  });
});

test('a button with nothing to do takes no press', () => {
  const onPressHandler = jest.fn();
  render(<QuizActionButton {...{ mcqInfo: running, player, onPressHandler }} />);
  expect(screen.getByRole('button')).toBeDisabled();
  fireEvent.press(screen.getByText('Quiz Started'));
  expect(onPressHandler).not.toHaveBeenCalled();
});

test('a text of the caller is for buttons without a prized quiz', () => {
  const customOptions = { btnText: 'Share' };
  const onPressHandler = jest.fn();
  render(<QuizActionButton {...{ player, onPressHandler, customOptions }} />);
  fireEvent.press(screen.getByText('Share'));
  expect(onPressHandler).toHaveBeenCalledWith({ action: 'custom' });
  // The same options are given again, now with a prized quiz, whose own text must win over
  // 'Share'.
  screen.rerender(
    <QuizActionButton {...{ mcqInfo: running, player, onPressHandler, customOptions }} />,
  );
  expect(screen.queryByText('Share')).toBeNull();
});
