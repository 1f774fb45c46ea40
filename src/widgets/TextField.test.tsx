/*
 * Renders the field with different keyboard and capitalisation props, feeds it text through
 * `fireEvent.changeText`, and compares what reaches `onChangeText`. `value` stays empty
 * throughout, so the tests are about the text handed to the caller, not about what the field
 * displays.
 */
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

test('a code is pasted whole, whatever blanks are around it', () => {
  const onChangeText = jest.fn();
  const code = { autoCapitalize: 'characters', maxLength: 8 } as const;
  render(<TextField {...code} testID="field" label="" value="" onChangeText={onChangeText} />);
  const field = screen.getByTestId('field');
  // The phone would cut it before anybody has read it.
  expect(field.props.maxLength).toBeUndefined();
  // Cut to 8 before the blanks went, this would be ' ASHA 12' and lose its last two digits.
  fireEvent.changeText(field, ' ASHA 1234 \n');
  expect(onChangeText).toHaveBeenCalledWith('ASHA1234');
});
