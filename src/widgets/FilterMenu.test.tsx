import { fireEvent, render, screen } from '@testing-library/react-native';
import type { MenuItem } from './PopupMenu';
import { FilterMenu } from './FilterMenu';

// Where the menu opens can be measured on a screen only.
jest.mock('./PopupMenu', () => {
  // Jest moves the mock above the imports, so the factory has to fetch `Text` by itself.
  const { Text } = jest.requireActual('react-native');
  const PopupMenu = ({ items }: { items: MenuItem[] }) =>
    items.map(({ title, isSelected, onPress }) => (
      <Text key={title} onPress={onPress}>{`${title}${isSelected ? ' *' : ''}`}</Text>
    ));
  return { PopupMenu };
});

const filters = [
  { title: 'All', value: '' },
  { title: 'Open', value: 'open' },
  { title: 'Over', value: 'over' },
] as const;

test('tells of another choice only, and of none for the entry that shows everything', () => {
  const onFilterChanged = jest.fn();
  const draw = (selectedFilter: object) => (
    <FilterMenu {...{ onFilterChanged, selectedFilter }} filtersList={filters} />
  );
  const { rerender } = render(draw({}));
  fireEvent.press(screen.getByText('All *'));
  expect(onFilterChanged).not.toHaveBeenCalled();
  fireEvent.press(screen.getByText('Open'));
  expect(onFilterChanged).toHaveBeenLastCalledWith({ ...filters[1], isSelected: true });

  // The menu does not remember a choice, so the star moves only when the new one is passed in.
  rerender(draw(filters[1]));
  screen.getByText('Open *');
  fireEvent.press(screen.getByText('All'));
  expect(onFilterChanged).toHaveBeenLastCalledWith({});
  // The first press, on the entry already selected, has added no call.
  expect(onFilterChanged).toHaveBeenCalledTimes(2);
});
