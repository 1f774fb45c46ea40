import { fireEvent, render, screen } from '@testing-library/react-native';
import { Picture } from './Picture';

const getSource = () => screen.getByTestId('photo').props.source;

test('a picture that is absent or broken shows the default one, until there is another', () => {
  const draw = (uri?: string) => <Picture testID="photo" source={{ uri }} fallback={7} />;
  render(draw());
  expect(getSource()).toBe(7);
  screen.rerender(draw('a.png'));
  expect(getSource()).toEqual({ uri: 'a.png' });
  fireEvent(screen.getByTestId('photo'), 'error');
  expect(getSource()).toBe(7);
  screen.rerender(draw('b.png'));
  expect(getSource()).toEqual({ uri: 'b.png' });
});
