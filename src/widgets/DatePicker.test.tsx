/*
 * Presses its way through the date picker by test id and checks which dates it hands on, which
 * choices are closed and how the month is written. The mock and the app state are shared by the
 * tests, so both are set back before each.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { appState } from '@/core/services/appState';
import { DatePicker } from './DatePicker';

const onChange = jest.fn();
const press = (id: string) => fireEvent.press(screen.getByTestId(`datePicker.${id}`));
const isClosed = (id: string) =>
  screen.getByTestId(`datePicker.${id}`).props.accessibilityState.disabled;

beforeEach(() => {
  onChange.mockClear();
  appState.set({ language: 'en' });
});

test('a birthday is found by year, month and day, and keeps the time of day', () => {
  // The start on the 31st matters: February has no such day, so a month switch that kept the day
  // would land in March.
  render(<DatePicker date={new Date(2025, 0, 31, 14, 30)} onChange={onChange} />);
  press('heading');
  press('2004');
  press('Feb');
  press('29');
  expect(onChange).toHaveBeenCalledWith(new Date(2004, 1, 29, 14, 30));
});

test('both limits can be chosen, and nothing beyond them', () => {
  // The hours are crossed on purpose: 2 July at 18:00 is later than the upper limit at 9:00, yet
  // must be open, because limits count by day.
  const [minDate, maxDate] = [new Date(2025, 5, 29, 18), new Date(2025, 6, 2, 9)];
  render(<DatePicker date={minDate} onChange={onChange} minDate={minDate} maxDate={maxDate} />);
  expect(['28', '29', '30', 'chevronLeft', 'chevronRight'].map(isClosed)).toEqual([
    true,
    false,
    false,
    true,
    false,
  ]);
  press('chevronRight');
  expect(['2', '3', 'chevronRight'].map(isClosed)).toEqual([false, true, true]);
  press('2');
  expect(onChange).toHaveBeenCalledWith(new Date(2025, 6, 2, 18));
});

test('the month speaks the language of the app', () => {
  appState.set({ language: 'hi' });
  render(<DatePicker date={new Date(2025, 7, 15)} onChange={onChange} />);
  expect(screen.getByText('अगस्त 2025')).toBeTruthy();
});
