/*
 * Checks which presses Tappable lets through when one follows another closely. `tap` presses a
 * button by its text with a made-up time and place, and each Named button adds its name to
 * `pressed`, so a test compares that list with the presses that should count. The cases differ in
 * what the first press does, in the time between taps and in their distance.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { navigation } from '@/core/navigation/navigation';
import { openLayers } from './layers/openLayers';
import { Tappable } from './Tappable';

let pressed: string[] = [];
beforeEach(() => (pressed = []));

type Props = { name: string; onPress?: () => void };

const Named = ({ name, onPress }: Props) => (
  <Tappable
    onPress={() => {
      pressed.push(name);
      onPress?.();
    }}
  >
    <Text>{name}</Text>
  </Tappable>
);

/** A button that goes with its press, and what lies below it. */
function Dialog() {
  const [isOpen, setIsOpen] = useState(true);
  return (
    <>
      {isOpen ? <Named name="okay" onPress={() => setIsOpen(false)} /> : null}
      <Named name="below" />
    </>
  );
}

/**
 * Runs on from test to test, so times only grow. The first `tap` of a test comes 1000 later, to
 * stand clear of the test before.
 */
let now = 0;
const tap = (name: string, { after = 120, pageX = 100 } = {}) => {
  now += after;
  const nativeEvent = { timestamp: now, pageX, pageY: 500 };
  fireEvent.press(screen.getByText(name), { nativeEvent });
};

// `okay` goes with its press. The taps 120 and 240 after it are dropped, and the one at 640
// counts.
test('the second half of a double tap does not press what lies below; every other press counts', () => {
  render(<Dialog />);
  tap('okay', { after: 1000 });
  tap('below');
  tap('below');
  expect(pressed).toEqual(['okay']);
  tap('below', { after: 400 });
  expect(pressed).toEqual(['okay', 'below']);
});

test.each([
  ['a moment later', { after: 400 }],
  ['elsewhere', { pageX: 300 }],
])('what is pressed %s counts', (_, how) => {
  render(<Dialog />);
  tap('okay', { after: 1000 });
  tap('below', how);
  expect(pressed).toEqual(['okay', 'below']);
});

test('a screen reader presses without a finger', () => {
  render(<Dialog />);
  tap('okay', { after: 1000 });
  fireEvent.press(screen.getByText('below'));
  expect(pressed).toEqual(['okay', 'below']);
});

// No button goes away here, so taps 120 apart and 38 to the side count.
test('quick taps on letters beside each other all count', () => {
  const letters = ['D', 'O', 'N'];
  render(
    <>
      {letters.map((name) => (
        <Named key={name} name={name} />
      ))}
    </>,
  );
  tap('D', { after: 1000, pageX: 100 });
  tap('O', { pageX: 138 });
  tap('N', { pageX: 100 });
  expect(pressed).toEqual(letters);
});

// `open` stays where it is: what it opens is enough for the next tap to be dropped.
test.each([
  ['a screen', () => navigation.push('Settings')],
  ['a sheet', () => openLayers.show({ key: 'sheet', kind: 'dialog', route: null, content: null })],
])('what opens %s does not press what comes to lie there', (_, open) => {
  render(
    <>
      <Named name="open" onPress={() => act(open)} />
      <Named name="in it" />
    </>,
  );
  tap('open', { after: 1000 });
  tap('in it');
  expect(pressed).toEqual(['open']);
  openLayers.hide('sheet');
});
