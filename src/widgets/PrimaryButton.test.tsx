/*
 * Checks the order in a press of the button: first the old message goes, then `onPress` runs.
 */
import { fireEvent, render } from '@testing-library/react-native';
import { snackbarMessage, snackbarRef } from '@/core/services/snackbarRef';
import { PrimaryButton } from './PrimaryButton';

test('a new try takes away the word about the last one, and may say its own', () => {
  // Does nothing at first, so only the button itself can have cleared the message.
  const onPress = jest.fn();
  const { getByTestId } = render(<PrimaryButton testID="pay" title="Pay" onPress={onPress} />);
  snackbarRef.showSnackbar('Payment failed!', 'error');
  fireEvent.press(getByTestId('pay'));
  expect(snackbarMessage.get()).toBeNull();

  // This message would be gone again if the button hid the snackbar after calling `onPress`.
  onPress.mockImplementation(() => snackbarRef.showSnackbar('Enter OTP', 'error'));
  fireEvent.press(getByTestId('pay'));
  expect(snackbarMessage.get()?.message).toBe('Enter OTP');
});
