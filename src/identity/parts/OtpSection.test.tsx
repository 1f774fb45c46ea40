/*
 * Tests the code section as the player meets it: the countdown and the link for another code, with
 * faked time and service answers, and the digits that reach the parent.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { snackbarMessage } from '@/core/services/snackbarRef';
import { answerCalls } from '../testing/answerCalls';
import { OtpSection } from './OtpSection';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * The async variant also lets pending promises settle, so `pass(0)` is enough to wait for an
 * answer.
 */
const pass = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1_000));

test('another code can be asked for after half a minute, until the service has sent one', async () => {
  const answers = { 'in/up/init': { status: 'failure' } };
  const calls = answerCalls(answers);
  render(<OtpSection mobileNumber="9876543210" getOtp={jest.fn()} />);
  // The countdown is 30 less the seconds passed, capped at 29: 29 at the start, 1 after 29
  // seconds, and the link after 30.
  expect(screen.getByText('Resend code in 29s')).toBeTruthy();
  await pass(29);
  expect(screen.getByText('Resend code in 1s')).toBeTruthy();
  await pass(1);

  fireEvent.press(screen.getByText('Resend code'));
  await pass(0);
  expect(snackbarMessage.get()?.message).toBe('Something went wrong. Please try again.');

  // The service spells it so here.
  answers['in/up/init'] = { status: 'Success' };
  fireEvent.press(screen.getByText('Resend code'));
  await pass(0);
  expect(screen.getByText('Resend code in 29s')).toBeTruthy();
  expect(calls).toHaveLength(2);
});

test('the code goes out box by box', () => {
  const getOtp = jest.fn();
  render(<OtpSection mobileNumber="9876543210" getOtp={getOtp} />);
  fireEvent.changeText(screen.getByTestId('otp.box.0'), '1');
  expect(getOtp).toHaveBeenLastCalledWith(['1', '', '', '']);
  // Several digits put into the second box spread over it and those after it.
  fireEvent.changeText(screen.getByTestId('otp.box.1'), '1234');
  expect(getOtp).toHaveBeenLastCalledWith(['1', '2', '3', '4']);
  // The last box holds a digit, so the key press alone reports nothing and the count of calls
  // stays at two.
  fireEvent(screen.getByTestId('otp.box.3'), 'keyPress', { nativeEvent: { key: 'Backspace' } });
  expect(getOtp).toHaveBeenCalledTimes(2);
});
