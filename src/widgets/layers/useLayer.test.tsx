/*
 * Checks when a newly opened dialog closes the keyboard. The screen is drawn without a question,
 * covered by another one or not, and then drawn again with it; the blur of a faked focused field
 * tells the outcome.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Text, TextInput } from 'react-native';
import { routes } from '@/core/config/routes';
import { navigation } from '@/core/navigation/navigation';
import { RouteContext } from '@/core/navigation/useRoute';
import { useLayer } from './useLayer';

function Screen({ isAsking }: { isAsking: boolean }) {
  useLayer(isAsking ? <Text>Sure?</Text> : null);
  return null;
}

test.each([
  ['takes the keyboard from the page below', false, 1],
  ['leaves it to the screen that covers its own', true, 0],
])('a question %s', (_, isCovered, times) => {
  const route = navigation.getCurrentRoute();
  const draw = (isAsking: boolean) => (
    <RouteContext value={route}>
      <Screen isAsking={isAsking} />
    </RouteContext>
  );
  render(draw(false));
  // Pushed after `route` was read, so the layer keeps the key of the covered screen and
  // `getTopLayer` passes over it.
  if (isCovered) act(() => navigation.push(routes.settings));
  const field = { isConnected: true, blur: jest.fn() };
  jest.spyOn(TextInput.State, 'currentlyFocusedInput').mockReturnValue(field as never);
  screen.rerender(draw(true));
  expect(field.blur).toHaveBeenCalledTimes(times);
});
