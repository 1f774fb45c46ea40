import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Tappable } from './Tappable';

const tap = (name: string, timestamp: number, pageX = 100) =>
  fireEvent.press(screen.getByText(name), { nativeEvent: { timestamp, pageX, pageY: 500 } });

test('the second half of a double tap does not press what lies below; every other press counts', () => {
  const pressed: string[] = [];
  const names = ['okay', 'tab'];
  render(
    <>
      {names.map((name) => (
        <Tappable key={name} onPress={() => pressed.push(name)}>
          <Text>{name}</Text>
        </Tappable>
      ))}
    </>,
  );
  tap('okay', 1000);
  tap('tab', 1180);
  tap('tab', 1360);
  expect(pressed).toEqual(['okay']);
  // A moment later, elsewhere, by a screen reader, and twice on the same.
  tap('tab', 2000);
  tap('okay', 2100, 300);
  fireEvent.press(screen.getByText('tab'));
  tap('okay', 2200, 300);
  expect(pressed).toEqual(['okay', 'tab', 'okay', 'tab', 'okay']);
});
