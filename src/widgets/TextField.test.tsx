import { fireEvent, render, screen } from '@testing-library/react-native';
import { TextField } from './TextField';

test.each([
  ['a number', { keyboardType: 'number-pad' }, '९८७६५४३२१०', '9876543210'],
  ['an amount', { inputMode: 'decimal' }, '५०.५', '50.5'],
  ['a code', { autoCapitalize: 'characters' }, 'AB१२', 'AB12'],
  ['a name', {}, 'क१', 'क१'],
] as const)('%s may be typed with Hindi digits', (_, kind, typed, read) => {
  const onChangeText = jest.fn();
  render(<TextField {...kind} testID="field" label="" value="" onChangeText={onChangeText} />);
  fireEvent.changeText(screen.getByTestId('field'), typed);
  expect(onChangeText).toHaveBeenCalledWith(read);
});
