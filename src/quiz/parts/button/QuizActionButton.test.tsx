/*
 * Renders the button with partial quizzes and checks its wording, whether it takes a press, and
 * what it passes to the handler. The last test changes the shared stores while the button stays
 * mounted, so it also shows that the button follows sign-in, rating and pass by itself.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { appState } from '@/core/services/appState';
import type { League } from '@/core/services/records/mcq';
import { generalSlice } from '@/core/store/general';
import { passSlice } from '@/core/store/pass';
import { QuizActionButton } from './QuizActionButton';

/**
 * The start lies in the past and the end far in the future, so the quiz is under way whenever the
 * tests run. Nothing here says that the player has registered.
 */
const running: Partial<League> = {
  mcqType: 'general',
  isPrized: true,
  startDate: '2020-01-31T10:00:00.000Z',
  endDate: '2999-01-31T10:00:00.000Z',
};

test('a press asks for what the button says', () => {
  const onPressHandler = jest.fn();
  const mcqInfo = { ...running, hasUserRegistered: true };
  render(<QuizActionButton {...{ mcqInfo, onPressHandler }} />);
  fireEvent.press(screen.getByText('Join Now'));
  expect(onPressHandler).toHaveBeenCalledWith({
    action: 'resume',
    mcqType: 'general',
    isPrized: true,
  });
});

test('a button with nothing to do takes no press', () => {
  const onPressHandler = jest.fn();
  // Without a registration a running quiz offers no action, which is what disables the button.
  render(<QuizActionButton {...{ mcqInfo: running, onPressHandler }} />);
  expect(screen.getByRole('button')).toBeDisabled();
  fireEvent.press(screen.getByText('Quiz Started'));
  expect(onPressHandler).not.toHaveBeenCalled();
});

test('a text of the caller is for buttons without a prized quiz', () => {
  const customOptions = { btnText: 'Share' };
  const onPressHandler = jest.fn();
  render(<QuizActionButton {...{ onPressHandler, customOptions }} />);
  fireEvent.press(screen.getByText('Share'));
  expect(onPressHandler).toHaveBeenCalledWith({ action: 'custom' });
  // The same options are passed again, so only the arrival of a quiz can make the caller's text
  // disappear.
  screen.rerender(<QuizActionButton {...{ mcqInfo: running, onPressHandler, customOptions }} />);
  expect(screen.queryByText('Share')).toBeNull();
});

// The steps build on each other: the user, the rating and the pass set by one step stay in the
// stores for the next, so their order matters.
test('the player’s pass and rating decide what a quiz asks for', () => {
  const flow = 'prized_quiz_registration';
  const mcqInfo: Partial<League> = {
    ...running,
    startDate: '2999-01-01T10:00:00.000Z',
    participationFeeInInr: 25,
    minAllowedVnr: 1000,
    maxAllowedVnr: 1299,
  };
  render(<QuizActionButton {...{ mcqInfo, onPressHandler: jest.fn() }} />);
  // Nobody knows a visitor's rating, nor a player's until it has come.
  expect(screen.getByText('Register for ₹25')).toBeVisible();
  act(() => appState.set({ userInfo: { userId: 'u1', token: 't1', name: 'Asha' } }));
  expect(screen.getByText('Register for ₹25')).toBeVisible();
  // A rating of 0 is a known rating and lies below 1000, unlike one that has not come yet, which
  // locks nothing.
  act(() => generalSlice.updateVNRRating(0));
  expect(screen.getByText('VNR 1000-1299 Required')).toBeVisible();
  // Exactly 1000 is enough: the lower bound belongs to the range.
  act(() => generalSlice.updateVNRRating(1000));
  expect(screen.getByText('Register for ₹25')).toBeVisible();
  // The flow has to be listed and to have its entry in the maps. Of the fee of 25 the pass covers
  // 10, which leaves the 15 expected below.
  const passPurchasedInfo = {
    validTill: '2999-02-01T10:00:00.000Z',
    applicableFlows: [flow],
    applicableFlowDiscountsMap: { [flow]: 100 },
    applicableFlowFeeFreeUptoMap: { [flow]: 10 },
    limitedBenefitsApplicableFlowMap: { [flow]: false },
  };
  act(() => passSlice.setPassData({ passPurchasedInfo }));
  expect(screen.getByText('₹15')).toBeVisible();
});
